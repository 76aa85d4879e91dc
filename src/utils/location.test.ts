import * as Location from 'expo-location';
import { checkIfLocationMocked, requestGetLocation } from './location';

jest.mock('expo-location', () => ({
  Accuracy: {},
  requestForegroundPermissionsAsync: jest.fn(),
  hasServicesEnabledAsync: jest.fn(),
  enableNetworkProviderAsync: jest.fn(),
  getLastKnownPositionAsync: jest.fn(),
  getCurrentPositionAsync: jest.fn(),
}));

const phone = Location as unknown as Record<keyof typeof Location, jest.Mock>;
const never = new Promise(() => {});
const position = { coords: { latitude: -6.2, longitude: 106.8 } };

beforeEach(() => {
  jest.useFakeTimers();
  phone.requestForegroundPermissionsAsync.mockResolvedValue({ granted: true });
  phone.hasServicesEnabledAsync.mockResolvedValue(true);
  phone.enableNetworkProviderAsync.mockReset();
  phone.getLastKnownPositionAsync.mockResolvedValue(null);
  phone.getCurrentPositionAsync.mockResolvedValue(position);
});

test.each([
  [
    'a refused permission',
    () => phone.requestForegroundPermissionsAsync.mockResolvedValue({ granted: false }),
    0,
    { status: false, message: 'Permission Denied', granted: false },
  ],
  [
    'a position that never comes',
    () => phone.getCurrentPositionAsync.mockReturnValue(never),
    30_000,
    expect.objectContaining({ code: 3 }),
  ],
  [
    'a declined prompt',
    () => {
      phone.hasServicesEnabledAsync.mockResolvedValue(false);
      phone.enableNetworkProviderAsync.mockRejectedValue(new Error('declined'));
    },
    0,
    expect.objectContaining({ code: 5 }),
  ],
])('%s ends the request', async (_, arrange, wait, failure) => {
  arrange();
  const failed = jest.fn();
  requestGetLocation().catch(failed);
  await jest.advanceTimersByTimeAsync(wait);
  expect(failed).toHaveBeenCalledWith(failure);
});

test('an open question ends the request, and the next one waits for its answer instead of asking again', async () => {
  let answer = (_: { granted: boolean }) => {};
  const question = new Promise(resolve => (answer = resolve));
  phone.requestForegroundPermissionsAsync.mockClear().mockReturnValue(question);
  const failed = jest.fn();
  requestGetLocation().catch(failed);
  await jest.advanceTimersByTimeAsync(3000);
  expect(failed).toHaveBeenCalledWith('stuck_in_await');

  const next = requestGetLocation();
  answer({ granted: false });
  await expect(next).rejects.toMatchObject({ message: 'Permission Denied' });
  expect(phone.requestForegroundPermissionsAsync).toHaveBeenCalledTimes(1);
});

test('the prompt to switch location on shows only where it is allowed', async () => {
  phone.hasServicesEnabledAsync.mockResolvedValue(false);
  await expect(requestGetLocation({ showLocationDialog: false })).rejects.toMatchObject({ code: 5 });
  expect(phone.enableNetworkProviderAsync).not.toHaveBeenCalled();
  await expect(requestGetLocation()).resolves.toEqual(position);
  expect(phone.enableNetworkProviderAsync).toHaveBeenCalled();
});

test('a mocked position is refused only where it is checked', async () => {
  phone.getLastKnownPositionAsync.mockResolvedValue({ ...position, mocked: true });
  await expect(requestGetLocation()).resolves.toMatchObject({ mocked: true });
  await expect(checkIfLocationMocked()).rejects.toBe('mocked');
});
