import { Analytic } from '@/analytics/Analytic';
import { dynatrace } from '@/analytics/dynatrace';
import { isSuccess } from '@/api/answers';
import { briefly, logFailure, showPopup } from '@/components';
import { endSale, hasEndedOffer, isSaleOver } from '@/features/catalogue/flashSale/endedSale';
import { getOrderDetail } from '@/features/orders/actions';
import { createOrderProductMsisdn } from '@/features/orders/placing/builders';
import { lacksPackage, RECORD_MISSING } from '@/features/orders/placing/placeOrder';
import { isNumberGone } from '@/features/payment/failures';
import { placeJoinOrder } from '@/features/payment/join/catalogue';
import { recreateOrder } from '@/features/payment/recreation';
import type { Recreation } from '@/features/payment/routeParams';
import { takeUpInvitation } from '@/features/stamps/referral/steps';
import { clearOrderDetail, orderNumber } from '@/store/slices/order';
import type { RootState, Thunk } from '@/store/types';
import { EXPIRED_ORDER, NO_TRANSACTION } from '@/utils/constants/orders';
import { isEmpty } from '@/utils/values';
import { letGoOfLostItems } from '../lostItems';
import { getCustomMsisdn, getPhoneNumber, type NumberListAnswer } from './actions';
import { reportChoice, reportConfirmation } from './reports';

const NEW_NUMBERS = { params: { requestNew: 1 } };

/** Answers whether the user's order has a number already, which is then the chosen one. */
export const adoptOrderedNumber = (): Thunk<boolean> => async dispatch => {
  try {
    const { msisdn, session_id } = await dispatch(getOrderDetail());
    if (msisdn) dispatch(orderNumber({ msisdn, sessionId: session_id ?? '' }));
    return Boolean(msisdn);
  } catch (failure) {
    // The order that is still held would lock the list.
    if (failure === EXPIRED_ORDER || failure === NO_TRANSACTION) dispatch(clearOrderDetail());
    return false;
  }
};

/** With digits it is a search. A chosen number that the new list lacks could be ordered unseen, so it is let go. */
export const fetchNumbers =
  (digits: string, renew = false): Thunk<NumberListAnswer> =>
  async (dispatch, getState) => {
    const answer = await dispatch(
      digits ? getCustomMsisdn({ path: digits, ...NEW_NUMBERS }) : getPhoneNumber(renew ? NEW_NUMBERS : {}),
    );
    const { draft, detail } = getState().order;
    if (isSuccess(answer) && draft.phone && !detail?.msisdn) {
      const kept = answer.data?.find(({ msisdn }) => msisdn === draft.phone?.msisdn);
      dispatch(orderNumber(kept ? { msisdn: kept.msisdn, sessionId: answer.session_id ?? '' } : null));
    }
    return answer;
  };

export const toggleNumber =
  (msisdn: string, isCustom: boolean): Thunk =>
  async (dispatch, getState) => {
    const { phone, order } = getState();
    const sessionId = isCustom ? phone.customSessionId : phone.sessionId;
    const choice = order.draft.phone?.msisdn === msisdn ? null : { msisdn, sessionId };
    dispatch(orderNumber(choice));
    await reportChoice(isCustom, choice?.msisdn).catch(logFailure);
  };

function holdsEndedSale(state: RootState) {
  const { bundleFS, addonFS } = state.order.draft;
  if (!state.flashsale.isKnown || (isEmpty(bundleFS) && isEmpty(addonFS))) return false;
  return hasEndedOffer(state) || isSaleOver(state);
}

/** `renewList` is what the popup's button runs when the number has gone to somebody else. */
export const orderWithNumber =
  (isCustom: boolean, renewList: () => void): Thunk<Recreation | 'noPackage'> =>
  async (dispatch, getState, visit) => {
    const hasSaleEnded = holdsEndedSale(getState());
    if (hasSaleEnded) await dispatch(endSale());
    if (lacksPackage(getState())) return 'noPackage';
    if (hasSaleEnded) return 'failed';

    dispatch(reportConfirmation(isCustom)).catch(logFailure);
    dynatrace.userSubmitNumber(createOrderProductMsisdn(getState()));
    Analytic.onSubmitPressed();

    let failure: unknown;
    const create: Thunk<unknown> = async dispatch => {
      // The order would carry a code that nobody could check before, and the payment page promise its bonus.
      await dispatch(briefly(takeUpInvitation()));
      return dispatch(placeJoinOrder('joinNumber')).catch((reason: unknown) => {
        failure = reason;
        throw reason;
      });
    };
    const outcome = await dispatch(recreateOrder({ create, reload: getOrderDetail() }));
    if (failure === RECORD_MISSING && visit.isHere()) void dispatch(letGoOfLostItems());
    if (isNumberGone(failure)) {
      // The detail of an order that has lapsed would lock the list.
      dispatch(clearOrderDetail());
      dispatch(showPopup({ cause: 'number that somebody else has taken', onPressLeft: renewList }));
    }
    return outcome;
  };

export const notFoundPopup = (searchAgain: () => void) =>
  showPopup({
    type: 'custom-number',
    title: 'popup.title.noCombinationCusNumber',
    desc: 'popup.desc.noCombinationCusNumber',
    isTitleFull: true,
    leftButtonTitle: 'popup.button.tryAgain2',
    onPressLeft: searchAgain,
  });

export const timesUpPopup = (reload: () => void) =>
  showPopup({
    type: 'unknown2',
    title: 'popup.title.timesUp',
    desc: 'popup.desc.timesUp',
    leftButtonTitle: 'popup.button.okay',
    onPressLeft: reload,
  });
