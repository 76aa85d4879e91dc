/*
 * Wraps the Insider SDK of the phone in a plain service object. The package is required only after
 * the check for a partner name, so without one it is not loaded here and the caller gets
 * undefined. Most calls pass straight on to the one `sdk` that all methods share; products, events
 * and identifiers are first built into the SDK's own objects. `start` initialises the SDK before
 * it sets consent and permissions.
 */
import { isAndroid } from '../platform';
import type { Sdk, SdkIdentifiers } from './sdk';
import type { ConnectInsider, InsiderProduct } from './types';

export const connectInsider: ConnectInsider = ({ partnerName, appGroup }) => {
  if (!partnerName) return undefined;
  const sdk: Sdk = require('react-native-insider').default;
  const Identifiers: new () => SdkIdentifiers = require('react-native-insider/src/InsiderIdentifier').default;
  const callbackTypes: { NOTIFICATION_OPEN: number } = require('react-native-insider/src/InsiderCallbackType').default;

  function productOf({ id, name, taxonomy, image, price, currency, ...extras }: InsiderProduct) {
    const product = sdk.createNewProduct(id, name, taxonomy, image, price, currency);
    if (extras.journeyType) product.setCustomAttributeWithString('journey_type', extras.journeyType);
    // Compared with undefined because 0 is a real cost: free shipping is still passed on.
    if (extras.shippingCost !== undefined) product.setShippingCost(extras.shippingCost);
    if (extras.voucherName) product.setVoucherName(extras.voucherName);
    return product;
  }

  return {
    start(onNotificationOpen) {
      sdk.init(partnerName, appGroup, (type, data) => {
        // Callbacks of other types are dropped, so the handler hears only of opened notifications.
        if (type === callbackTypes.NOTIFICATION_OPEN) onNotificationOpen(data);
      });
      sdk.setGDPRConsent(true);
      sdk.registerWithQuietPermission(false);
      sdk.enableIDFACollection(true);
      // On iOS it would ask for the location "always".
      if (isAndroid) sdk.startTrackingGeofence();
    },
    handleNotification: data => sdk.handleNotification(data),
    tagEvent(name, params) {
      const event = sdk.tagEvent(name);
      for (const [key, value] of Object.entries(params)) {
        // The SDK has a method for each type: 3 goes in as a double, '3' as a string.
        if (typeof value === 'number') event.addParameterWithDouble(key, value);
        else event.addParameterWithString(key, value);
      }
      // Comes last, when the event has all its parameters.
      event.build();
    },
    setName: name => sdk.getCurrentUser().setName(name),
    setAttribute(key, value) {
      const user = sdk.getCurrentUser();
      if (typeof value === 'string') user.setCustomAttributeWithString(key, value);
      else if (typeof value === 'boolean') user.setCustomAttributeWithBoolean(key, value);
      else user.setCustomAttributeWithDate(key, value);
    },
    // The channel completes the method's name: 'Email' calls `setEmailOptin(true)`.
    optIn: channel => sdk.getCurrentUser()[`set${channel}Optin`](true),
    login({ userId, email, phone, deviceId }) {
      const identifiers = new Identifiers();
      // Empty or absent identifiers are left out. The device id is added in any case, so the
      // object is never without one.
      if (userId) identifiers.addUserID(userId);
      if (email) identifiers.addEmail(email);
      if (phone) identifiers.addPhoneNumber(phone);
      identifiers.addCustomIdentifier('device_id', deviceId);
      sdk.getCurrentUser().login(identifiers);
    },
    logout: () => sdk.getCurrentUser().logout(),
    itemAddedToCart: product => sdk.itemAddedToCart(productOf(product)),
    itemRemovedFromCart: id => sdk.itemRemovedFromCart(id),
    cartCleared: () => sdk.cartCleared(),
    itemPurchased: (saleId, product) => sdk.itemPurchased(saleId, productOf(product)),
    visitCartPage: products => sdk.visitCartPage(products.map(productOf)),
    visitHomePage: () => sdk.visitHomePage(),
    visitListingPage: taxonomy => sdk.visitListingPage(taxonomy),
  };
};
