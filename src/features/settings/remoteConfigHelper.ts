import { remoteValues } from './remoteValues';

const CACHE_SECONDS = 60;

const defaults = {
  /** "variant_B" groups the payment methods. */
  payment_list: 'variant_A',
  /** "variant_B" leaves the add-on step out of the join journey. */
  roduz_process: 'variant_A',
  /** "new_checkout" sends renewals to the checkout page. */
  vodazo_checkout: 'payment_list',
};

export async function fetchAndActivateConfig() {
  try {
    await remoteValues()?.refresh(CACHE_SECONDS);
  } catch (error) {
    console.log('[fetchAndActivateConfig] error', error);
  }
}

export const getValueConfig = (key: keyof typeof defaults) => remoteValues()?.read(key) ?? defaults[key];
