import { act, renderHook } from '@testing-library/react-native';
import { setProductDetail } from '@/store/slices/products';
import { store } from '@/store/store';
import { PREDEFINED_PACKAGE } from '@/utils/constants/orders';
import { startFocus } from '@test/focus';
import { aPackage } from '@test/products';
import { useRenewedDetail } from './useRenewedDetail';

it("keeps the buttons of the page in front, though a shop beneath hears of today's price first", async () => {
  const [beneath, inFront] = [startFocus(), startFocus()];
  await beneath.focus(false);
  const open = (onPressPrimary: () => void) => (data: ReturnType<typeof aPackage>) =>
    void store.dispatch(setProductDetail({ data, type: PREDEFINED_PACKAGE, onPressPrimary }));
  const [order, change] = [jest.fn(), jest.fn()];
  const yesterday = [aPackage({ price: 9_000 })];
  const openShop = ({ wrapper }: typeof inFront, press: () => void) =>
    renderHook((items: typeof yesterday) => useRenewedDetail(PREDEFINED_PACKAGE, items, open(press)), {
      wrapper,
      initialProps: yesterday,
    });
  const shops = [openShop(beneath, order), openShop(inFront, change)];
  act(() => open(change)(yesterday[0]));

  const today = [aPackage({ price: 12_000 })];
  shops.forEach(({ rerender }) => rerender(today));
  expect(store.getState().products.detail).toMatchObject({ data: { price: 12_000 }, onPressPrimary: change });
});
