import { isSuccessAsNumberOrText } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody, Operation, RequestPayload } from '@/api/types';
import { underCover } from '@/api/underCover';
import { CONST } from '@/config/CONST';
import {
  setBadWords,
  setFeatureStatus,
  setGiftEndMinBalance,
  setGlobalConfigs,
  setPackageSetting,
  setYoutubePremiumUrl,
  type FeatureStatus,
  type PackageSetting,
} from '@/store/slices/setting';
import type { AppDispatch, Thunk } from '@/store/types';
import { isEmpty } from '@/utils/values';
import { builtInSwitches } from './builtInSwitches';
import { guestConfigs } from './guestConfigs';
import {
  transformGlobalConfigs,
  transformNetPromotorScore,
  transformUserConsentData,
  transformUserConsentStatus,
  type NetPromotorScoreSurvey,
} from './records';
import type { KeyedConfig, ServerGlobalConfigs, ServerSwitch } from './types';

export { getStatus, offerDownloadedUpdate } from './status';

/** The app goes on without a setting that it cannot get, so any failure resolves with nothing. */
async function ask<Data, Result>(
  operation: Operation,
  payload: RequestPayload | undefined,
  take: (data: Data) => Result,
) {
  try {
    const { status, data } = await operation<ApiResponseBody<Data>>(payload);
    return isSuccessAsNumberOrText({ status }) ? take(data) : undefined;
  } catch {
    return undefined;
  }
}

export const getFeatureStatus = (): Thunk<FeatureStatus | undefined> => async dispatch => {
  function keep(switches: ServerSwitch[]) {
    const byName: FeatureStatus = Object.fromEntries(
      (Array.isArray(switches) ? switches : []).map(item => [item.title, item]),
    );
    return dispatch(setFeatureStatus(byName)).value;
  }
  return CONST.isDisableDebugAllFeature ? ask(API.getFeatureStatus, undefined, keep) : keep(builtInSwitches);
};

function keepGlobalConfigs(dispatch: AppDispatch, data: ServerGlobalConfigs) {
  dispatch(setGlobalConfigs(transformGlobalConfigs(data)));
  return data;
}

/** They come in the user's language. Those of a language that has been left meanwhile only fill a gap. */
export const getGlobalConfigs = (): Thunk<ServerGlobalConfigs | undefined> => (dispatch, getState) => {
  const { languagePreference } = getState().profile;
  return ask(API.getGlobalConfigs, undefined, (data: ServerGlobalConfigs) => {
    const { profile, setting } = getState();
    const isWanted = profile.languagePreference === languagePreference || isEmpty(setting.globalConfigs);
    return isWanted ? keepGlobalConfigs(dispatch, data) : data;
  });
};

export const getGlobalConfigsGuest = (): Thunk<ServerGlobalConfigs> => async dispatch =>
  keepGlobalConfigs(dispatch, guestConfigs);

export const getPackageSetting =
  (payload?: RequestPayload): Thunk<PackageSetting | undefined> =>
  dispatch =>
    ask(API.getPackageSetting, payload, (data?: PackageSetting) => dispatch(setPackageSetting(data ?? {})).value);

export const getBadWords = (): Thunk<string[] | undefined> => dispatch =>
  ask(API.getBadWords, undefined, (words?: string[]) => dispatch(setBadWords(words ?? [])).value);

export const getUserConsentData = () => ask(API.getUserConsentData, undefined, transformUserConsentData);

export const submitUserConsent = (payload: RequestPayload) =>
  ask(API.submitUserConsent, payload, transformUserConsentStatus);

export const postNetPromotorScore =
  (payload: RequestPayload): Thunk<NetPromotorScoreSurvey | undefined> =>
  () =>
    ask(API.postNetPromotorScore, payload, transformNetPromotorScore);

export const postNetPromotorScoreSubmit =
  (payload: RequestPayload): Thunk<boolean> =>
  async dispatch => {
    const isTaken = await dispatch(underCover(() => ask(API.postNetPromotorScoreSubmit, payload, () => true)));
    return isTaken ?? false;
  };

/** By platform: "android" and "ios". */
export const getUserAgent =
  (payload?: RequestPayload): Thunk<Record<string, string | undefined>> =>
  async () => {
    try {
      const { status, data } = await API.getUserAgent<ApiResponseBody<{ type: string; user_agent: string }[]>>(payload);
      if (isSuccessAsNumberOrText({ status }))
        return Object.fromEntries(data.map(item => [item.type.toLowerCase(), item.user_agent]));
    } catch {
      throw 'get_user_agent_err';
    }
    throw 'get_user_agent_failed';
  };

/** The answer is a bare list, or whatever the server refuses with. */
async function getConfig(key: string) {
  const answer = await API.getConfig<KeyedConfig[]>({ params: { key } });
  return { answer, config: Array.isArray(answer) ? answer.at(0) : undefined };
}

export const getConfigGiftMinBalance = (): Thunk<KeyedConfig[]> => async dispatch => {
  const { answer, config } = await getConfig('transfer_pulsa');
  if (!config?.value_config) throw answer;
  dispatch(setGiftEndMinBalance(Number(config.value_config)));
  return answer;
};

/** The least score after which a store review is asked for; an answer without a record comes as it is. */
export const getConfigNetPromotorScore = (): Thunk<number | KeyedConfig[]> => async () => {
  const { answer, config } = await getConfig('tnps_setting');
  if (!config) return answer;
  const minimum = config.tnps_setting?.find(({ type }) => type === 'minimum_score');
  return minimum ? parseInt(String(minimum.value), 10) : 0;
};

/** Resolves with an empty text where the operator has no such page, and rejects while nobody can tell. */
export const findYoutubePremium = (): Thunk<string> => async dispatch => {
  const { answer, config } = await getConfig('youtube_premium');
  if (!Array.isArray(answer)) throw answer;
  const url = config?.youtube_premium?.[0]?.url ?? '';
  if (url) dispatch(setYoutubePremiumUrl(url));
  return url;
};

export const getConfigYoutubePremium = (): Thunk<string> => dispatch => dispatch(findYoutubePremium()).catch(() => '');
