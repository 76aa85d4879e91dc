import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AppGoBack, AppRouteReplace } from '@/navigation/reference';
import { clearPopUp } from '@/store/slices/popup';
import { store } from '@/store/store';
import { startFocus } from '@test/focus';
import { sampleDetail } from '@test/orderSamples';
import { resetStore } from '@test/resetStore';
import { useHandOver } from './useHandOver';

jest.mock('@/navigation/reference', () => ({
  ...jest.requireActual('@/navigation/reference'),
  AppGoBack: jest.fn(),
  AppRouteReplace: jest.fn(),
}));

beforeEach(() => jest.clearAllMocks());

async function openBeneathMessage(opening: Promise<void>) {
  resetStore();
  const { wrapper, focus } = startFocus();
  const options = {
    open: () => () => opening,
    voucherPage: 'VOUCHERPAYMENTMENU' as const,
    setPaymentFailed: jest.fn(),
    onOpened: jest.fn(),
  };
  renderHook(() => useHandOver({}, options), { wrapper });
  await focus(false);
  return { ...options, comeBack: () => focus(true) };
}

it('begins the wait also when a message that was tapped lies over the page before the phone tells of the open app', async () => {
  let tellOpened = () => {};
  const { onOpened } = await openBeneathMessage(new Promise(resolve => (tellOpened = resolve)));
  await act(async () => tellOpened());
  expect(onOpened).toHaveBeenCalledTimes(1);
});

it('tells of a refusal that has come beneath such a message once the user is back', async () => {
  let refuse = (_: unknown) => {};
  const { setPaymentFailed, comeBack } = await openBeneathMessage(new Promise((_, reject) => (refuse = reject)));
  await act(async () => refuse({ status: 0 }));
  expect(setPaymentFailed).not.toHaveBeenCalled();
  await comeBack();
  expect(setPaymentFailed).toHaveBeenCalledWith(true);
});

it.each([
  ['closes the popup', null, [1, 0, 1]],
  ['goes on without it', 'onPressLeft', [0, 0, 2]],
  ['looks for another', 'onPressRight', [0, 1, 1]],
] as const)('a refused voucher leaves no wait for nothing when the user %s', async (_, answer, expected) => {
  resetStore({ order: { detail: sampleDetail() } });
  const open = jest.fn().mockResolvedValue(undefined).mockRejectedValueOnce({ status: 0, message: 'voucher' });
  const options = { open: () => open, voucherPage: 'VOUCHERPAYMENTMENU', setPaymentFailed() {} } as const;
  renderHook(() => useHandOver({}, options), { wrapper: startFocus().wrapper });
  await waitFor(() => expect(store.getState().popup.isShow).toBe(true));
  const { popup } = store.getState();
  await act(async () => {
    store.dispatch(clearPopUp());
    await Promise.resolve();
    if (answer) popup[answer]?.();
    await new Promise(resolve => setTimeout(resolve, 50));
  });
  const moves = [AppGoBack, AppRouteReplace].map(move => jest.mocked(move).mock.calls.length);
  expect([...moves, open.mock.calls.length]).toEqual(expected);
});
