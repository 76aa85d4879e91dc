import { isOnHostOf, isWebAddress, mayReceiveToken } from '@/utils/addresses';
import { DANA_APP_URL, DANA_WEB_CHECKOUT } from '@/utils/constants';
import { isPaymentPageMarkup } from '../actions';
import { channelOf } from '../channels';

const schemeOf = (address: string) => /^[a-z][a-z0-9+.-]*:/i.exec(address)?.[0].toLowerCase();

/** Anybody can write a link, and the page that it names would pass for ours. */
export function isTrustedCheckout(address: string) {
  if (!isWebAddress(address)) {
    return !isWebAddress(DANA_APP_URL) && Boolean(schemeOf(address)) && schemeOf(address) === schemeOf(DANA_APP_URL);
  }
  const dana = isWebAddress(DANA_WEB_CHECKOUT) ? DANA_WEB_CHECKOUT : `https://${DANA_WEB_CHECKOUT}`;
  return isOnHostOf(address, dana) || mayReceiveToken(address);
}

export function gatewaySource(checkoutUrl = '', redirectUrl?: string | null) {
  if (!checkoutUrl && isPaymentPageMarkup(redirectUrl)) return { html: redirectUrl };
  const uri = checkoutUrl || redirectUrl;
  return { uri: isWebAddress(uri) && (!checkoutUrl || isTrustedCheckout(checkoutUrl)) ? uri : '' };
}

export type GatewayProgress = { outcome?: 'success' | 'failure'; hasTimedOut?: boolean; isLocked: boolean };

const FAILURE_MARKS = ['cancel', 'failed'];
const SUCCESS_MARKS = ['success', 'qorvane/return', 'zudoz/payment/callback'];

/** A gateway tells how the payment stands only by words in the addresses that it goes to. */
export function followAddress(progress: GatewayProgress, address: string, paymentType: string): GatewayProgress {
  // A web view may report a document as a data address, with all the words of its buttons in it.
  if (progress.outcome === 'success' || address.startsWith('data:')) return progress;

  const has = (mark: string) => address.includes(mark);
  if (has('timeout')) return { ...progress, outcome: 'failure', hasTimedOut: true };
  if (FAILURE_MARKS.some(has)) return { ...progress, outcome: 'failure' };
  if (has('process') && !progress.isLocked) return { ...progress, isLocked: true };
  const ownMark = channelOf(paymentType)?.successMark;
  return (ownMark ? has(ownMark) : SUCCESS_MARKS.some(has)) ? { outcome: 'success', isLocked: false } : progress;
}
