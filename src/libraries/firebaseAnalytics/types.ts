export type FirebasePurchase = {
  affiliation: string;
  currency: string;
  value: number;
  shipping?: number;
  transaction_id: string;
  items: { item_id: string; item_name?: string; item_variant?: string; price: number; quantity: number }[];
};

export interface FirebaseAnalytics {
  logEvent(name: string, params: Record<string, unknown>): unknown;
  logScreenView(name: string): unknown;
  logAppOpen(): unknown;
  logLogin(method: string): unknown;
  logSignUp(method: string): unknown;
  logPurchase(purchase: FirebasePurchase): unknown;
  setUserId(id: string): unknown;
  setUserProperty(name: string, value: string): unknown;
  setUserProperties(properties: Record<string, string>): unknown;
  /** Drops the user id and these properties, which the service would otherwise keep across starts. */
  clearUser(properties: string[]): unknown;
}

export type ConnectFirebaseAnalytics = (serviceFile: string) => FirebaseAnalytics | undefined;
