import { act, render, screen, waitFor } from '@testing-library/react-native';
import { startTestBackend } from '@test/backend';
import { StoreWrapper } from '@test/renderWithStore';
import { getProfileGuest } from '@/features/account/actions';
import { setReferralCode } from '@/store/slices/referral';
import { store } from '@/store/store';
import { ReferralLandingPage } from './ReferralLandingPage';

function openPage() {
  const none = {} as never;
  render(<ReferralLandingPage navigation={none} route={none} />, { wrapper: StoreWrapper });
}

test('nobody claims a bonus while its code is checked, also at another try', async () => {
  const backend = await startTestBackend();
  await store.dispatch(getProfileGuest());
  store.dispatch(setReferralCode('SARI851'));
  backend.failOnce('referralCheckCode', { cutOff: 'before' });
  openPage();
  await waitFor(() => expect(store.getState().popup.isShow).toBe(true));
  expect(screen.getByTestId('ClaimBonusBtn')).toBeEnabled();

  const release = backend.hold('referralCheckCode');
  await act(async () => void store.getState().popup.onPressLeft?.());
  expect(screen.getByTestId('ClaimBonusBtn')).toBeDisabled();
  release();
  await waitFor(() => expect(screen.getByTestId('ClaimBonusBtn')).toBeEnabled());
});

test('an invitation that is lost is told of on the page alone', async () => {
  const backend = await startTestBackend();
  await store.dispatch(getProfileGuest());
  store.dispatch(setReferralCode('SARI851'));
  backend.fail('getReferralContent', { cutOff: 'before' });
  openPage();
  await screen.findByTestId('LoadLost');
  await act(async () => {});
  expect(store.getState().popup.isShow).toBe(false);
});
