/*
 * Defines the events for signing in and signing up by phone number, OTP or social account. Mode
 * decides between the login and the sign-up name of an event. OTP errors are reported in every
 * build, while requests and confirmations are for production.
 */
import { inEveryBuild, inProduction } from '../guards';
import { eitherEvent, send } from './rows';

type Mode = { isLogin?: boolean };

/**
 * Looked up by error type, then by mode: wrong_otp is a single wrong entry, validation the limit
 * on wrong entries, and total the limit on requests.
 */
const OTP_ERRORS = {
  total: { login: 'request_login_OTP_limit_load', signUp: 'request_signUp_OTP_limit_load' },
  validation: { login: 'wrong_login_OTP_limit_load', signUp: 'wrong_signUp_OTP_limit_load' },
  wrong_otp: { login: 'wrong_login_OTP_input_load', signUp: 'wrong_signUp_OTP_input_load' },
};

/**
 * A resend is tested first and has one name for both modes. After that, a missing isLogin counts
 * as sign-up.
 */
function codeRequestEvent({ isLogin, isResend }: Mode & { isResend?: boolean }) {
  if (isResend) return 'resend_signUp_OTP_click';
  return isLogin ? 'confirm_login_MSISDN_click' : 'confirm_signUp_MSISDN_click';
}

/**
 * The social service is written into the event name, 'google' by default: login_google_click, or
 * signUp_google_rOduz_click for a new account.
 */
export const analyticAuthOtp = {
  onClickOtp: inProduction((request: Mode & { isResend?: boolean; operator_type?: string }) =>
    send(codeRequestEvent(request), 'Login MSISDN', request),
  ),
  onErrorOtp: inEveryBuild(({ isLogin, type }: Mode & { type: keyof typeof OTP_ERRORS }) =>
    send(OTP_ERRORS[type][isLogin ? 'login' : 'signUp'], 'OTP'),
  ),
  onVerifyOtp: inProduction(({ isLogin }: Mode) =>
    send(isLogin ? 'confirm_login_OTP_click' : 'confirm_signUp_OTP_click', 'OTP'),
  ),
  onAuthSuccess: eitherEvent('signUp_success_rOduz', 'login_success'),
  onPressAuthButton: inProduction(({ isLogin, socmedService = 'google' }: Mode & { socmedService?: string }) =>
    send(isLogin ? `login_${socmedService}_click` : `signUp_${socmedService}_rOduz_click`),
  ),
  onDidMountAuthPage: eitherEvent('login_screenView', 'create_account_screenView'),
  onLoadOtpConfirmation: inProduction(({ isLogin }: Mode) =>
    send(isLogin ? 'OTP_login_screenView' : 'OTP_sigUp_screenView', 'OTP'),
  ),
  onDidMountMsisdnAuthPage: eitherEvent('login_MSISDN_screenView', 'signUp_MSISDN_screenView', 'Login MSISDN'),
};
