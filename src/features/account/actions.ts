import { Analytic } from '@/analytics/Analytic';
import { dataOf, isRecord, isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import { mayHaveArrived, noStatus, ownAnswer } from '@/api/failures';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { underCover } from '@/api/underCover';
import { showingFailure, showPopup } from '@/components';
import { build } from '@/config/build';
import type { Language } from '@/languages/types';
import { setLoyaltyProfile } from '@/store/slices/loyalty';
import { setAuthToken, setOtpSetting, setProfile, type ProfileRecord } from '@/store/slices/profile';
import { setOnboardingState } from '@/store/slices/setting';
import type { Thunk } from '@/store/types';
import { ACC_EXPIRED_NUMBER, ACC_EXPIRED_ORDER, ERROR_CODE_MSISDN_NOT_EXISTED } from '@/utils/constants';
import { getStatusGuestMode } from '@/utils/orderStatus';
import { extractLogin } from '@/utils/sealHelper';
import { handleAsync, isCanParseJson, isEmpty } from '@/utils/values';
import { guestUser } from './guestUser';
import { chooseLanguage } from './language';
import { memberOf } from './levels';
import { postResponseProfileHandler } from './loginStorage';
import { createProfile } from './records';
import { getAbsentUserId } from './session';
import type { UserRecord } from './types';

export { postResponseProfileHandler };

const NETWORK_LOGIN_TIMEOUT = 3000;

type WithBody<Body> = RequestPayload & { body: Body };

export type EnrichmentAnswer = ApiResponseBody<{ token?: string; stamp?: string }> & {
  result_code?: string;
  response_code?: string;
};

async function askForUser(request?: RequestPayload) {
  const { status, data: user } = ownAnswer(await API.getProfile<ApiResponseBody<UserRecord>>(request));
  if (!isSuccess({ status })) throw undefined;
  if (!isRecord(user) || isEmpty(user)) throw new Error('The answer holds no user');
  return user;
}

const showUser =
  (record: ProfileRecord, { loyalty }: UserRecord): Thunk<ProfileRecord> =>
  async dispatch => {
    dispatch(setProfile(record));
    if (loyalty) dispatch(setLoyaltyProfile(memberOf(loyalty)));
    return record;
  };

const logIn =
  (user: UserRecord, token: string): Thunk<ProfileRecord> =>
  async dispatch => {
    const record = await postResponseProfileHandler({ ...user, bearer_token: token });
    dispatch(setOnboardingState(false));
    dispatch(setAuthToken(token));
    return dispatch(showUser(record, user));
  };

/** With an `Authorization` header this is a login: the session is stored. A refusal rejects with no value. */
export const getProfile =
  (request?: RequestPayload): Thunk<ProfileRecord> =>
  async (dispatch, getState) => {
    const { languagePreference: languageBefore } = getState().profile;
    const user = await askForUser(request);
    const authorization = request?.headers?.Authorization;
    if (authorization) return dispatch(logIn(user, String(authorization).split(' ')[1]));

    const record = createProfile(user);
    // The user may have switched to another since the server was asked.
    const { languagePreference } = getState().profile;
    return dispatch(showUser(languagePreference === languageBefore ? record : { ...record, languagePreference }, user));
  };

export const getProfileGuest = (): Thunk<ProfileRecord> => async (dispatch, getState) => {
  const { languagePreference } = getState().profile;
  const record = { ...createProfile(guestUser), languagePreference };
  dispatch(setProfile(record));
  return record;
};

function reportAndReject(error: unknown = 'error'): never {
  void Analytic.onErrorResponseAPI({ error_name: 'err_postProfileEnrichment', error });
  throw error;
}

async function tokenOf(answer: EnrichmentAnswer): Promise<string> {
  if (!isSuccess(answer)) {
    const namesReason =
      (answer?.status === 0 && answer.result_code) || answer?.response_code === ERROR_CODE_MSISDN_NOT_EXISTED;
    throw namesReason ? answer : 'error';
  }
  const login = await extractLogin({ value: answer.data?.token, stamp: answer.data?.stamp });
  if (!isCanParseJson(login)) throw 'error';
  const token = JSON.parse(login)?.bearer_token;
  if (!token) throw 'error_bearer_token_null';
  return token;
}

/** The SIM's owner is somebody else than who was signed in last, and is logged in only once the user says so. */
export class OtherOwner extends Error {
  constructor(
    readonly phone: string,
    readonly logIn: Thunk<ProfileRecord>,
  ) {
    super('The SIM has another owner');
  }
}

/**
 * Logs in by what the mobile network tells of the SIM. A refusal with a reason rejects with its `EnrichmentAnswer`, and the
 * SIM of somebody else than `getAbsentUserId` names with `OtherOwner`.
 */
export const postProfileEnrichment =
  (request: RequestPayload): Thunk<ProfileRecord> =>
  async dispatch => {
    const answer = await API.postEnrichment<EnrichmentAnswer>({
      ...request,
      failsOn: noStatus,
      timeout: NETWORK_LOGIN_TIMEOUT,
      headers: { ...request.headers, 'X-Special-Login': build.HEADER_X_SPECIAL_LOGIN },
    }).catch(reportAndReject);
    const token = await tokenOf(answer);
    const user = await dispatch(() => askForUser({ headers: { Authorization: `Bearer ${token}` } })).catch(
      reportAndReject,
    );
    const { id, phone } = createProfile(user);
    const absent = await getAbsentUserId();
    // Before anything is stored: a login forgets the open payments of whoever was here before.
    if (absent && absent !== id) throw new OtherOwner(phone, logIn(user, token));
    return dispatch(logIn(user, token)).catch(reportAndReject);
  };

type LanguageRequest = WithBody<{ id: string | number; language_setting: Language }>;

const sendLanguage = (request: LanguageRequest) =>
  handleAsync(API.changeLanguage({ isShowDefaultErrorPopup: false, ...request }));

const storeLanguage =
  (request: LanguageRequest): Thunk =>
  async (dispatch, getState) => {
    const [answer, failure = answer] = await sendLanguage(request);
    if (isSuccess(answer)) return;
    // A language that the server has taken without an answer would come with the next load of the profile.
    if (mayHaveArrived(failure)) await handleAsync(dispatch(getProfile()));
    if (getState().profile.languagePreference !== request.body.language_setting) throw failure;
  };

export const changeLanguageAPI =
  (request: LanguageRequest): Thunk =>
  async (dispatch, getState) => {
    // A guest has no account to keep the language in: the phone's own setting is all that counts.
    const isGuest = getStatusGuestMode(getState().profile);
    if (isGuest) {
      void sendLanguage(request);
    } else {
      const store = showingFailure('change of the language', underCover(storeLanguage(request)));
      await dispatch(store).catch(() => Promise.reject());
    }

    dispatch(chooseLanguage(request.body.language_setting));
    // After the redraw in the new language, which would make the popup's entrance stutter.
    setTimeout(() =>
      dispatch(
        showPopup({
          type: 'successUpdate',
          title: 'popup.titleChangeLanguageSuccess',
          desc: 'popup.descChangeLanguageSuccess',
        }),
      ),
    );
  };

/** Shows nothing: whoever saves can find out what has become of it. */
export const updateProfile =
  (request: RequestPayload): Thunk<true> =>
  async () => {
    const answer = await API.updateProfile({ isShowDefaultErrorPopup: false, ...request });
    if (!isSuccess(answer)) throw answer;
    return true;
  };

/** Shows nothing, as `updateProfile`. */
export const postOtpSetting =
  (request: WithBody<{ otp_setting: 0 | 1 }>): Thunk<ApiResponseBody> =>
  async dispatch => {
    const answer = await dispatch(
      underCover(() => API.changeOtpSetting({ isShowDefaultErrorPopup: false, ...request })),
    );
    if (answer.status !== 'succeed') throw undefined;
    dispatch(setOtpSetting(request.body.otp_setting === 1));
    return answer;
  };

export const postRatingStatus =
  (request: WithBody<{ transaction_id: string | number }>): Thunk<ApiResponseBody> =>
  async () => {
    const answer = await API.setRateStatus(request);
    if (!isSuccess(answer)) throw undefined;
    return answer;
  };

export const isExpired =
  (request?: RequestPayload): Thunk<boolean> =>
  async dispatch => {
    const answer = await dispatch(underCover(() => API.getProfile<ApiResponseBody<UserRecord>>(request)));
    const { account_status: status } = dataOf(answer);
    return status === ACC_EXPIRED_NUMBER || status === ACC_EXPIRED_ORDER;
  };
