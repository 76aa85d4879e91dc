import { render, screen } from '@testing-library/react-native';
import { join, relative, sep } from 'node:path';
import { startTestBackend } from '@test/backend';
import { store } from '@/store/store';
import { App } from './App';

jest.unmock('@/libraries/adjust');
jest.unmock('@/libraries/appsFlyer');
jest.unmock('@/libraries/dynatrace');
jest.unmock('@/libraries/firebaseAnalytics');
jest.unmock('@/libraries/insider');
jest.mock('@/libraries/log');

const mockLoaded = jest.fn();
jest.mock('@dynatrace/react-native-plugin', () => mockLoaded('Dynatrace'));
jest.mock('@react-native-firebase/analytics', () => mockLoaded('Firebase analytics'));
jest.mock('@react-native-firebase/messaging', () => mockLoaded('Firebase messaging'));
jest.mock('@react-native-firebase/remote-config', () => mockLoaded('Firebase remote config'));
jest.mock('react-native-adjust', () => mockLoaded('Adjust'));
jest.mock('react-native-appsflyer', () => mockLoaded('AppsFlyer'));
jest.mock('react-native-insider', () => mockLoaded('Insider'));

jest.mock('sp-react-native-in-app-updates', () => ({
  default: class {
    addStatusUpdateListener() {}
  },
}));
jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  setNotificationChannelAsync: async () => {},
  getBadgeCountAsync: async () => 0,
  getPermissionsAsync: async () => ({ granted: true }),
  addNotificationResponseReceivedListener: () => ({ remove() {} }),
  getLastNotificationResponse: () => ({
    notification: {
      request: {
        trigger: null,
        content: { title: 'Halo', body: 'Kuota', data: { deepLink: 'kelvo://open?type=reward' } },
      },
    },
  }),
  clearLastNotificationResponse() {},
}));

test("a phone started by a tapped notification reaches the welcome page, loading no service that its build leaves out and no other feature's screen", async () => {
  await startTestBackend();
  render(<App />);
  expect(store.getState().deeplink.url).toBe('kelvo://open?type=reward&title=Halo&desc=Kuota');

  await screen.findByText('Your number, your way', {}, { timeout: 80_000 });
  expect(mockLoaded.mock.calls).toEqual([]);

  const ran = Object.keys(require.cache).map(file => relative(join(__dirname, '..'), file).replaceAll(sep, '/'));
  expect(ran.filter(file => /^indexes\/|^features\/.*\/screens\//.test(file)).sort()).toEqual([
    'features/start/screens/Onboarding.tsx',
    'features/start/screens/SplashScreen.tsx',
    'indexes/screenIndex.ts',
  ]);
});
