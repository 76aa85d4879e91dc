import { Analytic } from '@/analytics/Analytic';
import { dynatrace } from '@/analytics/dynatrace';
import { mayHaveArrived } from '@/api/failures';
import { markSession } from '@/api/staleRequests';
import type { RequestPayload } from '@/api/types';
import { underCover } from '@/api/underCover';
import { briefly, once } from '@/components';
import { getProfile } from '@/features/account/actions';
import {
  INSIGHT,
  setInsightType,
  setRegistration,
  setTemporaryIdentity,
  type IdentityNumbers,
} from '@/store/slices/insight';
import { setProfile } from '@/store/slices/profile';
import { setOfflineNoticeStatus } from '@/store/slices/setting';
import type { Thunk } from '@/store/types';
import { HEADER_X_API_KEY, RODUZ_LEGACY } from '@/utils/constants';
import { postPrepaidRegistration, postUpdateNikNokk } from '../actions';
import { loadSimOrder } from '../insight/joinOrder';

export type Registration = IdentityNumbers & {
  isLegacy: boolean;
  /** Absent while the form has no field for it. */
  typedSerial?: string;
};

const requestFor =
  ({ nik, nokk, isLegacy, typedSerial }: Registration): Thunk<RequestPayload> =>
  async (dispatch, getState) => {
    if (isLegacy) {
      const body = { nik, nokk, service_id: getState().profile.phone };
      return { type: RODUZ_LEGACY, headers: { 'x-api-key': HEADER_X_API_KEY }, body };
    }
    const held = getState().order.detail;
    // The home page may have opened without it, or before it was paid.
    const order = held?.bss_order_id ? held : await dispatch(loadSimOrder());
    if (!order.bss_order_id) throw 'no_order_to_register';
    const { msisdn, serialNumber } = getState().activation;
    return {
      body: {
        nik,
        nokk,
        order_id: order.bss_order_id,
        serial_number: typedSerial ?? serialNumber,
        ...(msisdn && { dummy_number: msisdn }),
      },
    };
  };

/** Leaves the pending type behind, by which the dashboard follows the activation. */
export const registrationHandler =
  (registration: Registration): Thunk =>
  async dispatch => {
    const hasSessionEnded = markSession();
    const request = await dispatch(requestFor(registration));
    void Analytic.UploadKtpKk();
    void dynatrace.userRegistrationSendData();
    dispatch(setOfflineNoticeStatus(false));
    let isUnanswered = false;
    try {
      await dispatch(postPrepaidRegistration(request));
      void dynatrace.userRegistrationSuccess();
    } catch (failure) {
      // The SIM drops off the network as it is activated, often before the answer has come.
      if (hasSessionEnded() || !mayHaveArrived(failure)) throw failure;
      isUnanswered = true;
    }

    const { nik, nokk, isLegacy } = registration;
    if (isLegacy) dispatch(setTemporaryIdentity({ nik, nokk }));
    else dispatch(setRegistration({ isUnanswered }));
    dispatch(setInsightType(isLegacy ? INSIGHT.PENDING_ACTIVATION_RODUZ_LEGACY : INSIGHT.PENDING_ACTIVATION));
  };

export const updateNikNokkHandler = ({ nik, nokk }: IdentityNumbers): Thunk =>
  underCover(async dispatch => {
    dispatch(setOfflineNoticeStatus(false));
    await dispatch(
      once<unknown, boolean>({
        deed: 'identity-update',
        hasOwnWait: true,
        act: postUpdateNikNokk({ body: { nik, nokk } }),
        look: async dispatch => (await dispatch(getProfile())).isCompleteNikNokk,
        resultOf: (wasComplete, isComplete) => (isComplete && !wasComplete) || undefined,
      }),
    );
    // It is done, whether or not the profile can be read again.
    dispatch(setProfile({ isCompleteNikNokk: true }));
    await dispatch(briefly(getProfile()));
  });
