import { startTestBackend } from '@test/backend';
import { resetStore } from '@test/resetStore';
import { setProfile } from '@/store/slices/profile';
import { store } from '@/store/store';
import { provision } from '../../../sandbox/features/line/provision';
import { getPlanRemaining, getPlanRemainingGuest } from './actions';

const load = () => store.dispatch(getPlanRemaining());

test('what is bought with credit shows in the quota, in the language of the user', async () => {
  const backend = await startTestBackend();
  const { account } = await backend.signIn();
  store.dispatch(setProfile({ languagePreference: 'en' }));
  const allowance = { kind: 'data', size: 5, days: 7 } as const;
  const item = {
    id: '77',
    planType: 'package',
    title: { id: 'Mingguan', en: 'Weekly' },
    price: 20_000,
    allowances: [allowance],
  };
  provision(account, { orderId: '1', orderType: 'vodazo', method: 'pulsa', total: 20_000, items: [item] });

  await load();
  const { credits, listItem, totalQuota, detailQuota } = store.getState().planRemaining;
  expect(credits).toBe(230_000);
  expect(listItem).toHaveLength(5);
  expect(totalQuota).toMatchObject({
    data: { total: 40, remaining: '26.6' },
    voice: { remaining: 80, remainingUnit: 'Minutes' },
  });
  expect(detailQuota?.data[1]).toMatchObject({ id: '77', title: 'Weekly', remaining: '5' });
});

test.each([
  ['a refusal', { body: { status: '1', data: {} } }],
  ['a total that lacks a kind', { without: ['data.total.voice'] }],
  ['plans that are no list', { body: { status: 1, data: { detail: { voice: {} } } } }],
])('%s keeps the former quota', async (_, failure) => {
  const backend = await startTestBackend();
  await backend.signIn();
  await load();
  const before = store.getState().planRemaining;

  backend.failOnce('getPlanRemaining', failure);
  expect(await load().catch(() => 'rejected')).toBe('rejected');
  expect(store.getState().planRemaining).toBe(before);
});

test('an answer without totals or plans is an empty line', async () => {
  const backend = await startTestBackend();
  await backend.signIn();
  backend.failOnce('getPlanRemaining', { body: { status: 1, data: { total: null, detail: null } } });
  expect(await load()).toMatchObject({ credits: 0, listItem: [], totalQuota: { addon: { type: 'addon', total: 0 } } });
});

test("a guest's sample is in the guest's language", async () => {
  resetStore({ profile: { languagePreference: 'en' } });
  const { totalQuota } = await store.dispatch(getPlanRemainingGuest());
  expect(totalQuota.voice.remainingUnit).toBe('Minutes');
});
