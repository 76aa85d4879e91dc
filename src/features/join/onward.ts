import { keepDraftOf } from '@/features/payment/keepDraft';
import type { Recreation, SubmitOrder } from '@/features/payment/routeParams';
import { getValueConfig } from '@/features/settings/remoteConfigHelper';
import { CONST } from '@/config/CONST';
import { AppRouteNavigate } from '@/navigation/reference';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { isAllowToOpenReferral } from '@/utils/orderStatus';

/** The order exists, and the page that shows it has lent its way of making it anew. */
export type EditParams = { isEdit?: boolean; submitOrder?: SubmitOrder };

export const editParamsOf = (params?: EditParams) => ({
  isEdit: params?.isEdit ?? false,
  submitOrder: params?.submitOrder,
});

export const isGuest = ({ id }: { id: string | number }) => Number(id) === 0;

export function leaveShop() {
  const { profile } = store.getState();
  if (isGuest(profile)) AppRouteNavigate('AUTHMENU', { isSelectBundle: true });
  else if (isAllowToOpenReferral(profile)) AppRouteNavigate('CHOOSENUMBER');
  else AppRouteNavigate('DASHBOARDIJOIN');
}

/** The step after the package. `planId` is an add-on that a link asks for. */
export function navigateABTesting(planId?: string) {
  if (CONST.isLiteVersion && getValueConfig('roduz_process') === 'variant_B') leaveShop();
  else AppRouteNavigate('CHOOSEADDON', { planId });
}

export const returnToPackages = () =>
  AppRouteNavigate('CHOOSEPACKAGE', { isSelectBundle: true, isNotShowingPopupReferral: true });

/** Changes the draft and has the order made anew. */
export const changeOrder =
  (change: Thunk, submitOrder?: SubmitOrder): Thunk<Recreation | undefined> =>
  async (dispatch, getState) => {
    const before = getState();
    // Not awaited: the re-creation has to be running before the page that lent it comes back into view.
    void dispatch(change);
    const sent = getState();
    const outcome = await submitOrder?.();
    dispatch(keepDraftOf(before, outcome, sent));
    return outcome;
  };
