/*
 * Describes the mini games banner to the app and serves the page it opens. One portal path is both
 * the page's key and the end of game_url, so the banner leads to the page even if the setting
 * changes.
 */
import { html, ok, page, pathOf, type Feature } from '../kit';
import { mediaPicture } from './media';

const portal = pathOf('URL_MINI_GAMES');

export const games: Feature = {
  pages: {
    [portal]: () => page('Kelvo Games', html`<p>Portal game Kelvo. Tutup halaman ini buat balik ke aplikasi.</p>`),
  },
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
};
