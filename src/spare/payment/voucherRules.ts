/*
 * Decides whether an order may take a voucher. Refusals that hold whatever the switches say come
 * first, then gifts are settled by their own switch, and what remains goes by the customer's
 * journey.
 */
import { platformName } from '@/libraries';
import type { OrderDetail } from '@/store/slices/order';
import type { ProfileRecord } from '@/store/slices/profile';
import type { FeatureStatus } from '@/store/slices/setting';
import {
  getStatusActiveUser,
  getStatusOrderGift,
  getStatusRequestSimActiveUser,
  isCreditOnOrder,
} from '@/utils/orderStatus';

export interface VoucherFacts {
  profile?: Partial<Pick<ProfileRecord, 'isRequestSIM' | 'isActivated' | 'accountStatus'>>;
  order?: { orderId?: string; order_id?: string };
  orderDetail?: OrderDetail | null;
  featureVoucher?: FeatureStatus['VOUCHER'];
  featureVoucherGift?: FeatureStatus['VOUCHER_GIFTING'];
  isRedeem?: boolean;
  isOrderRequestSim?: boolean;
  isChangePaymentMethod?: boolean;
  isChangePickupDelivery?: boolean;
}

export function takesVoucher(facts: VoucherFacts) {
  const { profile, orderDetail } = facts;
  if (facts.isOrderRequestSim || facts.isRedeem || facts.isChangePaymentMethod || facts.isChangePickupDelivery) {
    return false;
  }
  if ((profile?.isRequestSIM && !getStatusActiveUser(profile)) || getStatusRequestSimActiveUser(orderDetail)) {
    return false;
  }
  // A gift never reaches the journey switches, and a missing gift switch refuses it.
  if (getStatusOrderGift(facts.order))
    return !isCreditOnOrder(orderDetail) && !!facts.featureVoucherGift?.[platformName];

  // Here a missing platform entry allows the voucher, the reverse of gifts.
  const journeys = facts.featureVoucher?.[platformName];
  // With `{ roduz: true, vodazo: false }` an activated profile gets false and others get true.
  return !journeys || !!journeys[profile?.isActivated ? 'vodazo' : 'roduz'];
}
