import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, waitFor } from '@testing-library/react-native';
import { demoNumbers, startTestBackend, type TestBackend } from '@test/backend';
import { resetStore } from '@test/resetStore';
import { getProfile } from '@/features/account/actions';
import { forgetUser } from '@/features/account/session';
import { setEwalletRelink } from '@/store/slices/ewallet';
import { orderPackage } from '@/store/slices/order';
import { setLanguage } from '@/store/slices/profile';
import { store } from '@/store/store';
import { calculateLocal } from '@/utils/sealHelper';
import { setLoginAttempts } from '@/utils/storage';
import { findAttempt, keepAttempt } from '../keptAttempt';
import { validateOTP, type AcceptedCode } from './actions';
import { checkOtp, requestOtp } from './phoneLogin';
import type { Failure } from '../../../../sandbox/core/failures';

jest.mock('@/features/settings/atHome', () => ({
  ...jest.requireActual('@/features/settings/atHome'),
  showAtHome: (_: string, step: unknown) => step,
}));

const attempt = { number: demoNumbers.active.slice(2), isLogin: true };
const request = () => store.dispatch(requestOtp({ ...attempt, isResend: false, operator: '' }));
const check = (isRepeat = false, accepted: AcceptedCode = {}) =>
  store.dispatch(checkOtp({ ...attempt, otp: '000000', isRepeat, accepted }));

const logInWith = (token: string) => store.dispatch(getProfile({ headers: { Authorization: `Bearer ${token}` } }));

let backend: TestBackend;
beforeEach(async () => {
  backend = await startTestBackend();
});

function expectPopup(name: string | null) {
  const { popup, modal } = store.getState();
  expect(popup.isShow ? popup.title.replace('popup.title.', '') : null).toBe(name);
  expect(modal.isShow).toBe(false);
}

// Each answer also fits the rules after its own, so that the order shows.
it.each([
  [{ type: 'social_linked', code: 429, message: 'Cannot send OTP to Kelvo number' }, 'otpMsisdnAlreadyLinked'],
  [{ code: 429, message: { text: 'Cannot send OTP to Kelvo number' } }, 'otpKelvoMisdn'],
  [{ code: '429', message: 'SMS not sent' }, 'otpAttemptMaxReqMisdn'],
  [{ message: 'OTP request limit, SMS not sent' }, 'otpAttemptMaxReqMisdn'],
  [{ message: 'SMS not sent', error_code: 'ERRLG033' }, 'otpInvalidPhone'],
  [{ error_code: 'ERRLG033' }, 'roduz.legacy.failedSystem.title'],
  [{ error_code: '404', message: 'Not active yet' }, null],
  [{ error_code: '404' }, 'otpMsisdnDefaultError'],
  [{ type: 'other' }, 'otpMsisdnDefaultError'],
  [{ status: 1, data: {} }, 'otpMsisdnDefaultError'],
])('answers the refused request %j with the popup %s and no countdown', async (answer, popup) => {
  backend.failOnce('getOTP', { body: { status: 0, ...answer } });
  const outcome = await request();
  expectPopup(popup);
  expect(outcome.wait).toBeUndefined();
});

it.each([
  [{ type: 'attempt', next_request: 90 }, 'en', 90_000, '1 minute', '3'],
  [{ type: 'validation', next_request: '45' }, 'en', 45_000, '45 seconds', '3'],
  [{ type: 'total', next_request: 86_400, max_retry: 5 }, 'id', 86_400_000, '24 jam', '5'],
  [{ type: 'attempt' }, 'id', 1000, '1 detik', '3'],
  [{ code: 429 }, 'en', undefined, '1x24 hours', '3'],
] as const)('tells the wait of %j', async (answer, language, wait, time, maxRetry) => {
  store.dispatch(setLanguage(language));
  backend.failOnce('getOTP', { body: { status: 0, ...answer } });
  expect((await request()).wait).toBe(wait);
  expect(store.getState().popup).toMatchObject({ descParams: { time }, titleParams: { max_retry: maxRetry } });
  expect(store.getState().auth.authId).toBe('');
});

it('tells why a code was refused also where an HTTP error comes without a status of its own', async () => {
  backend.failOnce('getOTP', { httpStatus: 429, body: { code: 429 } });
  await request();
  expectPopup('otpAttemptMaxReqMisdn');
});

it('tells of a limit that the sent code has used up', async () => {
  backend.failOnce('getOTP', { body: { status: 1, data: { authId: 'last' }, type: 'total', next_request: 7200 } });
  expect(await request()).toEqual({ kind: 'sent', wait: 7_200_000 });
  expectPopup('otpAttemptMaxReqMisdn');
});

it.each([
  ['no code for the number of one that is still good', attempt.number, 0, 1],
  ['a code once the one before has expired', attempt.number, 300_000, 2],
  ['a code for another number', demoNumbers.friend.slice(2), 0, 2],
])('after a new start the app requests %s', async (_, number, later, requests) => {
  await request();
  const { authId } = store.getState().auth;
  resetStore();
  const now = Date.now();
  jest.spyOn(Date, 'now').mockReturnValue(now + later);
  await store.dispatch(requestOtp({ number, isLogin: true, isResend: false, operator: '' }));
  jest.mocked(Date.now).mockRestore();
  expect(backend.requests('getOTP')).toHaveLength(requests);
  expect(store.getState().auth.authId === authId).toBe(requests === 1);
});

it.each([
  ['a next one', attempt.number, { type: 'total', next_request: 86_400 }],
  ['a next one, without a wait', attempt.number, { code: 429 }],
  ['one for a mistyped number', `${attempt.number.slice(0, -1)}9`, { message: 'SMS not sent' }],
])('still knows a code after a new start when the request for %s was refused', async (_, number, refusal) => {
  await request();
  backend.failOnce('getOTP', { body: { status: 0, ...refusal } });
  await store.dispatch(requestOtp({ number, isLogin: true, isResend: number === attempt.number, operator: '' }));
  resetStore();
  expect(await request()).toMatchObject({ kind: 'sent' });
  expect(backend.requests('getOTP')).toHaveLength(2);
});

it('still knows a code after a look at another number and at a provider, with the wait that a wrong code has brought', async () => {
  await request();
  backend.failOnce('sendOTP', { body: { status: 0, type: 'validation', next_request: 900 } });
  await check();
  await store.dispatch(requestOtp({ ...attempt, number: demoNumbers.friend.slice(2), isResend: false, operator: '' }));
  await store.dispatch(keepAttempt({ isLinking: false }));
  resetStore();
  expect(Math.round(Number((await request()).wait) / 10_000)).toBe(90);
  expect(backend.requests('getOTP')).toHaveLength(2);
});

it.each([
  ['that was chosen last', true, ['123']],
  ['of nobody who has only looked at it before logging in', undefined, []],
])('goes on after a new start with the package %s', async (_, isSelectBundle, packages) => {
  const choose = (id: number) => store.dispatch(orderPackage({ data: { [id]: true }, price: 0 }));
  const ask = () => store.dispatch(requestOtp({ ...attempt, isSelectBundle, isResend: false, operator: '' }));
  choose(121);
  await ask();
  choose(123);
  await ask();
  resetStore();
  await request();
  expect(Object.keys(store.getState().order.draft.bundle ?? {})).toEqual(packages);
});

it('requests a code also when what was kept cannot be read', async () => {
  await setLoginAttempts(await calculateLocal({ value: 'undefined', stamp: 1 }));
  expect(await request()).toMatchObject({ kind: 'sent' });
});

it('still knows a code that somebody with a session has asked for, as to log in by another way', async () => {
  const { token } = await backend.signIn(demoNumbers.friend);
  await request();
  await logInWith(token);
  expect(await findAttempt(attempt.number)).toBeDefined();
});

it('leads nobody back to a code while the next one, which voids it, is on its way', async () => {
  await request();
  const answer = backend.hold('getOTP');
  const resend = store.dispatch(requestOtp({ ...attempt, isResend: true, operator: '' }));
  await waitFor(() => expect(backend.requests('getOTP')).toHaveLength(2));
  expect(await findAttempt(attempt.number)).toBeUndefined();
  answer();
  await resend;
});

const acceptCodes = () => {
  const tokenId = backend.accounts.issueToken(backend.accounts.get(demoNumbers.active));
  backend.fail('sendOTP', { body: { status: 1, tokenId: { tokenId, isUserToken: true } } });
};

it.each<[string, () => unknown]>([
  ['a code was taken', () => store.dispatch(validateOTP({}))],
  ['somebody has logged in', () => logInWith(backend.accounts.issueToken(backend.accounts.get(demoNumbers.friend)))],
  ['a user has gone', () => store.dispatch(forgetUser())],
])('forgets the sent code once %s', async (_, end) => {
  await request();
  const tokenId = { tokenId: 'of a new number', isUserToken: false };
  backend.fail('sendOTP', { body: { status: 1, tokenId } });
  await end();
  expect(await findAttempt(attempt.number)).toBeUndefined();
});

it('tells at home that a full phone has not kept the login, unless one from before still holds', async () => {
  const logIn = async () => {
    resetStore();
    acceptCodes();
    await check();
    await act(async () => {});
  };
  const fillPhone = () => jest.mocked(AsyncStorage.multiSet).mockRejectedValueOnce(new Error('No space left'));
  fillPhone();
  await logIn();
  expectPopup('loginNotKept');
  await logIn();
  expectPopup(null);
  fillPhone();
  await logIn();
  expectPopup(null);
});

it.each([
  ['', { isRunning: false, email: '' }],
  ['PAYMENTVODAZO', { isRunning: true, isCompleted: true }],
])('ends a relink that began on the page "%s" with %j', async (origin, relink) => {
  store.dispatch(setEwalletRelink({ isRunning: true, email: 'sari.wulandari@example.com', origin }));
  acceptCodes();
  expect(await check()).toEqual({ kind: 'signedIn' });
  expect(store.getState().ewallet.relink).toMatchObject(relink);
});

it.each<[Failure, number]>([
  [{ cutOff: 'before' }, 1],
  [{ httpStatus: 502, notJson: true }, 1],
  [{ body: { status: 1003 } }, 2],
])('after a profile that ended in %j the same code is sent %d times', async (failure, times) => {
  acceptCodes();
  backend.failOnce('getProfile', failure);
  const accepted = {};
  expect(await check(false, accepted)).toMatchObject({ isUnanswered: true });
  expect(await check(true, accepted)).toEqual({ kind: 'signedIn' });
  expect(backend.requests('sendOTP')).toHaveLength(times);
});

it.each([
  { status: 1, data: { authId: 'newest', content: { authId: 'other' } } },
  { status: 1, data: { authId: '', content: { authId: 'newest' } } },
  { status: 0, code: 200, message: { authId: 'newest' } },
])('checks the code under the id in %j', async body => {
  backend.failOnce('getOTP', { body });
  await request();
  await check();
  expect(backend.requests('sendOTP')[0].headers.authid).toBe('newest');
  expect(store.getState().auth.provider).toBe('phone');
});

it('does not call a code expired that was taken without an answer', async () => {
  backend.failOnce('sendOTP', { cutOff: 'before' });
  expect(await check()).toMatchObject({ isUnanswered: true });
  backend.fail('sendOTP', { body: { status: 0, code: 401, message: { reason: 'Login failure' } } });
  expect(await check(true)).toMatchObject({ isUnanswered: false });
  expectPopup('otpAnswerLost');
});

it.each([
  [{ status: 0, code: 200, type: 'validation', next_request: 600 }, 'otpAttemptWrongMisdn'],
  [{ status: 0, code: 401, message: { reason: 'Login failure' } }, 'otpTimeoutMisdn'],
  [{ status: 2, code: 200, message: { reason: 'Session timeout' } }, 'otpTimeoutMisdn'],
  [{ status: 0, code: 401, message: 'timeout' }, 'otpMsisdnDefaultError'],
  [{ status: 0, code: '200', message: { authId: 'next', stage: 'Authentication' } }, 'otpWrongMisdn'],
  [{ status: 1 }, 'otpMsisdnDefaultError'],
  [{ status: 1, tokenId: { tokenId: 'dead', isUserToken: true } }, 'otpMsisdnDefaultError'],
])('answers the failed check %j with the popup %s', async (body, popup) => {
  backend.failOnce('sendOTP', { body });
  await check();
  expectPopup(popup);
  expect(store.getState().profile.bearerToken).toBeNull();
});
