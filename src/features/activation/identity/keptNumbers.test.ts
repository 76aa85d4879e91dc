import { renderHook, waitFor } from '@testing-library/react-native';
import * as appState from '@/libraries/appState';
import { getTypedIdentity } from '@/utils/storage';
import { useKeptNumbers, wipeLateNumbers } from './keptNumbers';

const isKept = async () => Boolean(await getTypedIdentity());

function openForm() {
  const listen = jest.spyOn(appState, 'onAppStateChange').mockReturnValue({ remove() {} });
  const values = { nik: '3174055708990003', nokk: '', serialNumber: '' };
  renderHook(() => useKeptNumbers(values, jest.fn()));
  return listen.mock.lastCall![0];
}

it('wipes the typed numbers after a mere glance at another app', async () => {
  const changeState = openForm();
  changeState('inactive');
  changeState('active');
  await new Promise(done => setTimeout(done, 100));
  expect(await isKept()).toBe(false);
});

it('wipes the typed numbers a quarter of an hour later, though nobody opens the form again', async () => {
  openForm()('background');
  await waitFor(async () => expect(await isKept()).toBe(true));
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now');
  for (const [minutes, expected] of [
    [14, true],
    [15, false],
  ] as const) {
    clock.mockReturnValue(now + minutes * 60_000 + 1000);
    const stop = wipeLateNumbers();
    await new Promise(done => setTimeout(done, 100));
    stop();
    expect(await isKept()).toBe(expected);
  }
  clock.mockRestore();
});
