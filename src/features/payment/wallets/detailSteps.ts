import { Analytic } from '@/analytics/Analytic';
import { doNothing } from '@/store/shapes';
import { setEwalletDetail, type EwalletState } from '@/store/slices/ewallet';
import { setLoading } from '@/store/slices/modal';
import type { Thunk } from '@/store/types';
import { PAYMENT_DANA } from '@/utils/constants';
import type { PaymentPopup } from '../popups';
import { getEwalletList, unbindingEwalletDana, updateSettingEwalletPreferred } from './actions';
import { walletValues } from './listSteps';
import { isDana } from './records';

const setPreferred = ({ prefix = '' }: EwalletState, value: boolean) =>
  updateSettingEwalletPreferred({ body: { name: prefix, value } });

export const makeMainWallet =
  (wallet: EwalletState): Thunk =>
  async dispatch => {
    dispatch(setLoading(true));
    await dispatch(setPreferred(wallet, true));
    Analytic.onPressSetAsMainPayment(walletValues(wallet));
    dispatch(setEwalletDetail({ ...wallet, preferred: true }));
    await dispatch(getEwalletList());
  };

export const unlinkWallet =
  (wallet: EwalletState): Thunk =>
  async (dispatch, getState) => {
    dispatch(setLoading(true));
    Analytic.onPressRemovePaymentConfirm({ payment: wallet.prefix });
    // An earlier try may have got this far, and the server refuses to end a link twice.
    const isUnbound = getState().ewallet.ewalletList[PAYMENT_DANA]?.verified === false;
    try {
      if (isDana(wallet.prefix) && !isUnbound) await dispatch(unbindingEwalletDana());
      await dispatch(setPreferred(wallet, false));
    } catch (failure) {
      await dispatch(getEwalletList()).catch(doNothing);
      throw failure;
    }
    await dispatch(getEwalletList());
  };

function naming({ name = '' }: EwalletState) {
  return { titleParams: { paymentName: name }, descParams: { paymentName: name } };
}

export const makeMainPopup = (wallet: EwalletState, onConfirm: () => void): PaymentPopup => ({
  ...naming(wallet),
  type: 'pencil',
  title: 'linkPayment.popup.changeDefaultPayment.title',
  desc: 'linkPayment.popup.changeDefaultPayment.desc',
  leftButtonTitle: 'linkPayment.popup.changeDefaultPayment.button.ok',
  onPressLeft: onConfirm,
  rightButtonTitle: 'linkPayment.popup.changeDefaultPayment.button.later',
  onPressRight: doNothing,
});

export const unlinkPopup = (wallet: EwalletState, onConfirm: () => void): PaymentPopup => ({
  ...naming(wallet),
  type: 'shock',
  title: 'linkPayment.popup.unlinkPayment.title',
  desc: 'linkPayment.popup.unlinkPayment.description',
  leftButtonTitle: 'linkPayment.popup.unlinkPayment.button.yes',
  onPressLeft: onConfirm,
  rightButtonTitle: 'linkPayment.popup.unlinkPayment.button.no',
  onPressRight: () => Analytic.onPressRemovePaymentCancel({ payment: wallet.prefix }),
});

export const unlinkedPopup = (wallet: EwalletState): PaymentPopup => ({
  ...naming(wallet),
  type: 'voucher',
  title: 'linkPayment.popup.unlinkPaymentSuccess.title',
  desc: 'linkPayment.popup.unlinkPaymentSuccess.description',
  leftButtonTitle: 'linkPayment.popup.unlinkPaymentSuccess.button.ok',
});
