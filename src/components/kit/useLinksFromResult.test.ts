import { act, renderHook } from '@testing-library/react-native';
import { setDeeplinkUrl } from '@/store/slices/deeplink';
import { store } from '@/store/store';
import { resetStore, StoreWrapper } from '@test/renderWithStore';
import { useLinksFromResult } from './useLinksFromResult';

jest.mock('@/navigation/reference');

it.each([
  ['https://kelvo.example/program/ampliro', true],
  ['kelvo://deeplink?type=navigate&page=faq', true],
  ['kelvo://deeplink/package?cart=hemat', true],
  ['kelvo://payment/shopeepay?payment_trxid=7', false],
])('%s leads home from a result: %s', async (link, leadsHome) => {
  resetStore({});
  const goHome = jest.fn();
  renderHook(() => useLinksFromResult(goHome), { wrapper: StoreWrapper });
  await act(async () => void store.dispatch(setDeeplinkUrl(link)));
  expect(goHome).toHaveBeenCalledTimes(Number(leadsHome));
});

it("ends a wallet's link, which the home page would take for that of another payment", async () => {
  resetStore({ deeplink: { url: 'kelvo://payment/gopay' } });
  renderHook(() => useLinksFromResult(jest.fn()), { wrapper: StoreWrapper });
  expect(store.getState().deeplink.url).toBe('');
});
