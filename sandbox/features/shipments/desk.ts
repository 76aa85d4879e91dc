/*
 * Draws a card for each shipment still under way and turns the buttons on it into steps of the
 * journey. The cards and the POST handler find shipments through the same list of paid orders with
 * a courier, so the order id in a card's address can be looked up again.
 */
import { html, nameOf, redirect, type Feature, type World } from '../../kit';
import { courierOf } from '../orders/shipping';
import { row } from '../payments/look';
import { isUnderWay, journeyOf, moveOn, sendBack, shippedOrders } from './parcels';
import { parcelStages, riderStages } from './stages';

const allShipped = (world: World) =>
  world.accounts.all.flatMap(account => shippedOrders(account).map(order => ({ account, order })));

export const shipmentCards = (world: World) =>
  allShipped(world).flatMap(({ account, order }) => {
    const journey = journeyOf(account, order);
    if (!isUnderWay(journey)) return [];
    // The stage is the index of the latest time reached: three times mean stage 2.
    const stage = journey.reachedAt.length - 1;
    const isInstant = courierOf(order) === 'gosend';
    return html`<form class="card" method="post" action="/desk/shipments/${order.orderId}">
      <p class="soft">${isInstant ? 'GoSend' : 'JNE'} · ${nameOf(account)}</p>
      <h2>${isInstant ? riderStages[stage] : parcelStages[stage][1]}</h2>
      ${row('Order', order.orderId)} ${row('Waybill', order.shipping?.air_way_bills)}
      <button name="deed" value="move">Move on</button>
      ${isInstant ? html`<button name="deed" value="return" class="quiet">Send back</button>` : ''}
    </form>`;
  });

export const shipmentDesk: Feature['pages'] = {
  'POST /desk/shipments/:order'({ world, params, body }) {
    const found = allShipped(world).find(({ order }) => order.orderId === params.order);
    // A deed other than 'return' moves the shipment on. An unknown order changes nothing and still
    // leads back to the desk.
    if (found) (body.deed === 'return' ? sendBack : moveOn)(found.account, found.order);
    return redirect('/desk');
  },
};
