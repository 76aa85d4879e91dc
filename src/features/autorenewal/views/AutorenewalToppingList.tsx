/*
 * Stacks topping cards in the sequence given by inOrder, or five placeholders while loading. It
 * does not scroll, so the parent has to provide that.
 */
import { View } from 'react-native';
import { METRICS, sheet, VerticalAnimator } from '@/components';
import { inOrder } from '@/features/catalogue/lists';
import type { Language } from '@/languages/types';
import type { AutorenewalTopping } from '@/store/slices/autorenewal';
import { CardToppingAutorenewal } from './CardToppingAutorenewal';

type Props = {
  dataList: AutorenewalTopping[];
  isLoading?: boolean;
  activeLanguage: Language;
  selectHandler: (topping: AutorenewalTopping) => unknown;
};

const PLACEHOLDERS = [0, 1, 2, 3, 4];

/**
 * A card without data draws its own skeleton, which is all a placeholder needs. Real cards get an
 * animation order of 5 + 4 * place, so the first three have 5, 9 and 13.
 */
export function AutorenewalToppingList({ dataList, isLoading, activeLanguage, selectHandler }: Props) {
  return (
    <View style={styles.list}>
      {isLoading
        ? PLACEHOLDERS.map(place => <CardToppingAutorenewal key={place} />)
        : inOrder(dataList).map((topping, place) => (
            <VerticalAnimator key={topping.id} order={5 + 4 * place}>
              <CardToppingAutorenewal data={topping} activeLanguage={activeLanguage} onPress={selectHandler} />
            </VerticalAnimator>
          ))}
    </View>
  );
}

const styles = sheet({ list: { gap: METRICS.gutter.s } });
