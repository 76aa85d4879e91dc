import { countCartItems } from '@/features/catalogue/detail/steps';
import { SaleShelf, type ShelfProps } from '@/features/catalogue/flashSale/SaleShelf';
import { CardPrice } from '@/features/orders/views/CardPrice';
import type { OrderCart } from '@/store/slices/order';
import { TOPPING } from '@/utils/constants/orders';

interface Props extends ShelfProps {
  cart: OrderCart;
  submitOrder: () => unknown;
  navigateToCart: () => unknown;
}

export function VodazoFlashSaleView({ cart, submitOrder, navigateToCart, ...shelf }: Props) {
  const totalItem = countCartItems(cart);
  return (
    <SaleShelf
      {...shelf}
      isSelected={item => Boolean((item.productType === TOPPING ? cart.addonFS : cart.bundleFS)?.[item.id])}
      bar={
        totalItem > 0 && (
          <CardPrice
            showCart
            price={cart.price}
            totalItem={totalItem}
            onPress={submitOrder}
            navigateToCart={navigateToCart}
          />
        )
      }
    />
  );
}
