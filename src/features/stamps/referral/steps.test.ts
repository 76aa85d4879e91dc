import { waitFor } from '@testing-library/react-native';
import { startTestBackend, type TestBackend } from '@test/backend';
import { resetStore } from '@test/resetStore';
import { getProfile, getProfileGuest } from '@/features/account/actions';
import { getUnusedRewardVoucher } from '@/features/vouchers/actions';
import { AppGoBack, AppRouteNavigate, AppRouteReplace } from '@/navigation/reference';
import { setReferralCode } from '@/store/slices/referral';
import { store } from '@/store/store';
import { activationOf } from '../../../../sandbox/features/activation/state';
import { holdOrder } from '../../../../sandbox/features/orders/held';
import { demoNumbers, ok, refuse } from '../../../../sandbox/kit';
import { bonusInSentence, selectShareMessage } from './invitation';
import { claimBonus, initReferralContent, loadHistoryPage, validateReferralCode } from './steps';

jest.mock('@/navigation/reference');

let backend: TestBackend;
beforeEach(async () => {
  jest.clearAllMocks();
  resetStore();
  backend = await startTestBackend();
});

const state = () => store.getState();
const busy = { body: refuse('busy') };
const gateway = { body: { message: 'Bad gateway' } };

it.each([
  ['no code', '', undefined, busy, 'Invalid Referral Code', ''],
  ['an unknown code', 'NOBODY', undefined, busy, 'referral code is invalid', ''],
  ['a refused check', 'SARI851', 'referralCheckCode', busy, 'popup.desc.default', ''],
  ["a gateway's answer", 'SARI851', 'referralCheckCode', gateway, 'popup.desc.default', 'SARI851'],
  ['missing content', 'SARI851', 'getReferralContent', busy, 'popup.desc.default', 'SARI851'],
] as const)('the landing page explains %s to a guest, and leads out', async (_, code, failing, fault, desc, kept) => {
  const retry = jest.fn();
  await store.dispatch(getProfileGuest());
  store.dispatch(setReferralCode(code));
  if (failing) backend.fail(failing, fault);
  await store.dispatch(validateReferralCode(retry));
  expect(state()).toMatchObject({ popup: { isShow: true, desc }, referral: { code: kept } });
  const { onPressLeft, onPressRight } = state().popup;
  // Only a code that may still be good is worth another try.
  const [leave, tryAgain] = kept ? [onPressRight, onPressLeft] : [onPressLeft];
  expect(tryAgain).toBe(kept ? retry : undefined);
  leave?.();
  expect(AppRouteNavigate).toHaveBeenCalledWith('ONBOARDING');
});

it.each([
  ['registered', { joins: 1, leaves: 0, title: '', code: 'SARI851' }],
  ['pending_payment', { joins: 0, leaves: 1, title: '', code: 'SARI851' }],
  ['paid', { joins: 0, leaves: 0, title: 'popup.title.referralError', code: '' }],
] as const)('a claim goes by the fresh status, here %s', async (status, outcome) => {
  await backend.signIn(demoNumbers.registered);
  backend.accounts.get(demoNumbers.registered).account_status = status;
  store.dispatch(setReferralCode('SARI851'));
  await store.dispatch(claimBonus());
  const [joins, leaves] = [AppRouteReplace, AppGoBack].map(move => jest.mocked(move).mock.calls.length);
  const { popup, referral } = state();
  expect({ joins, leaves, title: popup.isShow ? popup.title : '', code: referral.code }).toEqual(outcome);
});

it.each([
  ['a refused code', 'referralGetCode', busy, true],
  ['a code lost behind a gateway', 'referralGetCode', gateway, false],
  ['refused words', 'getReferralContent', busy, false],
] as const)('there is nothing to share after %s', async (_, failing, failure, isTold) => {
  backend.accounts.get(demoNumbers.active).referral_code = '';
  await backend.signIn();
  backend.failOnce(failing, failure);
  await Promise.allSettled([store.dispatch(initReferralContent())]);
  expect(selectShareMessage(state())).toBe('');
  expect(state().popup.isShow).toBe(isTold);
});

it('asks for the own code while the words hang', async () => {
  backend.accounts.get(demoNumbers.active).referral_code = '';
  await backend.signIn();
  const release = backend.hold('getReferralContent');
  const loading = store.dispatch(initReferralContent());
  await waitFor(() => expect(state().profile.referralCode).not.toBe(''));
  release();
  await loading;
});

it('keeps the rows when a later page is refused or empty; only the empty one ends the list', async () => {
  await backend.signIn();
  expect(await store.dispatch(loadHistoryPage(1))).toEqual({ isLast: false });
  backend.failOnce('getReferralHistory', busy);
  await expect(store.dispatch(loadHistoryPage(2))).rejects.toBeDefined();
  backend.failOnce('getReferralHistory', { body: ok({ total_bonus: 5, total_bonus_label: 'GB', list: { data: [] } }) });
  expect(await store.dispatch(loadHistoryPage(2))).toEqual({ isLast: true });
  expect(state().referral).toMatchObject({ historyList: { length: 10 }, totalBonus: '5 GB', referralLoading: false });
});

it("both sides get their bonus once the newcomer's SIM is active", async () => {
  async function vouchersOf(phone: string) {
    await backend.signIn(phone);
    await store.dispatch(getProfile());
    return (await store.dispatch(getUnusedRewardVoucher({})))?.data;
  }
  holdOrder(backend.world, { kind: 'join', state: 'paid', referralCode: 'BIMA851' });
  expect(await vouchersOf(demoNumbers.friend)).toEqual([]);

  activationOf(backend.accounts.get(demoNumbers.registered)).activeAt = 0;
  expect(await vouchersOf(demoNumbers.registered)).toMatchObject([{ type: 'referral' }]);
  expect(await vouchersOf(demoNumbers.friend)).toMatchObject([{ type: 'referral' }]);
  await store.dispatch(loadHistoryPage(1));
  expect(state().referral.historyList).toMatchObject([{ userName: 'Dewi Lestari', bonus: 5 }]);
});

it('writes the bonus in lower case, but for its unit', () => {
  expect(bonusInSentence({ referral_code_title_en: 'Bonus 2.5 GB' }, 'en')).toBe('bonus 2.5 GB');
});
