import { Analytic } from '@/analytics/Analytic';
import { offeringSettings, showFailure, showNotice } from '@/components';
import { getAddressFromLoc } from '../address';
import { getFeatureStatus } from '@/features/settings/actions';
import { isSwitchOn } from '@/features/settings/switches';
import type { MapPoint } from '@/libraries';
import { AppGoBack } from '@/navigation/reference';
import { setAlfamartList, setIndomaretList, setPickupList } from '@/store/slices/pickup';
import type { Thunk } from '@/store/types';
import { ERR_GPS_LOC_NOT_FOUND, INDOMARET } from '@/utils/constants/orders';
import { isLocationOff, isLocationSwitchedOff } from '@/utils/location';
import { getGoogleAddress } from '@/utils/places';
import { getBoothAlfamart, getBoothIndomaret, getPickupLocation } from '../actions';
import { awaitPosition } from '../position';
import { alfamartArea, positionOf, type OutletMode } from './rules';

export type Place = ReturnType<typeof getGoogleAddress>;

const REFUSED = 'location_refused';
const SWITCHED_OFF = 'location_switched_off';
const BOOTH_RADIUS = 5;

const LOADING = { isLoading: true, isEmpty: false, isLost: false, data: [] };
const NOTHING = { isLoading: false, isEmpty: true, isLost: false, data: [] };
const LOST = { ...NOTHING, isLost: true };
const SETTERS = [setPickupList, setIndomaretList, setAlfamartList];

const locate: Thunk<MapPoint> = async dispatch => {
  try {
    return await dispatch(awaitPosition);
  } catch (failure) {
    if (isLocationSwitchedOff(failure)) throw SWITCHED_OFF;
    throw isLocationOff(failure) ? REFUSED : ERR_GPS_LOC_NOT_FOUND;
  }
};

const findPlace =
  ({ latitude, longitude }: MapPoint, onPlaceFound: (place: Place) => void): Thunk<Place | undefined> =>
  async (dispatch, getState) => {
    const language = getState().profile.languagePreference;
    const latlng = `${latitude},${longitude}`;
    const params = { latlng, result_type: 'street_address', country: language.toUpperCase(), language };
    const address = dispatch(getAddressFromLoc({ requiredType: 'postal_code', params }));
    const place = await address.then(getGoogleAddress, () => undefined);
    if (place) onPlaceFound(place);
    return place;
  };

interface Wanted {
  mode: OutletMode;
  text: string;
  position: MapPoint;
  /** Stands in when the address cannot be looked up. */
  formerPlace?: Place;
  /** Alfamart alone can be switched off, and is asked for a district. */
  switches: Promise<unknown>;
  place: Promise<Place | undefined>;
}

const loadLists =
  ({ mode, text, position, formerPlace, switches, place }: Wanted): Thunk<unknown> =>
  (dispatch, getState) => {
    const headers = { order_type: mode === 'simRequest' ? 'request_sim' : 'roduz' };
    const words = encodeURIComponent(text);
    const coordinate = `${position.latitude},${position.longitude}`;
    const isIndomaretOnly = mode === 'joinTab' && getState().profile.userGroup === INDOMARET;

    const booths = {
      ...(mode !== 'joinTab' && { radius: BOOTH_RADIUS }),
      lat: position.latitude,
      long: position.longitude,
      ...(mode === 'payAt' && { type: 'payment_outlet' }),
      ...(words && { text: words }),
    };
    const indomaret = { coordinate, ...(words && { data: words }) };
    const loadAlfamart: Thunk<unknown> = async () => {
      await switches;
      const isOn = isSwitchOn(getState().setting.featureStatus, 'PICKUP_ALFAMART');
      if (!isOn || mode === 'payAt' || isIndomaretOnly) return dispatch(setAlfamartList(NOTHING));
      const data = words || encodeURIComponent(alfamartArea((await place) ?? formerPlace));
      return dispatch(getBoothAlfamart({ headers, params: { data, coordinate } }));
    };
    return Promise.all([
      isIndomaretOnly
        ? dispatch(setPickupList(NOTHING))
        : dispatch(getPickupLocation({ path: 'booth', headers, params: booths })),
      mode === 'payAt'
        ? dispatch(setIndomaretList(NOTHING))
        : dispatch(getBoothIndomaret({ headers, params: indomaret })),
      dispatch(loadAlfamart),
    ]);
  };

interface Search {
  mode: OutletMode;
  text: string;
  formerPlace?: Place;
  onLocated: (position: MapPoint) => void;
  onPlaceFound: (place: Place) => void;
}

/** Ends when every list has answered, and never rejects. */
export const searchOutlets =
  ({ mode, text, formerPlace, onLocated, onPlaceFound }: Search): Thunk =>
  async (dispatch, _, visit) => {
    if (text) void Analytic.onSearchPickup({ query: text });
    SETTERS.forEach(setList => dispatch(setList(LOADING)));
    const switches = dispatch(getFeatureStatus());
    try {
      const position = positionOf(await dispatch(locate));
      if (!position) return SETTERS.forEach(setList => dispatch(setList(LOST)));
      onLocated(position);
      const place = dispatch(findPlace(position, onPlaceFound));
      await dispatch(loadLists({ mode, text, position, formerPlace, switches, place }));
    } catch (failure) {
      SETTERS.forEach(setList => dispatch(setList(LOST)));
      const wayOut = mode !== 'payAt' && {
        rightButtonTitle: 'popup.button.otherMethod',
        onPressRight: () => visit.isHere() && AppGoBack(),
      };
      if (failure === REFUSED) dispatch(showNotice('deniedLocation', { ...offeringSettings, ...wayOut }));
      // The app's own settings, where that button leads, cannot switch it on.
      else if (failure === SWITCHED_OFF) dispatch(showNotice('deniedLocation', wayOut || undefined));
      else if (failure === ERR_GPS_LOC_NOT_FOUND)
        dispatch(showNotice('locationNotFound', { type: 'shock', ...wayOut }));
      else dispatch(showFailure('search for outlets', failure));
    }
  };
