import { Analytic } from '@/analytics/Analytic';
import { AppRouteNavigate } from '@/navigation/reference';
import { BROKEN_SIM } from '@/utils/constants';

export function startRequest() {
  Analytic.onClickBrokenSimCard();
  AppRouteNavigate('REQUESTDOCUMENT', { typeRequest: BROKEN_SIM });
}

export function choosePickup() {
  Analytic.onClickEnterAddressValidationSuccess();
  Analytic.onClickPickupSimCard();
  AppRouteNavigate('PICKUP', { requestNewSIM: true });
}

export function chooseDelivery() {
  Analytic.onClickEnterAddressValidationSuccess();
  Analytic.onClickDeliverySimCard();
  AppRouteNavigate('DELIVERYSIM', { isReqSimActiveUser: true });
}

export function trackCard() {
  Analytic.onClickWaitingSimCardTrackCSC();
  AppRouteNavigate('TRACKSIMCARD', { isReqSimActiveUser: true });
}

export function activateCard() {
  Analytic.onClickWaitingSimCardConfirmCSC();
  AppRouteNavigate('REACTIVATION');
}
