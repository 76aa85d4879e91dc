import { memo, useState } from 'react';
import { View } from 'react-native';
import {
  Color,
  FONTS,
  Icon,
  MenuRow,
  METRICS,
  moderateScale,
  RuntimeText,
  sheet,
  Text,
  ToggleButton,
  type ContentIconKey,
  type GlyphName,
} from '@/components';
import { transformText } from '@/languages/languageHelper';
import type { TextKey } from '@/languages/types';
import { useLanguage } from '@/store/hooks';
import { NETFLIX } from '@/utils/constants';

type Tag = {
  isShowTag?: boolean;
  tagType?: 'dot' | 'circle' | 'label';
  tagValue?: string | number;
  tagColor?: string;
  tagTranslate?: boolean;
};

type Toggle = {
  toggleType?: boolean;
  isLanguage?: boolean;
  defaultToggleValue?: boolean;
  onChange?: (value: boolean) => unknown;
};

export type MenuPress = (
  navDestination: string,
  analyticPrefix: string,
  title: TextKey,
  params: Record<string, unknown>,
) => unknown;

export type CardProfileMenuItemProps = Tag &
  Toggle & {
    title: TextKey;
    iconLeft?: ContentIconKey;
    iconRight?: GlyphName;
    /** A route, or a name that the parent knows. */
    navDestination?: string;
    analyticPrefix?: string;
    params?: Record<string, unknown>;
    isUnderline?: boolean;
    isSubsciptions?: boolean;
    onPress?: MenuPress;
  };

const testIds: Record<string, string | undefined> = {
  LASTACTIVITY: 'LastActivityBtn',
  navigateRequestSIM: 'SimcardId',
  VOUCHERPROFILEMENU: 'VOUCHERPROFILEMENU',
  REWARD: 'MyRewardsId',
  REFERRALENTRY: 'InviteFriendsId',
  LINKPAYMENT: 'InstantPaymentId',
  FAQ: 'HelpnSupportId',
  TICKETLIST: 'ProblemReportId',
  NETWORKMENU: 'NetworkId',
  AUTORENEWALSUBSCRIPTIONS: 'AutoRnwlSbc',
};

function MenuTag({ isShowTag, tagType, tagValue, tagColor = Color.grey75, tagTranslate = false }: Tag) {
  if (!isShowTag) return null;
  if (tagType === 'dot') return <View testID="MenuTag" style={[styles.dot, { backgroundColor: tagColor }]} />;
  if (!tagValue) return null;
  return (
    <View testID="MenuTag" style={[tagType === 'circle' ? styles.circle : styles.label, { backgroundColor: tagColor }]}>
      <RuntimeText caption md bold center color={Color.white} translate={tagTranslate} text={String(tagValue)} />
    </View>
  );
}

function MenuToggle({ title, defaultToggleValue = false, isLanguage, onChange }: Toggle & { title: TextKey }) {
  const [state, setState] = useState({ given: defaultToggleValue, isOn: defaultToggleValue });
  if (state.given !== defaultToggleValue) setState({ given: defaultToggleValue, isOn: defaultToggleValue });
  const label = transformText(title, useLanguage());

  function flip() {
    setState({ ...state, isOn: !state.isOn });
    onChange?.(!state.isOn);
  }

  return <ToggleButton isActive={state.isOn} isLanguage={isLanguage} accessibilityLabel={label} onPress={flip} />;
}

export const CardProfileMenuItem = memo(function CardProfileMenuItem(props: CardProfileMenuItemProps) {
  const { title, navDestination = '', analyticPrefix = '', params = {}, isSubsciptions } = props;
  const isNetflix = navDestination === 'SUBSCRIPTIONSWEBVIEW' && params.type === NETFLIX;
  return (
    <MenuRow
      testID={isNetflix ? 'NetflixSbc' : testIds[navDestination]}
      icon={props.iconLeft ?? 'kv-referral'}
      iconSize={isSubsciptions ? 24 : 32}
      isUnderline={props.isUnderline}
      onPress={() => props.onPress?.(navDestination, analyticPrefix, title, params)}
      end={
        props.toggleType ? (
          <MenuToggle {...props} />
        ) : (
          <Icon
            name={props.iconRight ?? 'kv-arrow-right'}
            size={isSubsciptions ? moderateScale(32) : FONTS.size.XXL}
            color={Color.grey75}
          />
        )
      }
    >
      <Text md={isSubsciptions} text={title} />
      <MenuTag {...props} />
    </MenuRow>
  );
});

const CIRCLE = moderateScale(22);

const styles = sheet({
  dot: { width: METRICS.gutter.xs, height: METRICS.gutter.xs, borderRadius: METRICS.gutter.xxxs },
  circle: {
    justifyContent: 'center',
    minWidth: CIRCLE,
    height: CIRCLE,
    paddingHorizontal: METRICS.gutter.xxxs,
    borderRadius: CIRCLE / 2,
  },
  label: {
    paddingVertical: moderateScale(2),
    paddingHorizontal: METRICS.gutter.xs,
    borderRadius: moderateScale(6),
  },
});
