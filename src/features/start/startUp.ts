import { Analytic } from '@/analytics/Analytic';
import { hasTimedOut } from '@/api/failures';
import type { RequestPayload } from '@/api/types';
import { getProfile } from '@/features/account/actions';
import { getStatus } from '@/features/settings/actions';
import { getReferralContent } from '@/features/stamps/referralActions';
import type { ProfileRecord } from '@/store/slices/profile';
import { setStartAnswers } from '@/store/slices/setting';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { handleAsync } from '@/utils/values';
import { landingOf } from './landing';
import { restoreStoredState } from './storedState';
import { announceUser, hasStoredSession, logInByNetwork, restoreSession, soon, waitUntil } from './user';

async function checkStatus(deadline: number) {
  let isAwaited = true;
  const status = store.dispatch(getStatus({ isForStart: () => isAwaited }));
  const [, error] = await handleAsync(waitUntil(deadline, status));
  isAwaited = false;
  if (error) void Analytic.onErrorResponseAPI({ error_name: 'SC_initStatus_err', error });
}

/** Asks a second time, unless the first answer has kept the user waiting until its time-out or has ended the session. */
const loadUser =
  (request: RequestPayload): Thunk<ProfileRecord> =>
  async (dispatch, getState) => {
    try {
      return await dispatch(getProfile(request));
    } catch (failure) {
      if (hasTimedOut(failure) || !getState().profile.bearerToken) throw failure;
      return dispatch(getProfile(request));
    }
  };

/** A start after a broken page is not the run's first, and need not load the user to know them. */
function knownUser() {
  const { profile } = store.getState();
  return Number(profile.id) === 0 ? undefined : profile;
}

async function loadPendingReferral() {
  const { code, benefitType, cmsContent } = store.getState().referral;
  if (!code || cmsContent) return;
  const result = await store.dispatch(getReferralContent({ params: { benefit_type: benefitType } }));
  if (typeof result === 'string') {
    void Analytic.onErrorResponseAPI({ error_name: 'err_splashc_referralcontent', error: result });
  }
}

/**
 * Finds out where the user starts. Answers nothing once the splash has gone or maintenance is on: any answer may
 * bring either about, so it looks again after each.
 */
export async function startUp(hasSplashGone: () => boolean) {
  const isCalledOff = () => hasSplashGone() || store.getState().setting.isMaintenance;

  const deadline = soon();
  await restoreStoredState();
  await checkStatus(deadline);
  if (isCalledOff()) return undefined;

  const invitation = loadPendingReferral();
  const restored = await restoreSession({ loadUser, switchesUntil: deadline });
  if (isCalledOff()) return undefined;

  // The network may know the phone by another number than that of the session, whose profile did not come.
  const loaded = restored ?? ((await hasStoredSession()) ? undefined : await logInByNetwork());
  await invitation;
  if (isCalledOff()) return undefined;

  if (loaded) announceUser(loaded);
  else store.dispatch(setStartAnswers({ status: undefined }));
  return landingOf(loaded ?? knownUser(), store.getState().referral);
}
