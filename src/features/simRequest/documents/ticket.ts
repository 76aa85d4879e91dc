import { isRecord } from '@/api/answers';
import { showFailure, showPopup } from '@/components';
import { clearPopUp } from '@/store/slices/popup';
import type { Thunk } from '@/store/types';
import { submitTicketSimCard } from '../actions';
import { openOverProfile } from '../navigation';

const PAUSE_BEFORE_FAILURE = 2000;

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
      return showFailure('documents of a SIM request', failure);
  }
}

// The back key closes it too, and by now another screen's popup may stand in its place.
const endWaiting = (): Thunk => async (dispatch, getState) => {
  if (getState().popup.type === 'loading') dispatch(clearPopUp());
};

/** Follows an accepted code. Run it with `send`. */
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
      await dispatch(submitTicketSimCard());
    } catch (failure) {
      await new Promise(resolve => setTimeout(resolve, PAUSE_BEFORE_FAILURE));
      await dispatch(endWaiting());
      return void dispatch(refusalPopup(failure, retry));
    }
    await dispatch(endWaiting());
    if (visit.isHere()) openOverProfile('SUCCESSVALIDATIONOTP');
  };
