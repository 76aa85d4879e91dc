import { memo } from 'react';
import { transformRuntimeKey } from '@/languages/languageHelper';
import type { TextKey } from '@/languages/types';
import { useLanguage } from '@/store/hooks';
import { Icon } from '../controls/Icon';
import { RuntimeText } from '../controls/Text';
import { ToggleButton } from '../controls/ToggleButton';
import { Color, FONTS } from '../theme';
import type { ContentIconKey } from '../theme/contentIcons';
import type { GlyphName } from '../theme/glyphs';
import { MenuRow } from './MenuRow';

type Title = { title: TextKey; translate?: true } | { title: string; translate: false };

type Props = Title & {
  iconLeft?: ContentIconKey;
  iconRight?: GlyphName;
  navDestination?: string;
  toggleType?: boolean;
  isLanguage?: boolean;
  isUnderline?: boolean;
  /** The toggle shows it, and moves only when the parent changes it. */
  defaultToggleValue?: boolean;
  onPress?: (navDestination: string) => unknown;
  onChange?: (value: boolean) => unknown;
};

export const ProfileMenuItem = memo(function ProfileMenuItem(props: Props) {
  const { title, translate = true, navDestination = '', defaultToggleValue = false, onPress } = props;
  const language = useLanguage();
  const toggle = props.toggleType && (
    <ToggleButton
      isActive={defaultToggleValue}
      isLanguage={props.isLanguage}
      accessibilityLabel={translate ? transformRuntimeKey(title, language) : title}
      onPress={() => props.onChange?.(!defaultToggleValue)}
    />
  );
  return (
    <MenuRow
      testID="BahasaId"
      icon={props.iconLeft ?? 'kv-referral'}
      isUnderline={props.isUnderline ?? true}
      onPress={navDestination && onPress ? () => onPress(navDestination) : undefined}
      end={toggle || <Icon name={props.iconRight ?? 'kv-arrow-right'} size={FONTS.size.XXL} color={Color.grey75} />}
    >
      <RuntimeText translate={translate} text={title} />
    </MenuRow>
  );
});
