import { logFailure } from '@/components';
import { CONST } from '@/config/CONST';
import { getUriMiniGame } from '@/features/dashboard/shortcuts';
import { earnStamps } from '@/features/stamps/earnStamps';
import type { MiniGameItem } from '@/store/slices/game';
import type { Thunk } from '@/store/types';
import { isOnHostOf } from '@/utils/addresses';
import { APP_CODE_GAME_PLAY } from '@/utils/constants';
import { handleAsync, isEmpty } from '@/utils/values';
import { openInAppBrowser } from '@/utils/webPages';
import { loadStamps } from '../detail/loadStamps';
import { getListMiniGames, getMiniGame } from './actions';

/**
 * The portal, or one of its games, with the user's sealed token. Ask for it at the press, since the seal is good for a
 * minute, and keep it out of logs. It is empty where the portal is unknown.
 */
export const gamesAddress =
  (gameUrlParam?: string): Thunk<string> =>
  async (dispatch, getState) => {
    if (!getState().game.gameUrl) await handleAsync(dispatch(getMiniGame()));
    return getUriMiniGame({ minigameUrl: getState().game.gameUrl, gameUrlParam });
  };

/** Anybody can write a link, and the portal trusts what the app has sealed: a link names games of the portal alone. */
export const gameOfLink = (gameUrl?: string) =>
  isOnHostOf(gameUrl, CONST.minigames.url) || /^\/[\w-]/.test(gameUrl ?? '') ? gameUrl : undefined;

const isDue = ({ isHasSubmitMission: earned }: MiniGameItem) => !isEmpty(earned) && !earned[APP_CODE_GAME_PLAY];

/** The portal books stamps of its own, so the balance is fetched in any case. */
const earnGame =
  (game?: MiniGameItem, onRedeem?: () => unknown): Thunk<unknown> =>
  async dispatch => {
    const appCode = APP_CODE_GAME_PLAY;
    const hasEarned =
      game && (await dispatch(earnStamps({ appCode, contentId: game.id, isDue: isDue(game), onRedeem })));
    return hasEarned ? dispatch(getListMiniGames()) : dispatch(loadStamps(false));
  };

/** Ends at once, so that the next tap need not wait for the mission. */
export const leaveGames =
  (game?: MiniGameItem, onRedeem?: () => unknown): Thunk =>
  async dispatch => {
    dispatch(earnGame(game, onRedeem)).catch(logFailure);
  };

/** Ends when the browser closes, and rejects where there is none. */
export const visitGames =
  (address: string, game?: MiniGameItem, onRedeem?: () => unknown): Thunk =>
  async dispatch => {
    const { type } = await openInAppBrowser(address);
    if (type === 'cancel' || type === 'close') await dispatch(leaveGames(game, onRedeem));
  };
