/*
 * Runs the games portal in the browser: a lobby, a page per game and the call that rewards a
 * finished level. The app opens the portal with a sealed token and perhaps a sealed game address;
 * enter finds the player and sets a session cookie. Later pages know the player by that cookie
 * alone, so a level earns kStamp only after such an entry. Sessions live in memory, separately for
 * each world.
 */
import { randomBytes } from 'node:crypto';
import { sampleGames } from '../../../src/features/stamps/games/sampleGames';
import {
  html,
  keptFor,
  nameOf,
  ok,
  page,
  pathOf,
  refuse,
  type Account,
  type Feature,
  type PageCall,
  type World,
} from '../../kit';
import { mediaPicture } from '../media';
import { completeMission } from '../stamps/ledger';
import { unsealFromApp } from './seal';

export const portal = pathOf('URL_MINI_GAMES');

/**
 * Session id to account, filled by enter and read by rememberedPlayer.
 */
const playersOf = keptFor((_: World): Record<string, Account | undefined> => ({}));

/**
 * Undefined without the cookie or for a session this world does not know.
 */
const rememberedPlayer = ({ world, headers }: PageCall) =>
  playersOf(world)[/(?:^|; )games_session=(\w+)/.exec(headers.cookie ?? '')?.[1] ?? ''];

/**
 * Takes the player first and the words later, so a page fixes its language once. Without a player
 * the text is Indonesian.
 */
const sayTo = (player?: Account) => (words: [id: string, en: string]) =>
  words[player?.language_setting === 'en' ? 1 : 0];

/**
 * Works with or without a player; without one, the greeting explains that kStamp needs the app.
 */
function lobby(call: PageCall, player?: Account) {
  const say = sayTo(player);
  const tiles = sampleGames.map(
    ({ key, title, kind }) =>
      html`<a href="${portal}/play/${key}" style="color: inherit; text-decoration: none">
        <img src="${mediaPicture(call, `game-${key}`)}" alt="" width="100%" style="border-radius: 1rem" />
        <strong>${say(title)}</strong><br /><small>${say(kind)}</small>
      </a>`,
  );
  const greeting = player
    ? say([`Hai, ${nameOf(player)}! Mau main apa?`, `Hi, ${nameOf(player)}! What will you play?`])
    : say(['Buka dari aplikasi Kelvo biar dapat kStamp.', 'Open this from the Kelvo app to earn kStamp.']);
  return page(
    'Kelvo Games',
    html`<p>${greeting}</p>
      <div style="display: grid; grid-template-columns: 1fr 1fr; gap: 1rem">${tiles}</div>`,
  );
}

/**
 * The page's script counts catches and, at the tenth, posts once to the path in data-level, which
 * finishLevel answers. Further taps are ignored. The stamps are added to the closing text only
 * when the answer reports some.
 */
function gamePage(call: PageCall, key: string, player?: Account) {
  const game = sampleGames.find(sample => sample.key === key);
  // An unknown game shows the lobby in place of an error.
  if (!game) return lobby(call, player);
  const say = sayTo(player);
  return page(
    say(game.title),
    html`<p>${player ? say([`Hai, ${nameOf(player)}!`, `Hi, ${nameOf(player)}!`]) : ''} ${say(game.description)}</p>
      <div id="field" style="position: relative; height: 55vh; border-radius: 1.5rem; background: #daf7ff">
        <img
          id="hero"
          src="${mediaPicture(call, `game-hero-${key}`)}"
          alt="${say(game.title)}"
          draggable="false"
          style="position: absolute; left: 40%; top: 40%; width: 5rem; cursor: pointer; transition: 0.15s"
        />
      </div>
      <p id="score" data-level="${portal}/play/${key}" data-done="${say(['Level selesai!', 'Level complete!'])}">
        0 / 10
      </p>
      <p><a href="${portal}">${say(['Game lain', 'More games'])}</a></p>
      <script>
        const hero = document.getElementById('hero');
        const score = document.getElementById('score');
        let caught = 0;
        hero.addEventListener('pointerdown', async () => {
          if (caught === 10) return;
          caught += 1;
          hero.style.left = Math.random() * 75 + '%';
          hero.style.top = Math.random() * 75 + '%';
          score.textContent = caught + ' / 10';
          if (caught < 10) return;
          const answer = await (await fetch(score.dataset.level, { method: 'POST' })).json();
          score.textContent = score.dataset.done + (answer.data?.stamps ? ' +' + answer.data.stamps + ' kStamp' : '');
        });
      </script>`,
  );
}

/** The app hands over who plays, and which game, sealed. */
function enter(call: PageCall) {
  const { query, world } = call;
  const token = unsealFromApp(query.v2code)?.replace('Bearer ', '');
  // The token decides first; the cookie serves when the token finds nobody, as when a player
  // returns by a plain link.
  const player = world.accounts.withToken(token) ?? rememberedPlayer(call);
  // Takes what follows '/play/' in the unsealed address. An address without that part, or none at
  // all, leaves the key undefined and opens the lobby.
  const [, key] = unsealFromApp(query.game_url)?.split(`${portal}/play/`) ?? [];
  const reply = key ? gamePage(call, key, player) : lobby(call, player);
  // A new session starts only when the app sent a token; a player known by cookie keeps the old
  // one.
  if (player && token) {
    const session = randomBytes(12).toString('hex');
    playersOf(world)[session] = player;
    // The path limits the cookie to the portal, which includes the address a finished level is
    // posted to.
    reply.headers['Set-Cookie'] = `games_session=${session}; Path=${portal}; HttpOnly; SameSite=Lax`;
  }
  return reply;
}

/**
 * Takes the player from the cookie, not from the request's content, and refuses when there is
 * none. The game comes from the path.
 */
function finishLevel(call: PageCall) {
  const player = rememberedPlayer(call);
  return player
    ? ok({ stamps: completeMission(call.world, player, 'G02', call.params.game) })
    : refuse('nobody is logged in');
}

export const portalPages: Feature['pages'] = {
  [portal]: enter,
  // Same path as the POST below: a GET shows the game and a POST reports it finished.
  [`${portal}/play/:game`]: call => gamePage(call, call.params.game, rememberedPlayer(call)),
  [`POST ${portal}/play/:game`]: finishLevel,
};
