import { Analytic } from '@/analytics/Analytic';
import { isServersOwn } from '@/api/failures';
import { underCover } from '@/api/underCover';
import { showFailure, showPopup, sideBySide } from '@/components';
import { getLeastCredit } from '@/features/payment/creditCode/giftRefusals';
import { getBadWords, getConfigGiftMinBalance } from '@/features/settings/actions';
import { isSwitchOn } from '@/features/settings/switches';
import { clearOrderDraft, setDetailGift, setGiftType, type GiftDetail } from '@/store/slices/order';
import { clearProduct } from '@/store/slices/products';
import type { AppDispatch, RootState, Thunk } from '@/store/types';
import { REQUEST_GIFT, SEND_GIFT } from '@/utils/constants/gifting';
import { internationalNumber } from '@/utils/phoneNumbers';
import { getHistoryGift, getValidateNumber } from '../actions';
import { providerOf, type ServerNumberCheck, type ValidateNumberResult } from '../records';
import { giftCode, recipientRefusalPopup, wrongNumberPopup } from './popups';

const OPERATOR = 'dravon';

type Written = Pick<GiftDetail, 'phone' | 'note'>;

const startAfresh = (dispatch: AppDispatch) => {
  dispatch(clearProduct());
  dispatch(clearOrderDraft());
};

/** Nothing here keeps the user from the form. */
export const prepareSendForm = (): Thunk<unknown> => (dispatch, getState) => {
  startAfresh(dispatch);
  const hasLimit = Number(getState().setting.giftEndMinBalance) > 0;
  return dispatch(sideBySide([getBadWords(), getHistoryGift(), !hasLimit && getConfigGiftMinBalance()]));
};

export const prepareRequestForm = (): Thunk<unknown> => dispatch => {
  startAfresh(dispatch);
  return dispatch(sideBySide([getBadWords(), getHistoryGift({ params: { type: 'request-gift' } })]));
};

const takesTransfers = ({ setting }: RootState) => isSwitchOn(setting.featureStatus, 'CREDIT_TRANSFER_SOLVARA');

/** The provider of a number that is being typed. Only an answer of the server's can refuse it. */
export const checkRecipient =
  (phone: string): Thunk<{ provider: { icon: string; name: string }; isOfOperator: boolean; isRefused: boolean }> =>
  async (dispatch, getState) => {
    const isForTransfer = takesTransfers(getState());
    const found = (provider: ServerNumberCheck['provider'], isRefused: boolean) => {
      const { icon, name } = providerOf(provider);
      return { provider: { icon, name }, isOfOperator: name.toLowerCase().includes(OPERATOR), isRefused };
    };
    const params = { msisdn: internationalNumber(phone), ...(isForTransfer && { is_credit_transfer: '1' }) };
    try {
      return found((await dispatch(getValidateNumber({ params }))).provider, false);
    } catch (failure) {
      if (!isServersOwn(failure)) throw failure;
      const { data } = failure as { data?: ServerNumberCheck };
      return found(isForTransfer ? data?.provider : undefined, true);
    }
  };

/** Resolves with the check of the number that the gift now goes to. */
export const chooseRecipient = ({ phone, note }: Written): Thunk<ValidateNumberResult> =>
  underCover(async (dispatch, getState) => {
    const msisdn = internationalNumber(phone);
    const extras = takesTransfers(getState()) && { is_credit_transfer: '1', is_admin_fee: '1' };
    const result = await dispatch(getValidateNumber({ params: { msisdn, ...extras } }));
    dispatch(setGiftType(SEND_GIFT));
    dispatch(setDetailGift({ phone, note }));
    Analytic.onClickPilihHadiahButton({ send_to: btoa(msisdn) });
    return result;
  });

export const showRecipientRefusal =
  (failure: unknown, onOtherNumber: () => void): Thunk =>
  async dispatch => {
    Analytic.onClickSendGiftWrongNumber();
    // Neither a lost line nor a gateway says anything about the number.
    if (!isServersOwn(failure)) return dispatch(showFailure('checking who gets a gift', failure));
    const code = giftCode(failure);
    const leastCredit = code === 'GFERR001' ? await dispatch(getLeastCredit()) : 0;
    dispatch(showPopup(recipientRefusalPopup(code, leastCredit, onOtherNumber)));
  };

/** Resolves with the check of the number that is now to be asked. */
export const chooseAskedNumber = ({ phone, note }: Written): Thunk<ValidateNumberResult> =>
  // So that the number on the screen stays the one that is checked.
  underCover(async dispatch => {
    const params = { msisdn: internationalNumber(phone), gift_type: 'request' };
    const result = await dispatch(getValidateNumber({ params }));
    dispatch(setGiftType(REQUEST_GIFT));
    dispatch(setDetailGift({ phone, note }));
    Analytic.onClickContinueRequestGift();
    return result;
  });

export const findProvider =
  (phone: string): Thunk<ValidateNumberResult['provider']> =>
  async dispatch =>
    (await dispatch(getValidateNumber({ params: { msisdn: internationalNumber(phone) } }))).provider;

export const showAskedRefusal = (failure: unknown) => (dispatch: AppDispatch) => {
  Analytic.onLoadRequestWrongNumber();
  if (isServersOwn(failure)) dispatch(showPopup(wrongNumberPopup));
  else dispatch(showFailure('checking who is asked for a gift', failure));
};
