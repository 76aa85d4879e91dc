import { View } from 'react-native';
import { METRICS, sheet } from '@/components';
import { CardCredit } from '@/features/catalogue/views/CardCredit';
import type { CreditItem } from '@/store/catalogueRecords';

type Props = { dataList?: CreditItem[]; selectHandler?: (credit: CreditItem) => unknown };

const placeholders = [0, 1, 2, 3, 4, 5];

export function BundleCreditGift({ dataList, selectHandler }: Props) {
  return (
    <View style={styles.list}>
      {dataList
        ? dataList.map(credit => (
            <CardCredit key={credit.product_name} isSingle isBlack data={credit} onPress={selectHandler} />
          ))
        : placeholders.map(place => <CardCredit key={place} data={{}} />)}
    </View>
  );
}

const styles = sheet({ list: { gap: METRICS.gutter.xs } });
