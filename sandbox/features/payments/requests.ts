/*
 * Starts payments for an order, with one handler per style of request and a status query for
 * ShopeePay. The paths that pay go through admit, which throws a Refusal at the first thing that
 * speaks against the order, so the code after it can rely on a payable order. What follows depends
 * on the channel: a checkout page or address, a payment code, payment by credit, or a request held
 * open until the OVO payment is settled. The payments themselves live in the world's bank, where
 * startPayment puts them and the status query finds them again.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import { ok, Refusal, refuse, type Feature, type SignedInCall } from '../../kit';
import { flashSaleOf, isFlashSaleOpen, stockOf } from '../catalogue/products';
import { payableOrder } from '../orders/paying';
import { amountDue, type Order } from '../orders/state';
import { bankOf, findPayment, paymentsOf, startPayment } from './bank';
import { channelOf, findChannel, type ChannelCode } from './channels';
import { checkoutAddress, checkoutPage } from './checkoutPages';
import { payByCredit } from './credit';
import { danaOf, walletRefusal } from './linkedWallet';
import { isOffered } from './methods';

/** Jenius knows every cashtag but this one. */
const UNKNOWN_CASHTAG = 'nobody';

/**
 * An order without flash sale lines passes at once, so the end of the sale does not block ordinary
 * purchases.
 */
function checkFlashSale({ world }: SignedInCall, order: Order) {
  const saleLines = order.items.filter(line => line.is_flash_sale);
  if (saleLines.length === 0) return;
  if (!isFlashSaleOpen(world)) throw new Refusal(refuse('flash sale has ended', { error_code: 'ERRFS-0001' }));

  // One sold-out package stops the whole order, yet the answer lists the other sale packages too.
  // With stocks of 3 and 0, the first is reported as SUCCESS, the second as FAILURE, and the order
  // is refused.
  const packages = saleLines.map(line => ({
    id: line.plan_id,
    plan_name: line.plan_name,
    status: stockOf(world, line) > 0 ? 'SUCCESS' : 'FAILURE',
  }));
  if (packages.every(({ status }) => status === 'SUCCESS')) return;
  const campaigns = [{ id: flashSaleOf(world).campaignId, packages }];
  throw new Refusal(refuse('sold out', { error_code: 'ERRFS-0009', data: { campaigns } }));
}

/** The order, once nothing speaks against paying it through this channel. */
function admit(call: SignedInCall, code: ChannelCode) {
  // The order of the checks decides which reason the buyer sees when several apply, for example
  // maintenance before a sold-out sale.
  const order = payableOrder(call);
  if (!isOffered(call.account, order, code)) throw new Refusal(refuse('this method does not take this order'));
  if (bankOf(call.world).maintenance.includes(code)) {
    throw new Refusal(refuse('under maintenance', code === 'indomaret' ? { error_code: 'ERRIND001' } : {}));
  }
  checkFlashSale(call, order);
  // An amount equal to the minimum is accepted.
  if (amountDue(order) < channelOf(code).minimum) throw new Refusal(refuse('amount is below the minimum'));
  return order;
}

async function askOvo(call: SignedInCall, order: Order) {
  const { world, headers, inLanguage } = call;
  // Accepts +62, 62, 0 or no prefix, then an 8 and 7 to 11 more digits, so 08123456789 passes with
  // nine digits after the 8. A missing header counts as empty text and is refused.
  if (!/^(\+?62|0)?8\d{7,11}$/.test(headers.msisdn ?? '')) {
    return refuse(inLanguage('Nomor ini belum terdaftar di OVO.', 'This number has no OVO account.'));
  }
  const payment = startPayment(call, order, 'ovo', bankOf(world).ovoSeconds);
  // Nothing here settles the payment; the loop looks every 50 ms whether its state has changed
  // elsewhere. The list is checked too, since a payment removed while still waiting would
  // otherwise keep the loop running for good. With ref set to false, the timer does not keep the
  // process alive.
  while (paymentsOf(world).includes(payment) && payment.state === 'waiting') await sleep(50, undefined, { ref: false });

  if (payment.state === 'paid') return { status: 1, message: 'success' };
  if (payment.state === 'expired') return refuse('timeout');
  return refuse(inLanguage('Pembayaran ditolak di aplikasi OVO.', 'The payment was declined in the OVO app.'));
}

const shopeeStatuses = { waiting: null, paid: '00', cancelled: '01', expired: '02' };

export const requests: Feature['signedIn'] = {
  getPaymentUrl(call) {
    const code = findChannel(call.path.replace(/\/app$/, ''));
    const isShopeePay = code === 'shopeepay';
    // The path for ShopeePay has to end in /app and the other paths must not. Jenius is turned
    // away because it needs a cashtag, which postPaymentUrl reads from the body.
    if (!code || code === 'jenius' || isShopeePay !== call.path.endsWith('/app')) return refuse('unknown method');

    const order = admit(call, code);
    // Credit and OVO leave before the shared startPayment below. askOvo starts its own payment
    // with its own time limit, so going on from here would start a second one.
    if (code === 'pulsa') return payByCredit(call, order);
    if (code === 'ovo') return askOvo(call, order);

    const payment = startPayment(call, order, code);
    const address = checkoutAddress(call, payment);
    if (code === 'cc') return checkoutPage(call, payment);
    if (code === 'gopay') return { status: 200, content: { actions: [{ name: 'deeplink-redirect', url: address }] } };
    if (isShopeePay) return ok({ partner_app_url: address, partner_web_url: address });
    if (code === 'dana' || code === 'linkaja') return ok({ checkoutUrl: address });
    return { status: 1, message: 'success', payment_code: payment.code };
  },

  postPaymentUrl(call) {
    if (call.path !== 'jenius') return refuse('unknown method');
    const order = admit(call, 'jenius');
    // The cashtag is checked before the payment starts, so a wrong one leaves no payment behind.
    // Letters and digits are allowed, which means that a leading $ is refused, and the unknown
    // cashtag is recognised in any casing.
    const cashtag = String(call.body.cashtag ?? '');
    if (!/^[a-z0-9]+$/i.test(cashtag) || cashtag.toLowerCase() === UNKNOWN_CASHTAG) {
      return refuse('cashtag not found', { status_code: '04' });
    }
    startPayment(call, order, 'jenius');
    return ok();
  },

  leaPaymentPay(call) {
    const { account, token } = call;
    // The wallet is checked before the order, so a wallet problem is reported even when the order
    // could not be paid either.
    const refusal = call.path === 'dana' ? walletRefusal(account, token) : refuse('unknown wallet');
    if (refusal) return refusal;
    const order = admit(call, 'dana');
    if (danaOf(account).balance < amountDue(order)) return refuse('insufficient balance');
    return ok({ checkoutUrl: checkoutAddress(call, startPayment(call, order, 'dana')) });
  },

  getPaymentStatusShopeepay({ world, account, path }) {
    // A missing payment has no accountId and so fails the same comparison as one of another
    // account; both get the same answer.
    const payment = findPayment(world, path);
    if (payment?.accountId !== account.id || payment.channel !== 'shopeepay') return refuse('payment not found');
    return { status: 1, payment_status: shopeeStatuses[payment.state] };
  },
};
