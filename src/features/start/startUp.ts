import { Analytic } from '@/analytics/Analytic';
import { getStatus } from '@/features/settings/actions';
import { getReferralContent } from '@/features/stamps/referralActions';
import { setStartAnswers } from '@/store/slices/setting';
import { store } from '@/store/store';
import { handleAsync } from '@/utils/values';
import { landingOf } from './landing';
import { restoreStoredState } from './storedState';
import { announceUser, hasStoredSession, logInByNetwork, restoreSession } from './user';

async function checkStatus() {
  const [, error] = await handleAsync(store.dispatch(getStatus({ isSplash: true })));
  if (error) void Analytic.onErrorResponseAPI({ error_name: 'SC_initStatus_err', error });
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

  await restoreStoredState();
  await checkStatus();
  if (isCalledOff()) return undefined;

  const invitation = loadPendingReferral();
  const restored = await restoreSession();
  if (isCalledOff()) return undefined;

  // The network may know the phone by another number than that of the session, whose profile did not come.
  const user = restored ?? ((await hasStoredSession()) ? undefined : await logInByNetwork());
  await invitation;
  if (isCalledOff()) return undefined;

  if (user) announceUser(user);
  else store.dispatch(setStartAnswers({ status: undefined }));
  return landingOf(user, store.getState().referral);
}
