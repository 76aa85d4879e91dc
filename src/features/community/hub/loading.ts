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

export const loadMissingTexts =
  (operations: HubOperations, { withTerms = false } = {}): Thunk<unknown> =>
  (dispatch, getState) => {
    const { tnc, badges, kstamp } = getState().kelvospace.info;
    return dispatch(
      sideBySide([
        withTerms && isEmpty(tnc) && space.getContentTnCKelvoSpace(),
        isEmpty(badges) && operations.badgesInfo(),
        isEmpty(kstamp) && operations.kstampInfo(),
      ]),
    );
  };

/** The forum answers only its members, so the profile goes first. */
export const loadHub =
  (operations: HubOperations, { isRefresh = false, onProfile = () => {} } = {}): Thunk<unknown> =>
  async (dispatch, getState) => {
    await dispatch(operations.profile());
    onProfile();
    const { banner, leaderboard } = getState().kelvospace;
    return dispatch(
      sideBySide([
        !isRefresh && isEmpty(banner) && operations.banners(),
        operations.popular(),
        (isRefresh || leaderboard.list.length === 0) && operations.leaderboard(),
        operations.highlight(),
      ]),
    );
  };
