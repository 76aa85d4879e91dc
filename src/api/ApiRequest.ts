import { HttpStatusError } from '@/libraries/http';
import { setPopUpErrorHTTP } from '@/store/slices/popup';
import { setMaintenanceStatus } from '@/store/slices/setting';
import { store } from '@/store/store';
import type { Visit } from '@/store/types';
import { during, visitOfRequest } from '@/store/visits';
import { mayReceiveToken, withoutQuery } from '@/utils/addresses';
import { handleAsync, orAfter } from '@/utils/values';
import { climbsOutOfRoute, finalUrl, routeOf, setupUrl } from './address';
import { dataOf, isRecord, withoutNulls } from './answers';
import { connections } from './connections';
import type { OperationName } from './endpoints';
import {
  isHttpError,
  isServerFault,
  isServersOwn,
  rejectAsUnsent,
  rejectionFor,
  resolveError,
  responseOf,
} from './failures';
import { hasAuthorization, layered, setupHeader, withoutCredentials } from './headers';
import { startTrace } from './requestLog';
import { calculate, calculateHash, type Formula } from './signingHelper';
import { disownPendingRequests, isRenewalStarting, markSession, tokenRenewal } from './staleRequests';
import { encodeBody, transportFor } from './transports';
import type { ApiResponseBody, Method, RequestPayload } from './types';

const SESSION_OVER = ['1003', '10003'];
const GLOBAL_MAINTENANCE = '10099';
/** Maintenance that a check tells of later covers the app all the same. */
const CHECK_WAIT = 3000;

const ERROR_API_WHITELIST: OperationName[] = [
  'notificationInbox',
  'notificationRead',
  'notifPendingTrx',
  'notifPendingTrxDetail',
];

const isExempt = (url: string) => ERROR_API_WHITELIST.map(routeOf).includes(withoutQuery(url));

const getMathFormula = async ({ isShowDefaultErrorPopup }: RequestPayload) =>
  dataOf((await request('POST', routeOf('getMathFormula'), { isShowDefaultErrorPopup })) as ApiResponseBody<Formula>);

/** Where signing fails the call still goes out, without those values and never with its plain body. */
async function sign(payload: RequestPayload) {
  if (!payload.isCalculateHash) return { data: await encodeBody(payload) };

  const formula = await getMathFormula(payload).catch(rejectAsUnsent);
  const hash = (await calculateHash({ ...formula, exam: payload.exam })) || undefined;
  const headers = { 'X-timestamp': hash?.resultFormula, 'X-Auth-HMAC': hash?.resultHash };
  if (!payload.isCalculate) return { headers, data: await encodeBody(payload) };

  const sealed = (await calculate({ ...formula, payload: JSON.stringify(payload.body ?? {}) })) || undefined;
  return { headers: { ...headers, 'X-Signature': sealed?.quotation }, data: JSON.stringify({ data: sealed?.data }) };
}

async function runPreChecks(route: string, visit: Visit) {
  const run = (check?: () => unknown) => check && during(visit, check);
  const asksForNumbers = route === routeOf('getPhoneNumberData');
  const checks = Promise.all([
    (asksForNumbers || route === routeOf('getPaymentList')) && run(connections.checkAppStatus),
    asksForNumbers && run(connections.checkFeatureStatus),
  ]);
  await orAfter<unknown>(CHECK_WAIT, undefined, checks);
}

interface Sender {
  bearerToken: string | null;
  isPersonal: boolean;
}

async function endSessionOf({ bearerToken, isPersonal }: Sender) {
  // The refusal of a token that has been replaced meanwhile says nothing of the present one.
  if (bearerToken !== store.getState().profile.bearerToken) return;
  if (isPersonal) disownPendingRequests();
  await connections.endSession?.();
}

async function resolveResponse(status: string, sender: Sender) {
  if (status === GLOBAL_MAINTENANCE) store.dispatch(setMaintenanceStatus(true));
  if (!SESSION_OVER.includes(status)) return;
  const renewal = tokenRenewal();
  if (!renewal) return endSessionOf(sender);
  // Not awaited, since the refused call may be the one that renews.
  void handleAsync(renewal.then(() => endSessionOf(sender)));
}

export async function request(
  method: Method,
  route: string,
  payload: RequestPayload = {},
  isLastTry = false,
): Promise<unknown> {
  const { profile, notification, api } = store.getState();
  const { bearerToken, languagePreference } = profile;
  const headers = setupHeader({ route, profile, payload, notificationToken: notification.token });
  const address = setupUrl(route, payload);
  const url = finalUrl(address, api.endpoint);
  const isOperator = mayReceiveToken(address);
  const isPersonal = Boolean(bearerToken) || hasAuthorization(headers);
  const isRenewal = isRenewalStarting();
  const earlierRenewals = tokenRenewal();
  const hasSessionEnded = markSession();
  const isStale = () => isPersonal && hasSessionEnded();
  const visit = visitOfRequest();
  const trace = startTrace(method, url);

  function showPopup(httpStatus: number) {
    if (payload.isShowDefaultErrorPopup === false || visit.complain || !visit.isHere()) return;
    store.dispatch(setPopUpErrorHTTP(httpStatus));
  }

  /** The server has refused the session's token, and done nothing, since another answer was replacing it. */
  async function hasMissedNewToken(status: string) {
    if (!SESSION_OVER.includes(status) || isLastTry || !bearerToken || hasAuthorization(payload.headers)) return false;
    // A renewal would wait for itself, and two for each other.
    await (isRenewal ? earlierRenewals : tokenRenewal());
    if (isStale()) throw 'error';
    return bearerToken !== store.getState().profile.bearerToken;
  }

  try {
    if (climbsOutOfRoute(payload)) throw new Error('A path may not contain ".."');
    const [signed] = await Promise.all([sign(payload), runPreChecks(route, visit)]);

    trace('REQ');
    const response = transportFor(payload)({
      url,
      method,
      headers: layered(isOperator ? headers : withoutCredentials(headers), signed.headers),
      data: signed.data,
      timeout: payload.timeout,
    });
    const { status, data: sent } = await (payload.failsOn ? response.catch(responseOf) : response);
    if (isStale()) throw 'error';
    if (isOperator && isRecord(sent) && (await hasMissedNewToken(String(sent.status)))) {
      // A renewal's second try would no longer know that it is one.
      return during(visit, () => request(method, route, payload, isRenewal));
    }
    const data = payload.keepsNulls ? sent : withoutNulls(sent);

    if (status !== 200 && !isExempt(url)) showPopup(status);
    trace('RESPFORMAT', status);
    if (isOperator && isRecord(data)) await resolveResponse(String(data.status), { bearerToken, isPersonal });
    // A broken server's answer has nothing that a page's load could show.
    const failsOn = payload.failsOn ?? (visit.complain && isServerFault);
    const isGateways = payload.failsOn && isHttpError(status) && !isServersOwn(data);
    if (isGateways || failsOn?.(status)) throw new HttpStatusError({ status, data });
    return isRecord(data) ? { ...data, reqLanguage: languagePreference } : data;
  } catch (error) {
    const httpStatus = error instanceof HttpStatusError ? error.response.status : undefined;
    trace('RESPERR', httpStatus);
    if (!error || isStale()) throw 'error';

    if (httpStatus) showPopup(httpStatus);
    resolveError({ err: error, url });
    throw rejectionFor(error);
  }
}
