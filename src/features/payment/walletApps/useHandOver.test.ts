import { act, renderHook } from '@testing-library/react-native';
import { startFocus } from '@test/focus';
import { resetStore } from '@test/resetStore';
import { useHandOver } from './useHandOver';

it('begins the wait also when a message that was tapped lies over the page before the phone tells of the open app', async () => {
  resetStore();
  const { wrapper, focus } = startFocus();
  let tellOpened = () => {};
  const opening = new Promise<void>(resolve => (tellOpened = resolve));
  const onOpened = jest.fn();
  const options = { open: () => () => opening, voucherPage: 'VOUCHERPAYMENTMENU', setPaymentFailed() {}, onOpened };
  renderHook(() => useHandOver({}, options as Parameters<typeof useHandOver>[1]), { wrapper });

  await focus(false);
  await act(async () => tellOpened());
  expect(onOpened).toHaveBeenCalledTimes(1);
});
