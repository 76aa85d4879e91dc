/*
 * Renders a dark bar pinned to the bottom of its parent, with an icon, a one-line description and
 * a total. Being memoised, it skips rendering while both texts stay the same.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, sheet, Text } from '@/components';
import { CARD_RADIUS } from '@/features/catalogue/views/parts/Card';

type Props = { desc?: string; totalPackages?: string };

export const StickyCardAmpliro = memo(function StickyCardAmpliro({ desc, totalPackages }: Props) {
  return (
    <View style={styles.bar}>
      <View style={styles.disc}>
        <Image contentIcon source="kv-rewards" style={styles.icon} />
      </View>
      <Text translate={false} caption lg bold numberOfLines={1} color={Color.white} style={styles.desc}>
        {desc}
      </Text>
      <Text translate={false} bold color={Color.skyBlue100} style={styles.bonus}>
        {totalPackages}
      </Text>
    </View>
  );
});

const { gutter } = METRICS;

/**
 * The bar is positioned absolutely and so takes no room in the layout; content behind it needs its
 * own space at the bottom. The description fills the free width and gives way first, so a long one
 * is cut while the bonus keeps its full width.
 */
const styles = sheet({
  bar: {
    position: 'absolute',
    left: gutter.m,
    right: gutter.m,
    bottom: gutter.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gutter.xs,
    padding: moderateScale(10),
    borderRadius: CARD_RADIUS,
    backgroundColor: Color.grey100,
  },
  disc: { padding: moderateScale(5), borderRadius: moderateScale(13), backgroundColor: Color.white },
  icon: { width: moderateScale(16), height: moderateScale(16) },
  desc: { flex: 1 },
  bonus: { flexShrink: 0 },
});
