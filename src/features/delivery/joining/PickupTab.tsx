import { View } from 'react-native';
import { sheet } from '@/components';
import {
  ListsEnd,
  NoOutlets,
  OUTLET_GAP,
  outletKey,
  OutletRow,
  OutletSearchRow,
  type OutletListProps,
} from '@/features/pickup/views/outletParts';
import { transformText } from '@/languages/languageHelper';
import { useLanguage } from '@/store/hooks';

export function PickupTab(props: OutletListProps) {
  const language = useLanguage();
  return (
    <View testID="Outlets" style={styles.tab}>
      <OutletSearchRow {...props} placeholder={transformText('roduz.delivery.search', language)} />
      <Outlets {...props} />
      <ListsEnd {...props} />
    </View>
  );
}

function Outlets({ locationList, searchText, selectItem, isLoading, isLost }: OutletListProps) {
  if (locationList.length === 0) return !isLoading && !isLost && <NoOutlets text="roduz.delivery.pickupEmpty" />;
  return locationList.map((outlet, index) => (
    <OutletRow key={outletKey(outlet, index)} outlet={outlet} searchText={searchText} selectItem={selectItem} />
  ));
}

const styles = sheet({
  tab: { gap: OUTLET_GAP },
});
