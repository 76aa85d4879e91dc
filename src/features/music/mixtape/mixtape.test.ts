import { waitFor } from '@testing-library/react-native';
import { startTestBackend, type TestBackend } from '@test/backend';
import { createQueue } from '@/libraries/audio/queue';
import type { Track } from '@/libraries/audio/types';
import { clearDeeplinkUrl, setDeeplinkUrl } from '@/store/slices/deeplink';
import { setMixTapeSetting, setSelectedPlaylist } from '@/store/slices/mixtape';
import { setPodcastRunning } from '@/store/slices/podcast';
import { setAppState, setFeatureStatus, setIsConnected } from '@/store/slices/setting';
import { store } from '@/store/store';
import { getTNXPlayIdFromLocalStorage, setTNXPlayIdToLocalStorage } from '@/utils/storage';
import { listeningsOf } from '../../../../sandbox/features/music/service';
import { sides } from '../../../../sandbox/features/music/songs';
import { getKstampConfiguration } from '@/features/stamps/actions';
import { getMixTapeSetting } from './actions';
import { createMixtape } from './controller';

const [sideA, sideB] = sides.map(side => side.songs.map(song => song.songId));

/** A player without sound: `end` plays the current song to its end. */
function silentPlayer() {
  let loaded: Track | undefined;
  let position = 0;
  let isSetUp = true;
  const { player, hear } = createQueue({
    isSetUp: () => isSetUp,
    load(track) {
      loaded = track;
      position = 0;
    },
    empty: () => (loaded = undefined),
    play: () => hear.playing(),
    pause() {},
    seekTo: seconds => (position = seconds),
    getProgress: () => ({ position, duration: 40, buffered: 40 }),
  });
  return {
    player,
    hear,
    end: () => hear.ended(),
    playing: () => (player.getState() === 'playing' ? loaded?.id : undefined),
    listenUntil: (seconds: number) => (position = seconds),
    lose: () => (isSetUp = false),
    repair: async () => void (isSetUp = true),
  };
}

/** A clock that stands still until `pass`. */
function stoppedClock() {
  const waits = new Set<{ run: () => void; isOnce: boolean }>();
  const start = (isOnce: boolean) => (_: number, run: () => void) => {
    const wait = { run, isOnce };
    waits.add(wait);
    return () => void waits.delete(wait);
  };
  return {
    every: start(false),
    after: start(true),
    /** A second, in which every timer of the mixtape is due. */
    pass() {
      for (const wait of [...waits]) {
        if (wait.isOnce) waits.delete(wait);
        wait.run();
      }
    },
  };
}

let backend: TestBackend;
let sound: ReturnType<typeof silentPlayer>;
let clock: ReturnType<typeof stoppedClock>;
let opened: ReturnType<typeof createMixtape>[];

function open(change = {}) {
  const { player, repair } = sound;
  const mixtape = createMixtape({
    player,
    clock,
    store,
    setUpPlayer: repair,
    isFull: true,
    queuesAhead: false,
    ...change,
  });
  opened.push(mixtape);
  return mixtape;
}

const queue = () => sound.player.getQueue().map(track => track.id);
const hasQueued = (...ids: string[]) => waitFor(() => expect(queue()).toEqual(ids));
const rates = () => listeningsOf(backend.world).flatMap(({ songId, rate }) => (rate ? [[songId, rate]] : []));
const title = () => store.getState().mixtape.songDetail?.songTitle;

beforeEach(async () => {
  backend = await startTestBackend();
  await backend.signIn();
  sound = silentPlayer();
  clock = stoppedClock();
  opened = [];
});

afterEach(() => opened.forEach(mixtape => mixtape.end()));

test('a side plays one song ahead to the end of its last song, then begins anew', async () => {
  const mixtape = open();
  await mixtape.start();
  expect(queue()).toEqual([]);
  await mixtape.press();

  for (const [at, songId] of sideA.entries()) {
    await hasQueued(...sideA.slice(0, at + 2));
    expect(sound.playing()).toBe(songId);
    // A locked phone stops the clock.
    sound.listenUntil(30);
    sound.end();
  }
  await waitFor(() => expect(rates()).toEqual(sideA.map(songId => [songId, 75])));
  expect(sound.player.getState()).toBe('none');
  await waitFor(async () => expect(await getTNXPlayIdFromLocalStorage()).toMatchObject({ songIdSideA: sideA.at(-1) }));

  await mixtape.press();
  expect(sound.playing()).toBe(sideA[0]);
});

test.each([
  ['the song after the one heard last', { songIdSideA: sideA[1] }, sideA[2]],
  ['the first after the side was heard out', { songIdSideA: sideA.at(-1) }, sideA[0]],
  ['the first when the last one has left the side', { songIdSideA: '999' }, sideA[0]],
])('a new visit plays %s', async (_, stored, songId) => {
  await setTNXPlayIdToLocalStorage(stored);
  const mixtape = open();
  await mixtape.start();
  await mixtape.press();
  expect(sound.playing()).toBe(songId);
});

test('a song counts as heard after more than ten seconds, and never on the card', async () => {
  const mixtape = open();
  await mixtape.start();
  await mixtape.press();
  await hasQueued(...sideA.slice(0, 2));
  sound.listenUntil(10);
  clock.pass();
  sound.end();
  await hasQueued(...sideA.slice(0, 3));
  mixtape.end();

  const card = open({ isFull: false });
  await card.start();
  sound.listenUntil(30);
  clock.pass();
  sound.end();
  await hasQueued(...sideA.slice(0, 4));
  expect(backend.requests('songNotify')).toEqual([]);
});

test('the music plays on between two visits, and no song is queued twice', async () => {
  const first = open();
  await first.start();
  await first.press();
  await hasQueued(...sideA.slice(0, 2));
  first.end();
  sound.end();
  expect(sound.playing()).toBe(sideA[1]);

  const second = open({ queuesAhead: true });
  await second.start();
  await hasQueued(...sideA.slice(0, 3));
  sound.listenUntil(20);
  clock.pass();
  sound.end();
  await hasQueued(...sideA.slice(0, 4));
  await waitFor(() => expect(rates()).toEqual([[sideA[1], 50]]));
});

test('where the first song is put on ahead, the press plays it', async () => {
  const mixtape = open({ queuesAhead: true });
  await mixtape.start();
  await hasQueued(...sideA.slice(0, 2));
  expect(sound.playing()).toBeUndefined();
  await mixtape.press();
  expect(sound.playing()).toBe(sideA[0]);
  expect(queue()).toEqual(sideA.slice(0, 2));
});

test('another side starts at once, keeps its own place, and drops the title that was on its way', async () => {
  await setTNXPlayIdToLocalStorage({ songIdSideA: sideA[0], songIdSideB: sideB[0] });
  const mixtape = open();
  await mixtape.start();
  await mixtape.press();
  await mixtape.changeSide(store.getState().mixtape.setting.playlist[1]);
  expect(sound.playing()).toBe(sideB[1]);
  expect(title()).toBeFalsy();
  clock.pass();
  expect(title()).toBe('Hujan di Atap Seng');

  await hasQueued(sideB[1], sideB[2]);
  sound.end();
  await waitFor(async () =>
    expect(await getTNXPlayIdFromLocalStorage()).toMatchObject({ songIdSideA: sideA[0], songIdSideB: sideB[1] }),
  );
});

test('a song that cannot be fetched is tried again when its turn comes, then at the next press', async () => {
  const mixtape = open();
  await mixtape.start();
  const lift = backend.fail('songStream', { cutOff: 'before' });
  const asked = () => backend.requests('songStream').length;
  await mixtape.press();
  await waitFor(() => expect(asked()).toBe(2));
  expect(sound.playing()).toBe(sideA[0]);
  sound.end();
  await waitFor(() => expect(sound.player.getState()).toBe('none'));

  lift();
  await mixtape.press();
  expect(sound.playing()).toBe(sideA[1]);
});

test('a song that is refused twice is passed over', async () => {
  const mixtape = open();
  await mixtape.start();
  backend.failOnce('songStream', { body: { status: 0 } });
  await mixtape.press();
  await waitFor(() => expect(backend.requests('songStream')).toHaveLength(2));
  backend.failOnce('songStream', { body: { status: 0 } });
  sound.end();
  await waitFor(() => expect(sound.playing()).toBe(sideA[2]));
});

test('a song that breaks off is asked for anew at the next press, and passed over the second time', async () => {
  store.dispatch(setIsConnected(true));
  const mixtape = open();
  await mixtape.start();
  await mixtape.press();
  await hasQueued(...sideA.slice(0, 2));
  const before = backend.requests('songStream').length;
  sound.hear.failed('The address has run out');
  await mixtape.press();
  expect(sound.playing()).toBe(sideA[0]);
  expect(backend.requests('songStream').length).toBeGreaterThan(before);

  await hasQueued(...sideA.slice(0, 2));
  sound.hear.failed('The file is damaged');
  await waitFor(async () => expect(await getTNXPlayIdFromLocalStorage()).toMatchObject({ songIdSideA: sideA[0] }));
  await mixtape.press();
  expect(sound.playing()).toBe(sideA[1]);
});

test('the music waits for a song that is late', async () => {
  const mixtape = open();
  await mixtape.start();
  const release = backend.hold('songStream');
  await mixtape.press();
  sound.end();
  expect(sound.player.getState()).toBe('stopped');
  release();
  await waitFor(() => expect(sound.playing()).toBe(sideA[1]));
});

test('songs without their names are skipped, and a failed list can be tried again', async () => {
  const mixtape = open();
  backend.failOnce('songList', { body: { dataList: [] } });
  await mixtape.start();
  expect(mixtape.view.get()).toMatchObject({ loading: false, loadingPlaylist: false });
  backend.failOnce('songStream', { body: { songId: sideA[0], streamingUrl: 'x', artistName: '' } });
  await mixtape.press();
  expect(sound.playing()).toBe(sideA[1]);
});

test('a lost player is set up again', async () => {
  const mixtape = open();
  await mixtape.start();
  sound.lose();
  await mixtape.press();
  expect(sound.playing()).toBe(sideA[0]);

  const broken = open({ setUpPlayer: () => Promise.reject(new Error('no')) });
  sound.player.reset();
  sound.lose();
  await broken.start();
  await broken.press();
  expect(store.getState().popup).toMatchObject({ isShow: true, title: 'popup.title.tunevoError' });
});

test('only a song that has started earns the stamps of its side', async () => {
  store.dispatch(setFeatureStatus({ KSTAMP_MISSION: { android: true } }));
  await store.dispatch(getKstampConfiguration());
  const mixtape = open();
  await mixtape.start();
  backend.failOnce('songList', { body: {} });
  store.dispatch({ type: 'SET_TNX_SONGLIST_A', value: [] });
  await mixtape.changeSide(store.getState().mixtape.setting.playlist[0]);
  expect(backend.requests('submitMission')).toEqual([]);

  await mixtape.press();
  await waitFor(() => expect(store.getState().mixtape.setting.playlist[0].missionStatus).toBe(1));
  await mixtape.press();
  await mixtape.press();
  expect(backend.requests('submitMission')).toHaveLength(1);
});

test('a podcast takes the player, and the mixtape takes it back at the next press', async () => {
  const mixtape = open();
  await mixtape.start();
  await mixtape.press();
  store.dispatch(setPodcastRunning(true));
  expect(queue()).toEqual([]);
  sound.player.add({ id: 'episode', url: 'x', title: 'Episode', artist: 'Host' });
  sound.player.play();
  sound.player.reset();
  expect(queue()).toEqual([]);

  sound.player.add({ id: 'episode', url: 'x', title: 'Episode', artist: 'Host' });
  sound.player.play();
  await mixtape.press();
  expect(store.getState().podcast.podcastRunning).toBe(false);
  expect(sound.playing()).toBe(sideA[0]);
  await hasQueued(...sideA.slice(0, 2));
});

test('a press says so when the song cannot be fetched, and the fetch ahead does not', async () => {
  const lift = backend.fail('songStream', { cutOff: 'before' });
  const mixtape = open();
  await mixtape.start();
  expect(store.getState().popup.isShow).toBe(false);
  await mixtape.changeSide(store.getState().mixtape.setting.playlist[1]);
  expect(store.getState().popup.isShow).toBe(true);
  lift();
});

/** As the operator does at any time. */
function giveSideA(playlistId: string | number) {
  const { setting } = store.getState().mixtape;
  const [side, other] = setting.playlist;
  store.dispatch(setMixTapeSetting({ ...setting, playlist: [{ ...side, playlistId }, other] }));
}

test.each([
  ['between two visits, with the next song waiting', 0, false],
  ['between two visits, with the last one of the queue playing', 1, false],
  ['during a visit', 0, true],
])('a side that is given another playlist %s plays that after the song that is on', async (_, ended, isOpen) => {
  const first = open();
  await first.start();
  await first.press();
  await hasQueued(...sideA.slice(0, 2));
  if (!isOpen) first.end();
  if (ended) sound.end();

  giveSideA(sides[1].playlistId);
  if (!isOpen) await open().start();
  expect(sound.playing()).toBe(sideA[ended]);
  await hasQueued(...sideA.slice(0, ended + 1), sideB[0]);
});

test('a side that is given another playlist before it is heard begins with that, also when play was pressed already', async () => {
  const ahead = open({ queuesAhead: true });
  await ahead.start();
  await hasQueued(...sideA.slice(0, 2));
  giveSideA(sides[1].playlistId);
  await hasQueued(...sideB.slice(0, 2));
  ahead.end();
  sound.player.reset();

  const mixtape = open();
  backend.failOnce('songStream', { body: { status: 0 } });
  await mixtape.start();
  const release = backend.hold('songStream');
  const asked = backend.requests('songStream').length;
  const pressed = mixtape.press();
  await waitFor(() => expect(backend.requests('songStream').length).toBeGreaterThan(asked));
  giveSideA(sides[0].playlistId);
  release();
  await pressed;
  await waitFor(() => expect(sound.playing()).toBe(sideA[0]));
  expect(mixtape.view.get().loading).toBe(false);
});

test('a side whose songs ended between two visits begins anew', async () => {
  const { setting } = store.getState().mixtape;
  backend.failOnce('songList', { body: { dataList: sides[0].songs.slice(0, 1) } });
  expect(setting.playlist).toEqual([]);
  const first = open();
  await first.start();
  await first.press();
  first.end();
  sound.end();

  const second = open();
  await second.start();
  await second.press();
  expect(sound.playing()).toBe(sideA[0]);
});

test('a song that was put on ahead is not announced before it has begun', async () => {
  const card = open({ isFull: false, queuesAhead: true });
  await card.start();
  card.end();
  const player = open({ queuesAhead: true });
  await player.start();
  clock.pass();
  expect(title()).toBeFalsy();
  await player.press();
  clock.pass();
  expect(title()).toBeTruthy();
});

test('a link opens its side, and every other link is left alone', async () => {
  const other = 'kelvo://deeplink?type=podcastdetail&playlistId=9105';
  store.dispatch(setDeeplinkUrl(other));
  const mixtape = open();
  await mixtape.start();
  expect(store.getState().deeplink.url).toBe(other);
  store.dispatch(clearDeeplinkUrl());

  store.dispatch(setDeeplinkUrl('kelvo://deeplink?type=mixtape&playlistSide=B'));
  await waitFor(() => expect(sound.playing()).toBe(sideB[0]));
  expect(store.getState().deeplink.url).toBe('');
});

test('the music plays on through a gap in the line, and a setting that failed is loaded when the app comes back', async () => {
  backend.failOnce('settingTunevo', { body: { status: 0 } });
  const mixtape = open();
  await mixtape.start();
  await mixtape.press();
  expect(sound.player.getState()).toBe('none');

  store.dispatch(setAppState('background'));
  store.dispatch(setAppState('active'));
  await waitFor(() =>
    expect(mixtape.view.get()).toEqual({ playlistSide: 'A', loading: false, loadingPlaylist: false, error: false }),
  );
  await mixtape.press();
  store.dispatch(setIsConnected(true));
  store.dispatch(setIsConnected(false));
  expect(sound.player.getState()).toBe('playing');
});

test('a setting that the page has loaded serves, where the own request for it is lost', async () => {
  const lose = backend.hold('settingTunevo', { body: { status: 0 } });
  const mixtape = open();
  const started = mixtape.start();
  await store.dispatch(getMixTapeSetting());
  lose();
  await started;
  await mixtape.press();
  expect(sound.playing()).toBe(sideA[0]);
});

test('the side that is left plays where the chosen one has gone', async () => {
  store.dispatch(setSelectedPlaylist('B'));
  backend.failOnce('settingTunevo', { without: ['data.playlist.1'] });
  const mixtape = open();
  await mixtape.start();
  await mixtape.press();
  expect(sound.playing()).toBe(sideA[0]);
});

test('a guest plays open sides only, and a locked one stops the music', async () => {
  backend.becomeGuest();
  const mixtape = open();
  await mixtape.start();
  await mixtape.press();
  expect(sound.playing()).toBe(sideA[0]);

  await mixtape.changeSide(store.getState().mixtape.setting.playlist[1]);
  expect(store.getState().popup).toMatchObject({ isShow: true, type: 'guest' });
  expect(sound.player.getState()).toBe('none');
  expect(mixtape.view.get().loading).toBe(false);
});
