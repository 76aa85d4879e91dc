import { demoNumbers } from '../../sandbox/demoAccounts';
import { demoVouchers, vouchersOf } from '../../sandbox/features/orders/vouchers';
import { demoCodes } from '../../sandbox/features/vouchers/codes';
import { selectHeldOrder } from '../support/orders';
import type { AppPlace, Fixtures, Places } from '../support/places';
import { searchCode, voucherCard } from '../support/vouchers';

async function holdOrder({ app, backend }: Fixtures, kind: 'renew' | 'join') {
  await selectHeldOrder(app, backend, { kind });
  await app.dispatch('getOrderDetail');
}

const renew: AppPlace = {
  route: 'VOUCHERPAYMENTMENU',
  params: { param: { isEmpty: true, voucherCode: demoVouchers.large } },
  before: fixtures => holdOrder(fixtures, 'renew'),
  shows: `Voucher-${demoVouchers.fixed}`,
};

const join: AppPlace = {
  ...renew,
  route: 'VOUCHERPAYMAENTIJOIN',
  as: demoNumbers.registered,
  before: fixtures => holdOrder(fixtures, 'join'),
};

const loaded = (list: AppPlace): AppPlace => ({
  ...list,
  async before(fixtures) {
    await list.before?.(fixtures);
    await fixtures.app.go(list.route);
    await voucherCard(fixtures.page, demoVouchers.fixed).waitFor();
  },
});

const tapVoucher = ({ page }: Fixtures) => voucherCard(page, demoVouchers.fixed).click();

const code: AppPlace = { route: 'VOUCHERPROFILEMENU', shows: 'inputVoucher' };

async function selectCode({ app }: Fixtures) {
  await app.dispatch('postVoucherProfileSearch', { body: { voucher_code: demoCodes.data } });
  await app.dispatch('setSelectedVoucherProfile', (await app.state()).voucher.voucherProfileSearch.data);
}

export const places: Places = {
  renew,
  renewMissed: {
    ...loaded(renew),
    open: ({ page }) => searchCode(page, 'NGASAL'),
    shows: ({ page }) => page.getByRole('alert'),
  },
  renewDetail: {
    ...loaded(renew),
    route: 'VOUCHERPAYMENTDETAIL',
    open: tapVoucher,
    shows: 'UseVoucher',
  },
  join,
  joinFound: { ...loaded(join), open: ({ page }) => searchCode(page, demoVouchers.unlisted), shows: 'FoundVoucher' },
  joinEmpty: {
    ...join,
    prepare: ({ backend }) => vouchersOf(backend.world).splice(0),
    shows: ({ page, text }) => page.getByText(text('text.emptyVoucher')),
  },
  joinDetail: { ...loaded(join), open: tapVoucher, shows: 'VoucherDetail' },
  code: {
    ...code,
    before: ({ app }) => app.go(code.route),
    open: ({ page }) => searchCode(page, demoCodes.data),
    shows: 'CardVoucherProfile',
  },
  codeDetail: { route: 'VOUCHERPROFILEDETAIL', before: selectCode, shows: 'UseVoucher' },
  codeRedeemed: {
    route: 'VOUCHERPROFILEREDEEMSUCCESS',
    before: selectCode,
    shows: 'SuccessRedeemVoucherCode',
    isOnce: true,
  },
};
