/*
 * Reports how the network monitoring page is opened, left and switched, with the state of its
 * toggle where a row needs it.
 */
import { eitherEvent, event, eventsBuilding } from './rows';

/**
 * A call without an argument counts as 'Off', since undefined is falsy.
 */
const withToggle = eventsBuilding((isOn?: boolean) => ({ toggle: isOn ? 'On' : 'Off' }));

export const analyticNetworkMonitoring = {
  onLoadNmPage: event('pantauJaringan_ScreenView', 'Pantau Jaringan'),
  onCloseNmPage: withToggle('back_pantauJaringan_click', 'Pantau Jaringan'),
  toggleNmAccess: eitherEvent('beriAksesOn_pantauJaringan', 'beriAksesOff_pantauJaringan', 'Pantau Jaringan'),
  onOpenTncNmPage: withToggle('SK_pantauJaringan_click', 'Pantau Jaringan'),
};
