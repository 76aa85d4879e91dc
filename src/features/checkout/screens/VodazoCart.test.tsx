import { act, render } from '@testing-library/react-native';
import type { ScreenProps } from '@/navigation/routes';
import { clearDataFlashSale, type FlashSaleItem } from '@/store/slices/flashsale';
import { setOrderBundleFSToCart, setOrderBundleToCart } from '@/store/slices/order';
import { startFocus } from '@test/focus';
import { aPackage } from '@test/products';
import { resetStore } from '@test/resetStore';
import { VodazoCart } from './VodazoCart';

test('what a sale no longer sells leaves a cart that stayed open, and the user reads so', async () => {
  const { dispatch, getState } = resetStore({
    flashsale: { packageDataFS: { 7: { id: 7, price: 9_000 } as FlashSaleItem } },
    products: { known: { packages: { 1: aPackage({ price: 12_000 }) }, toppings: {}, credits: {} } },
  });
  dispatch(setOrderBundleToCart({ data: { 1: true }, price: 12_000 }));
  dispatch(setOrderBundleFSToCart({ data: { 7: true }, price: 9_000 }));
  const { navigation, wrapper } = startFocus();
  render(<VodazoCart {...({ navigation, route: {} } as unknown as ScreenProps<'VODAZOCART'>)} />, { wrapper });

  await act(async () => dispatch(clearDataFlashSale()));
  expect(getState().order.cart).toMatchObject({ bundle: { 1: true }, price: { bundleFS: 0 } });
  expect(getState().order.cart.bundleFS).toEqual({});
  expect(getState().popup).toMatchObject({ isShow: true, title: 'flashsale.popupTimeUp.title' });
});
