import { logFailure } from '@/components';
import { earnStamps } from '@/features/stamps/earnStamps';
import { loadStamps } from '@/features/stamps/loadStamps';
import type { MiniGameItem } from '@/store/slices/game';
import type { Thunk } from '@/store/types';
import { APP_CODE_GAME_PLAY } from '@/utils/constants';
import { isEmpty } from '@/utils/values';
import { openInAppBrowser } from '@/utils/webPages';
import { getListMiniGames } from './actions';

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
