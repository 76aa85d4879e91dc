import type { Feature } from '../../kit';
import { redeemCode, searchCode } from './codes';
import { offerVouchers, validateVoucher } from './promotions';
import { listRewardVouchers, rewardVoucherDetail } from './rewards';

export const vouchers: Feature = {
  signedIn: {
    voucherList: listRewardVouchers,
    voucherDetail: rewardVoucherDetail,
    voucherPaymentList: offerVouchers,
    voucherValidate: validateVoucher,
    voucherProfileSearch: searchCode,
    voucherProfileRedeem: redeemCode,
  },
};
