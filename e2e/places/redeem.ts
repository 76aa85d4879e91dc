import { demoNumbers } from '../../sandbox/demoAccounts';
import { appSettingsOf } from '../../sandbox/features/appSettings';
import { demoRewardVouchers as held } from '../../sandbox/features/vouchers/rewards';
import { selectVoucher } from '../support/heldVouchers';
import type { AppPlace, GalleryPlace, Places } from '../support/places';

const withVoucher = (packageId: string, route: AppPlace['route'], shows: string): AppPlace => ({
  route,
  shows,
  before: ({ app }) => selectVoucher(app, packageId),
});

const pressing = (place: AppPlace, button: string): AppPlace => ({
  ...place,
  async before(fixtures) {
    await place.before?.(fixtures);
    await fixtures.app.go(place.route);
  },
  open: ({ page }) => page.getByTestId(button).click(),
});

const redeemed = (package_id: string, voucher: string, shows: string): AppPlace => ({
  route: 'PAYMENTCONFIRMATION',
  shows,
  prepare: ({ backend }) => (appSettingsOf(backend.world).switches.NET_PROMOTOR_SCORE = false),
  async before({ app }) {
    await selectVoucher(app, package_id);
    await app.dispatch('postRedeemReferral', { body: { voucher, package_id } });
  },
});

const inGallery = (name: string): GalleryPlace => ({
  gallery: 'rewardViews',
  open: ({ page }) => page.getByTestId(`show-${name}`).click(),
  shows: ({ page }) => page.getByRole('dialog'),
});

export const places: Places = {
  myRewards: { route: 'REWARD', shows: `HeldVoucher${held.referral}` },
  noRewards: { route: 'REWARD', as: demoNumbers.friend, shows: 'NoHeldVouchers' },
  bonus: withVoucher(held.referral, 'REDEEMREWARD', 'RedeemNowBtn'),
  bonusQuestion: pressing(withVoucher(held.referral, 'REDEEMREWARD', 'popup'), 'RedeemNowBtn'),
  bonusRedeemed: redeemed(held.referral, 'RF1SARI', 'PaymentSuccessRedeemReward'),
  monthversary: { route: 'REDEEMREWARDMONTHVERSARY', params: { plan: held.pricedMonthversary }, shows: 'RewardTitle' },
  monthversaryRedeemed: redeemed(held.monthversary, 'MV6SARI', 'PaymentSuccessRedeemMonthversary'),
  outlet: {
    ...withVoucher(held.outlet, 'DETAILREWARDADSORA', 'OpenRewardPage'),
    params: { packageId: held.outlet },
    silence: 'a reward that is known stays',
  },
  outletCode: pressing(withVoucher(held.outlet, 'DETAILREWARDADSORA', 'OutletCodeSheet'), 'EnterOutletCode'),
  outletScan: withVoucher(held.outlet, 'SCANQRMERCHANT', 'LiveCamera'),
  soldOutView: inGallery('soldOut'),
  voucherView: inGallery('endedVoucher'),
  monthversaryView: inGallery('monthversary'),
  confirmationView: inGallery('confirmation'),
};
