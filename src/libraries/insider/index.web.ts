/*
 * Takes the place of the Insider service in a browser: calls become entries of the 'insider'
 * recorder, with a kind and, where there are any, a name and details. The settings are ignored, so
 * a service comes back even without a partner name.
 */
import { recorderOf, serviceCallbacks } from '../reportRecorder';
import type { ConnectInsider } from './types';

const record = recorderOf('insider');

export const connectInsider: ConnectInsider = () => ({
  start(onNotificationOpen) {
    record('start');
    // Kept on a shared object, so that code elsewhere can report an opened notification. A second
    // start replaces the handler.
    serviceCallbacks.onInsiderNotificationOpen = onNotificationOpen;
  },
  handleNotification: data => record('notification', undefined, data),
  tagEvent: (name, params) => record('event', name, params),
  setName: value => record('attribute', 'name', { value }),
  setAttribute: (key, value) => record('attribute', key, { value }),
  optIn: channel => record('optIn', channel),
  // Without a `userId` the entry has no name, but its details still hold the device id.
  login: identifiers => record('user', identifiers.userId, identifiers),
  logout: () => record('logout'),
  itemAddedToCart: product => record('addToCart', product.id, product),
  itemRemovedFromCart: id => record('removeFromCart', id),
  cartCleared: () => record('clearCart'),
  itemPurchased: (saleId, product) => record('purchase', saleId, product),
  visitCartPage: products => record('visit', 'cart', { products }),
  visitHomePage: () => record('visit', 'home'),
  visitListingPage: taxonomy => record('visit', 'listing', { taxonomy }),
});
