import { isRecord } from '@/api/answers';
import { isUnsettled, offeringRetry, once, showPopup, UNSETTLED } from '@/components';
import { clearPopUp } from '@/store/slices/popup';
import type { Thunk } from '@/store/types';
import { STATUS_TICKET_IN_REVIEW } from '@/utils/constants';
import { requireSimRequestStatus, submitTicketSimCard } from '../actions';
import { openOverProfile } from '../navigation';

const PAUSE_BEFORE_FAILURE = 2000;

const TICKET = 'sim-ticket';

/** The documents and their code are with the server, and so may be their ticket. */
export const isTicketOpen = isUnsettled(TICKET);

const look = { variant: 2, imageStyle: { width: 72, height: 72 } };

function refusalPopup(failure: unknown, retry: () => unknown) {
  switch (isRecord(failure) && failure.error_code) {
    case 'CSERR004':
      return showPopup({
        ...look,
        withIconClose: true,
        type: 'ktp-error',
        title: 'popup.title.failedUploadDocument',
        desc: 'popup.desc.failedUploadDocument',
        leftButtonTitle: 'popup.ctaFailed',
        onPressLeft: retry,
      });
    case 'CSERR005':
      return showPopup({
        ...look,
        withIconClose: true,
        title: 'popup.title.failedUploadDocumentMaxAttempt',
        desc: 'popup.desc.failedUploadDocumentMaxAttempt',
        leftButtonTitle: 'popup.button.tryAgain3',
      });
    default:
      return showPopup({ ...offeringRetry(retry), cause: 'documents of a SIM request', failure });
  }
}

// The back key closes it too, and by now another screen's popup may stand in its place.
const endWaiting = (): Thunk => async (dispatch, getState) => {
  if (getState().popup.type === 'loading') dispatch(clearPopUp());
};

/** Follows an accepted code, and needs no new one for another try. Run it with `send`. */
export const fileTicket =
  (retry: () => unknown): Thunk =>
  async (dispatch, _, visit) => {
    dispatch(
      showPopup({
        ...look,
        type: 'loading',
        title: 'popup.title.uploadDocument',
        desc: 'popup.desc.uploadDocument',
        isHideLeftButton: true,
      }),
    );
    try {
      await dispatch(
        once<unknown, number>({
          deed: TICKET,
          hasOwnWait: true,
          waysOut: offeringRetry(retry),
          act: submitTicketSimCard(),
          look: requireSimRequestStatus(),
          resultOf: (__, status) => (status === STATUS_TICKET_IN_REVIEW ? status : undefined),
        }),
      );
    } catch (failure) {
      if (failure === UNSETTLED) return;
      await new Promise(resolve => setTimeout(resolve, PAUSE_BEFORE_FAILURE));
      await dispatch(endWaiting());
      return void dispatch(refusalPopup(failure, retry));
    }
    await dispatch(endWaiting());
    if (visit.isHere()) openOverProfile('SUCCESSVALIDATIONOTP');
  };
