import { Analytic } from '@/analytics/Analytic';
import { AppGetCurrentPage, AppRouteNavigate, AppRoutePush } from '@/navigation/reference';
import type { OpenRoute } from '@/navigation/routes';
import { store } from '@/store/store';
import { BROKEN_SIM } from '@/utils/constants';
import { checkEmail } from '../entry';

export async function startRequest() {
  Analytic.onClickBrokenSimCard();
  if (await store.dispatch(checkEmail())) AppRouteNavigate('REQUESTDOCUMENT', { typeRequest: BROKEN_SIM });
}

/** A form that is open beneath is about another order. The second tap of a double tap opens nothing. */
const openForm: OpenRoute = (name, ...params) => {
  if (AppGetCurrentPage() === 'STATUSREQUEST') AppRoutePush(name, ...params);
};

export function choosePickup() {
  Analytic.onClickEnterAddressValidationSuccess();
  Analytic.onClickPickupSimCard();
  openForm('PICKUP', { requestNewSIM: true });
}

export function chooseDelivery() {
  Analytic.onClickEnterAddressValidationSuccess();
  Analytic.onClickDeliverySimCard();
  openForm('DELIVERYSIM', { isReqSimActiveUser: true });
}

export function trackCard() {
  Analytic.onClickWaitingSimCardTrackCSC();
  AppRouteNavigate('TRACKSIMCARD', { isReqSimActiveUser: true });
}

export function activateCard() {
  Analytic.onClickWaitingSimCardConfirmCSC();
  AppRouteNavigate('REACTIVATION');
}
