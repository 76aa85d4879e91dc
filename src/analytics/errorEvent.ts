/*
 * Turns a failure into a Firebase event named for its step and platform, with '-' in place of
 * missing details. Failed requests and error popups also go to the Telegram log, which is given
 * the full message while the event gets at most 100 characters.
 */
import { CONST } from '@/config/CONST';
import { platformName } from '@/libraries/platform';
import { sendTelegramReport } from './errorLog';
import { failureText } from './failure';
import { logEvent } from './firebaseAnalytics';
import { inEveryBuild } from './guards';

const LONGEST_NAME = 39;
const LONGEST_RECORD = 100;

interface FailedStep {
  error_name?: string;
  error?: unknown;
  deviceId?: string;
  url?: string;
}

/**
 * Text is not shortened here, while the description of any other value is cut to 100 characters.
 * Callers that want short text cut it beforehand.
 */
function errorParam(error: unknown) {
  if (!error) return '-';
  return typeof error === 'string' ? failureText(error) : failureText(error).slice(0, LONGEST_RECORD);
}

/**
 * The cut is made after the platform is appended, so a long step name loses its suffix: 45
 * characters of name leave just the first 39.
 */
export const onErrorResponseAPI = inEveryBuild(({ error_name, error, deviceId, url }: FailedStep) =>
  logEvent(`${error_name || 'errorAPI'}_${platformName}`.slice(0, LONGEST_NAME), {
    url: url || '-',
    os: platformName,
    error: errorParam(error),
    deviceId: deviceId || '-',
    version: `${CONST.appVersion} - ${CONST.appVersionCode}`,
  }),
);

/** What the request pipeline is handed for its failed requests. */
export function reportRequestFailure({ url, error }: { url: string; error: string }) {
  // Not awaited, so the Firebase event does not wait for the Telegram request.
  void sendTelegramReport({ name: 'error API', msg: error });
  onErrorResponseAPI({ url, error: error.slice(0, LONGEST_RECORD) });
}

/** Tells which of the many failures behind the same words a user has met. */
export function reportFailurePopup({ page, error }: { page: string; error: string }) {
  void sendTelegramReport({ name: `error popup ${page}`, msg: error });
  onErrorResponseAPI({ error_name: 'errorPopup', url: page, error: error.slice(0, LONGEST_RECORD) });
}
