import { Analytic } from '@/analytics/Analytic';
import { dataOf, isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import { noStatus } from '@/api/failures';
import { renewingToken } from '@/api/staleRequests';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { setAccessToken, setCiamAuthId, setCiamSocmedUrl } from '@/store/slices/auth';
import type { Thunk } from '@/store/types';
import { dropEarlierAttempt } from './callback';
import { loginPageOf, tokensOf, type AttemptStart, type ProviderTokens } from './providerAnswers';
import { adoptSessionToken, saveCiamAccessToken } from './tokens';

/** `profileId` is not sent: it stamps the new session token that these answers bring. */
type BindingRequest = RequestPayload & { profileId: string };

type BindingAnswer<Data = unknown> = ApiResponseBody<Data> & { token?: ProviderTokens };

/** Opens an attempt to link a social account and resolves with the address of the provider's login page. */
export const getSocialAccountBinding =
  ({ profileId, ...payload }: BindingRequest): Thunk<string> =>
  async dispatch => {
    dropEarlierAttempt(dispatch);
    const attempt = await renewingToken(async () => {
      const answer = await API.getSocialAccountBinding<BindingAnswer<AttemptStart>>({ ...payload, failsOn: noStatus });
      const start = dataOf(answer);
      if (!answer.token?.refresh_token) throw new Error('The answer holds no token');

      // The old token is spent by now, so the new one is kept even when the page's address turns out to be missing.
      const tokens = tokensOf(answer.token);
      dispatch(setAccessToken(tokens));
      void saveCiamAccessToken(tokens.accessToken);
      await adoptSessionToken(profileId, tokens.refreshToken);
      return start;
    });

    const page = loginPageOf(attempt);
    dispatch(setCiamSocmedUrl(page));
    dispatch(setCiamAuthId(attempt.authId));
    return page;
  };

export const submitSocialAccountBinding =
  ({ profileId, ...payload }: BindingRequest): Thunk =>
  () =>
    renewingToken(async () => {
      const answer = await API.submitSocialAccountBinding<BindingAnswer>({ ...payload, failsOn: noStatus });
      await adoptSessionToken(profileId, answer?.token?.refresh_token);
      if (!isSuccess(answer)) throw answer;
    });

export const unlinkSocialAccountBinding =
  ({ profileId, ...payload }: BindingRequest): Thunk =>
  async dispatch => {
    const answer = await API.unlinkSocialAccountBinding<BindingAnswer>(payload);
    if (!isSuccess(answer)) throw answer;
    await adoptSessionToken(profileId, answer.token?.refresh_token);
  };

export const getCiamRefreshToken =
  ({ profileId, ...payload }: BindingRequest): Thunk<ProviderTokens> =>
  async dispatch => {
    const answer = await API.ciamRefreshAccessToken<ApiResponseBody<ProviderTokens | undefined>>(payload).catch(
      error => {
        Analytic.onErrorResponseAPI({ error_name: 'err_getCiamRefreshToken', error });
        throw error;
      },
    );
    const tokens = dataOf(answer);
    if (!tokens) throw answer;

    if (tokens.access_token) dispatch(setAccessToken(tokensOf(tokens)));
    await Promise.all([
      adoptSessionToken(profileId, tokens.refresh_token),
      tokens.access_token && saveCiamAccessToken(tokens.access_token),
    ]);
    return tokens;
  };
