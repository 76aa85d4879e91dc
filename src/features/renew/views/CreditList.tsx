import { View } from 'react-native';
import { METRICS, sheet } from '@/components';
import { CardCredit } from '@/features/catalogue/views/CardCredit';
import { CardCreditRoduz } from '@/features/catalogue/views/CardCreditRoduz';
import type { CreditItem } from '@/store/catalogueRecords';
import type { SelectionMap } from '@/store/slices/order';

interface Props {
  dataList?: CreditItem[];
  selectedValue?: SelectionMap | null;
  selectHandler?: (credit: CreditItem) => unknown;
  /** One card under another, in place of a grid. */
  displayList?: boolean;
  isRoduz?: boolean;
}

const placeholders = Array.from({ length: 6 }, () => undefined);

export function CreditList({ dataList = [], selectedValue, selectHandler, displayList, isRoduz }: Props) {
  const cards = (dataList.length > 0 ? dataList : placeholders).map((credit, index) => {
    if (isRoduz) {
      return (
        <CardCreditRoduz
          key={index}
          data={credit}
          selectedValue={selectedValue}
          displayList={displayList}
          onPress={selectHandler}
        />
      );
    }
    if (!credit) return <CardCredit key={index} data={{}} />;
    return (
      <CardCredit key={index} data={credit} isSelected={!!selectedValue?.[credit.value]} onPress={selectHandler} />
    );
  });
  return <View style={[!displayList && styles.grid, !isRoduz && styles.spaced]}>{cards}</View>;
}

const styles = sheet({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  spaced: { rowGap: METRICS.gutter.xs },
});
