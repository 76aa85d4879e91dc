/*
 * Reports dashboard tab views and card or banner presses, copying the listed fields from the
 * caller's record under the same names; a field the record lacks is sent as an empty text.
 */
import { tagged, taggedFields } from './rows';

export const insiderDashboardTabs = {
  onFocusZavez: tagged('ds_tabkplan'),
  onFocusUpdates: taggedFields('ds_tabupdates', 'credit', 'quota'),
  onFocusKtainment: taggedFields('ds_tabktainment', 'kcoin'),
  onPressUpdatesCarding: taggedFields('upt_carding_click', 'type', 'title', 'category', 'order'),
  onPressUpdatesKTCarding: taggedFields('upt_ktcarding_click', 'type', 'title', 'order'),
  onPressKTBanner: taggedFields('kt_ktbanner_click', 'type', 'title', 'category'),
};
