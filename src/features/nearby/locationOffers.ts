import { Analytic } from '@/analytics/Analytic';
import type { RequestPayload } from '@/api/types';
import { setCurrentLocation, setIsGpsEnabled, setLboLoading, setLboLost } from '@/store/slices/lbo';
import { store } from '@/store/store';
import { visitOfRequest, withVisit } from '@/store/visits';
import { checkIfLocationMocked, isLocationOff, isLocationSwitchedOff, requestGetLocation } from '@/utils/location';
import { isEmpty } from '@/utils/values';
import { getLBOCampaign, hasOffers, type LboRequest } from './lboActions';
import { toLboLists } from './lboTransformers';

export interface Search {
  /** Whether the phone may ask to switch the location on. False for a page that looks by itself, at every visit. */
  showLocationDialog?: boolean;
}

type Options = Pick<RequestPayload, 'exam' | 'type' | 'headers'> & Search;

/** The offers ask for GPS only where it is off. */
async function locateOffers(search: Search) {
  try {
    const { coords } = await requestGetLocation(search);
    await checkIfLocationMocked();
    store.dispatch(setIsGpsEnabled(true));
    store.dispatch(setCurrentLocation({ mocked: false }));
    return { lat: coords.latitude, long: coords.longitude };
  } catch (failure) {
    if (failure !== 'mocked') {
      store.dispatch(setIsGpsEnabled(!isLocationOff(failure)));
      store.dispatch(setLboLost(true));
    }
    throw failure;
  }
}

/** The position takes its time, and a failure after it is still told on the page that has asked, or not at all. */
export async function fetchOffersHere({ showLocationDialog, ...request }: Omit<LboRequest, 'body'> & Search) {
  const visit = visitOfRequest();
  store.dispatch(setLboLoading(true));
  try {
    const body = await locateOffers({ showLocationDialog });
    return await store.dispatch(withVisit(visit, getLBOCampaign({ ...request, body })));
  } finally {
    store.dispatch(setLboLoading(false));
  }
}

async function loadOffers({ exam, type = 'vodazo', headers, showLocationDialog }: Options) {
  const { data } = await fetchOffersHere({
    showLocationDialog,
    type,
    headers: { 'Api-Version': 2, ...headers },
    ...(exam && { exam }),
  });
  if (data.city && type === 'vodazo') Analytic.onLboLoadUpdate(data.city);
  return hasOffers(data) ? toLboLists(data.campaigns) : undefined;
}

function forgetPosition(mocked: boolean) {
  store.dispatch(setIsGpsEnabled(false));
  store.dispatch(setCurrentLocation({ city: null, mocked }));
}

/** Loads the offers at the user's position into the store. Rejects with whatever has failed. */
export async function lookUpOffers(options: Options = {}) {
  try {
    return await loadOffers(options);
  } catch (failure) {
    if (failure === 'mocked') forgetPosition(true);
    throw failure;
  }
}

/** The same for a page that goes on with the offers it had. Rejects with "mocked", "no_lbo" or "denied". */
export async function activateGPSLocation(options: Options = {}) {
  const hadOffers = !isEmpty(store.getState().lbo.packageList);
  try {
    return await lookUpOffers(options);
  } catch (failure) {
    if (failure === 'mocked') throw failure;
    if (!hadOffers) throw 'no_lbo';
    if (isLocationSwitchedOff(failure)) {
      forgetPosition(false);
      throw 'denied';
    }
    return undefined;
  }
}
