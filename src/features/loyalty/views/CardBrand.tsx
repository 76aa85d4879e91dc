/*
 * Draws a pressable brand in one of two layouts chosen by `isBrandList`. The default is a small
 * raised tile with the name below it in up to two lines; the list version is one large raised tile
 * with a one-line name in a coloured strip at its foot.
 */
import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, Pressable, scaledSize, sheet, Text } from '@/components';
import type { RewardBrand } from '@/store/rewardRecords';

/**
 * `urlImage` is separate from `data`, so the caller picks which logo to show. Without `onPress`
 * the tile still dims when pressed but does nothing.
 */
type Props = { data: RewardBrand; urlImage?: string; isBrandList?: boolean; onPress?: () => unknown };

export function CardBrand({ data, urlImage, isBrandList, onPress }: Props) {
  const logo = (
    <Image source={{ uri: urlImage }} resizeMode="contain" style={isBrandList ? styles.largeLogo : styles.logo} />
  );
  return (
    <Pressable
      testID={`Brand${data.slug}`}
      onPress={() => onPress?.()}
      style={({ pressed }) => [isBrandList ? styles.largeTile : styles.column, pressed && styles.pressed]}
    >
      <View style={isBrandList ? styles.logoRoom : styles.tile}>{logo}</View>
      <View style={isBrandList && styles.strip}>
        <Text translate={false} caption md center bold={!isBrandList} numberOfLines={isBrandList ? 1 : 2}>
          {data.name}
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * Shared by the raised surface and the lower corners of the strip. The large tile does not clip
 * its children, so a different radius would let the strip's corners stick out.
 */
const RADIUS = moderateScale(12);
const centred = { alignItems: 'center', justifyContent: 'center' } as const;
const raised = { borderRadius: RADIUS, backgroundColor: Color.white, ...METRICS.dynamicShadow(2) };

/**
 * The 48 logo sits centred in the 56 tile, leaving 4 on each side before scaling. In the large
 * tile `logoRoom` takes the height that the strip leaves.
 */
const styles = sheet({
  pressed: { opacity: 0.8 },
  column: { alignItems: 'center', gap: METRICS.gutter.xxs, width: moderateScale(68) },
  tile: { ...centred, ...raised, ...scaledSize(56) },
  logo: scaledSize(48),
  largeTile: { ...raised, width: moderateScale(96), height: moderateScale(104) },
  logoRoom: { ...centred, flex: 1 },
  largeLogo: scaledSize(64),
  strip: {
    padding: METRICS.gutter.xxxs,
    borderBottomLeftRadius: RADIUS,
    borderBottomRightRadius: RADIUS,
    backgroundColor: Color.skyBlue25,
  },
});
