/*
 * Checks the referral code validation against a test backend and the real store: which benefit is
 * kept, how each failure rejects, and what becomes of the pending code. Each test starts with
 * 'WRONG' pending, queues one answer where it needs a special one, dispatches the check and reads
 * the store.
 */
import { startTestBackend, type TestBackend } from '@test/backend';
import { resetStore } from '@test/resetStore';
import { doNothing } from '@/store/shapes';
import { setReferralCode } from '@/store/slices/referral';
import { store } from '@/store/store';
import { ok, refuse } from '../../../sandbox/kit';
import { postValidateReferralBenefit } from './referralActions';

let backend: TestBackend;
beforeEach(async () => {
  backend = await startTestBackend();
  resetStore({ referral: { code: 'WRONG' } });
});

const check = () => store.dispatch(postValidateReferralBenefit({ body: { referral_code: 'WRONG' } }));

// Type '3' is not among the known benefits, so it is kept as an empty type and without the popup,
// while the bonus name is stored all the same.
it.each([
  ['0', { benefitType: '0', referralPopup: true }],
  ['1', { benefitType: '1', referralPopup: false }],
  ['3', { benefitType: '', referralPopup: false }],
])('keeps a benefit of type %s', async (benefit_type, kept) => {
  backend.failOnce('referralCheckCode', { body: ok({ benefit_type, name_id: 'Bonus', name_en: 'Extra' }) });
  await check();
  expect(store.getState().referral).toMatchObject({ ...kept, bonusName: { id: 'Bonus', en: 'Extra' } });
});

// The last column is the code left pending. An answer that refuses the code clears it; a lost
// connection decides nothing, so 'WRONG' stays.
it.each([
  ['an invalid code', {}, expect.objectContaining({ message: 'referral code is invalid' }), ''],
  ['another refusal', { body: refuse('busy') }, 'postValidateReferralBenefit_err_response', ''],
  ['a lost connection', { cutOff: 'before' as const }, 'postValidateReferralBenefit_err', 'WRONG'],
])('rejects for %s', async (_, failure, rejection, pendingCode) => {
  backend.failOnce('referralCheckCode', failure);
  await expect(check()).rejects.toEqual(rejection);
  expect(store.getState().referral.code).toBe(pendingCode);
});

it.each([
  ['good', 'SARI851'],
  ['void', 'WRONG'],
])('the answer about a %s code comes too late to touch the next one', async (_, referral_code) => {
  // The pending code is replaced before the older one is checked, so the codes differ when the
  // answer arrives. One case resolves and the other may reject, hence the catch; only the
  // untouched state matters.
  store.dispatch(setReferralCode('BIMA851'));
  const before = store.getState();
  await store.dispatch(postValidateReferralBenefit({ body: { referral_code } })).catch(doNothing);
  expect(store.getState().referral).toEqual(before.referral);
  expect(store.getState().order).toEqual(before.order);
});
