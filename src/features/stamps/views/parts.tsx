/*
 * Holds the small pieces that the kStamp views share. None of them has state, and what differs
 * between views comes in as props: Stock, for one, is told whether to show the flame, since the
 * card and the trade sheet draw that line at different counts.
 */
import { View } from 'react-native';
import {
  Color,
  FONTS,
  Icon,
  Image,
  METRICS,
  moderateScale,
  ProgressBar,
  sheet,
  Text,
  type ContentIconKey,
} from '@/components';
import type { KstampMerchandise } from '@/store/slices/kstamp';
import { isEmpty } from '@/utils/values';
import { stockColor } from '../rules';

/**
 * size is scaled here, so callers pass the bare number. ItemPicture below differs and expects a
 * size already scaled.
 */
export function Mark({ name, size = 16 }: { name: ContentIconKey; size?: number }) {
  return <Image contentIcon source={name} style={{ width: moderateScale(size), height: moderateScale(size) }} />;
}

/** For the middle of a sentence. */
export function InlineCoin() {
  // The coin is 16 high in a box of 12, so it hangs 4 below the box without making the line
  // taller.
  return (
    <View style={styles.inline}>
      <Image contentIcon source="kv-point" style={styles.coin} />
    </View>
  );
}

export function CloseRow({ name, onPress }: { name: string; onPress: () => unknown }) {
  return (
    <Icon name="kv-close" size={moderateScale(24)} objectId={name} onPress={() => onPress()} style={styles.close} />
  );
}

export function ItemPicture({ item, size }: { item: KstampMerchandise; size: number }) {
  // An item without a picture gets a bundled image in the same frame.
  const uri = item.merchandiseImage;
  return (
    <Image
      source={isEmpty(uri) ? 'img-auth-kelvo' : { uri }}
      resizeMode="contain"
      style={[styles.picture, { width: size, height: size }]}
    />
  );
}

type StockProps = { item: KstampMerchandise; isBurning: boolean; zeroAsNumber?: boolean };

export function Stock({ item, isBurning, zeroAsNumber }: StockProps) {
  const { availableStock: stockLeft, initialStock } = item;
  // The bar fills with what is gone: of 10 with 3 left, it stands at 7. An empty stock reads as
  // sold unless zeroAsNumber asks for the number.
  const color = stockColor(stockLeft, initialStock);
  return (
    <View>
      <View>
        <ProgressBar progressBarHeight={4} total={initialStock} progress={initialStock - stockLeft} barColor={color} />
        {isBurning && (
          <View style={styles.fire}>
            <Mark name="kv-fire" />
          </View>
        )}
      </View>
      <Text
        bold
        color={color}
        text={stockLeft > 0 || zeroAsNumber ? 'kStamp.stockLimited' : 'kStamp.sold'}
        params={{ stockLeft }}
        style={styles.stock}
      />
    </View>
  );
}

const { xs, s } = METRICS.gutter;

const styles = sheet({
  inline: { width: moderateScale(16), height: moderateScale(12) },
  // Out of the flow, so that its box stands on the baseline in a browser as it does on a phone.
  coin: { position: 'absolute', top: 0, left: 0, width: moderateScale(16), height: moderateScale(16) },
  close: { alignSelf: 'flex-end', marginTop: s, marginRight: s },
  picture: { borderRadius: xs, backgroundColor: Color.grey15 },
  fire: { position: 'absolute', top: 0, right: 0 },
  stock: { fontSize: FONTS.size.XXXS },
});
