import { hasBeenGrantedSim, hasOrderedNewSim } from '@/features/orders/simRequestStatus';
import { INSIGHT, type InsightType } from '@/store/slices/insight';
import type { OrderDetail } from '@/store/slices/order';
import type { RootState } from '@/store/types';
import {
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

type Known = Pick<RootState, 'profile' | 'simcard'>;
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

function paidInsightType(known: Known, detail: Detail): InsightType {
  if (hasOrderedNewSim(known) && hasBeenGrantedSim(known)) return INSIGHT.MAX_REQUEST_NEW_SIM;
  if (getStatusPaidEcommerce(detail)) return INSIGHT.PAID_ECOMMERCE;
  if (getStatusExpiredPickupIndomaret(detail)) return INSIGHT.EXPIRED_PICKUP_INDOMARET;
  if (getStatusExpiredPickupAlfamart(detail)) return INSIGHT.EXPIRED_PICKUP_ALFAMART;
  const isPickup = [getStatusPickupBooth, getStatusPickUpIndomaret, getStatusPickUpAlfamart].some(is => is(detail));
  return isPickup ? INSIGHT.PAID_PICKUP : INSIGHT.ACTIVATE_SIM;
}

export function activatedInsightType(known: Known, detail: Detail): InsightType {
  if (getStatusPendingPayment(detail)) return INSIGHT.PENDING_PAYMENT;
  if (!hasBeenGrantedSim(known)) return INSIGHT.DEFAULT;
  return getStatusPickupBooth(detail) ? INSIGHT.PAID_PICKUP : INSIGHT.ACTIVATE_SIM;
}

/** What the account should do next. */
export function insightTypeOf(known: Known, detail: Detail): InsightType {
  const { accountStatus, isActivated } = known.profile;
  if (accountStatus === ACC_PAID) return paidInsightType(known, detail);
  if (isActivated) return activatedInsightType(known, detail);
  return byStatus.get(accountStatus) ?? INSIGHT.DEFAULT;
}

export const isActivationOpen = (type: InsightType) =>
  type === INSIGHT.FAILED_ACTIVATION ||
  type === INSIGHT.PENDING_ACTIVATION ||
  type === INSIGHT.PENDING_ACTIVATION_RODUZ_LEGACY;

/** The cards whose first button leads to the activation. */
export const offersActivation = (type: InsightType) =>
  type === INSIGHT.ACTIVATE_SIM || type === INSIGHT.PAID_PICKUP || type === INSIGHT.PAID_ECOMMERCE;
