import { startTestBackend } from '@test/backend';
import { store } from '@/store/store';
import { loadUsagePage } from './actions';
import { durationText, sentenceOf, transformDataLastUsage, type ServerUsage } from './records';

const rows = () => store.getState().lastusage.listLastUsage;

test.each([
  [45, 'en', '45 seconds'],
  [60, 'id', '1 menit 0 detik'],
  [3725, 'en', '1 hours 2 minutes 5 seconds'],
  [90_000, 'id', '1 jam 0 menit 0 detik'],
] as const)('%d seconds in %s', (seconds, language, text) => expect(durationText(seconds, language)).toBe(text));

test.each<[Partial<ServerUsage>, string, string]>([
  [{ type: 'call', offer_id: 10009, destination_number: '+62812' }, '0812', 'callWithCredit'],
  [{ type: 'call', offer_id: '10009', destination_number: 62812 }, '62812', 'callWithTopping'],
  [{ type: 'sms', offer_id: 10009 }, '0', 'SMSWithPulsa'],
  [{ type: 'mms', offer_id: 7, destination_number: '' }, '0', 'SMSWithTopping'],
])('the number and the sentence of %j', (row, number, sentence) => {
  const record = transformDataLastUsage(row as ServerUsage);
  expect([record.destinationNumber, sentenceOf(record)]).toEqual([number, `lastUsageActivity.content.${sentence}`]);
});

test('the log keeps the time at which its newest rows were asked for', async () => {
  const backend = await startTestBackend();
  await backend.signIn();
  const start = Date.now();
  const clock = jest.spyOn(Date, 'now');
  const load = (page: number, minute: number) => {
    clock.mockReturnValue(start + minute * 60_000);
    return store.dispatch(loadUsagePage(page)).catch(() => {});
  };
  const minute = () => (Number(store.getState().lastusage.askedAt) - start) / 60_000;
  await load(1, 1);
  await load(2, 2);
  backend.failOnce('getLastUsage', { cutOff: 'before' });
  await load(1, 3);
  expect(minute()).toBe(1);
  await load(1, 4);
  expect(minute()).toBe(4);
  clock.mockRestore();
});

test('a refused page fails and an empty one ends the log; both keep its rows', async () => {
  const backend = await startTestBackend();
  await backend.signIn();
  expect(await store.dispatch(loadUsagePage(1))).toMatchObject({ isLast: false });

  backend.failOnce('getLastUsage', { body: { status: 0 } });
  await expect(store.dispatch(loadUsagePage(2))).rejects.toBeTruthy();
  expect([rows().length, store.getState().popup.isShow]).toEqual([10, true]);

  backend.failOnce('getLastUsage', { body: { status: 1, data: { last_page: 3 } } });
  expect(await store.dispatch(loadUsagePage(2))).toMatchObject({ isLast: true });
  expect(rows()).toHaveLength(10);
});
