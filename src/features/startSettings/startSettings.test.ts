/*
 * Tests how start settings that were lost are noted in the store and asked for again, with a test
 * backend that can fail or hold an answer. One test takes several settings through loss and
 * recovery, the other lets the asker leave midway.
 */
import { startTestBackend } from '@test/backend';
import { startCall } from '@/components';
import { doNothing } from '@/store/shapes';
import type { StartSetting } from '@/store/slices/setting';
import { store } from '@/store/store';
import { ok } from '../../../sandbox/kit';
import { loadLostSettings, loadSetting } from './startSettings';

// Each row has a setting, its backend operation and an empty answer. Even null has to count as an
// answer.
it.each([
  ['switches', 'getFeatureStatus', []],
  ['entryPoints', 'getGlobalConfigs', { autorenewal_usp_list: [] }],
  ['pages', 'getSettingPage', []],
  ['greetings', 'inAppRatingContent', []],
  ['invitation', 'getReferralContent', null],
] as const)('%s that were lost are asked for until an answer has come, be it empty', async (name, operation, data) => {
  const backend = await startTestBackend();
  await backend.signIn();
  const asked = () => backend.requests(operation).length;
  const lost = (): StartSetting[] => store.getState().setting.lostSettings;

  backend.failOnce(operation, { cutOff: 'before' });
  await store.dispatch(loadSetting(name));
  expect(lost()).toEqual([name]);

  backend.failOnce(operation, { body: ok(data) });
  // Two calls at once must share one request, so the count is 2: the lost one and a single retry.
  await Promise.all([store.dispatch(loadLostSettings()), store.dispatch(loadLostSettings())]);
  expect([lost(), asked()]).toEqual([[], 2]);

  // Nothing is lost any more, so this must send nothing.
  await store.dispatch(loadLostSettings());
  expect(asked()).toBe(2);
});

it('what a page has asked for comes also once the user has left it', async () => {
  const backend = await startTestBackend();
  await backend.signIn();
  backend.failOnce('getSettingPage', { cutOff: 'before' });
  await store.dispatch(loadSetting('pages'));

  const release = backend.hold('getSettingPage');
  const left = startCall(loadLostSettings(), () => true, doNothing);
  // This call joins the request that the first has started, so calling the first off must not end
  // it.
  const next = store.dispatch(loadLostSettings());
  left.callOff();
  release();
  await next;
  expect(store.getState().setting.lostSettings).toEqual([]);
});
