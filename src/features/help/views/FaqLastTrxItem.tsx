/*
 * Draws a transaction as a row with picture, title, date and price. The skeleton uses the same row
 * style and picture size, so the layout hardly moves when the data arrives.
 */
import { View } from 'react-native';
import { Color, Icon, Image, METRICS, moderateScale, Number, Pressable, sheet, Skeleton, Text } from '@/components';
import type { Language } from '@/languages/types';
import type { Bilingual } from '@/store/shapes';

type Item = { date: string; title: Bilingual; price: number; image: string };

type Props = { item?: Item | null; lang?: Language; isLoading?: boolean; onPress?: (item: Item) => unknown };

export function FaqLastTrxItem({ item, lang = 'id', isLoading = false, onPress }: Props) {
  // isLoading wins even when an item is given, and a missing item looks the same as a loading one.
  if (isLoading || !item) {
    return (
      <View style={styles.row}>
        <Skeleton circle width={PICTURE} height={PICTURE} />
        <View style={styles.words}>
          <Skeleton width="80%" height={14} />
          <Skeleton width="50%" height={14} />
        </View>
      </View>
    );
  }
  // An empty image falls back to the 'kv-general' icon. Number is the imported component here and
  // hides the global of that name in this module.
  return (
    <Pressable onPress={() => onPress?.(item)} style={styles.row}>
      <Image contentIcon source={item.image ? { uri: item.image } : 'kv-general'} style={styles.picture} />
      <View style={styles.words}>
        <Text translate={false} bold numberOfLines={1}>
          {item.title[lang]}
        </Text>
        <Text translate={false} caption lg color={Color.grey75}>
          {item.date}
        </Text>
      </View>
      <Number currency value={item.price} />
      <Icon name="kv-arrow-right" size={24} color={Color.grey75} />
    </Pressable>
  );
}

/**
 * Used for the skeleton as well; half of it as radius turns the square picture into a circle.
 */
const PICTURE = moderateScale(40);

const styles = sheet({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.gutter.xs,
    minHeight: moderateScale(64),
    paddingVertical: METRICS.gutter.xs,
  },
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2 },
  words: { flex: 1, gap: METRICS.gutter.xxxs },
});
