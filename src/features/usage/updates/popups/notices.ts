import { Analytic } from '@/analytics/Analytic';
import { isClosedFor, maintenanceNotice, maintenancePopupOf } from '@/features/settings/partialMaintenance';
import type { AppDispatch, RootState } from '@/store/types';

/** Answers whether the shop is closed, and the user has been told. */
export function showShopMaintenance(dispatch: AppDispatch, state: RootState, onPress: () => void) {
  const notice = isClosedFor('buying', state) && maintenanceNotice(state);
  if (!notice) return false;
  void Analytic.onLoadMaintenanceLoad();
  dispatch(maintenancePopupOf(notice, state.profile.languagePreference, onPress));
  return true;
}
