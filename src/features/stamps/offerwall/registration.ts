import { API } from '@/api/API';
import { isHttpError } from '@/api/failures';
import type { ApiResponseBody } from '@/api/types';
import { logFailure } from '@/components';
import { CONST } from '@/config/CONST';
import { getOfferData } from '@/features/loyalty/offerwall';
import { isSwitchOn } from '@/features/settings/switches';
import { isAndroid, offerwallAccount } from '@/libraries';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { getUserPabblRegisterStatus, setUserPabblRegisterStatus } from '@/utils/storage';
import { handleAsync } from '@/utils/values';

const quietly = { isShowDefaultErrorPopup: false };

const handOverPushToken = () =>
  offerwallAccount().registerFcmKey(store.getState().notification.token).catch(logFailure);

const saveStatus: Thunk<unknown> = () => API.zozeSaveStatus({ ...quietly, failsOn: isHttpError });
const checkStatus: Thunk<ApiResponseBody<{ is_registered?: boolean } | undefined>> = () =>
  API.zozeCheckRegisterStatus(quietly);

const register =
  (userId: string | number): Thunk =>
  async dispatch => {
    if (!userId) return;
    await offerwallAccount().registerUser(String(userId));
    await handOverPushToken();
    await offerwallAccount().getUser();
    await dispatch(saveStatus);
    await setUserPabblRegisterStatus();
    void getOfferData();
  };

const registerUser =
  (userId: string | number): Thunk =>
  async dispatch => {
    const [, failure] = await handleAsync(offerwallAccount().getUser());
    if (failure) return String(failure).includes('Not Authorized') ? dispatch(register(userId)) : undefined;

    const stored = await getUserPabblRegisterStatus();
    if (stored === 'true') return void getOfferData();
    await handOverPushToken();
    const answer = await dispatch(checkStatus);
    if (!stored || !answer?.data?.is_registered) await dispatch(register(userId));
  };

/** Starts the partner's service and makes the user known to it. Never rejects. */
export const initializeZoze = (): Thunk => async (dispatch, getState) => {
  const { setting, profile } = getState();
  const isWanted =
    isSwitchOn(setting.featureStatus, 'ZOZE_MISSION') || isSwitchOn(setting.featureStatus, 'ZOZE_REWARDED_VIDEO');
  if (!isAndroid || !isWanted) return;
  try {
    await offerwallAccount().init(CONST.aqnPartnerKey, CONST.aqnSdkKey);
    await dispatch(registerUser(profile.id));
  } catch (failure) {
    logFailure(failure);
  }
};
