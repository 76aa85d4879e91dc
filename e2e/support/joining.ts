import type { App } from './App';
import { demoProducts } from './catalogue';
import { fillCart } from './orders';

/** Where the number choice leaves a newcomer: with an order for a package and a number, and no way of delivery. */
export async function orderWithNumber(app: App) {
  await fillCart(app, [demoProducts.monthly], { join: 'courier' });
  await app.dispatch('submitCartToDraft');
  await app.dispatch('orderNumber', { msisdn: '6285177001234', sessionId: 'session-1' });
  await app.dispatch('placeOrder', 'joinNumber');
  await app.dispatch('getOrderDetail');
}
