import { CONST } from '@/config/CONST';
import { getDeviceLanguage } from '@/libraries';
import { isRecord } from '@/api/answers';
import { setAnalytic } from '@/store/slices/analytic';
import { restoreDeedMarks, type DeedMark } from '@/store/slices/api';
import { setLanguage } from '@/store/slices/profile';
import { setReferral } from '@/store/slices/referral';
import { setOnboardingState, setSkipVersion } from '@/store/slices/setting';
import { store } from '@/store/store';
import { ACC_LEGACY_PAID, ACC_LEGACY_REGISTERED } from '@/utils/constants';
import {
  clearAllDataFromLocalStorage,
  getAccountStatusFromLocalStorage,
  getAnalyticFromLocalStorage,
  getClaimedReferral,
  getLanguageFromLocalStorage,
  getOnboardingStatusFromLocalStorage,
  getOpenDeeds,
  getSkipVersionFromLocalStorage,
  setLanguageToLocalStorage,
} from '@/utils/storage';
import { handleAsync } from '@/utils/values';

export async function clearLegacyAccount() {
  const status = await getAccountStatusFromLocalStorage();
  if (status === ACC_LEGACY_PAID || status === ACC_LEGACY_REGISTERED) await clearAllDataFromLocalStorage();
}

async function restoreSkipVersion() {
  store.dispatch(setSkipVersion((await getSkipVersionFromLocalStorage()) || CONST.appVersion));
}

async function restoreOnboardingFlag() {
  const stored = await getOnboardingStatusFromLocalStorage();
  if (isRecord(stored) && stored.isOnboardingDisabled) store.dispatch(setOnboardingState(false));
}

async function restoreAnalytic() {
  const stored = await getAnalyticFromLocalStorage();
  if (isRecord(stored)) store.dispatch(setAnalytic(stored));
}

async function restoreOpenDeeds() {
  const stored = await getOpenDeeds();
  if (!isRecord(stored)) return;
  const kept = Object.entries(stored as Partial<Record<string, DeedMark>>).filter(
    ([, mark]) => mark?.seen && Number(mark.keptUntil) > Date.now(),
  );
  // A start after a broken page is not the run's first, and of its own deeds the run knows more.
  store.dispatch(restoreDeedMarks({ ...Object.fromEntries(kept), ...store.getState().api.deedMarks }));
}

async function restoreClaim() {
  const claimedCode = await getClaimedReferral();
  if (claimedCode) store.dispatch(setReferral({ claimedCode }));
}

async function restoreLanguage() {
  const [stored, failure] = await handleAsync(getLanguageFromLocalStorage());
  const language = (stored || getDeviceLanguage()) === 'en' ? 'en' : 'id';
  store.dispatch(setLanguage(language));
  if (!stored && !failure) await setLanguageToLocalStorage(language);
}

/** What cannot be read keeps its first value. A user's own language arrives later, with the profile. */
export const restoreStoredState = () =>
  Promise.allSettled([
    restoreSkipVersion(),
    restoreOnboardingFlag(),
    restoreAnalytic(),
    restoreOpenDeeds(),
    restoreClaim(),
    restoreLanguage(),
  ]);
