import { sideBySide } from '@/components';
import type { Thunk } from '@/store/types';
import { isEmpty } from '@/utils/values';
import * as space from '../actions';

export type HubOperations = Record<
  'profile' | 'badgesInfo' | 'kstampInfo' | 'banners' | 'popular' | 'leaderboard' | 'highlight',
  () => Thunk<unknown>
>;

export const memberOperations: HubOperations = {
  profile: space.getProfileVanilla,
  badgesInfo: space.getBadgesInfo,
  kstampInfo: space.getKstampInfo,
  banners: space.getBannerSpace,
  popular: space.getListPopulerThread,
  leaderboard: space.getDataLeaderboard,
  highlight: space.getHighlightThread,
};

export const guestOperations: HubOperations = {
  profile: space.getProfileVanillaGuest,
  badgesInfo: space.getBadgesInfoGuest,
  kstampInfo: space.getKstampInfoGuest,
  banners: space.getBannerSpaceGuest,
  popular: space.getListPopulerThreadGuest,
  leaderboard: space.getDataLeaderboardGuest,
  highlight: space.getHighlightThreadGuest,
};

/** Runs them side by side, and rejects in the end when one has failed. */
const all =
  (steps: Thunk<unknown>[]): Thunk =>
  async dispatch => {
    const ends = await Promise.allSettled(steps.map(step => dispatch(step)));
    const failed = ends.find(end => end.status === 'rejected');
    if (failed) throw failed.reason;
  };

/** Rejects only when the terms are wanted and do not load. */
export const loadMissingTexts =
  (operations: HubOperations, { withTerms = false } = {}): Thunk<unknown> =>
  (dispatch, getState) => {
    const { tnc, badges, kstamp } = getState().kelvospace.info;
    const info = sideBySide([isEmpty(badges) && operations.badgesInfo(), isEmpty(kstamp) && operations.kstampInfo()]);
    return dispatch(withTerms && isEmpty(tnc) ? all([space.getContentTnCKelvoSpace(), info]) : info);
  };

/** The forum answers only its members, so the profile goes first. Rejects without that or a list of threads. */
export const loadHub =
  (operations: HubOperations, { renewsAll = false, onProfile = () => {} } = {}): Thunk<unknown> =>
  async (dispatch, getState) => {
    await dispatch(operations.profile());
    onProfile();
    const { banner, leaderboard } = getState().kelvospace;
    const extras = sideBySide([
      (renewsAll || isEmpty(banner)) && operations.banners(),
      (renewsAll || leaderboard.list.length === 0) && operations.leaderboard(),
    ]);
    return dispatch(all([operations.popular(), operations.highlight(), extras]));
  };
