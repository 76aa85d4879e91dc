import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, NavBar, ScrollView, sheet, Text } from '@/components';
import { countCartItems } from '@/features/catalogue/detail/steps';
import { useHasSaleOpened } from '@/features/catalogue/flashSale/countdown';
import { FlashSaleClock } from '@/features/catalogue/flashSale/FlashSaleClock';
import { CardFlashSaleItem } from '@/features/catalogue/views/CardFlashSaleItem';
import { CardPrice } from '@/features/orders/views/CardPrice';
import { CART_FOOTER_ROOM } from '@/features/orders/views/footerParts';
import type { Language } from '@/languages/types';
import type { FlashSaleBanner, FlashSaleItem } from '@/store/slices/flashsale';
import type { OrderCart } from '@/store/slices/order';
import { TOPPING } from '@/utils/constants/orders';

interface Props {
  cart: OrderCart;
  listItem: FlashSaleItem[];
  dataFlashSale?: FlashSaleBanner;
  activeLanguage: Language;
  onPressBack: () => void;
  onRefreshing: () => void;
  submitOrder: () => unknown;
  navigateToCart: () => unknown;
  onPressItem: (item: FlashSaleItem) => unknown;
  onPressRememberMe: (item: FlashSaleItem) => unknown;
}

function CountdownRow({ sale }: { sale: FlashSaleBanner }) {
  const isBegin = useHasSaleOpened(sale);
  return (
    <View testID="FlashSaleCountdown" style={styles.countdown}>
      <View style={styles.logo}>
        {!!sale.imgFlashSale && <Image source={{ uri: sale.imgFlashSale }} resizeMode="contain" style={styles.fill} />}
      </View>
      <Text translate={false} caption lg bold numberOfLines={1} color={Color.grey75} style={styles.countdownTitle}>
        {isBegin ? sale.titleCountdown.endsIn : sale.titleCountdown.startedIn}
      </Text>
      <FlashSaleClock sale={sale} />
    </View>
  );
}

export function VodazoFlashSaleView(props: Props) {
  const { cart, listItem, dataFlashSale, activeLanguage, onPressItem, onPressRememberMe } = props;
  const totalItem = countCartItems(cart);

  return (
    <View style={styles.screen}>
      <NavBar title="navbar.flashsale" onPressLeft={props.onPressBack} />
      {dataFlashSale && <CountdownRow sale={dataFlashSale} />}
      <ScrollView
        testID="FlashSaleList"
        refreshing={false}
        onRefresh={props.onRefreshing}
        style={styles.shelf}
        contentContainerStyle={[styles.list, totalItem > 0 && styles.overBar]}
      >
        {listItem.map(item => (
          <CardFlashSaleItem
            key={`${item.productType}-${item.id}`}
            dataPackage={item}
            dataFlashSale={dataFlashSale}
            isSelected={Boolean((item.productType === TOPPING ? cart.addonFS : cart.bundleFS)?.[item.id])}
            activeLanguage={activeLanguage}
            onPressItem={onPressItem}
            onPressRememberMe={onPressRememberMe}
          />
        ))}
        {listItem.length === 0 && (
          <Text center testID="FlashSaleEmpty" color={Color.grey75} text="flashsale.emptyState" style={styles.empty} />
        )}
      </ScrollView>
      <CardPrice
        showCart
        price={cart.price}
        totalItem={totalItem}
        onPress={props.submitOrder}
        navigateToCart={props.navigateToCart}
      />
    </View>
  );
}

const { xs, s, m } = METRICS.gutter;

const styles = sheet({
  screen: { flex: 1, backgroundColor: Color.white },
  fill: { flex: 1 },
  countdown: { flexDirection: 'row', alignItems: 'center', gap: xs, paddingHorizontal: m, paddingBottom: xs },
  logo: { width: moderateScale(84), height: moderateScale(36) },
  countdownTitle: { flex: 1, textAlign: 'right' },
  shelf: { backgroundColor: Color.grey15 },
  list: { flexGrow: 1, gap: s, paddingHorizontal: m, paddingVertical: s },
  overBar: { paddingBottom: CART_FOOTER_ROOM },
  empty: { marginVertical: 'auto', paddingHorizontal: m },
});
