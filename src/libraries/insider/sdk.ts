/*
 * Types the objects that pass between the service and the SDK. `Sdk` is the way in: it hands out
 * events, products and the current user, which are then filled through their setters. A finished
 * product goes back in with the cart and purchase calls, and identifiers go to the user's `login`.
 * These types vanish at run time, so a signature that differs from the package goes unnoticed by
 * the compiler.
 */
import type { InsiderChannel, InsiderNotification } from './types';

// The package ships without types; these are the members that the app calls.

interface SdkEvent {
  addParameterWithString(key: string, value: string): void;
  addParameterWithDouble(key: string, value: number): void;
  build(): void;
}

interface SdkProduct {
  setCustomAttributeWithString(key: string, value: string): void;
  setShippingCost(cost: number): void;
  setVoucherName(name: string): void;
}

/**
 * Exported because the service constructs it with `new`; events, products and the user come from
 * methods of `Sdk`.
 */
export interface SdkIdentifiers {
  addUserID(id: string): void;
  addEmail(email: string): void;
  addPhoneNumber(phone: string): void;
  addCustomIdentifier(key: string, value: string): void;
}

/**
 * The opt-in methods follow from the channel names: 'Push' gives `setPushOptin`. A new channel
 * gets its method here by itself.
 */
interface SdkUser extends Record<`set${InsiderChannel}Optin`, (isOn: boolean) => void> {
  setName(name: string): void;
  setCustomAttributeWithString(key: string, value: string): void;
  setCustomAttributeWithBoolean(key: string, value: boolean): void;
  setCustomAttributeWithDate(key: string, value: Date): void;
  login(identifiers: SdkIdentifiers): void;
  logout(): void;
}

export interface Sdk {
  init(partnerName: string, appGroup: string, callback: (type: number, data: InsiderNotification) => void): void;
  setGDPRConsent(isGiven: boolean): void;
  registerWithQuietPermission(isQuiet: boolean): void;
  enableIDFACollection(isOn: boolean): void;
  startTrackingGeofence(): void;
  handleNotification(data: object): void;
  tagEvent(name: string): SdkEvent;
  getCurrentUser(): SdkUser;
  createNewProduct(
    id: string,
    name: string,
    taxonomy: string[],
    image: string,
    price: number,
    currency: string,
  ): SdkProduct;
  itemAddedToCart(product: SdkProduct): void;
  itemRemovedFromCart(productId: string): void;
  cartCleared(): void;
  itemPurchased(saleId: string, product: SdkProduct): void;
  visitCartPage(products: SdkProduct[]): void;
  visitHomePage(): void;
  visitListingPage(taxonomy: string[]): void;
}
