import { isVoucherGone, isVoucherRefusal, refusalCode, refusalMessage } from './failures';
import type { PaymentPopup } from './popups';

const ALREADY_REDEEMED = '12001';

const alreadyUsedPopup: PaymentPopup = {
  title: 'popup.title.alreadyRedeem',
  desc: 'popup.desc.alreadyRedeem',
  leftButtonTitle: 'button.ok',
};

const invalidPopup: PaymentPopup = {
  type: 'default',
  title: 'popup.title.invalidVoucher',
  desc: 'popup.desc.invalidVoucher',
  leftButtonTitle: 'button.okay',
};

export const notAppliedPopup: PaymentPopup = {
  type: 'shock',
  title: 'popup.title.errorVoucher',
  desc: 'popup.desc.newErrorVoucher',
  leftButtonTitle: 'button.okay',
};

export const isAlreadyUsed = (failure: unknown) =>
  refusalCode(failure) === ALREADY_REDEEMED || refusalMessage(failure).toLowerCase() === 'voucher already used';

/** For an order that has a voucher. */
export const isAboutVoucher = (failure: unknown) =>
  isVoucherRefusal(failure) || isAlreadyUsed(failure) || isVoucherGone(failure);

function knownRefusal(failure: unknown, message: string) {
  if (isAlreadyUsed(failure)) return alreadyUsedPopup;
  return message === 'invalid voucher' || message === 'data not found' ? invalidPopup : undefined;
}

export const orderVoucherPopup = (failure: unknown) =>
  knownRefusal(failure, refusalMessage(failure)) ?? notAppliedPopup;

export const profileVoucherPopup = (failure: unknown): PaymentPopup =>
  knownRefusal(failure, refusalMessage(failure).toLowerCase()) ?? {
    ...notAppliedPopup,
    desc: 'popup.desc.errorVoucher',
  };
