import { channelOf, isPaidByPhone } from '@/features/payment/channels';
import type { OrderDetail } from '@/store/slices/order';
import type { ProfileState } from '@/store/slices/profile';
import {
  getOrderPaymentType,
  getStatusAutoRenewal,
  getStatusIsPaymentOffline,
  getStatusIsRenewal,
  getStatusIsRewardMonthversary,
  getStatusOrderGift,
  getStatusPaymentFailed,
  getStatusPaymentSuccess,
  getStatusPendingDanaPayment,
  getStatusPendingPayment,
  getStatusPickUpAlfamart,
  getStatusPickupBooth,
  getStatusPickUpIndomaret,
  getStatusRequestGift,
  getStatusRequestSimActiveUser,
  getStatusVoucherReferral,
  isRecipient,
} from '@/utils/orderStatus';
import { getBooleanValue } from '@/utils/values';
import { isGiftOrRequestId } from './orderQuery';

export type Viewer = Pick<ProfileState, 'accountStatus' | 'isActivated' | 'phone'>;

export const isAnyGift = (order?: OrderDetail | null) => getStatusOrderGift(order) || getStatusRequestGift(order);

export const isCreditTransfer = ({ gift }: OrderDetail) =>
  getBooleanValue(gift?.is_credit_transfer) && !getBooleanValue(gift?.is_btb);

/** The renew payment page would skip a gift's checks and fee, and make a plain purchase of a subscription. */
export const mayPayAgain = (order: OrderDetail) =>
  !isAnyGift(order) && !isGiftOrRequestId(order.order_id) && !getStatusAutoRenewal(order);

function pendingPageOf(order: OrderDetail) {
  if (getStatusPickupBooth(order) && getStatusIsPaymentOffline(order)) return 'payAtLocation';
  const type = getOrderPaymentType(order);
  if (isPaidByPhone(type)) return 'processing';
  // A bank that the app does not know yet needs its number shown, too.
  return channelOf(type)?.pendingPage ?? 'virtualAccount';
}

export type PendingPageName = ReturnType<typeof pendingPageOf>;

function simPageOf(order: OrderDetail, viewer: Viewer) {
  if (getStatusPickupBooth(order)) return viewer.isActivated ? 'simBooth' : 'simPreActiveBooth';
  if (getStatusPickUpIndomaret(order)) return 'simIndomaret';
  if (getStatusPickUpAlfamart(order)) return 'simAlfamart';
  return viewer.isActivated ? 'simDelivery' : 'simPreActiveDelivery';
}

function paidPageOf(order: OrderDetail, viewer: Viewer) {
  if (getStatusIsRewardMonthversary(order)) return 'monthversary';
  if (getStatusVoucherReferral(order)) return 'reward';
  if (getStatusPickUpIndomaret(order)) return 'pickUpIndomaret';
  if (getStatusPickUpAlfamart(order)) return 'pickUpAlfamart';
  if (getStatusPickupBooth(order)) return 'pickUpBooth';
  if (isAnyGift(order)) return isRecipient(order, viewer) ? 'giftReceived' : 'giftSent';
  return getStatusIsRenewal({ profile: viewer, orderDetail: order }) ? 'renew' : 'join';
}

const isRedeemedReward = (order: OrderDetail) =>
  !order.shipping_type && (getStatusIsRewardMonthversary(order) || getStatusVoucherReferral(order));

export type SuccessPageName = ReturnType<typeof simPageOf | typeof paidPageOf>;

export type PageChoice =
  | { kind: 'loading' | 'failed' | 'dana'; page?: undefined }
  | { kind: 'pending'; page: PendingPageName }
  | { kind: 'success'; page: SuccessPageName };

interface Known {
  isSimRequest: boolean;
  /** The channel has said that it is paid. The server only has yet to hear of it. */
  isReportedPaid: boolean;
}

export function choosePage(order: OrderDetail, viewer: Viewer, { isSimRequest, isReportedPaid }: Known): PageChoice {
  // First, since its bare status reads "failed".
  if (getStatusPendingDanaPayment(order)) {
    return isReportedPaid ? { kind: 'dana' } : { kind: 'pending', page: 'processing' };
  }
  if (getStatusPaymentFailed(order)) return { kind: 'failed' };

  const isPaid = getStatusPaymentSuccess(order);
  // Only a free SIM card and a free reward are ordered without any payment.
  if (!order.payment?.length && !(isPaid && isRedeemedReward(order))) {
    return isPaid || isSimRequest ? { kind: 'success', page: simPageOf(order, viewer) } : { kind: 'loading' };
  }
  if (getStatusPendingPayment(order)) return { kind: 'pending', page: pendingPageOf(order) };
  if (!isPaid) return { kind: 'loading' };
  const isSim = isSimRequest || getStatusRequestSimActiveUser(order);
  return { kind: 'success', page: isSim ? simPageOf(order, viewer) : paidPageOf(order, viewer) };
}
