/*
 * Shows one reward as a card with its picture, type, title and coin price. The title is read in
 * the given language, and the price row, with its struck former amount, is left to CoinPrice.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Color, Image, METRICS, moderateScale, Pressable, sheet, Text, width } from '@/components';
import type { Language } from '@/languages/types';
import type { RewardItem } from '@/store/rewardRecords';
import { keepAmountsWhole } from '@/utils/numbers';
import { isEmpty } from '@/utils/values';
import { CoinPrice } from './CoinPrice';

type Props = {
  data?: RewardItem;
  language?: Language;
  isLBO?: boolean;
  /**
   * Receives the same reward object and flag the card was given, so one handler can serve a whole
   * list.
   */
  onPress?: (reward: RewardItem, isLBO: boolean) => unknown;
  style?: StyleProp<ViewStyle>;
};

export function CardPromoReward({ data, language = 'id', isLBO = false, onPress, style }: Props) {
  // An empty object renders nothing, just like a missing one. The return also narrows data, which
  // the press handler and the title below rely on.
  if (!data || isEmpty(data)) return null;
  // The caller's style comes after the card's own and can override it; the pressed opacity comes
  // last and wins over both.
  return (
    <Pressable
      testID={`PromoReward${data.packageId}`}
      onPress={() => onPress?.(data, isLBO)}
      style={({ pressed }) => [styles.card, style, pressed && styles.pressed]}
    >
      <Image source={{ uri: data.image }} style={styles.picture} />
      <View style={styles.body}>
        <Text translate={false} caption sm numberOfLines={1} color={Color.grey75} style={styles.type}>
          {data.type}
        </Text>
        <Text translate={false} bold numberOfLines={2}>
          {keepAmountsWhole(data.title[language])}
        </Text>
        <View style={styles.price}>
          <CoinPrice amount={data.kcoin} former={data.fakeKcoin} />
        </View>
      </View>
    </Pressable>
  );
}

/**
 * The picture repeats this radius on its left corners because the card doesn't clip its children.
 */
const RADIUS = moderateScale(12);

/**
 * The card's height is fixed, and the automatic top margin pushes the price to the bottom whether
 * the title takes one line or two.
 */
const styles = sheet({
  card: {
    flexDirection: 'row',
    height: moderateScale(104),
    borderRadius: RADIUS,
    backgroundColor: Color.white,
    ...METRICS.dynamicShadow(2),
  },
  pressed: { opacity: 0.8 },
  picture: { width: moderateScale(156), borderTopLeftRadius: RADIUS, borderBottomLeftRadius: RADIUS },
  body: { flex: 1, gap: METRICS.gutter.xxxs, padding: moderateScale(12) },
  type: { maxWidth: width * 0.4 },
  price: { marginTop: 'auto' },
});
