import {
  transformItemValueReward as rewardOf,
  transformListReward,
  type ServerReward,
} from '@/features/catalogue/rewards';
import { backKeyExitOf, exitsOf, receiptOf } from './result';
import { getValueButton, sectionsOf } from './rules';
import { categoryPath, rewardPath } from './sharing';
import { splitVoucherCode } from './voucherCode';

test.each<[ServerReward, number | null, string]>([
  [{ kcoin: '100' }, 100, ''],
  [{ kcoin: 100 }, 99, 'loyalty.button.isNotEnough'],
  [{ kcoin: 1 }, null, ''],
  [{ kcoin: 'free' }, 0, ''],
  [{ kcoin: 100, is_bought: true }, 100, 'loyalty.button.isBought'],
  [{ kcoin: 100, is_bought: true }, 0, 'loyalty.button.isNotEnough'],
  [{ kcoin: 100, is_bought: true, is_available: false }, 0, 'loyalty.button.rewardEmpty'],
])('%j with a balance of %s is held up by "%s"', (reward, balance, note) => {
  expect(getValueButton(rewardOf(reward), balance)).toBe(note);
});

test.each([
  [' AB12 ', '', 'AB12'],
  ['PIN; 1234 ;rest', 'PIN;', '1234'],
  ['PIN;', 'PIN;', ''],
  [undefined, '', ''],
])('the code row splits %j', (value, label, code) => {
  expect(splitVoucherCode(value)).toEqual({ label, code });
});

test('the catalogue shows one promotion, and five rewards of each category that has a name', () => {
  const group = (category_type: string, en: string, count: number) =>
    transformListReward({
      category_id: en,
      category_name: { id: 'Nama', en },
      category_order: 1,
      category_type,
      list_rewards: Array.from({ length: count }, (_, at) => ({ package_id: `${en}${at}` })),
    });
  const groups = [group('', 'Food', 7), group('promo', 'Promo', 2), group('', '', 1), group('', 'Bare', 0)];
  expect(sectionsOf(groups, 'en')).toMatchObject({
    promo: { packageId: 'Promo0' },
    shelves: [
      { name: 'Food', rewards: { length: 5 } },
      { name: 'Bare', rewards: [] },
    ],
  });
});

test.each<[object, string[], string]>([
  [{ is_adsora: true, is_telco: true }, ['REWARD', 'LOYALTYREWARDLIST'], 'LOYALTYREWARDLIST'],
  [{ offer_type: '10', is_telco: true }, ['DASHBOARD'], 'DASHBOARD'],
  [{ offer_type: 11 }, ['DETAILVOUCHERREWARD', 'DASHBOARD'], 'DASHBOARD'],
  [{ is_telco: true }, ['LOYALTYREWARDLIST', 'DASHBOARD'], 'LOYALTYREWARDLIST'],
  [{}, ['LOYALTYREWARDLIST'], 'LOYALTYREWARDLIST'],
])('the result of %j leads to %j, and back to %s', (reward, buttons, back) => {
  expect(exitsOf(rewardOf(reward)).map(exit => exit.routes.at(-1)?.name)).toEqual(buttons);
  expect(backKeyExitOf(rewardOf(reward)).routes.at(-1)?.name).toBe(back);
});

test('a receipt names and prices a reward by the answer only when that holds a code, and its last day always', () => {
  const reward = rewardOf({ title: { en: '<a>Tea' }, kcoin: 90, offer_type: '11', expiry_date: '2030-01-01' });
  const answer = { reward, kCoin: 80, subItemTitle: { en: 'Green tea' }, usageEndDate: '2030-02-02' };
  expect(receiptOf(answer, 'en')).toMatchObject({
    cost: 90,
    validUntil: '2030-02-02',
    sentence: '<b>&#60;a&#62;Tea</b> reward is ready to used',
  });
  expect(receiptOf({ ...answer, voucherCode: 'T1' }, 'en')).toMatchObject({
    cost: 80,
    validUntil: '2030-02-02',
    sentence: '<b>Green tea</b> reward is ready to used',
  });
  expect(receiptOf({ reward }, 'en').validUntil).toBeUndefined();
});

test.each([
  [categoryPath(12, 'Food And Drink'), '?category=12-food-and-drink'],
  [categoryPath(2, 'Makan & Minum'), '?category=2-makan-%26-minum'],
  [categoryPath(null, 'Food'), ''],
  [rewardPath({ slug: 'tea', isLBO: false, campaignLocation: 'Bandung' }), '?detail=tea'],
  [rewardPath({ slug: 'tea', isLBO: true }), '?detail=tea'],
])('the shared link %s', (path, query) => {
  expect(path).toBe(`deeplink/rewards${query}`);
});
