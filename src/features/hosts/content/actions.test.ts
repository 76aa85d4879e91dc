import { startTestBackend } from '@test/backend';
import { store } from '@/store/store';
import {
  getBeyondTelcoShortcuts,
  getDataUpdates,
  getDataUpdatesGuest,
  getPageSetting,
  getPageSettingGuest,
} from './actions';

const stored = () => store.getState().dashboard;

async function signedIn() {
  const backend = await startTestBackend();
  await backend.signIn();
  return backend;
}

test('cards are sorted as numbers, keep the place of dropped ones, and go to their own lists', async () => {
  const backend = await signedIn();
  const data = [
    { type: 'deeplink', order: '10' },
    { type: 'webview', order: 2 },
    { type: 'unheard_of', order: '3' },
    { type: 'ktainment', order: 3 },
    { type: 'ktainment_v2', order: '3rd' },
  ];
  backend.failOnce('getDataUpdate', { body: { status: 1, data } });
  await store.dispatch(getDataUpdates());
  expect(stored().insightLatest).toMatchObject([
    { id: '1', type: 'webview' },
    { id: '5', type: 'deeplink', order: 10 },
  ]);
  expect(stored().bannerKtainment).toMatchObject([{ id: '4', order: 3 }]);
});

test.each([{ status: '1', data: [] }, { status: 1 }])('the answer %j leaves the former cards', async body => {
  const backend = await signedIn();
  await store.dispatch(getDataUpdates());
  const before = stored();
  backend.failOnce('getDataUpdate', { body });
  const outcome = await store.dispatch(getDataUpdates()).catch(() => 'failed');
  expect(outcome).toBe('failed');
  expect(before.insightLatest).not.toEqual([]);
  expect(stored()).toEqual(before);
});

test('refused pages and shortcuts leave the former ones, an empty answer clears them', async () => {
  const backend = await signedIn();
  await store.dispatch(getPageSetting());
  await store.dispatch(getBeyondTelcoShortcuts());
  const before = stored();
  expect(before.beyondTelcoShortcuts[0].destination).toMatch(/type=mixtape&skipClear=1$/);

  backend.failOnce('getSettingPage', { body: { status: 0 } });
  backend.failOnce('getBeyondTelcoShortcuts', { body: { status: 0 } });
  await expect(store.dispatch(getPageSetting())).rejects.toBeUndefined();
  await expect(store.dispatch(getBeyondTelcoShortcuts())).rejects.toBeUndefined();
  expect(stored()).toEqual(before);

  backend.failOnce('getSettingPage', { body: { status: '1', data: [] } });
  backend.failOnce('getBeyondTelcoShortcuts', { body: { status: 1, data: null } });
  await store.dispatch(getPageSetting());
  await store.dispatch(getBeyondTelcoShortcuts());
  expect(stored()).toMatchObject({ setting: [], beyondTelcoShortcuts: [] });
});

test("the guest's built-in answers hold what the tabs look up", async () => {
  const pages = await store.dispatch(getPageSettingGuest());
  expect(pages.flatMap(page => page.sections)).toHaveLength(27);
  expect(pages[1]).toMatchObject({
    pagePrefix: 'k-plan',
    sections: [{ sectionPrefix: 'history_transaction', isShowSection: true }, {}],
  });
  expect(pages[3].sections?.map(section => section.sectionOrder)).toEqual([1, 2, 3, 4, 4, 6]);
  const cards = await store.dispatch(getDataUpdatesGuest());
  expect([cards.insightLatest.length, cards.bannerKtainment.length]).toEqual([71, 4]);
});
