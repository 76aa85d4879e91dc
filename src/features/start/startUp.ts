import { Analytic } from '@/analytics/Analytic';
import { hasTimedOut } from '@/api/failures';
import type { RequestPayload } from '@/api/types';
import { briefly } from '@/components';
import { getProfile } from '@/features/account/actions';
import { askToLogIn } from '@/features/account/session';
import { getStatus } from '@/features/settings/actions';
import { getReferralContent } from '@/features/loyalty/referralActions';
import type { PlainRouteName } from '@/navigation/routes';
import type { ProfileRecord } from '@/store/slices/profile';
import { setStartAnswers } from '@/store/slices/setting';
import type { RootState, Thunk } from '@/store/types';
import { getEndedSessionOwner } from '@/utils/storage';
import { handleAsync, orAfter } from '@/utils/values';
import { landingOf } from './landing';
import { restoreStoredState } from './storedState';
import { announceUser, hasStoredSession, logInByNetwork, restoreSession, soon } from './user';

const checkStatus =
  (deadline: number): Thunk =>
  async dispatch => {
    let isAwaited = true;
    const status = dispatch(getStatus({ isForStart: () => isAwaited }));
    const [, error] = await handleAsync(orAfter(deadline - Date.now(), undefined, status));
    isAwaited = false;
    if (error) void Analytic.onErrorResponseAPI({ error_name: 'SC_initStatus_err', error });
  };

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
const knownUser = ({ profile }: RootState) => (Number(profile.id) === 0 ? undefined : profile);

const loadPendingReferral = (): Thunk => async (dispatch, getState) => {
  const { code, benefitType, cmsContent } = getState().referral;
  if (!code || cmsContent) return;
  const result = await dispatch(getReferralContent({ params: { benefit_type: benefitType } }));
  if (typeof result === 'string') {
    void Analytic.onErrorResponseAPI({ error_name: 'err_splashc_referralcontent', error: result });
  }
};

/**
 * Finds out where the user starts. Answers nothing once the splash has gone or maintenance is on: any answer may
 * bring either about, so it looks again after each. Whose session the server has ended it leads to the login itself.
 */
export const startUp =
  (hasSplashGone: () => boolean): Thunk<PlainRouteName[] | undefined> =>
  async (dispatch, getState) => {
    const isCalledOff = () => hasSplashGone() || getState().setting.isMaintenance;

    const deadline = soon();
    await restoreStoredState();
    await dispatch(checkStatus(deadline));
    if (isCalledOff()) return undefined;

    const invitation = dispatch(briefly(loadPendingReferral()));
    const restored = await dispatch(restoreSession({ loadUser, switchesUntil: deadline }));
    if (isCalledOff()) return undefined;

    // The network may know the phone by another number than that of the session, whose profile did not come.
    const loaded = restored ?? ((await hasStoredSession()) ? undefined : await dispatch(logInByNetwork()));
    await invitation;
    const hasSessionEnded = Boolean(await getEndedSessionOwner());
    if (isCalledOff()) return undefined;

    if (loaded) announceUser(loaded);
    else dispatch(setStartAnswers({ status: undefined }));
    if (hasSessionEnded) {
      askToLogIn('popup.desc.sessionEnded');
      return undefined;
    }
    return landingOf(loaded ?? knownUser(getState()), getState().referral);
  };
