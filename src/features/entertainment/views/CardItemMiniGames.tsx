import { View } from 'react-native';
import { Color, Icon, Image, METRICS, moderateScale, Pressable, sheet, Skeleton, Text } from '@/components';
import { hubLook } from './hubLook';

type Props = Partial<Record<'title' | 'image' | 'rate' | 'category', string>> & {
  isLoading?: boolean;
  testID?: string;
  onPress?: () => unknown;
};

export function CardItemMiniGames({ title, image, rate, category, isLoading = false, testID, onPress }: Props) {
  if (isLoading) {
    return (
      <View style={[hubLook.tile, styles.tile]}>
        <Skeleton width="100%" height={PICTURE} radius={12} />
        <Skeleton width="100%" height={2 * LINE} radius={6} />
        <Skeleton width="70%" height={moderateScale(14)} radius={6} />
        <Skeleton width="40%" height={moderateScale(14)} radius={6} />
      </View>
    );
  }
  return (
    <Pressable
      name={testID}
      onPress={() => onPress?.()}
      style={({ pressed }) => [hubLook.tile, styles.tile, pressed && styles.pressed]}
    >
      <Image source={{ uri: image }} style={styles.picture} />
      <Text bold translate={false} numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      <Text caption md translate={false} numberOfLines={1} color={Color.grey75}>
        {category}
      </Text>
      <View style={styles.rate}>
        <Icon name="kv-favorite-fill" size={moderateScale(12)} color={Color.sunnyYellow100} />
        <Text caption md translate={false} color={Color.grey75}>
          {rate}
        </Text>
      </View>
    </Pressable>
  );
}

const PICTURE = moderateScale(88);
const LINE = moderateScale(18);

const styles = sheet({
  tile: { gap: METRICS.gutter.xxxs },
  pressed: { opacity: 0.8 },
  picture: { width: '100%', height: PICTURE, borderRadius: moderateScale(12), backgroundColor: Color.grey15 },
  title: { minHeight: 2 * LINE, lineHeight: LINE },
  rate: { flexDirection: 'row', alignItems: 'center', gap: METRICS.gutter.xxxs },
});
