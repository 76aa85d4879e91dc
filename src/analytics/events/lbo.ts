/*
 * Declares the LBO events for the rOduz, vOdazo and Updates screens, whose payloads are built
 * around a timestamp. One function, stamp, makes the payload, and four factories wrap it for the
 * different arguments handlers take: none, a map value, a package or a topping. Each table row
 * then binds an event name and a screen to one of those factories. The coming-soon event stands
 * apart and calls send directly.
 */
import { inProduction } from '../guards';
import type { Fields, Params } from '../params';
import { timeFirstStamp } from '../stamps';
import { eventsBuilding, send } from './rows';

/**
 * The timestamp comes first so that one supplied in params would win. Without params the payload
 * is the timestamp alone.
 */
const stamp = (params?: Params) => ({ timestamp: timeFirstStamp(), ...params });

/**
 * Wrapping stamp in a function without parameters keeps caller data out of these events; passing
 * stamp itself would expose its params argument.
 */
const stamped = eventsBuilding(() => stamp());
/**
 * Handlers take the bare map value, not an object, and it is placed under the key map even when
 * null or undefined.
 */
const inCity = eventsBuilding((map?: string | null) => stamp({ map }));
const ofPackage = eventsBuilding((params: Fields<'map' | 'package_id' | 'package_name'>) => stamp(params));
const ofTopping = eventsBuilding((params: Fields<'map' | 'topping_id' | 'topping_name'>) => stamp(params));

/**
 * Some names repeat on purpose of screen or handler: vOdazo_LBO_active is sent from both the
 * package and the topping screen, and vOdazo_chooseTopping_LBO belongs to two handlers on one
 * screen. onLboComingSoon receives its screen at press time, which the factories, with a screen
 * bound up front, don't offer.
 */
export const analyticLbo = {
  onLboLoadPoupRoduz: stamped('popUp_location_LBO', 'Pop Up LBO'),
  onLboLoadPoupRoduzLater: stamped('popUp_location_later_LBO', 'Pop Up LBO'),
  onLboLocationActivated: inCity('location_activated', 'Choose Package rOduz'),
  onLoadLboPackageRoduz: inCity('rOduz_choosePackage_LBO', 'Choose Package rOduz'),
  onLoadLboToppingRoduz: inCity('rOduz_chooseTopping_LBO', 'Choose Topping rOduz'),
  onLboChoosePackage: ofPackage('rOduz_choosePackage_LBOClick', 'Choose Package rOduz'),
  onLboRoduzActivate: stamped('popUp_location_active_LBO', 'Pop Up LBO'),
  onLboChooseTopping: inCity('rOduz_chooseTopping_LBOClick', 'Choose Topping rOduz'),
  onLoadLboToppingPopupRoduz: inCity('rOduz_chooseTopping_LBOPopup', 'Choose Topping rOduz LBO Popup'),
  onLboChooseToppingRoduz: ofTopping('rOduz_chooseTopping_LBOadd', 'Choose Topping rOduz LBO Popup'),
  onLboOffRoduz: stamped('rOduz_choosePackage_LBOoff', 'Choose Package rOduz'),
  onLboActivateRoduzPackage: stamped('popUp_location_active_LBO', 'Pop Up LBO'),
  onLboLoadPopupUpdates: stamped('updates_LBOpopup', 'Updates'),
  onLboPopupActivate: stamped('updates_LBOactivate', 'Updates'),
  onLboPopupLater: stamped('updates_LBOlater', 'Updates'),
  onLboLoadUpdate: inCity('updates_LBO_load', 'Updates'),
  onLboLoadUpdateClick: ofPackage('updates_LBOClick', 'Updates'),
  onLboLoadVodazoPackage: inCity('vOdazo_choosePackage_LBO', 'Choose Package vOdazo'),
  onLboLoadVodazoTopping: inCity('vOdazo_chooseTopping_LBO', 'Choose Topping vOdazo'),
  onLboVodazoPackageSelect: ofPackage('vOdazo_choosePackage_LBOadd', 'Choose Package vOdazo'),
  onLboLoadVodazoToppingPopup: inCity('vOdazo_chooseTopping_LBOClick', 'Choose Topping vOdazo'),
  onLboLoadVodazoToppingAdd: ofTopping('vOdazo_chooseTopping_LBOadd', 'Choose Topping vOdazo'),
  onLboNoGps: stamped('updates_LBO_off', 'Updates'),
  onLboActivateLocVodazo: stamped('updates_LBO_active', 'Updates'),
  onLboComingSoon: inProduction((screen: string, map?: string | null) =>
    send('updates_LBO_ComingSoon', screen, stamp({ map })),
  ),
  onLboLoadVodazoToppingPopupShow: inCity('vOdazo_chooseTopping_LBO', 'Choose Topping vOdazo'),
  onLboOffVodazo: stamped('vOdazo_LBO_off', 'Choose Package vOdazo'),
  onLboVodazoActivate: stamped('vOdazo_LBO_active', 'Choose Package vOdazo'),
  onLboVodazoToppingActivate: stamped('vOdazo_LBO_active', 'Choose Topping vOdazo'),
};
