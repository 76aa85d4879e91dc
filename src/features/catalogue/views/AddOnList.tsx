/*
 * Shows the add-ons as a column of animated cards, or five placeholders while loading. The items
 * are put in order first, then each is checked against the full list, the selection and the
 * categories to see whether it can be chosen. The list keeps no state: the selection comes in
 * through props and taps go out through `selectHandler`.
 */
import { memo, type ComponentProps } from 'react';
import { View } from 'react-native';
import { METRICS, sheet, VerticalAnimator } from '@/components';
import type { Language } from '@/languages/types';
import type { ProductId, ToppingCategory, ToppingItem } from '@/store/catalogueRecords';
import type { SelectionMap } from '@/store/slices/order';
import { getDisabled } from '../addOnRules';
import { inOrder } from '../lists';
import { CardAddOn } from './CardAddOn';

type Props = {
  dataList?: ToppingItem[];
  selectedValue?: SelectionMap | null;
  selectHandler?: (id: ProductId) => unknown;
  dataCategory?: Record<string, ToppingCategory> | null;
  isSingle?: boolean;
  isLoading?: boolean;
  activeLanguage: Language;
};

/**
 * Placeholders and items both use their position as key, so the first five rows stay mounted when
 * the data replaces the placeholders.
 */
const PLACEHOLDERS = [0, 1, 2, 3, 4];

const Row = memo(function Row({ position, ...card }: ComponentProps<typeof CardAddOn> & { position: number }) {
  // The order rises by four from five: rows 0, 1 and 2 get 5, 9 and 13.
  return (
    <VerticalAnimator order={5 + 4 * position}>
      <CardAddOn {...card} />
    </VerticalAnimator>
  );
});

export const AddOnList = memo(function AddOnList(props: Props) {
  const { dataList = [], selectedValue, selectHandler, dataCategory, isSingle, isLoading, activeLanguage } = props;
  return (
    <View style={styles.list}>
      {isLoading
        ? PLACEHOLDERS.map(position => <Row key={position} position={position} />)
        : inOrder(dataList).map((item, position) => {
            // The result for one item depends on the others and on what is selected, so it is
            // worked out again on each render.
            const { isDisabled, isSinglePurchase } = getDisabled(item, dataList, selectedValue, dataCategory);
            return (
              <Row
                key={position}
                position={position}
                data={item}
                isSelected={!!selectedValue?.[item.id]}
                isDisabled={isDisabled}
                isSingle={isSingle || isSinglePurchase}
                activeLanguage={activeLanguage}
                onPress={selectHandler}
              />
            );
          })}
    </View>
  );
});

const styles = sheet({
  list: { gap: METRICS.gutter.s, marginTop: METRICS.gutter.xs },
});
