import { demoNumbers, startTestBackend } from '@test/backend';
import type { OperationName } from '@/api/endpoints';
import { build } from '@/config/build';
import { getConnection } from '@/libraries/connection';
import { doNothing } from '@/store/shapes';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { EMAIL_NOT_FOUND, getCiamAccessToken } from './identityActions';
import { loginEnrichmentHandler } from './networkLogin';
import { getPhoneProvider } from './phone/actions';
import { checkOtp, requestOtp } from './phone/phoneLogin';
import { checkUnbindCode } from './unbind/unbinding';

jest.mock('@/libraries/connection');

const attempt = { number: demoNumbers.friend.slice(2), isLogin: true };
const request = requestOtp({ ...attempt, isResend: false, operator: '' });
const check = checkOtp({ ...attempt, otp: '000000', isRepeat: false, accepted: {} });
const unbind = checkUnbindCode('000000', { clearCode: doNothing, requestCode: doNothing });
const logInBySim = loginEnrichmentHandler({});

const popup = (title: string) => ({ popup: { title } });

it.each<[OperationName, object, Thunk<unknown>, object]>([
  ['getOTP', { type: 'total' }, request, popup('popup.title.otpAttemptMaxReqMisdn')],
  [
    'sendOTP',
    { code: 200, message: { authId: 'next' } },
    check,
    { ...popup('popup.title.otpWrongMisdn'), auth: { authId: 'next' } },
  ],
  [
    'postUnbindOTPSubmit',
    { status_code: 3004, token: { refresh_token: 'renewed' } },
    unbind,
    { ...popup('otp.popup.wrongTitle'), profile: { bearerToken: 'renewed' } },
  ],
  ['postEnrichment', { result_code: '300003' }, logInBySim, popup('popup.title.prepaidRegistration.300003')],
])('reads what %s refuses with an HTTP error: %j', async (operation, refusal, step, outcome) => {
  const backend = await startTestBackend();
  await backend.signIn();
  const connection = { type: 'cellular', isConnected: true, isInternetReachable: true, details: {} };
  jest.mocked(getConnection).mockResolvedValue(connection);
  backend.fail(operation, { httpStatus: 400, body: { status: 0, ...refusal } });
  await store.dispatch(step);
  expect(store.getState()).toMatchObject(outcome);
});

it('passes the reason on that came with an HTTP error', async () => {
  const backend = await startTestBackend();
  backend.fail('getPhoneProvider', { httpStatus: 404, body: { status: 0, message: 'not found' } });
  await expect(store.dispatch(getPhoneProvider({ path: '0811' }))).rejects.toMatchObject({ message: 'not found' });
  backend.fail('getCiamAccessToken', { httpStatus: 400, body: { status: 10001 } });
  const url = `${build.URL_CIAM}/access-token`;
  await expect(store.dispatch(getCiamAccessToken({ url }))).rejects.toBe(EMAIL_NOT_FOUND);
});
