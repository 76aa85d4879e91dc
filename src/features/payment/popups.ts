import { scaledSize, type TitledPopup } from '@/components';
import type { TextKey } from '@/languages/types';
import { AppRouteNavigate } from '@/navigation/reference';
import { doNothing } from '@/store/shapes';
import type { OrderDetail } from '@/store/slices/order';
import { numberWithSeparator } from '@/utils/numbers';

type Press = () => unknown;

export type PaymentPopup = TitledPopup & {
  title: TextKey;
  desc: TextKey | '';
  leftButtonTitle?: TextKey;
  rightButtonTitle?: TextKey;
};

const centred = { variant: 2, withIconClose: true };

export const paymentUncheckedPopup: PaymentPopup = {
  type: 'timeout',
  title: 'popup.title.paymentUnchecked',
  desc: 'popup.desc.paymentUnchecked',
};

/** Nothing was sent for the order on the screen. A second tap may have come before the popup, so only its button tells. */
export const earlierPaymentPopup = (paid: Pick<OrderDetail, 'payment_amount'>[], onRead: Press): PaymentPopup => ({
  type: 'reminder',
  title: 'popup.title.earlierPayment',
  desc: 'popup.desc.earlierPayment',
  descParams: { amount: paid.map(({ payment_amount }) => numberWithSeparator(payment_amount)).join(' + Rp ') },
  onPressLeft: onRead,
});

/** No server can take a wallet's request back. Here too only the button tells. */
export const otherWalletPopup = (onRead: Press): PaymentPopup => ({
  type: 'reminder',
  title: 'paymentConfirmation.processing.changeTitle',
  desc: 'popup.desc.otherWallet',
  onPressLeft: onRead,
});

export const otherPaymentWaitingPopup: PaymentPopup = {
  type: 'timeout',
  title: 'popup.title.otherPaymentWaiting',
  desc: 'popup.desc.otherPaymentWaiting',
};

/** For a page that only waits. Without its second button there would be no way out while the phone is offline. */
export const checkAgainPopup = (onCheck: Press, onLeave: Press): PaymentPopup => ({
  ...paymentUncheckedPopup,
  leftButtonTitle: 'popup.button.tryAgain',
  onPressLeft: onCheck,
  rightButtonTitle: 'button.back',
  onPressRight: onLeave,
});

/** Nobody can come back to a bank's page. */
export const leaveGatewayPopup = (onLeave: Press): PaymentPopup => ({
  type: 'reminder',
  title: 'popup.title.leaveGateway',
  desc: 'popup.desc.leaveGateway',
  leftButtonTitle: 'popup.button.leaveGateway',
  onPressLeft: onLeave,
  rightButtonTitle: 'popup.button.stay',
  onPressRight: doNothing,
});

export const unknownMethodPopup: PaymentPopup = {
  title: 'popup.title.creditNotEnough',
  desc: 'popup.desc.pleaseSelectAnotherPayment',
};

/** Somebody may have transferred the money a moment before. */
export const timeUpPopup: PaymentPopup = {
  type: 'unknown',
  title: 'popup.title.expiredOrder',
  desc: 'popup.desc.paymentTimeUp',
};

export const creditShortPopup: PaymentPopup = {
  title: 'popup.title.transferCreditNotEnough',
  desc: 'popup.desc.transferCreditNotEnough',
};

export const indomaretDownPopup: PaymentPopup = {
  title: 'paymentConfirmation.indomaretMaintenance.title',
  desc: 'paymentConfirmation.indomaretMaintenance.desc',
};

export const appMissingPopup = (onDownload: Press, onOtherMethod?: Press): PaymentPopup => ({
  ...(onOtherMethod && centred),
  title: 'popup.title.appNotInstalled',
  desc: 'popup.desc.appNotInstalled',
  leftButtonTitle: 'button.chooseOtherPayment',
  onPressLeft: onOtherMethod,
  rightButtonTitle: 'button.downloadApp',
  onPressRight: onDownload,
});

const openWallets = () => AppRouteNavigate('LINKPAYMENT', { isFromPayment: true, isGoBackAfterBinding: true });

export const linkDanaPopup = (onContinue: Press = openWallets): PaymentPopup => ({
  ...centred,
  type: 'binding-dana',
  imageStyle: scaledSize(240, 152),
  title: 'linkPayment.popup.bindingDana.title',
  desc: '',
  leftButtonTitle: 'button.continue',
  onPressLeft: onContinue,
  rightButtonTitle: 'button.cancel',
  onPressRight: doNothing,
});

export const flashSaleOverPopup = (onPress: Press): PaymentPopup => ({
  title: 'flashsale.popupTimeUp.title',
  desc: 'flashsale.popupTimeUp.desc',
  leftButtonTitle: 'flashsale.popupTimeUp.button',
  onPressLeft: onPress,
});

/** The page shows it by now. With `onPay` the user can agree at once. */
export const orderChangedPopup = (amount: number, onPay?: Press): PaymentPopup => ({
  title: 'popup.title.orderChanged',
  desc: 'popup.desc.orderChanged',
  descParams: { amount: numberWithSeparator(amount) },
  ...(onPay && {
    leftButtonTitle: 'newCheckout.pay',
    onPressLeft: onPay,
    rightButtonTitle: 'popup.button.cancel',
    onPressRight: doNothing,
  }),
});

/** The page for the code names no amount. */
export const codeWaitsPopup = (amount: number, onPay: Press): PaymentPopup => ({
  type: 'reminder',
  title: 'popup.title.codeWaits',
  desc: 'popup.desc.codeWaits',
  descParams: { amount: numberWithSeparator(amount) },
  leftButtonTitle: 'popup.button.enterCode',
  onPressLeft: onPay,
  rightButtonTitle: 'popup.button.later',
  onPressRight: doNothing,
});

/** The full amount stands here, since it is taken at the next press. */
export const unusableVoucherPopup = (amount: number, onDrop: Press, onChooseAnother: Press): PaymentPopup => ({
  ...centred,
  type: 'empty-voucher',
  imageStyle: scaledSize(145, 152),
  title: 'popup.title.voucherEmpty',
  desc: 'popup.desc.voucherEmpty',
  descParams: { amount: numberWithSeparator(amount) },
  leftButtonTitle: 'button.emptyVoucher1',
  onPressLeft: onDrop,
  rightButtonTitle: 'button.emptyVoucher2',
  onPressRight: onChooseAnother,
});

export const voucherGonePopup: PaymentPopup = {
  type: 'reminder',
  title: 'popup.title.voucherGone',
  desc: 'popup.desc.voucherGone',
};

export const removeVoucherPopup = (onRemove: Press): PaymentPopup => ({
  type: 'voucher-delete',
  imageStyle: scaledSize(132, 138),
  isTitleFull: true,
  title: 'popup.title.deleteVoucher',
  desc: '',
  leftButtonTitle: 'popup.button.sure',
  onPressLeft: onRemove,
  rightButtonTitle: 'popup.button.cancel',
  onPressRight: doNothing,
});

/** `message` is the server's own text. */
export const paymentFailedPopup = (message: string, onOtherMethod: Press): TitledPopup => ({
  type: 'shock',
  title: 'popup.title.paymentFailed',
  desc: message,
  translate: false,
  leftButtonTitle: 'popup.button.tryAgain',
  rightButtonTitle: 'popup.button.otherMethod',
  onPressRight: onOtherMethod,
});
