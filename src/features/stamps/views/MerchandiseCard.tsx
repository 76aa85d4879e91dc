/*
 * Draws one item that can be traded for stamps, upright for special and sideways for collabs.
 * Without an item the same frame holds grey blocks, the first as large as the picture, so a list
 * keeps its shape while loading. The card has no state of its own and reports a press without
 * naming the item, so the caller has to bind the item to its handler.
 */
import { View } from 'react-native';
import { Button, Color, FONTS, METRICS, moderateScale, sheet, Skeleton, Text } from '@/components';
import type { Language } from '@/languages/types';
import type { KstampMerchandise } from '@/store/slices/kstamp';
import { numberWithSeparator } from '@/utils/numbers';
import { ItemPicture, Mark, Stock } from './parts';

export type MerchandiseCardProps = {
  type: 'special' | 'collabs';
  /** Without it the card is a skeleton. */
  item?: KstampMerchandise;
  lang?: Language;
  onPressButtonTrade?: () => unknown;
};

const PICTURE = { special: moderateScale(152), collabs: moderateScale(104) };

/**
 * The defaults let a skeleton be drawn from the type alone.
 */
export function MerchandiseCard({ type, item, lang = 'id', onPressButtonTrade }: MerchandiseCardProps) {
  const size = PICTURE[type];
  const frame = [styles.card, type === 'collabs' && styles.landscape];
  // An upright card holds its words to the picture's width, so a long name wraps instead of
  // widening the card. A sideways one gives them what the row has left.
  const info = [styles.info, type === 'collabs' ? styles.beside : { width: size }];

  if (!item) {
    return (
      <View style={frame}>
        <Skeleton width={size} height={size} />
        <View style={info}>
          <Skeleton width="90%" height={moderateScale(30)} />
          <Skeleton width="100%" height={moderateScale(27)} />
          <Skeleton width="40%" height={moderateScale(12)} />
        </View>
      </View>
    );
  }

  // Zero or less counts as sold, which disables and renames the button. The flame below is for the
  // last pieces: a stock of 2 has it, 3 does not, and 0 is ruled out by isSold.
  const isSold = item.availableStock <= 0;
  return (
    <View testID={`Merchandise-${item.merchandiseId}`} style={frame}>
      <ItemPicture item={item} size={size} />
      <View style={info}>
        <Text translate={false} caption lg bold numberOfLines={2}>
          {item.merchandiseName[lang]}
        </Text>
        <View>
          <View style={styles.priceRow}>
            <Mark name="kv-stamp" />
            <Text translate={false} md bold style={styles.beside}>
              {numberWithSeparator(item.redeemAmount)}
            </Text>
            <Button
              small
              name={`Trade-${item.merchandiseId}`}
              title={isSold ? 'kStamp.buttonSold' : 'kStamp.buttonTrade'}
              disabled={isSold}
              onPress={() => onPressButtonTrade?.()}
              style={styles.button}
              textStyle={styles.label}
            />
          </View>
          <Stock item={item} isBurning={!isSold && item.availableStock < 3} />
        </View>
      </View>
    </View>
  );
}

const { xxxs, xs, s } = METRICS.gutter;

/**
 * info is 104 high, like a collabs picture, so the name and the stock line end level with its
 * edges.
 */
const styles = sheet({
  card: { gap: xs, padding: xs, borderWidth: 1, borderColor: Color.grey25, borderRadius: s },
  landscape: { flexDirection: 'row', gap: moderateScale(12), paddingRight: moderateScale(12) },
  info: { height: moderateScale(104), justifyContent: 'space-between' },
  beside: { flex: 1 },
  priceRow: { flexDirection: 'row', alignItems: 'center', gap: xxxs },
  button: { height: moderateScale(27), paddingHorizontal: moderateScale(14) },
  label: { fontSize: FONTS.size.XXS },
});
