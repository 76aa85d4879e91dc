import { Analytic } from '@/analytics/Analytic';
import { logFailure } from '@/components';
import { getHighlightThread } from '@/features/community/actions';
import { openForum } from '@/features/community/forumPage';
import { hasEarned } from '@/features/community/hub/items';
import { earnStamps } from '@/features/stamps/earnStamps';
import type { ForumThread } from '@/store/slices/kelvospace';
import type { Thunk } from '@/store/types';
import { APP_CODE_SPACE_TRENDING } from '@/utils/constants';

const earnThread =
  (thread: ForumThread, onRedeem: () => unknown): Thunk =>
  async dispatch => {
    const deed = {
      appCode: APP_CODE_SPACE_TRENDING,
      contentId: thread.discussionID,
      isDue: !hasEarned(thread),
    } as const;
    if (await dispatch(earnStamps({ ...deed, onRedeem }))) await dispatch(getHighlightThread(true));
  };

/** Ends when the forum closes, so that the next tap need not wait for the mission. */
export const visitThread =
  (address: string, thread: ForumThread, onRedeem: () => unknown): Thunk =>
  async dispatch => {
    Analytic.onLoadWebViewKelvoSpace();
    const { type } = await openForum(address);
    if (type !== 'cancel' && type !== 'close') return;
    dispatch(earnThread(thread, onRedeem)).catch(logFailure);
    Analytic.onCloseWebViewKelvoSpace();
  };
