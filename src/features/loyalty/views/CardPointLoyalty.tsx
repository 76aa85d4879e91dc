/*
 * Draws the member's level as a pressable card, or a skeleton of that card while the data loads.
 * Both branches use the same card and column styles and the same badge size, so the badge and the
 * text beside it keep their place when the data arrives.
 */
import { View } from 'react-native';
import { Color, Icon, Image, METRICS, moderateScale, Pressable, sheet, Skeleton, Text } from '@/components';
import { addressOrKey } from '@/features/web/contentPictures';

type Props = { image?: string; title?: string; isLoading?: boolean; onPress?: () => unknown };

/**
 * Shared by the placeholder and the picture, so a change here resizes both together.
 */
const BADGE = moderateScale(48);

export function CardPointLoyalty({ image, title, isLoading, onPress }: Props) {
  // Loading wins even when an image and a title are already given, and the placeholder takes no
  // presses.
  if (isLoading) {
    return (
      <View style={styles.card}>
        <Skeleton width={BADGE} height={BADGE} />
        <View style={styles.lines}>
          <Skeleton width="35%" height={moderateScale(12)} />
          <Skeleton width="70%" height={moderateScale(18)} />
        </View>
      </View>
    );
  }
  // The fallback picture uses || so that an empty image string also ends at level 0.
  return (
    <Pressable
      testID="YourLevel"
      onPress={() => onPress?.()}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <Image source={addressOrKey(image || 'img-perkora-lv0')} resizeMode="contain" style={styles.badge} />
      <View style={styles.lines}>
        <Text caption lg color={Color.grey75} text="perkora.text.yourLevel" />
        <Text translate={false} md bold>
          {title}
        </Text>
      </View>
      <Icon name="kv-arrow-right" size={24} />
    </Pressable>
  );
}

const styles = sheet({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    padding: moderateScale(12),
    borderRadius: moderateScale(16),
    backgroundColor: Color.white,
    ...METRICS.dynamicShadow(2),
  },
  pressed: { opacity: 0.8 },
  badge: { width: BADGE, height: BADGE },
  lines: { flex: 1, gap: METRICS.gutter.xxxs },
});
