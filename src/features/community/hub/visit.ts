import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { logFailure } from '@/components';
import { earnStamps } from '@/features/stamps/earnStamps';
import type { Thunk } from '@/store/types';
import { APP_CODE_SPACE_POPULER, APP_CODE_SPACE_TRENDING } from '@/utils/constants';
import { getHighlightThread, getListPopulerThread } from '../actions';
import { openForum } from '../forumPage';
import { hasEarned, type HubItem, type ItemKind } from './items';

function reportOpening({ discussionID: article_id }: HubItem, kind: ItemKind, user_id: string) {
  switch (kind) {
    case 'thread':
      insider.onClickThreadKelvoSpace({ article_id, user_id });
      return Analytic.onClickThread({ article_id, user_id });
    case 'highlight':
      return Analytic.onClickHighlightThread({ article_id });
    case 'banner':
      return Analytic.onClickExploreKelvoSpace();
    case 'idea-banner':
      insider.onClickIdeaBox(user_id);
      return Analytic.onClickIdeaBox();
    case 'seeAll':
      return Analytic.onClickSeeAllThread();
    case 'profileBadges':
      return Analytic.onClickBadgesProfile();
    case 'badges':
      return Analytic.onClickGetBadges();
  }
}

/** The list that was tapped names the mission, whatever the thread's own `appCode` says. */
export const sendSubmitMission =
  (thread: HubItem, kind: ItemKind): Thunk =>
  async dispatch => {
    if (kind !== 'thread' && kind !== 'highlight') return;
    const appCode = kind === 'highlight' ? APP_CODE_SPACE_TRENDING : APP_CODE_SPACE_POPULER;
    const deed = earnStamps({ appCode, contentId: thread.discussionID ?? '', isDue: !hasEarned(thread) });
    if (!(await dispatch(deed))) return;
    await dispatch(getHighlightThread());
    await dispatch(getListPopulerThread());
  };

/** Ends when the forum closes, so that the next tap need not wait for the mission. */
export const visitForum =
  (address: string, item: HubItem, kind: ItemKind): Thunk =>
  async (dispatch, getState) => {
    reportOpening(item, kind, String(getState().profile.id));
    Analytic.onLoadWebViewKelvoSpace();
    const { type } = await openForum(address);
    if (type !== 'cancel' && type !== 'close') return;
    dispatch(sendSubmitMission(item, kind)).catch(logFailure);
    Analytic.onCloseWebViewKelvoSpace();
  };
