import { aside, logFailure, sideBySide } from '@/components';
import { isSwitchOn } from '@/features/settings/switches';
import type { MiniGameItem } from '@/store/slices/game';
import type { Thunk } from '@/store/types';
import { APP_CODE_GAME_PLAY } from '@/utils/constants';
import { isEmpty } from '@/utils/values';
import { openInAppBrowser } from '@/utils/webPages';
import { earnStamps } from '../earnStamps';
import { loadStamps } from '../loadStamps';
import { getListMiniGames } from './actions';

/** Whether the visit may have been to this game. */
export type Played = (game: MiniGameItem) => boolean;

/** For a visit to the portal, which doesn't tell what was played there. */
export const anyGame: Played = () => true;

/** By the address in a link, whole or as a path. */
export const gameAt =
  (gameUrl?: string): Played =>
  game =>
    Boolean(gameUrl) && game.gameUrl.endsWith(gameUrl!);

const isDue = ({ isHasSubmitMission: earned }: MiniGameItem) => !isEmpty(earned) && !earned[APP_CODE_GAME_PLAY];

/** The portal books stamps of its own, so the balance is fetched in any case. */
const earnGame =
  (isPlayed: Played, onRedeem?: () => unknown): Thunk<unknown> =>
  async (dispatch, getState) => {
    const { game, setting } = getState();
    if (!isSwitchOn(setting.featureStatus, 'KSTAMP_MISSION')) return;
    const games = game.list.length > 0 ? game.list : await dispatch(aside(getListMiniGames()));
    const due = games?.find(entry => isDue(entry) && isPlayed(entry));
    const hasEarned =
      due && (await dispatch(earnStamps({ appCode: APP_CODE_GAME_PLAY, contentId: due.id, isDue: true, onRedeem })));
    // A refused or lost mission may have paid already: the next visit to the portal would ask for that game again.
    return dispatch(sideBySide([due !== undefined && getListMiniGames(), !hasEarned && loadStamps(false)]));
  };

/** Ends at once, so that the next tap need not wait for the mission. */
export const leaveGames =
  (isPlayed: Played, onRedeem?: () => unknown): Thunk =>
  async dispatch => {
    dispatch(earnGame(isPlayed, onRedeem)).catch(logFailure);
  };

/** Ends when the browser closes, and rejects without a reason where there is none. */
export const visitGames =
  (address: string, isPlayed: Played, onRedeem?: () => unknown): Thunk<true> =>
  async dispatch => {
    const { type } = await openInAppBrowser(address);
    if (type === 'cancel' || type === 'close') await dispatch(leaveGames(isPlayed, onRedeem));
    return true;
  };
