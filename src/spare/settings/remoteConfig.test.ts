/*
 * Tests both readers of remote values against a fake service, whose server side and activated side
 * are two separate variables, so a value is readable only after a refresh.
 */
import { fetchAndActivateConfig, getValueConfig } from '@/features/settings/remoteConfigHelper';
import { resetStore } from '@test/resetStore';
import { remoteConfig } from './remoteConfig';

/**
 * Undefined stands for being offline. Jest lets a hoisted mock factory refer to outer variables
 * only when their names begin with `mock`.
 */
let mockOnServer: Record<string, string> | undefined;
let mockActive: Record<string, string> = {};

jest.mock('@/libraries/remoteConfig', () => ({
  connectRemoteConfig: () => ({
    async refresh() {
      if (!mockOnServer) throw new Error('offline');
      mockActive = mockOnServer;
    },
    read: (key: string) => mockActive[key],
  }),
}));

beforeEach(() => {
  mockOnServer = undefined;
  mockActive = {};
});

test('a journey keeps its first form until the service names another', async () => {
  jest.spyOn(console, 'log').mockImplementationOnce(() => {});
  await fetchAndActivateConfig();
  expect(getValueConfig('vodazo_checkout')).toBe('payment_list');

  mockOnServer = { vodazo_checkout: 'new_checkout' };
  await fetchAndActivateConfig();
  // The server named only the first key, so the second still has its default.
  expect([getValueConfig('vodazo_checkout'), getValueConfig('roduz_process')]).toEqual(['new_checkout', 'variant_A']);
});

test("texts in two languages come in the user's, everything else as it is", async () => {
  resetStore({ profile: { languagePreference: 'en' } });
  expect(await remoteConfig.getValue('menu')).toBeNull();

  const texts = { id: 'Masuk', en: 'Log in' };
  // `desc` is JSON inside JSON and must be unpacked too, while `size` must stay the string `'12'`.
  mockOnServer = { menu: JSON.stringify({ title: texts, desc: JSON.stringify(texts), size: '12' }), plain: 'hello' };
  expect(await remoteConfig.getValue('menu')).toEqual({ title: 'Log in', desc: 'Log in', size: '12' });
  expect(await remoteConfig.getValue('plain')).toBe('hello');
});
