/*
 * Builds the same set of payment monitoring steps for both journeys, so their action names differ
 * only in the journey at the end. Each step is an action entered and left at once, except the
 * payment page, which stays open until its screen leaves it.
 */
import { failureText } from '../failure';
import type { Fields } from '../params';
import { instant, json, page, sifted, type Values } from './rows';

interface Confirmation {
  paymentType?: string | null;
  orderDetail?: object | null;
  profile?: object | null;
}

/**
 * Called once per journey at import; the reporters it returns keep the journey name.
 */
function paymentSteps(journey: 'vodazo' | 'roduz') {
  const named = ['journey', journey] as const;
  // Puts the journey before the step's own values: 'Payment created' becomes the action 'Payment
  // created vodazo' with journey = vodazo. A step without valuesOf reports the journey alone.
  const step = <Args extends unknown[] = []>(name: string, valuesOf?: (...args: Args) => Values) =>
    instant(`${name} ${journey}`, (...args: Args) => [named, ...(valuesOf?.(...args) ?? [])]);

  // An absent payment method is reported as an empty text, since an undefined value would be
  // skipped. The order data passes through sifted, which removes secret keys even when it arrives
  // as JSON text.
  return {
    userOpenPaymentPage: page(`Payment ${journey}`, [named]),
    userSelectPayment: step('Select payment', (method: unknown) => [['payment', json(method) ?? '']]),
    userSubmitPayment: step('Submit payment', ({ payment, order_data }: Fields<never, 'payment' | 'order_data'>) => [
      ['payment', payment],
      ['order_data', sifted(order_data)],
    ]),
    userRedirectToPaymentConfirmation: step(
      'User redirect to "Payment Confirmation Page"',
      ({ paymentType, orderDetail, profile }: Confirmation) => [
        ...(paymentType ? [['payment type', paymentType] as const, named] : []),
        ['order detail', json(orderDetail)],
        ['profile detail', json(profile)],
      ],
    ),
    userSuccessPayment: step('Payment created'),
    userPendingPayment: step('User pending payment'),
    userFailPayment: step('Fail payment', (error: unknown) => [['error', failureText(error)]]),
  };
}

export const dynatracePaymentVodazo = paymentSteps('vodazo');

const join = paymentSteps('roduz');

/**
 * The same reporters under names with a Roduz suffix, as its callers expect them.
 */
export const dynatracePaymentRoduz = {
  userOpenPaymentPageRoduz: join.userOpenPaymentPage,
  userSelectPaymentRoduz: join.userSelectPayment,
  userSubmitPaymentRoduz: join.userSubmitPayment,
  userRedirectToPaymentConfirmationRoduz: join.userRedirectToPaymentConfirmation,
  userSuccessPaymentRoduz: join.userSuccessPayment,
  userPendingPaymentRoduz: join.userPendingPayment,
  userFailPaymentRoduz: join.userFailPayment,
};
