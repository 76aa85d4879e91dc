import { View } from 'react-native';
import { Button, KeyboardSafeView, List, METRICS, sheet, useInsets } from '@/components';
import { useLanguage } from '@/store/hooks';
import {
  ListsEnd,
  NoOutlets,
  OUTLET_GAP,
  outletKey,
  OutletRow,
  OutletSearchRow,
  type OutletListProps,
} from './outletParts';

interface Props extends OutletListProps {
  currentLocation?: { city: string; province: string };
  isNearestOutlet?: boolean;
  visibleChangePaymentMethod?: boolean;
  onPressChangeIndomaret?: () => unknown;
  navigateToPayment?: () => unknown;
}

function emptyText({ visibleChangePaymentMethod, isNearestOutlet }: Props) {
  if (visibleChangePaymentMethod) return 'text.noBoothAvailbleOutletChangePayment';
  return isNearestOutlet ? 'text.noBoothAvailbleOutlet' : 'text.noBoothAvailble';
}

export function ListPickupBooth(props: Props) {
  const { locationList, isLoading, currentLocation, searchText, selectItem } = props;
  const invitation = useLanguage() === 'en' ? 'Search' : 'Cari Lokasi Lain';
  const paddingBottom = useInsets().bottom + METRICS.gutter.s;
  const { city = '', province = '' } = currentLocation ?? {};
  const place = city || province ? `${city}, ${province}` : undefined;
  const isEmpty = !isLoading && !props.isLost && locationList.length === 0;

  return (
    <KeyboardSafeView style={styles.fill}>
      <View style={styles.search}>
        <OutletSearchRow {...props} placeholder={place ?? invitation} isUnderline={!!place} />
      </View>
      <List
        testID="Outlets"
        data={locationList}
        keyExtractor={outletKey}
        renderItem={({ item }) => <OutletRow outlet={item} searchText={searchText} selectItem={selectItem} />}
        ListFooterComponent={<ListsEnd {...props} />}
        ListEmptyComponent={isEmpty ? <NoOutlets text={emptyText(props)} /> : null}
        contentContainerStyle={[styles.cards, { paddingBottom }]}
      />
      {isEmpty && props.visibleChangePaymentMethod && (
        <View style={[styles.cards, { paddingBottom }]}>
          <Button
            name="ChangePaymentIndomaretPckpOutlet"
            title="button.changeToIndomaret"
            onPress={() => props.onPressChangeIndomaret?.()}
          />
          <Button
            transparent
            name="ChangePaymentMethodPckpOutlet"
            title="changePaymentMethod.button"
            onPress={() => props.navigateToPayment?.()}
          />
        </View>
      )}
    </KeyboardSafeView>
  );
}

const styles = sheet({
  fill: { flex: 1 },
  search: { paddingHorizontal: METRICS.gutter.s, paddingVertical: METRICS.gutter.xs },
  cards: { gap: OUTLET_GAP, paddingHorizontal: METRICS.gutter.s, paddingTop: METRICS.gutter.xs },
});
