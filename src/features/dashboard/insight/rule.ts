import { getStatusOrderRequestSimCard, getStatusRequestSimCardSuccess } from '@/features/orders/simRequestStatus';
import { INSIGHT, type InsightType } from '@/store/slices/insight';
import type { OrderDetail } from '@/store/slices/order';
import type { ProfileRecord } from '@/store/slices/profile';
import {
  ACC_ACTIVATED,
  ACC_EXPIRED_ACCOUNT_NO_NETWORK,
  ACC_EXPIRED_ACCOUNT_NOT_ACTIVATED,
  ACC_EXPIRED_NUMBER,
  ACC_EXPIRED_ORDER,
  ACC_LEGACY_PAID,
  ACC_LEGACY_REGISTERED,
  ACC_ORDERED,
  ACC_PAID,
  ACC_PENDING_ACTIVATION,
  ACC_PENDING_PAYMENT,
  ACC_REGISTERED,
  ACC_UNSUBSCRIBE,
} from '@/utils/constants';
import {
  getStatusExpiredPickupAlfamart,
  getStatusExpiredPickupIndomaret,
  getStatusPaidEcommerce,
  getStatusPendingPayment,
  getStatusPickUpAlfamart,
  getStatusPickupBooth,
  getStatusPickUpIndomaret,
} from '@/utils/orderStatus';

type Profile = Pick<ProfileRecord, 'accountStatus' | 'isActivated' | 'isOrderRequestSIM' | 'isRequestSIMSuccess'>;
type Detail = OrderDetail | null | undefined;

const byStatus = new Map<string, InsightType>([
  [ACC_ORDERED, INSIGHT.PENDING_REGISTRATION],
  [ACC_REGISTERED, INSIGHT.PENDING_REGISTRATION],
  [ACC_EXPIRED_ORDER, INSIGHT.PENDING_REGISTRATION],
  [ACC_EXPIRED_NUMBER, INSIGHT.PENDING_REGISTRATION],
  [ACC_PENDING_PAYMENT, INSIGHT.PENDING_PAYMENT],
  [ACC_PENDING_ACTIVATION, INSIGHT.PENDING_ACTIVATION],
  [ACC_EXPIRED_ACCOUNT_NO_NETWORK, INSIGHT.EXPIRED_ACCOUNT_NO_NETWORK],
  [ACC_EXPIRED_ACCOUNT_NOT_ACTIVATED, INSIGHT.EXPIRED_ACCOUNT_NOT_ACTIVATED],
  [ACC_UNSUBSCRIBE, INSIGHT.UNSUBSCRIBE],
  [ACC_LEGACY_REGISTERED, INSIGHT.ACTIVATE_SIM],
  [ACC_LEGACY_PAID, INSIGHT.PENDING_ACTIVATION_RODUZ_LEGACY],
]);

function paidInsightType(profile: Profile, detail: Detail): InsightType {
  if (getStatusOrderRequestSimCard(profile) && getStatusRequestSimCardSuccess(profile))
    return INSIGHT.MAX_REQUEST_NEW_SIM;
  if (getStatusPaidEcommerce(detail)) return INSIGHT.PAID_ECOMMERCE;
  if (getStatusExpiredPickupIndomaret(detail)) return INSIGHT.EXPIRED_PICKUP_INDOMARET;
  if (getStatusExpiredPickupAlfamart(detail)) return INSIGHT.EXPIRED_PICKUP_ALFAMART;
  const isPickup = [getStatusPickupBooth, getStatusPickUpIndomaret, getStatusPickUpAlfamart].some(is => is(detail));
  return isPickup ? INSIGHT.PAID_PICKUP : INSIGHT.ACTIVATE_SIM;
}

export function activatedInsightType(profile: Profile, detail: Detail): InsightType {
  if (getStatusPendingPayment(detail)) return INSIGHT.PENDING_PAYMENT;
  if (!getStatusRequestSimCardSuccess(profile)) return INSIGHT.DEFAULT;
  return getStatusPickupBooth(detail) ? INSIGHT.PAID_PICKUP : INSIGHT.ACTIVATE_SIM;
}

/** What the account should do next. */
export function insightTypeOf(profile: Profile, detail: Detail): InsightType {
  if (profile.accountStatus === ACC_PAID) return paidInsightType(profile, detail);
  if (profile.accountStatus === ACC_ACTIVATED) return activatedInsightType(profile, detail);
  return byStatus.get(profile.accountStatus) ?? INSIGHT.DEFAULT;
}

export const isActivationOpen = (type: InsightType) =>
  type === INSIGHT.FAILED_ACTIVATION ||
  type === INSIGHT.PENDING_ACTIVATION ||
  type === INSIGHT.PENDING_ACTIVATION_RODUZ_LEGACY;

/** The cards whose first button leads to the activation. */
export const offersActivation = (type: InsightType) =>
  type === INSIGHT.ACTIVATE_SIM || type === INSIGHT.PAID_PICKUP || type === INSIGHT.PAID_ECOMMERCE;
