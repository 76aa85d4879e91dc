import { keptFor, ok, refuse, type Account, type Feature, type SignedInCall } from '../../kit';
import { oneTimeCodes } from '../../oneTimeCodes';
import { appSettingsOf } from '../appSettings';
import { chargeTransfer, creditToKeep } from '../gifts/fees';
import { lineOf } from '../line/state';
import { amountDue, isUnpaid, namedOrder, type Order } from '../orders/state';
import { pay, startPayment } from './bank';

const codes = oneTimeCodes({
  purpose: 'payment',
  lifetime: 300,
  resendWait: 60,
  maxRequests: 5,
  requestLock: 1800,
  maxWrong: 3,
  wrongLock: 900,
});

const errorCodes = { tooSoon: '30600', tooManyRequests: '6001', tooManyWrong: '6000', wrong: '3004', expired: '3006' };

/** The order for which the latest code was sent. */
const confirmationOf = keptFor((_: Account) => ({ orderId: '', isConfirmed: false }));

const refuseCode = (outcome: keyof typeof errorCodes, wait: number) =>
  refuse(outcome, { error_code: errorCodes[outcome], block_remaining: Math.ceil(wait / 60) });

function needsCode({ world, account }: SignedInCall, order: Order) {
  const { ESB_OTP_PURCHASE: isSwitchedOn = true } = appSettingsOf(world).switches;
  return Boolean(isSwitchedOn) && (account.otp_setting === 1 || order.gift !== null);
}

export function payByCredit(call: SignedInCall, order: Order) {
  const { orderId, isConfirmed } = confirmationOf(call.account);
  if (needsCode(call, order) && !(isConfirmed && orderId === order.orderId)) return refuse('code not confirmed');
  chargeTransfer(order);
  if (lineOf(call.account).credit < amountDue(order) + creditToKeep(order)) {
    return refuse('insufficient balance', order.gift ? { error_code: 'GFERR003' } : {});
  }
  pay(call.world, startPayment(call, order, 'pulsa'));
  return { status: 1, message: 'success' };
}

export const creditCodes: Feature['signedIn'] = {
  reqOtpPulsa(call) {
    const order = namedOrder(call);
    if (!isUnpaid(order)) return refuse('the order cannot be paid');
    const { outcome, wait } = codes.send(call.world, call.account.phone);
    if (outcome !== 'sent') return refuseCode(outcome, wait);
    Object.assign(confirmationOf(call.account), { orderId: order.orderId, isConfirmed: false });
    return ok();
  },

  reqValidateOtpPulsa(call) {
    const confirmation = confirmationOf(call.account);
    if (namedOrder(call).orderId !== confirmation.orderId) return refuseCode('expired', 0);
    const { outcome, wait } = codes.check(call.world, call.account.phone, call.headers.token);
    if (outcome !== 'right') return refuseCode(outcome, wait);
    confirmation.isConfirmed = true;
    return ok();
  },
};
