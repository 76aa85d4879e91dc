import { API } from '@/api/API';
import { CONST } from '@/config/CONST';
import { getEnrichmentData, type EnrichmentData } from '@/features/activation/actions';
import { AppRouteReset } from '@/navigation/reference';
import { setLoading } from '@/store/slices/modal';
import { setOfflineNoticeStatus } from '@/store/slices/setting';
import type { Thunk } from '@/store/types';
import { NETWORK_ERROR } from '@/utils/constants';
import { isWifi } from '@/utils/networkInfo';
import { lowercaseObject } from '@/utils/records';
import { postPrepaidUnRegistration } from './actions';

export const ON_WIFI = 'on_wifi';
export const SIM_NOT_DETECTED = 'sim_not_detected';

function numberIn(answer: EnrichmentData) {
  const seen = lowercaseObject(answer);
  const msisdn = seen['x-msisdn'] || seen.msisdn;
  if (!msisdn) throw SIM_NOT_DETECTED;
  return msisdn;
}

export const checkGuideNetwork = (): Thunk => async dispatch => {
  dispatch(setLoading(true));
  numberIn(await dispatch(getEnrichmentData()));
};

/** Resolves with the number of the SIM in the phone. Rejects with `ON_WIFI` or `SIM_NOT_DETECTED`. */
export const validateKelvoNetwork = (): Thunk<string> => async (dispatch, getState) => {
  if (await isWifi()) throw ON_WIFI;
  // A development build has no operator's network.
  if (CONST.activeConfig === 'dev') return getState().profile.phone;
  try {
    return numberIn(await dispatch(() => API.getEnrichment<EnrichmentData>()));
  } catch {
    throw SIM_NOT_DETECTED;
  }
};

/** Opens the confirmation wherever the user is by then: the line is gone. */
export const unregister =
  (body: { nik: string; reason: string }, msisdn: string): Thunk =>
  async dispatch => {
    dispatch(setOfflineNoticeStatus(false));
    try {
      await dispatch(postPrepaidUnRegistration({ body, headers: { 'X-Msisdn': msisdn } }));
    } catch (failure) {
      // The SIM drops off the network as it is unregistered, often before the answer has come.
      if (failure !== NETWORK_ERROR) throw failure;
    }
    AppRouteReset({ index: 0, routes: [{ name: 'REREVECONFIRMATION' }] });
  };
