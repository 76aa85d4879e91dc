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

it.each([
  ['no code', '', undefined, 'Invalid Referral Code', ''],
  ['an unknown code', 'NOBODY', undefined, 'referral code is invalid', ''],
  ['a refused check', 'SARI851', 'referralCheckCode', 'popup.desc.default', ''],
  ['missing content', 'SARI851', 'getReferralContent', 'popup.desc.default', 'SARI851'],
] as const)('the landing page explains %s to a guest, and leads out', async (_, code, failing, desc, kept) => {
  await store.dispatch(getProfileGuest());
  store.dispatch(setReferralCode(code));
  if (failing) backend.fail(failing, busy);
  await store.dispatch(validateReferralCode());
  expect(state()).toMatchObject({ popup: { isShow: true, desc }, referral: { code: kept } });
  state().popup.onPressLeft?.();
  expect(AppRouteNavigate).toHaveBeenCalledWith('ONBOARDING');
});

it.each([
  ['registered', AppRouteReplace],
  ['paid', AppGoBack],
] as const)('a claim goes by the fresh status, here %s', async (status, move) => {
  await backend.signIn(demoNumbers.registered);
  backend.accounts.get(demoNumbers.registered).account_status = status;
  await store.dispatch(claimBonus());
  expect(move).toHaveBeenCalledTimes(1);
});

it.each(['referralGetCode', 'getReferralContent'] as const)(
  'there is nothing to share when %s fails',
  async failing => {
    backend.accounts.get(demoNumbers.active).referral_code = '';
    await backend.signIn();
    backend.failOnce(failing, busy);
    await Promise.allSettled([store.dispatch(initReferralContent())]);
    expect(selectShareMessage(state())).toBe('');
    expect(state().popup.isShow).toBe(failing === 'referralGetCode');
  },
);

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
