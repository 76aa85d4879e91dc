import { createSlice } from '../createSlice';

const typeList = {
  DEFAULT: '',
  PAID_PICKUP: 'paidPickup',
  UNSUBSCRIBE: 'unsubscribed',
  ACTIVATE_SIM: 'activateSIM',
  EXPIRED_ORDER: 'expiredOrder',
  PAID_ECOMMERCE: 'paidEcommerce',
  PENDING_PAYMENT: 'pendingPayment',
  PENDING_FEEDBACK: 'pendingFeedback',
  FAILED_ACTIVATION: 'failedActivation',
  PENDING_ACTIVATION: 'pendingActivation',
  MAX_REQUEST_NEW_SIM: 'maxRequestNewSIM',
  PENDING_SELF_PICKUP: 'pendingSelfPickup',
  PENDING_REGISTRATION: 'pendingRegistration',
  IDENTITY_REGISTRATION: 'identityRegistration',
  FAILED_SIM_RODUZ_LEGACY: 'failedSimRoduzLegacy',
  EXPIRED_PICKUP_ALFAMART: 'expiredPickupAlfamart',
  EXPIRED_PICKUP_INDOMARET: 'expiredPickupIndomaret',
  EXPIRED_ACCOUNT_NO_NETWORK: 'expiredAccountNoNetwork',
  EXPIRED_ACCOUNT_NOT_ACTIVATED: 'expiredAccountNotActivated',
  PENDING_ACTIVATION_RODUZ_LEGACY: 'pendingActivationRoduzLegacy',
  SUCCESS_ACTIVATION_RODUZ_LEGACY: 'successActivationRoduzLegacy',
  CHECK_TICKET_DETAIL_RODUZ_LEGACY: 'checkTicketDetailRoduzLegacy',
} as const;

export const INSIGHT = typeList;

export type InsightType = (typeof typeList)[keyof typeof typeList];

export type IdentityNumbers = { nik: string; nokk: string };

type InsightState = {
  type: InsightType;
  typeList: typeof typeList;
  identity: IdentityNumbers;
  /** The one sent last for a new SIM card. */
  registration: { isUnanswered: boolean };
};

const initial: InsightState = {
  type: typeList.DEFAULT,
  typeList,
  identity: { nik: '', nokk: '' },
  registration: { isUnanswered: false },
};

const slice = createSlice(initial, { onLogout: 'keep', personal: 'all' });
export default slice;

export const setInsightType = slice.set('SET_INSIGHT_TYPE', 'type');
export const setRegistration = slice.set('SET_REGISTRATION', 'registration');
export const setTemporaryIdentity = slice.set('SET_TEMPORARY_IDENTITY', 'identity');
export const clearTemporaryIdentity = slice.clear('CLEAR_TEMPORARY_IDENTITY', 'identity');
