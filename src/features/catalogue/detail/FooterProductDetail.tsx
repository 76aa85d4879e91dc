/*
 * Draws the bar at the foot of a product's page: price, coins to be earned, and the buttons. The
 * variant decides which of these appear and how the main button is titled, while being sold out
 * replaces the coins with a notice and blocks buying. It keeps no state of its own, and every
 * press is handed to the caller's optional handler.
 */
import { View } from 'react-native';
import {
  Button,
  Color,
  FONTS,
  Image,
  METRICS,
  moderateScale,
  Number as Amount,
  Pressable,
  sheet,
  Text,
  useInsets,
} from '@/components';
import { kCoinOf } from '@/features/orders/amounts';
import { totalOfPositive } from '@/features/orders/basket/basketLines';
import { transformText } from '@/languages/languageHelper';
import type { TextKey } from '@/languages/types';
import { isTablet, useReducedMotion } from '@/libraries';
import { useLanguage } from '@/store/hooks';
import type { ShownProduct } from '@/store/slices/products';
import { NONTELCO, PREDEFINED_PACKAGE, REQUEST_GIFT_PACKAGE } from '@/utils/constants/orders';

type Kind = NonNullable<ShownProduct['type']>;

type Props = {
  /**
   * Either one amount or a map of amounts that is reduced to a total.
   */
  price?: number | Record<string, number> | null;
  variant?: Kind;
  totalItem?: number;
  isSelected?: boolean;
  isSoldOut?: boolean;
  onPressCart?: () => unknown;
  onPressPrimary?: () => unknown;
  onPressSecondary?: () => unknown;
};

/**
 * Variants missing here fall back to the ordinary buy title.
 */
const primaryTitles: Partial<Record<Kind, TextKey>> = {
  SEND_GIFT_PACKAGE: 'button.sendAsGift',
  REQUEST_GIFT_PACKAGE: 'button.requestAsGift',
  AUTORENEWAL_PACKAGE: 'button.makeSubscription',
};

/**
 * typeof null is 'object', so null takes the same way as a map of amounts and totalOfPositive has
 * to accept it. Only undefined reaches the fallback of 0.
 */
const getPrice = (price: Props['price']) => (typeof price === 'object' ? totalOfPositive(price) : (price ?? 0));

function EarnedCoins({ amount }: { amount: number }) {
  // With reduced motion a still icon takes the place of the animated coin, at the same size.
  const isStill = useReducedMotion();
  return (
    <View style={styles.coins}>
      <Text caption lg color={Color.grey75} text="title.willGet" />
      <Image contentIcon={isStill} source={isStill ? 'kv-point' : 'lottie-kCoin'} style={styles.coin} />
      <Text translate={false} bold>{`+ ${amount}`}</Text>
    </View>
  );
}

function CartButton({ count, onPress }: { count: number; onPress?: () => unknown }) {
  // The label is translated by hand because it goes to the screen reader as a plain string. The
  // count is added to it, as in "(3)", and is read out even at 0, when the balloon is hidden.
  const label = transformText('button.cart', useLanguage());
  return (
    <Pressable
      name="ProductDetailCart"
      accessibilityLabel={`${label} (${count})`}
      onPress={() => onPress?.()}
      style={styles.cart}
    >
      <Image contentIcon source="kv-cart-empty" style={styles.cartIcon} />
      {count > 0 && (
        <View style={styles.balloon}>
          <Text translate={false} bold color={Color.white} style={styles.count}>
            {count}
          </Text>
        </View>
      )}
    </Pressable>
  );
}

export function FooterProductDetail({
  variant = PREDEFINED_PACKAGE,
  totalItem = 0,
  isSoldOut = false,
  ...props
}: Props) {
  // The bottom padding is the larger of the normal gutter and the inset plus a small gap. A device
  // without an inset keeps the gutter, while a large inset pushes the buttons clear of it.
  const { bottom: clearance } = useInsets();
  // Resolved once, so the displayed amount and the coins are always worked out from the same
  // number.
  const price = getPrice(props.price);
  // Gifts and subscriptions skip the cart and get the main button alone, which then fills the row.
  // Where there is a cart, the add button is also disabled once the product is selected, but the
  // main button only when it is sold out.
  const hasCart = variant === PREDEFINED_PACKAGE || variant === NONTELCO;

  return (
    <View style={[styles.footer, { paddingBottom: Math.max(gutter.m, clearance + gutter.xs) }]}>
      <View style={styles.prices}>
        <Amount currency bold value={price} />
        {isSoldOut && <Text bold color={Color.lightRed} text="nontelco.soldOut.label" />}
        {!isSoldOut && variant !== REQUEST_GIFT_PACKAGE && <EarnedCoins amount={kCoinOf(price)} />}
      </View>
      <View style={styles.buttons}>
        {hasCart && (
          <>
            <CartButton count={totalItem} onPress={props.onPressCart} />
            <Button
              transparent
              isContentIcon
              name="ProductDetailAddToCart"
              title="button.cart"
              icon="kv-plus"
              iconSize={14}
              disabled={props.isSelected || isSoldOut}
              onPress={() => props.onPressSecondary?.()}
              style={styles.button}
              textStyle={styles.title}
            />
          </>
        )}
        <Button
          name="ProductDetailPrimary"
          title={primaryTitles[variant] ?? 'button.buy'}
          disabled={isSoldOut}
          onPress={() => props.onPressPrimary?.()}
          style={styles.button}
          textStyle={styles.title}
        />
      </View>
    </View>
  );
}

const { gutter } = METRICS;
/**
 * Kept as literal types by `as const`, so that the styles below can spread it.
 */
const row = { flexDirection: 'row', alignItems: 'center' } as const;
/**
 * Sets the icon's size and also the balloon's left offset, which keeps the balloon over the icon's
 * right edge on phones and tablets alike.
 */
const CART = moderateScale(isTablet ? 28 : 20);

const styles = sheet({
  footer: { gap: moderateScale(13), padding: gutter.m, backgroundColor: Color.white },
  prices: { ...row, justifyContent: 'space-between', gap: gutter.xs },
  coins: { ...row, gap: gutter.xxxs },
  coin: { width: gutter.s, height: gutter.s },
  buttons: { ...row, gap: moderateScale(12) },
  button: { flex: 1, height: moderateScale(40), paddingHorizontal: 0 },
  title: { fontSize: FONTS.size.S },
  cart: { marginRight: gutter.xxs },
  cartIcon: { width: CART, height: CART },
  balloon: {
    position: 'absolute',
    top: -moderateScale(9),
    left: CART - gutter.xs,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: gutter.s,
    height: gutter.s,
    paddingHorizontal: moderateScale(3),
    borderRadius: gutter.xs,
    backgroundColor: Color.skyBlue100,
  },
  count: { fontSize: FONTS.size.XXXXS },
});
