import { resetStore } from '@test/resetStore';
import { mountRoot } from './mountRoot';

const mockListeners = new Set<object>();
const mockLaunchLink = jest.fn();

function mockListen() {
  const listener = {};
  mockListeners.add(listener);
  return { remove: () => void mockListeners.delete(listener) };
}

jest.mock('@/libraries/appState', () => ({ onAppStateChange: () => mockListen() }));
jest.mock('@/libraries/connection', () => ({ onConnectionChange: () => mockListen().remove }));
jest.mock('@/libraries/inAppUpdate', () => ({ onInstallStatus: () => mockListen() }));
jest.mock('@/libraries/links', () => ({ getLaunchLink: () => mockLaunchLink(), onIncomingLink: () => mockListen() }));
jest.mock('@/libraries/localNotifications', () => ({ onNotificationTap: () => mockListen().remove }));
jest.mock('@/libraries/push', () => ({
  connectPush: () => ({ onForegroundMessage: () => mockListen().remove, onOpenedMessage: () => mockListen().remove }),
}));
jest.mock('@/libraries/permissions', () => ({ checkPermission: () => new Promise(() => {}) }));

beforeEach(() => jest.spyOn(console, 'log').mockImplementation(() => {}));

function start() {
  const store = resetStore({ setting: { isOptionalUpdate: true } });
  let stop = () => {};
  const linkWhenReady = new Promise<string>(resolve => {
    const onReady = () => resolve(store.getState().deeplink.url);
    stop = mountRoot({ onReady, onConnection() {}, async loadUserConsent() {} });
  });
  return { store, stop, linkWhenReady };
}

test.each([
  ['a link', async () => 'kelvo://open?type=guest', 'kelvo://open?type=guest'],
  ['no link', async () => null, ''],
  ['a failure', () => Promise.reject(new Error('no activity')), ''],
])('the intro ends on %s, with the link already stored', async (_, answer, stored) => {
  mockLaunchLink.mockImplementation(answer);
  const { stop, linkWhenReady } = start();
  expect(await linkWhenReady).toBe(stored);
  stop();
});

test('the root leaves no listener and no update flag behind', async () => {
  mockLaunchLink.mockResolvedValue(null);
  const { store, stop, linkWhenReady } = start();
  await linkWhenReady;
  expect(mockListeners.size).toBe(8);

  stop();
  expect(mockListeners.size).toBe(0);
  expect(store.getState().setting.isOptionalUpdate).toBe(false);
});
