/*
 * Checks that the mission popup closes itself exactly once however the loading of its sound turns
 * out. Time is faked and the sound and animation modules are mocked.
 */
import { renderWithStore } from '@test/renderWithStore';
import { act, screen } from '@testing-library/react-native';
import { loadSound } from '@/libraries/sound';
import { PopupMissionKstamp } from './PopupMissionKstamp';

jest.mock('@/libraries/sound', () => ({ loadSound: jest.fn() }));
// Never calls onEnd, so the popup has to close by its own timer.
jest.mock('@/libraries/vectorAnimation', () => ({ OneShotAnimation: () => null }));

beforeEach(() => jest.useFakeTimers());

test.each([
  ['plays', 'games', 'loads', 1],
  ['would disturb the mixtape', 'mixtape', 'loads', 0],
  ['fails', 'games', 'fails', 0],
  ['hangs', 'games', 'hangs', 0],
] as const)('it ends, though the animation never does, when the sound %s', async (_, category, loading, plays) => {
  const sound = { play: jest.fn(async () => {}), release: jest.fn() };
  jest.mocked(loadSound).mockImplementation(
    () =>
      new Promise((resolve, reject) => {
        // "hangs" meets neither condition, and its promise stays pending.
        if (loading === 'loads') resolve(sound);
        if (loading === 'fails') reject(new Error('unreadable'));
      }),
  );
  const close = jest.fn();
  renderWithStore(
    <PopupMissionKstamp popup={{ selectedMission: { category } }} onPressClose={close} onPressRedeem={jest.fn()} />,
  );

  // One second in, the animation must be up even if the sound hangs; the next four cover the
  // longest play.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  screen.getByTestId('MissionAnimation');
  await act(() => jest.advanceTimersByTimeAsync(4000));
  expect([sound.play.mock.calls.length, close.mock.calls.length]).toEqual([plays, 1]);
});
