import { asyncStore } from '@/libraries/keyValue';
import { decalculateLocal } from './sealHelper';
import { storageKeys, type KeyHolding, type StorageKey } from './storageKeys';

export interface PlayedSongs {
  songIdSideA?: string | number | null;
  songIdSideB?: string | number | null;
}

const reader =
  <Text extends string = string>(key: KeyHolding<'text'>) =>
  () =>
    asyncStore.get(key) as Promise<Text | false>;

const writer = (key: KeyHolding<'text'>) => async (text: string) => {
  await asyncStore.set(key, text);
};

const echoingWriter =
  (key: KeyHolding<'text' | 'json'>) =>
  async <Value>(value: Value) => {
    await asyncStore.set(key, storageKeys[key] === 'json' ? JSON.stringify(value) : String(value));
    return value;
  };

const clearer = (key: StorageKey) => async () => {
  await asyncStore.clear(key);
};

async function readJson<Value, Other>(key: KeyHolding<'json'>, ifNotJson: (text: string) => Other) {
  const text = await asyncStore.get(key);
  if (text === false) return false;
  try {
    return JSON.parse(text) as Value;
  } catch {
    return ifNotJson(text);
  }
}

const jsonReader =
  <Value>(key: KeyHolding<'json'>) =>
  () =>
    readJson<Value, string>(key, text => text);

const jsonWriter =
  <Value>(key: KeyHolding<'json'>, name: string) =>
  async (value: Value) => {
    try {
      await asyncStore.set(key, JSON.stringify(value));
      return true;
    } catch {
      return `Error ${name}`;
    }
  };

const unsealed = async (key: KeyHolding<'sealed'>) => decalculateLocal((await asyncStore.get(key)) || '');

/** A value that could not be sealed arrives as the empty text. Nothing is stored then, and the one before it goes. */
export async function setMultipleDataToLocalStorage<Pairs extends readonly (readonly [StorageKey, string])[]>(
  pairs: Pairs,
) {
  const failedSeals = pairs.filter(([key, text]) => storageKeys[key] === 'sealed' && !text);
  const written = pairs.filter(pair => !failedSeals.includes(pair));
  if (failedSeals.length > 0) await asyncStore.clearMultiple(failedSeals.map(([key]) => key));
  if (written.length > 0) await asyncStore.setMultiple(written);
  return pairs;
}

export async function clearMultipleDataFromLocalStorage(keys: readonly StorageKey[]) {
  await asyncStore.clearMultiple(keys);
  return true;
}

/** "version" stays, so that the notice of what is new does not show again. */
export async function clearAllDataFromLocalStorage() {
  const version = await asyncStore.get('version');
  await asyncStore.clearAll();
  if (version) await asyncStore.set('version', version);
  return true;
}

export const getAllKeysFromLocalStorage = () => asyncStore.getAllKeys();

export const getBearerTokenFromLocalStorage = async () => (await unsealed('bearerToken')) || false;
export const getCiamAccessTokenFromStorage = async () => (await unsealed('ciamAccessToken')) || null;
export async function setCiamAccessTokenToStorage(sealed: string) {
  await setMultipleDataToLocalStorage([['ciamAccessToken', sealed]]);
  return sealed;
}

/** What logins need to go on when the phone ends the app meanwhile. */
export const getLoginAttempts = () => unsealed('loginAttempts');
export const setLoginAttempts = (sealed: string) => setMultipleDataToLocalStorage([['loginAttempts', sealed]]);
export const clearLoginAttempts = clearer('loginAttempts');

/** The numbers of somebody who has left the form for another app. */
export const getTypedIdentity = () => unsealed('typedIdentity');
export const setTypedIdentity = (sealed: string) => setMultipleDataToLocalStorage([['typedIdentity', sealed]]);
export const clearTypedIdentity = clearer('typedIdentity');

export const getLanguageFromLocalStorage = reader<'id' | 'en'>('language');
export const setLanguageToLocalStorage = echoingWriter('language');
export const getAccountStatusFromLocalStorage = reader('accountStatus');

/** The id of the user whose session the server has ended. Kept until somebody logs in. */
export const getEndedSessionOwner = reader('endedSessionOf');
export const setEndedSessionOwner = writer('endedSessionOf');
export const clearEndedSessionOwner = clearer('endedSessionOf');

type OnboardingStatus = { isOnboardingDisabled: boolean };
export const getOnboardingStatusFromLocalStorage = jsonReader<OnboardingStatus>('isOnboardingDisabled');
export const setOnboardingStatusToLocalStorage = jsonWriter<OnboardingStatus>(
  'isOnboardingDisabled',
  'setOnboardingStatusToLocalStorage',
);

export const getVersionFromStorage = reader('version');
export const setVersionToStorage = echoingWriter('version');
export const getSkipVersionFromLocalStorage = reader('skipVersion');
export const setSkipVersionToLocalStorage = (version: string) => writer('skipVersion')(version).then(() => true);
export const getStatusFirstOpen = reader('isNotFirstOpen');
export const setFirstOpen = () => writer('isNotFirstOpen')('true');

export const getAnalyticFromLocalStorage = () =>
  readJson<Record<string, unknown>, string>('analytic', () => 'Error getAnalyticFromLocalStorage');
export const setAnalyticToLocalStorage = jsonWriter<object>('analytic', 'setAnalyticToLocalStorage');
export const getOpenDeeds = jsonReader<unknown>('openDeeds');
export const setOpenDeeds = jsonWriter<object>('openDeeds', 'setOpenDeeds');
export const clearOpenDeeds = clearer('openDeeds');
export const getClaimedReferral = reader('referralCode');
export const setClaimedReferral = writer('referralCode');
export const clearClaimedReferral = clearer('referralCode');
export const getInsiderOrderId = reader('insiderOrderId');
export const setInsiderOrderId = writer('insiderOrderId');
export const getClosedSurveys = jsonReader<unknown>('closedSurveys');
export const setClosedSurveys = jsonWriter<string[]>('closedSurveys', 'setClosedSurveys');

export const getProductTypeFromLocalStorage = jsonReader<unknown>('productType');
export const setProductTypeToLocalStorage = jsonWriter<unknown>('productType', 'setProductTypeToLocalStorage');
export const getPaymentConfirmationGift = async () => (await asyncStore.get('isGifting')) || null;
export const setPaymentConfirmationGift = echoingWriter('isGifting');
export const getCountRefreshNumberToLocalStorage = async () =>
  parseInt((await asyncStore.get('refreshNumber')) || '', 10) || 0;
export const setCountRefreshNumberToLocalStorage = echoingWriter('refreshNumber');
export const getCustomNumberFromLocalStorage = reader('customNumber');
export const setCustomNumberToLocalStorage = echoingWriter('customNumber');
export const getBSSIdRatedFromLocalStorage = reader('BSSIdRated');
export const setBSSIdRatedToLocalStorage = echoingWriter('BSSIdRated');

export const getTNXPlayIdFromLocalStorage = () =>
  readJson<PlayedSongs, never>('playId', () => {
    throw new Error('Error getTNXPlayIdFromLocalStorage');
  });
export const setTNXPlayIdToLocalStorage = echoingWriter('playId');
export const clearTNXPlayId = clearer('playId');
export const getTNXPlaylistIdFromLocalStorage = jsonReader<string | number>('playlistId');
export const setTNXPlaylistIdToLocalStorage = echoingWriter('playlistId');

export const getNetworkMonitorStatusFromLocalStorage = reader<'true' | 'false'>('isNetworkMonitoring');
export const setNetworkMonitorStatusToLocalStorage = echoingWriter('isNetworkMonitoring');

export const getNextLBOPopupShowTime = reader('NextLBOPopupShowTime');
export const setNextLBOPopupShowTime = writer('NextLBOPopupShowTime');
export const getNextLBOPopupShowTimeVodazo = reader('vodazoLboPopup');
export const setNextLBOPopupShowTimeVodazo = writer('vodazoLboPopup');

export const getPerkoraLv = reader('perkoraLv');
export const setPerkoraLv = writer('perkoraLv');
export const getTypesPerkoraPopup = reader('modalPerkora');
export const setTypePerkoraPopup = writer('modalPerkora');
export const getDateOpenModalPerkora = reader('dateOpenModalPerkora');
export const setDateOpenModalPerkora = writer('dateOpenModalPerkora');
export function clearPerkora() {
  void clearMultipleDataFromLocalStorage([
    'modalPerkora',
    'dateOpenModalPerkora',
    'version',
    'NextLBOPopupShowTime',
    'vodazoLboPopup',
  ]);
}

export const getCurrentRedeemNonTelco = reader('redeem_non_telco');
export const setCurrentRedeemNonTelco = writer('redeem_non_telco');
export const clearCurrentRedeemNonTelco = clearer('redeem_non_telco');
export const getRewardPromoAfterVodazo = jsonReader<Record<string, unknown>>('reward_promo_vodazo');
export const setRewardPromoAfterVodazo = jsonWriter<object>('reward_promo_vodazo', 'setRewardPromoAfterVodazo');
export const clearRewardPromoAfterVodazo = () => clearMultipleDataFromLocalStorage(['reward_promo_vodazo']);
export const getUserPabblRegisterStatus = reader('USER_PABBL_REGISTER_STATUS');
export const setUserPabblRegisterStatus = () => asyncStore.set('USER_PABBL_REGISTER_STATUS', 'true');
export const getMovieStatus = reader<'opened'>('movieStatus');
export const setMovieStatus = writer('movieStatus');

export const getCoachMarkKtainmentKstamp = reader('coachmark_ktainment_kstamp');
export const setCoachMarkKtainmentKstamp = writer('coachmark_ktainment_kstamp');
export const clearCoachMarkKtainmentKstamp = clearer('coachmark_ktainment_kstamp');
export const getCoachMarkGuestKtainment = reader('coachmark_guest_ktainment');
export const setCoachMarkGuestKtainment = writer('coachmark_guest_ktainment');
export const clearCoachMarkGuestKtainment = clearer('coachmark_guest_ktainment');
export const getCoachMarkGuestZAvez = reader('coachmark_guest_zavez');
export const setCoachMarkGuestZAvez = writer('coachmark_guest_zavez');
export const clearCoachMarkGuestZAvez = clearer('coachmark_guest_zavez');
export const getCoachMarkGuestUpdates = reader('coachmark_guest_updates');
export const setCoachMarkGuestUpdates = writer('coachmark_guest_updates');
export const clearCoachMarkGuestUpdates = clearer('coachmark_guest_updates');
