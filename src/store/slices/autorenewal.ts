import type { BundleItem, PackageTag, ProductId, ToppingItem } from '../catalogueRecords';
import { createSlice, inPayload } from '../createSlice';
import type { Bilingual } from '../shapes';

type ForSubscription = {
  quotaType: 'autorenewal.quotaType.forSubscription';
  /** Markup. */
  autorenewalDescription: Bilingual;
};

export type AutorenewalPackage = BundleItem & ForSubscription & { type: 'package'; image?: string };

export type AutorenewalTopping = ForSubscription &
  Pick<ToppingItem, 'id' | 'image' | 'value' | 'price' | 'order' | 'quota' | 'country' | 'validity' | 'unit'> &
  Pick<ToppingItem, 'description' | 'category'> & {
    type: 'topping';
    title: string;
    group: { id: ProductId; name: string };
    ribbons: PackageTag[];
  };

export type AutorenewalItem = AutorenewalPackage | AutorenewalTopping;

export type AutorenewalToppingCategory = {
  id: ProductId;
  title: string;
  image: string;
  /** As the server writes it; the map's key is the tidied form. */
  name: string;
  desc: string;
  userPreferences?: boolean;
  order?: number;
};

export type ActiveSubscription = {
  id: ProductId;
  bssOrderId: ProductId;
  title: string;
  price: number | string;
  paymentTitle: string;
  paymentMethod: string;
  paymentMethodImage: string;
  /** When the next period is billed, as the server wrote it. */
  expiryDate?: string | null;
  displayData: string;
  displayValidity: string;
  icon: 'kv-data' | 'kv-topping';
};

type AutorenewalState = {
  packages: Record<string, AutorenewalPackage>;
  toppings: Record<string, AutorenewalTopping>;
  subscriptions: Record<string, ActiveSubscription>;
  /** The open category's toppings. The sheet shows while there are any. */
  activeToppings: AutorenewalTopping[];
  toppingCategories: Record<string, AutorenewalToppingCategory>;
  availableToppingCategories: Record<string, AutorenewalToppingCategory>;
};

const initial: AutorenewalState = {
  packages: {},
  toppings: {},
  subscriptions: {},
  activeToppings: [],
  toppingCategories: {},
  availableToppingCategories: {},
};

const slice = createSlice(initial, { onLogout: 'keep', personal: 'all' });
export default slice;

// These take finished maps: building them needs the theme, which a reducer must not read.
export const setAutorenewalPackages = inPayload(slice.set('SET_AUTORENEWAL_PACKAGES', 'packages'));
export const setAutorenewalToppings = inPayload(slice.set('SET_AUTORENEWAL_TOPPINGS', 'toppings'));
export const setAutorenewalToppingCategories = inPayload(
  slice.set('SET_AUTORENEWAL_TOPPING_CATEGORIES', 'toppingCategories'),
);
export const setAutorenewalActiveSubscriptions = inPayload(
  slice.set('SET_AUTORENEWAL_ACTIVE_SUBSCRIPTIONS', 'subscriptions'),
);

export const setAutorenewalAvailabelToppingCategories = inPayload(
  slice.set('SET_AUTORENWAL_AVAILABLE_TOPPING_CATEGORIES', 'availableToppingCategories'),
);
export const setAutorenewalActiveToppings = inPayload(slice.set('SET_AUTORENEWAL_ACTIVE_TOPPINGS', 'activeToppings'));
export const clearAutorenewal = slice.reset('CLEAR_AUTORENEWAL');
