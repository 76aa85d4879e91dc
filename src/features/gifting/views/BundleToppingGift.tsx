import { CardToppingGroup } from '@/features/catalogue/views/CardToppingGroup';
import { CategoryGrid, times } from '@/features/renew/toppings/CategoryGrid';
import type { ToppingCategory } from '@/store/catalogueRecords';

type Props = { dataList?: ToppingCategory[]; onPress?: (category: { name: string }) => unknown };

const WAITING = 8;

export function BundleToppingGift({ dataList, onPress }: Props) {
  return (
    <CategoryGrid testID="GiftToppings">
      {dataList
        ? dataList.map(({ name, title, image }) => (
            <CardToppingGroup key={name} name={name} title={title} imageUri={image} onPress={onPress} />
          ))
        : times(WAITING).map(place => <CardToppingGroup key={place} />)}
    </CategoryGrid>
  );
}
