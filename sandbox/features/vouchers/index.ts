/*
 * Connects the signed-in voucher calls to their handlers, which fall into three groups: reward
 * vouchers an account holds, discounts for an order being paid, and typed gift codes.
 */
import type { Feature } from '../../kit';
import { redeemCode, searchCode } from './codes';
import { offerVouchers, validateVoucher } from './promotions';
import { redeemAtOutlet, redeemPackage } from './redeeming';
import { listRewardVouchers, rewardVoucherDetail } from './rewards';

export const vouchers: Feature = {
  signedIn: {
    voucherList: listRewardVouchers,
    voucherDetail: rewardVoucherDetail,
    referralRedeem: redeemPackage,
    redeemRewardAdsora: redeemAtOutlet,
    voucherPaymentList: offerVouchers,
    voucherValidate: validateVoucher,
    voucherProfileSearch: searchCode,
    voucherProfileRedeem: redeemCode,
  },
};
