import { CardToppingGroup } from '@/features/catalogue/views/CardToppingGroup';
import { CategoryGrid, times } from '@/features/renew/toppings/CategoryGrid';
import type { GiftShelf } from '../catalogue/shelf';

type Props = { dataList?: GiftShelf[]; onPress?: (shelf: GiftShelf) => unknown };

const WAITING = 8;

export function BundleToppingGift({ dataList, onPress }: Props) {
  return (
    <CategoryGrid testID="GiftToppings">
      {dataList
        ? dataList.map(shelf => {
            const { name, title, image } = shelf.category;
            return (
              <CardToppingGroup
                key={name}
                name={name}
                title={title}
                imageUri={image}
                onPress={() => onPress?.(shelf)}
              />
            );
          })
        : times(WAITING).map(place => <CardToppingGroup key={place} />)}
    </CategoryGrid>
  );
}
