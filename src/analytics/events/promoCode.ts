/*
 * Reports the search for a voucher code and the outcome of redeeming it. Some rows use
 * inEveryBuild and so also send outside production; the others are bound to it.
 */
import { inEveryBuild, inProduction } from '../guards';
import type { Fields, Params } from '../params';
import { eventsBuilding, eventWith, send } from './rows';

/**
 * Renames the voucher's fields to the event's own names; the cost is always sent as the text '0'.
 */
const failedRedemption = eventsBuilding((voucher: Fields<'voucherCode' | 'rewardId' | 'rewardName'>) => ({
  voucher_code: voucher.voucherCode,
  rewards_cost: '0',
  rewards_id: voucher.rewardId,
  rewards_name: voucher.rewardName,
}));

export const analyticPromoCode = {
  voucherCodeFound: inProduction(({ voucherCode }: Fields<'voucherCode'>) =>
    send('voucherCode_found', undefined, { voucher_code: voucherCode }),
  ),
  voucherCodeNotFound: inEveryBuild((search: Params) => send('voucherCode_notFound', undefined, search)),
  failedRedeemRewards: failedRedemption('failedRedeem_rewards'),
  tryAgainRedeemRewards: failedRedemption('tryAgainRedeem_rewards_click'),
  successRedeemVoucher: eventWith<'rewards_id' | 'rewards_name' | 'voucher_code' | 'rewards_cost'>(
    'voucherRedeem_success',
  ),
  onLoadPromoCode: inEveryBuild(() => send('voucherCode_screenView')),
};
