/*
 * Draws the heading over a section of rewards, with an optional link to see all of them. For a
 * location-based section, marked by isLBO, it also shows where the member is, or a fixed
 * placeholder while no location is detected.
 */
import { View } from 'react-native';
import { Color, Icon, Image, METRICS, moderateScale, Pressable, RuntimeText, sheet, Text } from '@/components';
import type { TextKey } from '@/languages/types';

/**
 * The union ties the title to the flag: a translated title must be a known text key, and only
 * translate: false admits free text.
 */
type Props = ({ translate?: true; title?: TextKey } | { translate: false; title?: string }) & {
  titleSeeAll?: TextKey;
  showAction?: boolean;
  onPress?: () => unknown;
  isLBO?: boolean;
  /**
   * Matters only together with isLBO; other sections ignore it.
   */
  isDetected?: boolean;
  currentLocation?: string;
};

export function HeaderSectionLoyalty(props: Props) {
  const { title, translate = true, titleSeeAll = 'loyalty.button.seeAll', showAction = true, isLBO } = props;

  // This branch ignores title, showAction and onPress: the heading is fixed and nothing in it can
  // be pressed.
  if (isLBO && !props.isDetected) {
    return (
      <View style={styles.header}>
        <Text md bold role="heading" text="lbo.section.title" />
        <View style={styles.action}>
          <Image contentIcon source="kv-pin-not-detected" style={styles.pin} />
          <Text caption lg bold color={Color.grey75} text="lbo.section.locationPlaceholder" />
        </View>
      </View>
    );
  }

  // Only the part of the location before the first comma is shown, so "Menteng, Jakarta" becomes
  // "Menteng". The heading doesn't shrink beside it, which leaves a long place name to be cut to
  // one line.
  return (
    <View style={styles.header}>
      <View style={styles.title}>
        <RuntimeText md bold role="heading" translate={translate} text={title} style={isLBO && styles.whole} />
        {isLBO && (
          <>
            <Image contentIcon source="kv-pin-alt-2" style={styles.pin} />
            <Text translate={false} caption lg numberOfLines={1}>
              {props.currentLocation?.split(',')[0]}
            </Text>
          </>
        )}
      </View>
      {showAction && (
        <Pressable testID="SeeAllRewards" onPress={() => props.onPress?.()} style={styles.action}>
          <Text caption lg bold color={Color.skyBlue125} text={titleSeeAll} />
          <Icon name="kv-forward" size={moderateScale(14)} color={Color.skyBlue125} />
        </Pressable>
      )}
    </View>
  );
}

const { xxxs, xs, s } = METRICS.gutter;
/**
 * Without as const the values would widen to string, which the style types don't accept once this
 * is spread into them.
 */
const row = { flexDirection: 'row', alignItems: 'center' } as const;

const styles = sheet({
  header: { ...row, justifyContent: 'space-between', gap: xs, paddingHorizontal: s, paddingVertical: xs },
  title: { ...row, flex: 1, gap: xxxs },
  whole: { flexShrink: 0 },
  action: { ...row, gap: xxxs },
  pin: { width: moderateScale(16), height: moderateScale(16) },
});
