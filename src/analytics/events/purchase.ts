/*
 * Reports the payment steps, choosing the event name by whether the customer joins or renews. The
 * two handlers from purchaseReport are passed on as they are, without a guard added here.
 */
import { inProduction } from '../guards';
import type { Params } from '../params';
import { reportPurchase, sendDataPurchaseInsider } from '../purchaseReport';
import { event, send } from './rows';

/**
 * A call that leaves out isJoin takes the renew name, since undefined is falsy.
 */
const byJourney = (join: string, renew: string) =>
  inProduction((params?: Params, isJoin?: boolean) => send(isJoin ? join : renew, undefined, params));

export const analyticPurchase = {
  onSubmitPayment: byJourney('confirm_rOduz_payment_click', 'confirm_vOdazo_payment_click'),
  onTimeoutPaymentOvo: byJourney('payment_OVO_timeout_rOduz', 'payment_OVO_timeout_vOdazo'),
  SuccessRedeemReferral: event('SuccessRedeemReferral'),
  onDidMountPaymentPage: inProduction((isJoin?: boolean) =>
    isJoin ? send('payment_rOduz_screenView', 'Payment rOduz') : send('payment_vOdazo_screenView', 'Payment vOdazo'),
  ),
  sendDataPurchaseInsider,
  onDidMountPaymentConfirmationPage: reportPurchase,
};
