import type { PlayerEvent, Track } from './types';

type Status = { didJustFinish?: boolean; isLoaded?: boolean; error?: string };

/** The phone's players, of which the last one counts. */
const mockPhone = { calls: [] as string[], isPlaying: false, isBuffering: false, report: (_: Status) => {} };

jest.mock('../platform', () => ({ isIos: false }));
jest.mock('expo-audio', () => ({
  setAudioModeAsync: async () => {},
  createAudioPlayer: () => {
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
      currentTime: 12,
      duration: 30,
      addListener: (_: string, listener: (status: Status) => void) => (mockPhone.report = listener),
      replace: note('load'),
      play: note('play'),
      pause: note('pause'),
      seekTo: async (seconds: number) => void mockPhone.calls.push(`seek ${seconds}`),
      setActiveForLockScreen: note('show'),
      updateLockScreenMetadata: ({ title }: { title: string }) => void mockPhone.calls.push(`show ${title}`.trim()),
      clearLockScreenControls: note('hide'),
      remove: note('remove'),
      release() {},
    };
  },
}));

const song = (id: string): Track => ({ id, url: `${id}.mp3`, title: id, artist: 'Kaca Film' });
const sound = (isPlaying: boolean, status: Status = { isLoaded: true }) => {
  mockPhone.isPlaying = isPlaying;
  mockPhone.report(status);
};

async function setUp(isIos: boolean) {
  jest.resetModules();
  jest.requireMock<{ isIos: boolean }>('../platform').isIos = isIos;
  const audio = jest.requireActual<typeof import('./index')>('./index');
  await audio.setUpPlayer({ playsInBackground: true });
  const events: string[] = [];
  audio.trackPlayer.listen((event: PlayerEvent) =>
    events.push(event.type === 'state' ? event.state : event.type === 'track' ? `> ${event.track.id}` : event.type),
  );
  mockPhone.calls = [];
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

  expect(mockPhone.calls).toEqual(['load a.mp3', 'show a', 'play', 'load b.mp3', 'show b', 'play']);
  expect(events).toEqual(['ready', '> a', 'buffering', 'playing', 'buffering', '> b', 'playing', 'stopped', 'ended']);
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

  expect(events.slice(3)).toEqual(['playing', 'paused', 'playing', 'paused', 'error', 'buffering']);
  expect(mockPhone.calls).toEqual(['load a.mp3', 'show a', 'play']);
});

test.each([
  ['Android', false, ['pause', 'hide', 'remove']],
  ['iOS', true, ['pause', 'load', 'show']],
])('emptying it on %s is no change of track', async (_, isIos, calls) => {
  const { player, events } = await setUp(isIos);
  player.add(song('a'));
  player.play();
  sound(true);
  Object.assign(mockPhone, { calls: [] });
  events.length = 0;
  player.reset();
  player.play();

  expect(mockPhone.calls).toEqual(calls);
  expect(events).toEqual(['none']);
  expect([player.getQueue(), player.getProgress().position]).toEqual([[], 0]);
});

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
