import { API } from '@/api/API';
import { underCover } from '@/api/underCover';
import { isUnsettled, once } from '@/components';
import { CONST } from '@/config/CONST';
import { getProfile } from '@/features/account/actions';
import { getEnrichmentData, type EnrichmentData } from '@/features/auth/publicAddress';
import { AppRouteReset } from '@/navigation/reference';
import type { PopupRequest } from '@/store/slices/popup';
import { setOfflineNoticeStatus } from '@/store/slices/setting';
import type { Thunk } from '@/store/types';
import { ACC_UNSUBSCRIBE } from '@/utils/constants';
import { isWifi } from '@/utils/networkInfo';
import { lowercaseObject } from '@/utils/records';
import { postPrepaidUnRegistration } from './actions';

/** The clock of the waiting page runs as long as the request may. */
export const PATIENCE = 300_000;

export const ON_WIFI = 'on_wifi';
export const SIM_NOT_DETECTED = 'sim_not_detected';

function numberIn(answer: EnrichmentData) {
  const seen = lowercaseObject(answer);
  const msisdn = seen['x-msisdn'] || seen.msisdn;
  if (!msisdn) throw SIM_NOT_DETECTED;
  return msisdn;
}

export const checkGuideNetwork = (): Thunk => async dispatch => {
  numberIn(await dispatch(underCover(getEnrichmentData())));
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

const openConfirmation = () => AppRouteReset({ index: 0, routes: [{ name: 'REREVECONFIRMATION' }] });

const isUnsubscribed = (): Thunk<boolean> => async dispatch =>
  (await dispatch(getProfile())).accountStatus === ACC_UNSUBSCRIBE;

/** Opens the confirmation for a line that is gone, and answers whether it is. Rejects when nobody can tell. */
export const confirmIfGone = (): Thunk<boolean> => async dispatch => {
  const isGone = await dispatch(isUnsubscribed());
  if (isGone) openConfirmation();
  return isGone;
};

const UNREGISTRATION = 'unregistration';

/** The last try got no answer, and nobody could tell yet what came of it. */
export const isUnregistrationOpen = isUnsettled(UNREGISTRATION);

/** Opens the confirmation wherever the user is by then: the line is gone. */
export const unregister =
  (body: { nik: string; reason: string }, msisdn: string, waysOut?: PopupRequest): Thunk =>
  async dispatch => {
    dispatch(setOfflineNoticeStatus(false));
    await dispatch(
      once({
        deed: UNREGISTRATION,
        hasOwnWait: true,
        waysOut,
        async act(dispatch) {
          await dispatch(postPrepaidUnRegistration({ body, headers: { 'X-Msisdn': msisdn }, timeout: PATIENCE }));
          return true;
        },
        look: isUnsubscribed(),
        resultOf: (_, isGone) => isGone || undefined,
      }),
    );
    openConfirmation();
  };
