/*
 * Gives the app its banner and list of mini games, and registers the portal's web pages. The
 * banner is open to all, but the list needs an account, because it shows which missions that
 * account has already earned in the stamps ledger.
 */
import { sampleGames, toServerGame } from '../../../src/features/stamps/games/sampleGames';
import { ok, type Feature } from '../../kit';
import { mediaPicture } from '../media';
import { hasEarned } from '../stamps/ledger';
import { portal, portalPages } from './portal';

export const games: Feature = {
  pages: portalPages,
  open: {
    miniGame: call =>
      ok([
        {
          title: call.inLanguage('Main Yuk!', "Let's Play!"),
          sub_title: call.inLanguage('Saatnya pecahin rekor skor tertinggi', 'Time to beat the high score'),
          banner_title: 'Mini Games',
          banner_desc: call.inLanguage('Langsung main, tanpa install.', 'Play at once, with nothing to install.'),
          banner_img: mediaPicture(call, 'home-minigame'),
          game_url: `${call.origin}${portal}`,
        },
      ]),
  },
  signedIn: {
    // Each game carries both mission flags, 1 when earned and 0 when not. The portal completes
    // 'G02' when a level is finished.
    getMiniGamesList: call =>
      ok(
        sampleGames.map(game => ({
          ...toServerGame(game, call.inLanguage('id', 'en'), name => mediaPicture(call, name)),
          kstamp_mission_flag: ['G01', 'G02'].map(app_code => ({
            app_code,
            mission_status: Number(hasEarned(call.account, app_code, game.key)),
          })),
        })),
      ),
  },
};
