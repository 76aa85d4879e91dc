import { Analytic } from '@/analytics/Analytic';
import { mayHaveArrived } from '@/api/failures';
import { underCover } from '@/api/underCover';
import { BRIEF_WAIT } from '@/components';
import { doNothing } from '@/store/shapes';
import { setEwalletDetail, setEwalletList, setEwalletMainMethod, type EwalletState } from '@/store/slices/ewallet';
import type { AppDispatch, RootState, Thunk } from '@/store/types';
import { PAYMENT_DANA } from '@/utils/constants';
import type { PaymentPopup } from '../popups';
import { getEwalletList, unbindingEwalletDana, updateSettingEwalletPreferred } from './actions';
import { walletValues } from './listSteps';
import { isDana } from './records';

const setPreferred = ({ prefix = '' }: EwalletState, value: boolean) =>
  updateSettingEwalletPreferred({ body: { name: prefix, value } });

/** What the server has changed is known, also when the list that follows is lost. */
const noteDana =
  (fields: Pick<EwalletState, 'verified' | 'preferred' | 'isNeedRelink'>) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const { ewalletList } = getState().ewallet;
    dispatch(setEwalletList({ ...ewalletList, [PAYMENT_DANA]: { ...ewalletList[PAYMENT_DANA], ...fields } }));
  };

const renewWallets = getEwalletList({ timeout: BRIEF_WAIT });

/** After a failure the list tells whether it was done all the same. */
const unlessDone =
  (change: Thunk<unknown>, isDone: (dana?: EwalletState) => boolean): Thunk =>
  async dispatch => {
    await dispatch(change).catch(async (failure: unknown) => {
      const wallets = await dispatch(getEwalletList()).catch(() => undefined);
      if (!wallets || !isDone(wallets[PAYMENT_DANA])) throw failure;
    });
  };

export const makeMainWallet = (wallet: EwalletState): Thunk =>
  underCover(async dispatch => {
    await dispatch(unlessDone(setPreferred(wallet, true), dana => Boolean(dana?.preferred)));
    Analytic.onPressSetAsMainPayment(walletValues(wallet));
    dispatch(setEwalletDetail({ ...wallet, preferred: true }));
    dispatch(setEwalletMainMethod(wallet.prefix ?? null));
    dispatch(noteDana({ preferred: true }));
    await dispatch(renewWallets).catch(doNothing);
  });

export const unlinkWallet = (wallet: EwalletState): Thunk =>
  underCover(async (dispatch, getState) => {
    Analytic.onPressRemovePaymentConfirm({ payment: wallet.prefix });
    // An earlier try may have got this far, and the server refuses to end a link twice.
    const isUnbound = getState().ewallet.ewalletList[PAYMENT_DANA]?.verified === false;
    if (isDana(wallet.prefix) && !isUnbound) {
      await dispatch(unlessDone(unbindingEwalletDana(), dana => !dana?.verified));
      dispatch(noteDana({ verified: false, isNeedRelink: false }));
    }
    await dispatch(setPreferred(wallet, false)).catch((failure: unknown) => {
      if (!mayHaveArrived(failure)) throw failure;
    });
    dispatch(noteDana({ preferred: false }));
    await dispatch(renewWallets).catch(doNothing);
  });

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
