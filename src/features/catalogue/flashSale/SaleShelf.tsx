import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, NavBar, ScrollView, sheet, Text } from '@/components';
import { useFooterRoom } from '@/features/orders/views/footerParts';
import type { Language } from '@/languages/types';
import type { FlashSaleBanner, FlashSaleItem } from '@/store/slices/flashsale';
import { CardFlashSaleItem } from '../views/CardFlashSaleItem';
import { useHasSaleOpened } from './countdown';
import { FlashSaleClock } from './FlashSaleClock';
import { inShelfOrder } from './stock';

export interface ShelfProps {
  listItem: FlashSaleItem[];
  dataFlashSale?: FlashSaleBanner;
  activeLanguage: Language;
  onPressBack: () => void;
  onRefreshing?: () => void;
  onPressItem: (item: FlashSaleItem) => unknown;
  onPressRememberMe?: (item: FlashSaleItem) => unknown;
}

interface Props extends ShelfProps {
  isSingle?: boolean;
  isSelected: (item: FlashSaleItem) => boolean;
  /** The price bar, which floats over the list's end. */
  bar?: ReactNode;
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

export function SaleShelf(props: Props) {
  const { listItem, dataFlashSale, activeLanguage, isSingle, bar, onPressItem, onPressRememberMe } = props;
  const paddingBottom = useFooterRoom();
  return (
    <View style={styles.screen}>
      <NavBar title="navbar.flashsale" onPressLeft={props.onPressBack} />
      {dataFlashSale && <CountdownRow sale={dataFlashSale} />}
      <ScrollView
        testID="FlashSaleList"
        refreshing={false}
        onRefresh={props.onRefreshing}
        showsVerticalScrollIndicator={false}
        style={styles.shelf}
        contentContainerStyle={[styles.list, !!bar && { paddingBottom }]}
      >
        {inShelfOrder(listItem).map(item => (
          <CardFlashSaleItem
            key={`${item.productType}-${item.id}`}
            dataPackage={item}
            dataFlashSale={dataFlashSale}
            isSingle={isSingle}
            isSelected={props.isSelected(item)}
            activeLanguage={activeLanguage}
            onPressItem={onPressItem}
            onPressRememberMe={onPressRememberMe}
          />
        ))}
        {listItem.length === 0 && (
          <View testID="FlashSaleEmpty" style={styles.empty}>
            <Image source="img-empty-product" resizeMode="contain" style={styles.emptyPicture} />
            <Text center color={Color.grey75} text="flashsale.emptyState" />
          </View>
        )}
      </ScrollView>
      {bar}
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
  empty: { alignItems: 'center', gap: s, marginVertical: 'auto', paddingHorizontal: m },
  emptyPicture: { width: moderateScale(200), height: moderateScale(160) },
});
