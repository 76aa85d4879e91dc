import { Analytic } from '@/analytics/Analytic';
import { isRecord } from '@/api/answers';
import { mayHaveArrived } from '@/api/failures';
import { aside, showPopup } from '@/components';
import { toggleLiveChat } from '@/features/chat/liveChatActions';
import { isGrantedStatus } from '@/features/orders/simRequestStatus';
import { inFours } from '@/features/receipts/shownNumbers';
import { doNothing } from '@/store/shapes';
import { setIsShowPopupSuspendReqSim } from '@/store/slices/setting';
import { setStatusRequestNewSim } from '@/store/slices/simcard';
import type { Thunk } from '@/store/types';
import { STATUS_TICKET_NOT_CREATED } from '@/utils/constants';
import { postReactivationNewSim, readSimRequest } from '../actions';
import { openOverProfile } from '../navigation';

export const SERIAL_LENGTH = 16;

export const askToConfirmSerial = (serial: string, onConfirm: () => void) =>
  showPopup({
    variant: 2,
    type: 'imgErrorSIM',
    aboveTitle: 'requestSimCard.popup.invalidSerialNumber.aboveTitle',
    title: inFours(serial),
    titleTranslate: false,
    titleStyle: { marginTop: 8 },
    desc: 'requestSimCard.popup.invalidSerialNumber.desc',
    imageStyle: { width: '100%' },
    leftButtonTitle: 'requestSimCard.activeUser.btnContinue',
    rightButtonTitle: 'editProfile.photo.confirmation.checkAgain',
    onPressLeft: onConfirm,
    onPressRight: () => Analytic.onClickPopUpErrorCSC(),
  });

const fieldOf = (value: unknown, name: string) => (isRecord(value) ? value[name] : undefined);

function refusalPopup(failure: unknown) {
  const isInvalid = ['data', 'Response', 'result_code'].reduce(fieldOf, failure) === '0007';
  return showPopup({
    cause: 'reactivating a number',
    failure,
    variant: 2,
    ...(isInvalid && {
      title: 'requestSimCard.popup.invalidSerialNumber.title',
      desc: 'requestSimCard.popup.invalidSerialNumber.desc',
    }),
    leftButtonTitle: 'button.tryAgain',
    onPressLeft: () => Analytic.onClickPopUpErrorCSC(),
  });
}

/** "unknown": no answer came, and the server may have taken the card all the same. */
export const reactivate =
  (serial: string): Thunk<'accepted' | 'refused' | 'unknown'> =>
  async dispatch => {
    const body = { serial_number: serial };
    Analytic.onClickConfirmAndActivationConfirm(body);
    try {
      await dispatch(postReactivationNewSim({ body, isShowDefaultErrorPopup: false }));
    } catch (failure) {
      if (mayHaveArrived(failure)) return 'unknown';
      Analytic.onLoadPopUpErrorCSC();
      dispatch(refusalPopup(failure));
      return 'refused';
    }
    // The line often drops as the cards change over, and the old status would keep the account suspended.
    dispatch(setStatusRequestNewSim({ status: STATUS_TICKET_NOT_CREATED, data: null }));
    void dispatch(aside(readSimRequest()));
    dispatch(setIsShowPopupSuspendReqSim(false));
    Analytic.onLoadActivationProcessCSC();
    return 'accepted';
  };

/** `undefined` when the server will not say. */
export const checkIsReactivated = (): Thunk<boolean | undefined> => async dispatch => {
  const request = await dispatch(readSimRequest());
  return request && !isGrantedStatus(request.status);
};

/** A card that the server still waits for can be activated again. Else the wait goes on. */
export const showNotActiveYet =
  (isStillDue: boolean): Thunk =>
  async dispatch => {
    dispatch(
      showPopup({
        variant: 2,
        type: 'reactivation-failed',
        title: 'requestSimCard.popup.reactivationFailed.title',
        desc: 'requestSimCard.popup.reactivationFailed.description',
        imageStyle: { width: '100%', marginTop: 8 },
        leftButtonTitle: 'requestSimCard.button.chatMiora',
        rightButtonTitle: 'button.tryAgain',
        onPressLeft() {
          openOverProfile('STATUSREQUEST');
          return dispatch(toggleLiveChat());
        },
        onPressRight: isStillDue ? () => openOverProfile('STATUSREQUEST') : doNothing,
      }),
    );
  };
