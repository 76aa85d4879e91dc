import { holdingBackKey } from '@/components';
import { isRouteOpen } from '@/navigation/reference';
import { clearPopUp } from '@/store/slices/popup';
import type { Thunk } from '@/store/types';
import { acceptCiamCallback } from './callback';
import { dropAttempt, findAttempt, resumeAttempt } from './keptAttempt';
import { finishLinking } from './linking';
import { getCiamProfileHandler } from './socialLogin';

const isAwaited = () => isRouteOpen('AUTHMENU') || isRouteOpen('EDITPROFILE');

/**
 * For a callback that comes as a link. When the phone has ended the app behind the provider's page, the screen that waited
 * for it is gone, and the attempt is finished here.
 */
export const followCallback =
  (link: string): Thunk =>
  async (dispatch, getState) => {
    const attempt = getState().auth.authId ? undefined : await findAttempt();
    if (attempt) {
      await dropAttempt();
      await dispatch(resumeAttempt(attempt));
    }
    if (!dispatch(acceptCiamCallback(link))) return;
    // After an ended session the request to log in lies over the menu.
    dispatch(clearPopUp());
    if (!attempt || isAwaited()) return;
    const finish: Thunk<unknown> = attempt.isLinking ? finishLinking() : getCiamProfileHandler({ isLogin: true });
    await dispatch(holdingBackKey(finish));
  };
