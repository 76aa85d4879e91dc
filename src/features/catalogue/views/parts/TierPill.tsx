import { View } from 'react-native';
import { Color, Image, moderateScale, sheet, Text } from '@/components';

type Tier = { isShowTier: boolean; percent: string | null; imagePerkora: string; color: string };

/** The extra quota that a member's level adds. A benefit that names no percentage leaves the level's badge alone. */
export function TierPill({ tier, height = 24 }: { tier: Tier; height?: number }) {
  if (!tier.isShowTier || !(tier.percent || tier.imagePerkora)) return null;
  return (
    <View style={[styles.pill, { height: moderateScale(height) }]}>
      {!!tier.imagePerkora && <Image source={{ key: tier.imagePerkora }} resizeMode="contain" style={styles.badge} />}
      {!!tier.percent && (
        <Text translate={false} caption md bold numberOfLines={1} color={tier.color}>
          {`+ ${tier.percent}`}
        </Text>
      )}
    </View>
  );
}

const styles = sheet({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(3),
    paddingHorizontal: moderateScale(7),
    borderRadius: moderateScale(12),
    backgroundColor: Color.grey15,
  },
  badge: { width: moderateScale(12), height: moderateScale(12) },
});
