import { act, render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import * as transports from '@/api/transports';
import { VodazoCart } from '@/features/checkout/screens/VodazoCart';
import { PersonalizeTopping } from '@/features/renew/screens/PersonalizeTopping';
import { mindingPrices, tellPrice } from '@/features/orders/placing/todaysPrices';
import { getFeatureStatus } from '@/features/settings/actions';
import { NonTelco } from '@/features/shop/screens/NonTelco';
import type { ScreenProps } from '@/navigation/routes';
import { clearDataFlashSale, setPackageFlashSale, type FlashSaleItem } from '@/store/slices/flashsale';
import { setOrder, setOrderBundleFSToCart, setOrderBundleToCart } from '@/store/slices/order';
import { noteProducts } from '@/store/slices/products';
import { store } from '@/store/store';
import { startTestBackend } from '@test/backend';
import { startFocus } from '@test/focus';
import { aPackage } from '@test/products';
import { resetStore } from '@test/resetStore';
import { clearEndedOffers, dropEndedSale } from './endedSale';

const { dispatch, getState } = store;

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each<[string, (screen: object) => ReactElement]>([
  ['an open cart', screen => <VodazoCart {...(screen as ScreenProps<'VODAZOCART'>)} />],
  ['the open toppings', screen => <PersonalizeTopping {...(screen as ScreenProps<'PERSONALIZETOPPING'>)} />],
  ['the open goods shop', screen => <NonTelco {...(screen as ScreenProps<'NONTELCOSHOP'>)} />],
])('what a sale no longer sells leaves the basket of %s, and the user reads so', async (_, draw) => {
  const backend = await startTestBackend();
  await backend.signIn();
  await dispatch(getFeatureStatus());
  dispatch(noteProducts({ packages: { 1: aPackage({ price: 12_000 }) } }));
  dispatch(setOrderBundleToCart({ data: { 1: true }, price: 12_000 }));
  dispatch(setPackageFlashSale({ 7: { id: 7, price: 9_000 } as FlashSaleItem }));
  dispatch(setOrderBundleFSToCart({ data: { 7: true }, price: 9_000 }));
  // The pages go on asking for their lists, longer than the test lasts.
  jest.useFakeTimers();
  jest.spyOn(transports, 'transportFor').mockReturnValue(() => new Promise(() => {}));
  const { navigation, wrapper } = startFocus();
  render(draw({ navigation, route: {} }), { wrapper });

  await act(async () => dispatch(clearDataFlashSale()));
  const { bundle, bundleFS, price } = getState().order.cart;
  expect([bundle, bundleFS, price?.bundleFS]).toEqual([{ 1: true }, {}, 0]);
  expect(getState().popup).toMatchObject({ isShow: true, title: 'flashsale.popupTimeUp.title' });
});

test.each([
  ['of that, and of no lower price', clearEndedOffers, 'flashsale.popupTimeUp.title'],
  ['of the lower price, where the page is silent about the sale', dropEndedSale, 'popup.title.priceChanged'],
])('whoever orders once the sale is over reads %s', async (_, drop, title) => {
  resetStore();
  dispatch(noteProducts({ packages: { 1: aPackage({ price: 12_000 }) } }));
  dispatch(setPackageFlashSale({ 7: { id: 7, price: 9_000 } as FlashSaleItem }));
  dispatch(setOrderBundleFSToCart({ data: { 7: true }, price: 9_000 }));
  dispatch(setOrder({ bundle: { 1: true }, bundleFS: { 7: true } }));
  const refusal = { status: 0 };
  const load = async () => {
    dispatch(clearDataFlashSale());
    dispatch(drop());
  };
  const ordering = dispatch(mindingPrices(() => Promise.reject(refusal), { load, ifChanged: tellPrice }));
  await expect(ordering).rejects.toBe(refusal);
  expect(getState().popup).toMatchObject({ isShow: true, title });
});
