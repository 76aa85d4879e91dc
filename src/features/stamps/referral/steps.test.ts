import { waitFor } from '@testing-library/react-native';
import { startTestBackend, type TestBackend } from '@test/backend';
import { resetStore } from '@test/resetStore';
import { getProfile, getProfileGuest } from '@/features/account/actions';
import { getUnusedRewardVoucher } from '@/features/vouchers/actions';
import { AppGoBack, AppRouteNavigate, AppRouteReplace } from '@/navigation/reference';
import { doNothing } from '@/store/shapes';
import { setOrderDetail, type OrderDetail } from '@/store/slices/order';
import { setReferral, setReferralCode } from '@/store/slices/referral';
import { store } from '@/store/store';
import { withVisit } from '@/store/visits';
import { activationOf } from '../../../../sandbox/features/activation/state';
import { holdOrder } from '../../../../sandbox/features/orders/held';
import { programmeOf } from '../../../../sandbox/features/referral/state';
import { demoNumbers, ok, refuse } from '../../../../sandbox/kit';
import { bonusInSentence, selectAcceptedReferral, selectShareMessage } from './invitation';
import { claimBonus, initReferralContent, loadHistoryPage, takeUpInvitation, validateReferralCode } from './steps';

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
  ['before any order', 'registered', null, { joins: 1, leaves: 0, title: '', claimed: 'SARI851' }],
  ['whose order waits with it', 'pending_payment', 'SARI851', { joins: 0, leaves: 1, title: '', claimed: 'SARI851' }],
  [
    'whose order waits without it',
    'pending_payment',
    null,
    { joins: 0, leaves: 0, title: 'popup.title.referralKept', claimed: 'SARI851' },
  ],
  ['who has paid with it', 'paid', 'SARI851', { joins: 0, leaves: 1, title: '', claimed: '' }],
  ['who has paid without it', 'paid', null, { joins: 0, leaves: 0, title: 'popup.title.referralError', claimed: '' }],
  [
    'who waits for the activation',
    'pending_activation',
    null,
    { joins: 0, leaves: 0, title: 'popup.title.referralError', claimed: '' },
  ],
] as const)('a bonus is claimed by somebody %s', async (_, status, referralCode, outcome) => {
  await backend.signIn(demoNumbers.registered);
  if (status !== 'registered') holdOrder(backend.world, { kind: 'join', state: 'pending', referralCode });
  backend.accounts.get(demoNumbers.registered).account_status = status;
  store.dispatch(setOrderDetail({ referral_code: referralCode } as OrderDetail));
  store.dispatch(setReferralCode('SARI851'));
  await store.dispatch(claimBonus());
  const [joins, leaves] = [AppRouteReplace, AppGoBack].map(move => jest.mocked(move).mock.calls.length);
  const { popup, referral } = state();
  expect({ joins, leaves, title: popup.isShow ? popup.title : '', claimed: referral.claimedCode }).toEqual(outcome);
});

it('an invitation that was only read makes no order dearer, and is kept like a claimed one', async () => {
  programmeOf(backend.world).price = 5_000;
  store.dispatch(setReferralCode('SARI851'));
  await store.dispatch(validateReferralCode(doNothing));
  expect(state().order.draft.price?.bonus).toBeUndefined();
  expect(state().referral.claimedCode).toBe('SARI851');
});

const cutOff = { cutOff: 'before' } as const;

it.each([
  ['promise the bonus of a good code', 'SARI851', undefined, { code: 'SARI851', isPromised: true, isTold: false }],
  ['promise nothing without an answer', 'SARI851', cutOff, { code: 'SARI851', isPromised: false, isTold: false }],
  ['tell of a void code', 'NOBODY', undefined, { code: '', isPromised: false, isTold: true }],
])('the packages %s that was claimed in an earlier run', async (_, claimedCode, failure, outcome) => {
  programmeOf(backend.world).price = 5_000;
  store.dispatch(setReferral({ claimedCode }));
  if (failure) backend.failOnce('referralCheckCode', failure);
  // The user has gone on to the next page meanwhile.
  await store.dispatch(withVisit({ isHere: () => false }, takeUpInvitation()));
  const { popup, referral, order } = state();
  expect({
    code: referral.code,
    isPromised: Boolean(selectAcceptedReferral(state())),
    isTold: popup.isShow,
  }).toEqual(outcome);
  // Nobody has been told of a price.
  expect(order.draft.price?.bonus).toBeUndefined();
});

it('the late answer about an invitation takes nothing from the next one, which the phone keeps unclaimed too', async () => {
  const release = backend.hold('referralCheckCode');
  store.dispatch(setReferralCode('SARI851'));
  const late = store.dispatch(takeUpInvitation());
  await waitFor(() => expect(backend.requests('referralCheckCode')).toHaveLength(1));
  store.dispatch(setReferralCode('BIMA851'));
  await store.dispatch(takeUpInvitation());
  release();
  await late;
  expect(selectAcceptedReferral(state())).toMatchObject({ code: 'BIMA851', claimedCode: 'BIMA851' });
});

it('a code is not checked again once it was accepted, or while an order carries it', async () => {
  store.dispatch(setReferral({ claimedCode: 'SARI851' }));
  await store.dispatch(takeUpInvitation());
  await store.dispatch(takeUpInvitation());
  store.dispatch(setReferralCode('BIMA851'));
  store.dispatch(setOrderDetail({ referral_code: 'BIMA851' } as OrderDetail));
  await store.dispatch(takeUpInvitation());
  expect(backend.requests('referralCheckCode')).toHaveLength(1);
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
