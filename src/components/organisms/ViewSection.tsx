/*
 * Draws a section's heading with an optional chip and, at the far end, an optional link. It holds
 * no state: the section's route and prefixes are carried through to `onPress` when the link is
 * pressed. Without a title nothing is drawn, the link included.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/components/controls/Icon';
import { Pressable } from '@/components/controls/Pressable';
import { RuntimeText, Text } from '@/components/controls/Text';
import { Color, FONTS, METRICS, moderateScale, sheet } from '@/components/theme';
import type { TextKey } from '@/languages/types';

/**
 * A plain string title may only go with `translateTitle` false or absent. A title that may be
 * translated has to be a `TextKey`, so the type check catches raw text on its way to the lookup.
 */
type Title = { title?: string | null; translateTitle?: false } | { title: TextKey; translateTitle: boolean };

type Props = Title & {
  isNew?: boolean;
  isShowAction?: boolean;
  actionTitle?: string | null;
  isBlack?: boolean;
  sectionRoute?: string;
  sectionPrefix?: string;
  subSectionPrefix?: string;
  style?: StyleProp<ViewStyle>;
  onPress?: (sectionRoute: string, sectionPrefix: string, subSectionPrefix: string) => unknown;
};

export function ViewSection(props: Props) {
  const { title, translateTitle = false, actionTitle } = props;
  // `onPress` is promised strings, so missing values become empty ones.
  const { sectionRoute = '', sectionPrefix = '', subSectionPrefix = '' } = props;
  if (!title) return null;

  // `actionTitle` decides both the label and whether to translate it: null or '' falls back to the
  // key 'button.seeAll', which needs the lookup, while a given title is shown untouched.
  return (
    <View style={[styles.header, props.style]}>
      <View style={styles.heading}>
        <RuntimeText md bold role="heading" translate={translateTitle} style={styles.title}>
          {title}
        </RuntimeText>
        {props.isNew && (
          <View style={styles.chip}>
            <Text caption sm bold color={Color.white} text="button.profile.new" />
          </View>
        )}
      </View>
      {props.isShowAction && (
        <Pressable
          name={`KtaintmentDetailBtn-${sectionPrefix}`}
          onPress={() => props.onPress?.(sectionRoute, sectionPrefix, subSectionPrefix)}
          style={styles.action}
        >
          <RuntimeText caption lg translate={!actionTitle}>
            {actionTitle || 'button.seeAll'}
          </RuntimeText>
          <Icon name="kv-forward" size={FONTS.size.M} color={props.isBlack ? Color.grey100 : Color.skyBlue100} />
        </Pressable>
      )}
    </View>
  );
}

const { gutter } = METRICS;

/**
 * The heading can shrink and the link stops at half the row, so a long action leaves room for the
 * title and a long title gives way to the action.
 */
const styles = sheet({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: gutter.xs,
    marginHorizontal: gutter.m,
    marginVertical: gutter.xs,
  },
  heading: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: gutter.xs },
  title: { lineHeight: moderateScale(24) },
  chip: {
    paddingHorizontal: gutter.xxs,
    paddingVertical: moderateScale(2),
    borderRadius: moderateScale(4),
    backgroundColor: Color.lightRed,
  },
  action: { maxWidth: '50%', flexDirection: 'row', alignItems: 'center', gap: gutter.xxxs },
});
