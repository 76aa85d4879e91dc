import { Analytic } from '@/analytics/Analytic';
import { isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import { noStatus, ownAnswer } from '@/api/failures';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { postResponseProfileHandler } from '@/features/account/loginStorage';
import type { UserRecord } from '@/features/account/types';
import { setAccessToken, setCiamAuthId, setCiamSocmedUrl } from '@/store/slices/auth';
import { setAuthToken, setProfile, type ProfileRecord } from '@/store/slices/profile';
import { setOnboardingState } from '@/store/slices/setting';
import type { Thunk } from '@/store/types';
import { isEmpty } from '@/utils/values';
import { dropEarlierAttempt } from './callback';
import { reportFailure, reportProgress } from './loginReports';
import { loginPageOf, tokensOf, type AttemptStart, type ProviderTokens } from './providerAnswers';
import { saveCiamAccessToken } from './tokens';

export const EMAIL_NOT_FOUND = 'error_email_not_found';

const STATUS_WITHOUT_EMAIL = 10001;

const steps = {
  socmedAuth: { operation: 'ciamSocmedAuth', tag: 'CIAM_socmedAuth', failureTag: 'CIAM_socmedAuth_err_' },
  getCiamTokenId: { operation: 'getCiamTokenId', tag: 'CIAM_getTokenId', failureTag: undefined },
  getCiamCode: { operation: 'getCiamAuthCode', tag: 'CIAM_getCode', failureTag: 'CIAM_getCode_err_' },
  getCiamAccessToken: {
    operation: 'getCiamAccessToken',
    tag: 'CIAM_getAccessToken',
    failureTag: 'CIAM_getCiamAccessToken_err_',
  },
  getCiamLogin: { operation: 'getCiamLogin', tag: 'CIAM_login', failureTag: 'CIAM_getCiamLogin_err_' },
} as const;

type Step = keyof typeof steps;

const failureOf =
  (step: Step) =>
  (error: unknown): never => {
    const { tag, failureTag } = steps[step];
    if (failureTag) reportFailure(failureTag, error);
    Analytic.onErrorResponseAPI({ error_name: `${tag}_err`, error });
    throw `${step}_err`;
  };

async function ask<Data>(step: Step, payload: RequestPayload) {
  const { operation, tag } = steps[step];
  reportProgress(`${tag}_req_`);
  const answer = await API[operation]<ApiResponseBody<Data | undefined>>({ ...payload, failsOn: noStatus })
    .then(ownAnswer)
    .catch(failureOf(step));
  reportProgress(`${tag}_res_`, answer.status);
  return { status: answer.status, data: isSuccess(answer) ? answer.data : undefined };
}

/** Opens an attempt and resolves with the address of the provider's login page. */
export const socmedAuth =
  (payload: RequestPayload): Thunk<string> =>
  async dispatch => {
    function readPage({ status, data }: ApiResponseBody<AttemptStart | undefined>) {
      reportProgress('CIAM_socmedAuth_req_', status);
      if (!isSuccess({ status }) || !data?.authId || !data.callbacks) return { status, page: '' };
      dispatch(setCiamAuthId(data.authId));
      return { status, page: loginPageOf(data) };
    }

    dropEarlierAttempt(dispatch);
    const { status, page } = await API.ciamSocmedAuth<ApiResponseBody<AttemptStart>>(payload)
      .then(readPage)
      .catch(failureOf('socmedAuth'));
    if (!page) {
      reportProgress('socmedAuth_err_response', status);
      throw 'socmedAuth_err_response';
    }
    dispatch(setCiamSocmedUrl(page));
    return page;
  };

export const getCiamTokenId =
  (payload: RequestPayload): Thunk<string> =>
  async () => {
    const { data } = await ask<{ tokenId?: string }>('getCiamTokenId', payload);
    if (!data?.tokenId) throw 'getCiamTokenId_err_response';
    return data.tokenId;
  };

/** Resolves with the address at which the tokens are fetched. */
export const getCiamCode =
  (payload: RequestPayload): Thunk<string> =>
  async () => {
    const { data } = await ask<string>('getCiamCode', payload);
    if (!data) throw 'getCiamCode_err_response';
    return data;
  };

export const getCiamAccessToken =
  (payload: RequestPayload): Thunk<ReturnType<typeof tokensOf>> =>
  async dispatch => {
    const { status, data } = await ask<ProviderTokens>('getCiamAccessToken', payload);
    if (status === STATUS_WITHOUT_EMAIL) {
      reportProgress('CIAM_getCiamAccessToken_req_', status);
      throw EMAIL_NOT_FOUND;
    }
    if (!data?.refresh_token) throw 'getCiamAccessToken_err_response';

    const tokens = tokensOf(data);
    dispatch(setAccessToken(tokens));
    void saveCiamAccessToken(tokens.accessToken);
    return tokens;
  };

/** The token in the `Authorization` header becomes the session's. */
export const getCiamLogin =
  (payload: RequestPayload & { headers: { Authorization: string } }): Thunk<ProfileRecord> =>
  async dispatch => {
    const { data: user } = await ask<UserRecord>('getCiamLogin', payload);
    if (!user || isEmpty(user)) throw 'getCiamLogin_err_response';

    const token = payload.headers.Authorization.replace(/^\S* /, '');
    const profile = await postResponseProfileHandler({ ...user, bearer_token: token }).catch(failureOf('getCiamLogin'));
    dispatch(setOnboardingState(false));
    dispatch(setAuthToken(token));
    dispatch(setProfile(profile));
    void Analytic.initFirebase(profile);
    return profile;
  };

/** Never rejects, so that a logout goes on whatever the provider answers. */
export const getCiamLogout =
  (payload: RequestPayload): Thunk<ApiResponseBody | string> =>
  () =>
    API.getCiamLogout(payload).then(
      answer => (isSuccess(answer) ? answer : 'getCiamLogout_err_response'),
      () => 'getCiamLogout_err',
    );
