import { setUpPlayer } from '../audio';
import * as platform from '../platform';
import { loadSound } from './index';

const mockPhone = { isOurMusicOn: false, calls: [] as string[] };

jest.mock('../platform', () => ({ __esModule: true, isIos: false }));
jest.mock('expo-audio', () => ({
  setAudioModeAsync: async (mode: { interruptionMode: string }) => mockPhone.calls.push(mode.interruptionMode),
  setIsAudioActiveAsync: async (isActive: boolean) => mockPhone.calls.push(isActive ? 'open' : 'close'),
  createAudioPlayer: () => ({
    isLoaded: true,
    get playing() {
      return mockPhone.isOurMusicOn;
    },
    play: () => mockPhone.calls.push('play'),
    addListener() {},
    remove() {},
    release() {},
  }),
}));

test.each([
  ["another app's music on iOS", true, false, ['mixWithOthers', 'play', 'close', 'doNotMix']],
  ["another app's music on Android", false, false, ['mixWithOthers', 'play', 'doNotMix']],
  ['our own music', true, true, ['play']],
])('a sound leaves %s alone', async (_, isIos, isOurMusicOn, calls) => {
  jest.replaceProperty(platform, 'isIos', isIos);
  await setUpPlayer({ playsInBackground: true });
  Object.assign(mockPhone, { isOurMusicOn, calls: [] });

  const sound = await loadSound(1);
  await sound.play();
  sound.release();
  await new Promise(resolve => setTimeout(resolve));
  expect(mockPhone.calls).toEqual(calls);
});
