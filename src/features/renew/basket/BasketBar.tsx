import { View } from 'react-native';
import { METRICS, moderateScale } from '@/components';
import { countCartItems } from '@/features/catalogue/detail/steps';
import { removeCartLine, useCartAsOrdered, useCartBasket } from '@/features/orders/basket/cartBasket';
import { CardPrice } from '@/features/orders/views/CardPrice';
import { ModalCartRoduz } from '@/features/orders/views/ModalCartRoduz';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';

const awaitsPrice = ({ order, products }: RootState) =>
  Object.keys(order.cart.bundle ?? {}).some(
    id => products.known.packages[id]?.isBYOP && !products.known.packages[id].price,
  );

export function BasketBar({ onSubmit, onOpen }: { onSubmit: () => void; onOpen: () => void }) {
  const cart = useCartAsOrdered();
  const isPricing = useAppSelector(awaitsPrice);
  const isCovered = useAppSelector(state => Boolean(state.modal.isShow));
  const count = countCartItems(cart);
  if (count === 0) return null;
  return (
    <CardPrice
      showCart
      price={cart.price}
      totalItem={count}
      isLoading={isPricing}
      isDisableButton={isCovered}
      onPress={onSubmit}
      navigateToCart={onOpen}
    />
  );
}

/** Ends a list, so that the bar covers no card. */
export function BasketRoom() {
  const hasBar = useAppSelector(state => countCartItems(state.order.cart) > 0);
  return <View style={{ height: METRICS.gutter.m + (hasBar ? moderateScale(88) : 0) }} />;
}

type SheetProps = { onSubmit: () => void; onClose: () => void };

export function ShopBasketSheet({ onSubmit, onClose }: SheetProps) {
  const dispatch = useAppDispatch();
  const basket = useCartBasket();
  return (
    <ModalCartRoduz
      {...basket}
      isVOdazo
      visible
      onPress={onSubmit}
      onPressAdd={onClose}
      onPressClose={onClose}
      onRemoveLine={line => dispatch(removeCartLine(line))}
    />
  );
}
