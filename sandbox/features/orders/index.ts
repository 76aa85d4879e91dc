/*
 * Answers the order requests of signed-in users, from creating an order to reserving its goods and
 * changing its payment method. Handlers that work on an existing order mostly find it through
 * namedOrder, which throws a Refusal if the caller has no such order, and then change it in place.
 * Looking orders up also expires those whose time has run out.
 */
import { ok, refuse, type Feature, type SignedInCall } from '../../kit';
import { stockOf } from '../catalogue/products';
import { bankOf, startPayment } from '../payments/bank';
import { findChannel } from '../payments/channels';
import { simRequestOf, Status } from '../simRequest/state';
import { createOrder, createSimRequest } from './creating';
import { askedDetail, notifiedDetail } from './detail';
import { seedOrder } from './seeded';
import { allOrders, isUnpaid, namedOrder, type Order } from './state';
import { removeVoucher } from './vouchers';

/**
 * Claims one variant for the caller's unpaid order; both the variant and its merchandise id must
 * match the line.
 */
function reserveGoods(call: SignedInCall) {
  const { world, body } = call;
  const order = namedOrder(call);
  const lineOf = ({ items }: Order) => items.find(item => item.variant_id === String(body.variant_id));
  const line = lineOf(order);
  if (!line || !isUnpaid(order) || line.merchandise?.merchandise_id !== String(body.merchandise_id)) {
    return refuse('the order holds no such goods');
  }
  // Failed orders still hold their goods, while paid and expired ones do not. The caller's other
  // orders are left out, and an order counts once however many lines it has.
  const heldByOthers = allOrders(world).filter(
    other => other.account !== call.account && other.order.isReserved && isUnpaid(other.order) && lineOf(other.order),
  );
  // With a stock of 2, one other holder leaves room (2 > 1) but two do not. A refusal also clears
  // a reservation that the order had before.
  order.isReserved = stockOf(world, line) > heldByOthers.length;
  return order.isReserved ? ok(body) : refuse('out of stock');
}

export const orders: Feature = {
  signedIn: {
    createOrder,
    postCreateOrderPickup: call => (call.body.store_code ? createOrder(call) : refuse('store_code is missing')),
    createOrderNewSIM: createSimRequest,
    createOrderNewSIMPickUp: createSimRequest,
    // Also the pickup of an active user, which shares its route.
    createOrderNewSIMActiveUser: call =>
      simRequestOf(call.account).status === Status.approved ? createSimRequest(call) : refuse('no approved request'),
    // The seeding must come first, or a demo newcomer's first visit would find no order.
    getOrderDetail(call) {
      seedOrder(call.world, call.account);
      return askedDetail(call);
    },
    notifPendingTrxDetail: call => notifiedDetail(call, call.query.transaction_id),
    postReserveStockNonTelco: reserveGoods,
    voucherRemove: removeVoucher,

    // Only a pending order can change its method. Asking for "minimarket" starts an Indomaret
    // payment at once; any other type just marks the order as changed and leaves the running
    // payment alone.
    changePaymentMethod(call) {
      const order = namedOrder(call);
      if (order.state !== 'pending') return refuse('the order is not pending');
      // Indomaret has to hand out the new code, or to call off the old one.
      const methods = [call.body.payment_type, order.payments.at(-1)?.payment_type];
      // findChannel turns "minimarket" into "indomaret", so both names count. A missing type
      // becomes the text "undefined", which matches no channel.
      const needsIndomaret = methods.some(method => findChannel(String(method)) === 'indomaret');
      if (needsIndomaret && bankOf(call.world).maintenance.includes('indomaret')) {
        return refuse('under maintenance', { error_code: 'ERRIND001' });
      }
      if (call.body.payment_type === 'minimarket') startPayment(call, order, 'indomaret');
      order.isPaymentChanged = true;
      return ok();
    },

    getOrderAdjustEvent(call) {
      namedOrder(call).record.is_adjust_event = 1;
      return ok();
    },
  },
};
