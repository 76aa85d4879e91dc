import { createSlice, inPayload } from '../createSlice';
import type { OpenRecord } from '../shapes';

type AutorenewalCall = 'packages' | 'toppings' | 'subscriptions' | 'unsubscribe';

/** What an order needs of a package or a topping. */
export type AutorenewalProduct = { title?: string; desc?: string; campaignId?: string | number };

type AutorenewalState = {
  loading: Record<AutorenewalCall, boolean>;
  packages: Record<string, AutorenewalProduct>;
  toppings: Record<string, AutorenewalProduct>;
  subscriptions: Record<string, OpenRecord>;
  activeToppings: OpenRecord[];
  toppingCategories: Record<string, OpenRecord>;
  availableToppingCategories: Record<string, OpenRecord>;
};

const initial: AutorenewalState = {
  loading: { packages: false, toppings: false, subscriptions: false, unsubscribe: false },
  packages: {},
  toppings: {},
  subscriptions: {},
  activeToppings: [],
  toppingCategories: {},
  availableToppingCategories: {},
};

const slice = createSlice(initial, { onLogout: 'keep', personal: 'all' });
export default slice;

// These take finished maps: building them needs the clock, the language and the theme, which a reducer must not read.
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
export const setAutorenewalLoading = inPayload(slice.setKeyed('SET_AUTORENEWAL_LOADING', 'loading'));
export const clearAutorenewal = slice.reset('CLEAR_AUTORENEWAL');
