import { act, renderHook } from '@testing-library/react-native';
import { startFocus } from '@test/focus';
import { resetStore } from '@test/resetStore';
import { useHandOver } from './useHandOver';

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
