/*
 * Reports a flash sale order as soon as either draft field is filled.
 */
import { store } from '@/store/store';
import { isEmpty } from '@/utils/values';

export function getIsOrderFlashSale() {
  const { addonFS, bundleFS } = store.getState().order.draft;
  return !isEmpty(addonFS) || !isEmpty(bundleFS);
}
