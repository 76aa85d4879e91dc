import { demoNumbers } from '../../sandbox/demoAccounts';
import { demoRewards } from '../../sandbox/features/loyalty/rewards';
import { lineOf } from '../../sandbox/features/line/state';
import { demoRewardVouchers } from '../../sandbox/features/vouchers/rewards';
import type { Fixtures, Places } from '../support/places';
import { confirmRedeem, openReward } from '../support/rewards';

const redeeming = (packageId: string) => ({
  before: ({ app }: Fixtures) => openReward(app, packageId),
  open: ({ page }: Fixtures) => confirmRedeem(page),
});

export const places: Places = {
  catalogue: {
    route: 'LOYALTYREWARDLIST',
    setup: { permissions: { location: 'granted' } },
    shows: `PromoReward${demoRewards.inJakarta}`,
    isLong: true,
  },
  withoutLocation: {
    route: 'LOYALTYREWARDLIST',
    setup: { permissions: { location: 'blocked' } },
    shows: `PromoReward${demoRewards.promo}`,
  },
  category: {
    route: 'LISTREWARDBYCATEGORY',
    params: ({ language }) => ({ categoryId: 3, categoryName: language === 'id' ? 'Hiburan' : 'Entertainment' }),
    shows: 'Reward7301',
  },
  brands: { route: 'BRANDLIST', host: 'REWARDLIST', shows: 'Brandngacir' },
  vouchers: { route: 'VOUCHERLIST', host: 'REWARDLIST', shows: 'Reward7101' },
  brand: { route: 'DETAILBRAND', params: { slug: 'seduh-sore' }, shows: 'Brandramen-rame', isLong: true },
  detail: {
    route: 'DETAILLOYALTYREWARD',
    params: { packageId: demoRewards.merchant },
    shows: 'Reward7201',
    isLong: true,
  },
  notFound: {
    route: 'DETAILLOYALTYREWARD',
    params: { slug: 'gone' },
    shows: ({ page, text }) => page.getByText(text('loyalty.modal.rewardNotFound.title')),
  },
  confirmation: {
    route: 'DETAILLOYALTYREWARD',
    before: ({ app }) => openReward(app, demoRewards.merchant),
    open: ({ page }) => page.getByTestId('RedeemBtn').click(),
    shows: 'RedeemNowBtn',
  },
  packageFirst: {
    route: 'DETAILLOYALTYREWARD',
    prepare: ({ backend }) => (lineOf(backend.accounts.get(demoNumbers.active)).plans = []),
    ...redeeming(demoRewards.specialEvent),
    shows: ({ page, text }) => page.getByText(text('loyalty.modal.redeemBuyPackagesFirst.alert')),
  },
  quotaRedeemed: { route: 'REDEEMSUCCESS', ...redeeming(demoRewards.data), shows: 'RedeemSecondBtn' },
  voucherRedeemed: { route: 'REDEEMSUCCESS', ...redeeming(demoRewards.merchant), shows: 'VoucherCode' },
  heldVoucher: {
    route: 'DETAILVOUCHERREWARD',
    params: { packageid: demoRewardVouchers.merchant },
    shows: 'VoucherCode',
  },
  heldLink: {
    route: 'DETAILVOUCHERREWARD',
    params: { packageid: demoRewardVouchers.outlet },
    shows: 'VoucherCodeToggle',
  },
};
