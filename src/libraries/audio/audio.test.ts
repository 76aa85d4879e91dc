/*
 * Tests the track player against a fake phone that logs each command as a short text. A test sets
 * the fake's state, sends a status report through `sound`, and then compares the logged commands
 * and the player's events with what it expects. `setUp` loads a fresh player for the chosen
 * platform, so tests share no playback state.
 */
import type { PlayerEvent, Track } from './types';

type Status = { didJustFinish?: boolean; isLoaded?: boolean; playing?: boolean; error?: string };

/** The phone's players, of which the last one counts. */
const mockPhone = {
  calls: [] as string[],
  isPlaying: false,
  isBuffering: false,
  isLoaded: true,
  position: 12,
  // Replaced by the listener of the newest player, so reports reach that one.
  report: (_: Status) => {},
};

// Jest lifts these mocks above the imports and lets their factories use outer variables only if
// the name starts with `mock`, hence `mockPhone`.
jest.mock('../platform', () => ({ isIos: false }));
jest.mock('expo-audio', () => ({
  setAudioModeAsync: async () => {},
  createAudioPlayer: () => {
    // Logs the method's name with a title or a text argument: `replace('a.mp3')` becomes "load
    // a.mp3", while `replace({})` becomes just "load".
    const note =
      (name: string) => (given?: { uri?: string; title?: string } | string | boolean, described?: { title: string }) =>
        void mockPhone.calls.push(
          [name, described?.title ?? (typeof given === 'string' ? given : '')].join(' ').trim(),
        );
    return {
      get playing() {
        return mockPhone.isPlaying;
      },
      get isBuffering() {
        return mockPhone.isBuffering;
      },
      get paused() {
        return !mockPhone.isPlaying;
      },
      get isLoaded() {
        return mockPhone.isLoaded;
      },
      get currentTime() {
        return mockPhone.position;
      },
      duration: 30,
      addListener: (_: string, listener: (status: Status) => void) => (mockPhone.report = listener),
      replace: note('load'),
      play: note('play'),
      pause: note('pause'),
      seekTo: async (seconds: number) => void mockPhone.calls.push(`seek ${seconds}`),
      setActiveForLockScreen: note('show'),
      // Logged as "show" like `setActiveForLockScreen`, so tests need not care which of the two
      // named the song.
      updateLockScreenMetadata: ({ title }: { title: string }) => void mockPhone.calls.push(`show ${title}`.trim()),
      clearLockScreenControls: note('hide'),
      remove: note('remove'),
      release() {},
    };
  },
}));

const song = (id: string): Track => ({ id, url: `${id}.mp3`, title: id, artist: 'Kaca Film' });
const sound = (isPlaying: boolean, status: Status = { isLoaded: true }) => {
  // The state has to change before the report, because the player is asked directly whether it is
  // playing.
  mockPhone.isPlaying = isPlaying;
  mockPhone.report(status);
};

async function setUp(isIos: boolean) {
  // The player lives in module variables, so the modules are loaded anew. The platform is set
  // afterwards, since the reset discards the earlier mock.
  jest.resetModules();
  jest.requireMock<{ isIos: boolean }>('../platform').isIos = isIos;
  const audio = jest.requireActual<typeof import('./index')>('./index');
  await audio.setUpPlayer({ playsInBackground: true });
  const events: string[] = [];
  audio.trackPlayer.listen((event: PlayerEvent) =>
    events.push(event.type === 'state' ? event.state : event.type === 'track' ? `> ${event.track.id}` : event.type),
  );
  Object.assign(mockPhone, { calls: [], isPlaying: false, isLoaded: true, position: 12 });
  return { player: audio.trackPlayer, events };
}

test('the queue goes on by itself, and the lock screen names each song', async () => {
  const { player, events } = await setUp(false);
  player.add(song('a'));
  player.add(song('b'));
  player.play();
  sound(false);
  sound(true);
  sound(false, { didJustFinish: true });
  sound(true);
  sound(false, { didJustFinish: true });

  const [first, second] = ['a', 'b'].map(id => [`load ${id}.mp3`, `show ${id}`, 'play']);
  // Repeated neighbours are dropped because these reports lack `playing`, which on Android makes
  // each sounding report ask for `play` again.
  expect(mockPhone.calls.filter((call, at, calls) => call !== calls[at - 1])).toEqual([...first, ...second]);
  expect(events).toEqual([
    ...['ready', '> a', 'buffering', 'playing', 'finishing'],
    ...['buffering', '> b', 'playing', 'finishing', 'stopped', 'ended'],
  ]);

  mockPhone.position = 0;
  events.length = 0;
  // Sound after the end, as from a resume on the lock screen, announces the last song once more.
  sound(true);
  expect(events).toEqual(['> b', 'playing']);
});

test('a song that the lock screen resumes on Android asks for the sound again, once', async () => {
  const { player } = await setUp(false);
  player.add(song('a'));
  player.play();
  sound(true);
  sound(false);
  mockPhone.calls = [];
  // This report lacks `playing`, so the sound is asked for; the next two carry it and cause no
  // further `play`.
  sound(true);
  sound(true, { isLoaded: true, playing: true });
  sound(true, { isLoaded: true, playing: true });
  expect(mockPhone.calls).toEqual(['play']);
});

test('a seek waits on iOS until the track has loaded', async () => {
  const { player } = await setUp(true);
  mockPhone.isLoaded = false;
  player.add(song('a'));
  player.seekTo(20);
  // Nothing has been sought yet, but the progress already shows the waiting position of 20.
  expect([mockPhone.calls, player.getProgress().position]).toEqual([['load a.mp3'], 20]);
  mockPhone.isLoaded = true;
  sound(false);
  // The second report proves that the waiting seek is carried out only once.
  sound(false);
  expect(mockPhone.calls).toEqual(['load a.mp3', 'seek 20']);
});

test('it follows the lock screen, and a press after a failure loads the song anew', async () => {
  const { player, events } = await setUp(false);
  player.add(song('a'));
  player.play();
  sound(true);
  sound(false);
  sound(true);
  sound(false, { error: 'The line was lost' });
  mockPhone.calls = [];
  player.play();

  // The slice skips the events up to the first "buffering". The one failing report yields both
  // "paused" and "error".
  expect(events.slice(3)).toEqual(['playing', 'paused', 'playing', 'paused', 'error', 'buffering']);
  expect(mockPhone.calls).toEqual(['load a.mp3', 'show a', 'play']);
});

// On iOS the fake still plays at the first pause, so the source is kept; the silent report then
// brings the second pause and the empty "load". The bare "show" is the lock screen's emptied
// title.
test.each([
  ['Android', false, ['pause', 'hide', 'remove']],
  ['iOS, once the song has fallen silent,', true, ['pause', 'show', 'pause', 'load']],
])('emptying it on %s is no change of track', async (_, isIos, calls) => {
  const { player, events } = await setUp(isIos);
  player.add(song('a'));
  player.play();
  sound(true);
  Object.assign(mockPhone, { calls: [] });
  events.length = 0;
  player.reset();
  // Pressing play on an empty queue must add neither a command nor an event.
  player.play();
  sound(false);

  expect(mockPhone.calls).toEqual(calls);
  expect(events).toEqual(['none']);
  expect([player.getQueue(), player.getProgress().position]).toEqual([[], 0]);
});

// Seeks are kept between 0 and a quarter of a second before the end: 30 - 0.25 = 29.75.
test.each([
  [-5, 0],
  [22, 22],
  [1000, 29.75],
])('a seek to %s s lands at %s s of 30', async (seconds, landing) => {
  const { player } = await setUp(false);
  player.add(song('a'));
  player.seekTo(seconds);
  expect(mockPhone.calls.at(-1)).toBe(`seek ${landing}`);
});
