import { API } from '@/api/API';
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

async function register(userId: string | number) {
  if (!userId) return;
  await offerwallAccount().registerUser(String(userId));
  await handOverPushToken();
  await offerwallAccount().getUser();
  await API.zozeSaveStatus(quietly);
  await setUserPabblRegisterStatus();
  void getOfferData();
}

async function registerUser(userId: string | number) {
  const [, failure] = await handleAsync(offerwallAccount().getUser());
  if (failure) return String(failure).includes('Not Authorized') ? register(userId) : undefined;

  const stored = await getUserPabblRegisterStatus();
  if (stored === 'true') return void getOfferData();
  await handOverPushToken();
  const answer = await API.zozeCheckRegisterStatus<ApiResponseBody<{ is_registered?: boolean } | undefined>>(quietly);
  if (!stored || !answer?.data?.is_registered) await register(userId);
}

/** Starts the partner's service and makes the user known to it. Never rejects. */
export const initializeZoze = (): Thunk => async (_, getState) => {
  const { setting, profile } = getState();
  const isWanted =
    isSwitchOn(setting.featureStatus, 'ZOZE_MISSION') || isSwitchOn(setting.featureStatus, 'ZOZE_REWARDED_VIDEO');
  if (!isAndroid || !isWanted) return;
  try {
    await offerwallAccount().init(CONST.aqnPartnerKey, CONST.aqnSdkKey);
    await registerUser(profile.id);
  } catch (failure) {
    logFailure(failure);
  }
};
