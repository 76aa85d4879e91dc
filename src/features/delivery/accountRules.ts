import { ACC_ACTIVATED, ACC_EXPIRED_NUMBER, ACC_EXPIRED_ORDER, ACC_PAID, ACC_PENDING_PAYMENT } from '@/utils/constants';

/** A referral bonus goes into a first order, so it is too late once that order is placed. */
export const isAllowToOpenReferral = ({ accountStatus }: { accountStatus: string }) =>
  ![ACC_PAID, ACC_ACTIVATED, ACC_PENDING_PAYMENT].includes(accountStatus);

export const validateExpiredOrder = ({ accountStatus }: { accountStatus: string }) =>
  [ACC_EXPIRED_NUMBER, ACC_EXPIRED_ORDER].includes(accountStatus);
