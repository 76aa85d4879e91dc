import { act } from '@testing-library/react-native';
import type { ScreenProps } from '@/navigation/routes';
import { setOrderBundleFSToCart } from '@/store/slices/order';
import { aPackage } from '@test/products';
import { renderWithStore } from '@test/renderWithStore';
import { VodazoCart } from './VodazoCart';

test.each([
  ['its last line has gone', ['VODAZOCHECKOUT', 'TOPUPPAGE', 'VODAZOFLASHSALE', 'VODAZOCART'], 3],
  ['the sale has ended and closed its page', ['VODAZOCHECKOUT', 'TOPUPPAGE', 'VODAZOCART'], 2],
])('leads back to the order that is edited once %s', async (_, names, pages) => {
  const routes = names.map(name => ({ name }));
  const navigation = { isFocused: () => true, getState: () => ({ routes }), pop: jest.fn() };
  const route = { params: { isEdit: true, isFromFlashSale: true } };
  const props = { navigation, route } as unknown as ScreenProps<'VODAZOCART'>;
  const packageDataFS = { 1: { ...aPackage(), isFlashSale: true } };
  const { store } = renderWithStore(<VodazoCart {...props} />, { flashsale: { packageDataFS } as never });

  await act(async () => void store.dispatch(setOrderBundleFSToCart({ data: { 1: true }, price: 25_000 })));
  await act(async () => void store.dispatch(setOrderBundleFSToCart({ data: {}, price: 0 })));
  expect(navigation.pop.mock.calls).toEqual([[pages]]);
});
