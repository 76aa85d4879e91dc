import type { RequestPayload } from '@/api/types';
import { underCover } from '@/api/underCover';
import { getProfile } from '@/features/account/actions';
import { offerSentCode } from '@/features/payment/creditCode/afterRestart';
import { AppRouteReset } from '@/navigation/reference';
import { store } from '@/store/store';
import { unasked } from '@/store/visits';
import { handleAsync } from '@/utils/values';
import { landingOf } from './landing';
import { announceUser, hasStoredSession, restoreSession, soon } from './user';

/** Ends before the cover, which an iPhone takes away after half a minute. */
const LONGEST_WAIT = 25_000;

async function resume() {
  if (store.getState().profile.bearerToken || !(await hasStoredSession())) return;

  // Under the cover nobody can start another login, which the late profile would overwrite.
  const loadUser = (request: RequestPayload) => getProfile({ ...request, timeout: LONGEST_WAIT });
  const user = await store.dispatch(unasked(underCover(restoreSession({ loadUser, switchesUntil: soon() }))));
  if (!user) return;

  announceUser(user);
  AppRouteReset({ routes: landingOf(user, store.getState().referral).map(name => ({ name })) });
  void handleAsync(store.dispatch(unasked(offerSentCode())));
}

let resuming: Promise<void> | undefined;

/** Makes up for a start that could not load the stored session's profile: its user lands where the start would have led. */
export const resumeSession = () =>
  (resuming ??= resume().finally(() => {
    resuming = undefined;
  }));
