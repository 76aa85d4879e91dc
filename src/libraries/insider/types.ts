/**
 * Describes the Insider service without any SDK type, so that the phone and the browser can each
 * implement it. `ConnectInsider` turns the settings into an `InsiderService`, whose methods take
 * products and identifiers as plain objects.
 */
export interface InsiderProduct {
  id: string;
  name: string;
  taxonomy: string[];
  image: string;
  price: number;
  currency: string;
  journeyType?: string;
  shippingCost?: number;
  voucherName?: string;
}

/**
 * Only the device id is required; a login may lack the other three.
 */
export interface InsiderIdentifiers {
  deviceId: string;
  userId?: string;
  email?: string;
  phone?: string;
}

/**
 * The spelling counts, since each name becomes part of an SDK method's name, such as
 * `setWhatsappOptin`.
 */
export type InsiderChannel = 'Push' | 'Email' | 'Whatsapp' | 'Location';

export type InsiderNotification = Record<string, unknown>;

export interface InsiderService {
  start(onNotificationOpen: (notification: InsiderNotification) => void): void;
  handleNotification(data: object): void;
  tagEvent(name: string, params: Record<string, string | number>): void;
  setName(name: string): void;
  setAttribute(key: string, value: string | boolean | Date): void;
  optIn(channel: InsiderChannel): void;
  login(identifiers: InsiderIdentifiers): void;
  logout(): void;
  itemAddedToCart(product: InsiderProduct): void;
  itemRemovedFromCart(productId: string): void;
  cartCleared(): void;
  itemPurchased(saleId: string, product: InsiderProduct): void;
  visitCartPage(products: InsiderProduct[]): void;
  visitHomePage(): void;
  visitListingPage(taxonomy: string[]): void;
}

/**
 * Callers must allow for undefined, the phone's answer to an empty partner name.
 */
export type ConnectInsider = (settings: { partnerName: string; appGroup: string }) => InsiderService | undefined;
