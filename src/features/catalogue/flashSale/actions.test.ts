import { API } from '@/api/API';
import type { ApiResponseBody } from '@/api/types';
import { store } from '@/store/store';
import { getDiffTimeFromNow } from '@/utils/dates';
import { demoNumbers, startTestBackend, type TestBackend } from '@test/backend';
import type { Failure } from '../../../../sandbox/core/failures';
import {
  demoProducts,
  flashSaleOf,
  scheduleFlashSale,
  takeFromStock,
} from '../../../../sandbox/features/catalogue/products';
import { getCampaignFlashSale, getReminderFlashSale, setRemainderFlashSale } from './actions';
import { isFlashSaleSoldOut, type FlashSaleCampaign } from './records';

let backend: TestBackend;
beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  backend = await startTestBackend();
  await backend.signIn();
  await load();
});

const load = () => store.dispatch(getCampaignFlashSale({ path: 'vodazo' }));
const sale = () => store.getState().flashsale;

it("follows the server's times and stock", async () => {
  scheduleFlashSale(backend.world, { opensIn: 600_000 });
  takeFromStock(backend.world, { plan_type: 'package', plan_id: demoProducts.salePackage, is_flash_sale: true });
  await load();
  expect(Math.round(getDiffTimeFromNow(sale().banner[0].startFSTime) / 60_000)).toBe(10);
  expect(sale().packageDataFS[demoProducts.salePackage]).toMatchObject({
    price: 45_000,
    remainingItem: 71,
    campaignId: 12,
  });
  expect(store.getState().products.productType[demoProducts.saleTopping]).toBe('topping');
  expect(isFlashSaleSoldOut(sale())).toBe(false);

  const { stock } = flashSaleOf(backend.world);
  for (const id of Object.keys(stock)) stock[id] = 0;
  await load();
  expect(isFlashSaleSoldOut(sale())).toBe(true);
});

it('keeps the campaign that starts first', async () => {
  const [campaign] = (await API.getCampaignFlashSale<ApiResponseBody<FlashSaleCampaign[]>>()).data;
  const data = ['1000', '200'].map(start_time => ({ ...campaign, start_time }));
  backend.failOnce('getCampaignFlashSale', { body: { status: 1, data } });
  expect((await load()).banner).toMatchObject([{ startTime: '200' }]);
});

it.each([
  ['a refusal', { body: { status: 0 } }, 'Server Error'],
  ['a broken campaign', { without: ['data.*.title_countdown'] }, '{}'],
  ['no campaign', { body: { status: 1, data: [] } }, expect.objectContaining({ data: [] })],
])('empties the sale after %s', async (_, failure, outcome) => {
  backend.failOnce('getCampaignFlashSale', failure);
  expect(await load().catch((reason: unknown) => reason)).toEqual(outcome);
  expect(sale()).toEqual({ isKnown: true, banner: [], packageDataFS: {}, toppingDataFS: {} });
});

it.each<Failure>([{ cutOff: 'before' }, { httpStatus: 502 }, { httpStatus: 429 }, { notJson: true }])(
  'keeps the sale after %j',
  async failure => {
    const before = sale();
    backend.failOnce('getCampaignFlashSale', failure);
    await expect(load()).rejects.toEqual(expect.any(String));
    expect(sale()).toEqual(before);
  },
);

it('shows a reminder that was set, and keeps it when an answer lacks the campaign', async () => {
  const body = { msisdn: demoNumbers.active };
  await store.dispatch(setRemainderFlashSale({ body: { ...body, campaign_id: 12, reminder_status: 1 } }));
  await store.dispatch(getReminderFlashSale({ body }));
  backend.failOnce('getReminderFlashSale', { body: { status: '1', data: { campaign_ids: [] } } });
  await expect(store.dispatch(getReminderFlashSale({ body }))).rejects.toMatch(/^"/);
  expect(sale().banner[0].reminderStatus).toBe(1);
});
