import { isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import { ownAnswer } from '@/api/failures';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { underCover } from '@/api/underCover';
import {
  setKstampHistory,
  setKstampMerchandise,
  setKstampMission,
  setKstampProfile,
  setPopupKstampMission,
  type KstampHistory,
  type KstampMerchandise,
  type KstampMissionCategory,
  type KstampProfile,
  type MissionPopup,
} from '@/store/slices/kstamp';
import { setModalMission } from '@/store/slices/modal';
import type { AppDispatch, Thunk } from '@/store/types';
import { keepingUp } from '@/store/upToDate';
import { FAILED_REDEEM, SUCCESS_REDEEM } from '@/utils/constants';
import { handleAsync } from '@/utils/values';
import { kstampConfigurationGuestResponse, kstampProfileGuestResponse } from './guestAnswers';
import { getMissionByCategory } from './missions';
import {
  transformConfigurationKstamp,
  transformHistoryKstamp,
  transformKstampMerchandise,
  transformMissionKstamp,
  transformProfileKstamp,
  transformSubmitMission,
  type ServerKstampConfiguration,
  type ServerKstampHistory,
  type ServerKstampProfile,
  type ServerStampItem,
  type ServerSubmission,
} from './records';

type Answer<Data> = ApiResponseBody<Data | null | undefined> | undefined;
type Balance = Pick<KstampProfile, 'totalKstamp' | 'todayKstamp' | 'validUntil'>;
type Configuration = { mission: KstampMissionCategory[]; profile: Pick<KstampProfile, 'dailyMaxKstamp' | 'kCoin'> };

export type MissionSubmitRequest = RequestPayload & {
  body: { content_id: string; category: string; category_id: string; mission_id: string };
};

function storeProfile(dispatch: AppDispatch, data?: ServerKstampProfile | null) {
  const profile = transformProfileKstamp(data);
  dispatch(setKstampProfile(profile));
  return profile;
}

export const getKstampProfile = (): Thunk<Balance> =>
  keepingUp('stamps', async dispatch => {
    const answer = await API.getKstampProfile<Answer<ServerKstampProfile>>();
    if (!isSuccess(answer)) throw undefined;
    return storeProfile(dispatch, answer.data);
  });

export const getKstampProfileGuest = (): Thunk<Balance> => async dispatch =>
  storeProfile(dispatch, kstampProfileGuestResponse.data);

function storeConfiguration(dispatch: AppDispatch, data?: ServerKstampConfiguration | null) {
  const profile = transformConfigurationKstamp(data);
  const mission = transformMissionKstamp(data?.config);
  dispatch(setKstampProfile(profile));
  dispatch(setKstampMission(mission));
  return { mission, profile };
}

export const getKstampConfiguration =
  (request?: RequestPayload): Thunk<Configuration> =>
  async dispatch => {
    const [answer, error] = await handleAsync(API.getKstampConfiguration<Answer<ServerKstampConfiguration>>(request));
    if (!isSuccess(answer)) throw { error, mission: [], profile: {} };
    return storeConfiguration(dispatch, answer.data);
  };

export const getKstampConfigurationGuest = (): Thunk<Configuration> => async dispatch =>
  storeConfiguration(dispatch, kstampConfigurationGuestResponse.data);

/** A refused page resolves with nothing. */
export const getKstampHistoryTransaction =
  (payload: RequestPayload): Thunk<KstampHistory | undefined> =>
  async dispatch => {
    const [answer, failure] = await handleAsync(
      API.getKstampHistory<{ status: unknown } & ServerKstampHistory>(payload),
    );
    if (failure) throw { ...transformHistoryKstamp(), perPage: null };
    if (!isSuccess(answer)) return undefined;
    const page = transformHistoryKstamp(answer);
    dispatch(setKstampHistory(page));
    return page;
  };

export const getKstampMerchandise = (): Thunk => async dispatch => {
  const answer = await API.getKstampMerchandise<Answer<Partial<Record<'special' | 'kolaborasi', ServerStampItem[]>>>>();
  if (!isSuccess(answer)) throw undefined;
  const special = transformKstampMerchandise(answer.data?.special);
  dispatch(setKstampMerchandise({ special, colabs: transformKstampMerchandise(answer.data?.kolaborasi) }));
};

/** Rejects without an answer. */
export const postRedeemKstamp = (
  payload: RequestPayload & { body: { merchandise_id: KstampMerchandise['merchandiseId'] } },
) =>
  underCover<typeof SUCCESS_REDEEM | typeof FAILED_REDEEM>(async dispatch => {
    const answer = ownAnswer(await API.redeemMerchandise<Answer<ServerSubmission>>(payload));
    if (!isSuccess(answer)) return FAILED_REDEEM;
    const { totalKstamp } = transformSubmitMission(answer.data);
    if (totalKstamp) dispatch(setKstampProfile({ totalKstamp }));
    return SUCCESS_REDEEM;
  });

const failedSubmission: MissionPopup = {
  data: {},
  isSuccess: false,
  totalStamp: 0,
  amountStamp: 0,
  selectedMission: {},
  isReachDailyMax: false,
  isMissionCompleted: false,
};

const CELEBRATION_WAIT = 5000;

export const postSubmitMission =
  (request: MissionSubmitRequest): Thunk<MissionPopup> =>
  async dispatch => {
    const [answer] = await handleAsync(API.submitMission<Answer<ServerSubmission>>(request));
    if (!isSuccess(answer)) throw failedSubmission;
    const data = transformSubmitMission(answer.data);
    dispatch(setKstampProfile({ totalKstamp: data.totalKstamp, todayKstamp: data.todayEarnKstamp }));

    // Without the new missions the stamps are celebrated all the same. The stored ones then know no goal that it reached.
    const inPassing = { isShowDefaultErrorPopup: false, timeout: CELEBRATION_WAIT };
    const [configuration] = await handleAsync(dispatch(getKstampConfiguration(inPassing)));
    const selectedMission = getMissionByCategory({ data: null, category: request.body.category });
    return {
      data,
      isSuccess: true,
      totalStamp: data.totalKstamp,
      amountStamp: data.earnedStamp,
      selectedMission,
      isReachDailyMax: configuration !== undefined && data.todayEarnKstamp >= configuration.profile.dailyMaxKstamp,
      isMissionCompleted: selectedMission.missionStatus === 0,
    };
  };

export const showPopupMission =
  (popup: MissionPopup): Thunk =>
  async dispatch => {
    dispatch(setModalMission(true));
    dispatch(setPopupKstampMission(popup));
  };
