/*
 * Draws one category as a tile, with its picture in a box and its title below, and passes a press
 * on without arguments.
 */
import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, Pressable, sheet, Text } from '@/components';
import type { FaqCategory } from '@/store/slices/faq';
import { isEmpty } from '@/utils/values';
import { categoryPicture } from '../faq/rules';

type Props = { data?: FaqCategory | Record<string, never>; onPress?: () => unknown };

/**
 * Narrows the type as well, so the fields of a category can be read after the early return.
 */
const isCategory = (data: Props['data']): data is FaqCategory => !isEmpty(data);

/** Without a category an empty place of the same width. */
export function CardFaqItem({ data, onPress }: Props) {
  if (!isCategory(data)) return <View style={styles.tile} />;
  // The title loses each '&amp;' altogether instead of having it turned into '&', and a missing
  // title leaves the text empty.
  return (
    <Pressable
      name={`ID-${data.category_alias}`}
      onPress={() => onPress?.()}
      style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
    >
      <View style={styles.box}>
        <Image source={categoryPicture(data)} imgWidth={45} resizeMode="contain" />
      </View>
      <Text translate={false} center numberOfLines={1} style={styles.title}>
        {data.category_title?.replaceAll('&amp;', '')}
      </Text>
    </Pressable>
  );
}

/**
 * Shared by the tile and the box, so filled and empty places line up in a row.
 */
const SIDE = 65;

const styles = sheet({
  tile: { width: SIDE },
  pressed: { opacity: 0.7 },
  box: {
    ...METRICS.shadow,
    width: SIDE,
    height: SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(16),
    backgroundColor: Color.white,
  },
  title: { marginTop: METRICS.gutter.xs, fontSize: 12 },
});
