import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, sheet, Text } from '@/components';
import { tierPicture, type TierBadge } from '../detail/productValues';

/** The extra quota that the member's level adds. A benefit that names no percentage shows the level's picture alone. */
export function TierChip({ tier, height = moderateScale(24) }: { tier: TierBadge; height?: number }) {
  const picture = tierPicture(tier);
  if (!tier.isShowTier || (!picture && !tier.percent)) return null;

  return (
    <View testID="TierChip" style={[styles.chip, { height, borderRadius: height / 2 }]}>
      {!!picture && <Image source={picture} resizeMode="contain" style={styles.level} />}
      {!!tier.percent && <Text translate={false} caption md bold color={tier.color}>{`+ ${tier.percent}`}</Text>}
    </View>
  );
}

const styles = sheet({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.gutter.xxxs,
    paddingHorizontal: METRICS.gutter.xxs,
    borderWidth: 1,
    borderColor: Color.grey25,
    backgroundColor: Color.white,
  },
  level: { width: moderateScale(12), height: moderateScale(12) },
});
