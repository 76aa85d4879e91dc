import { mayHaveArrived } from '@/api/failures';
import { markSession } from '@/api/staleRequests';
import { underCover } from '@/api/underCover';
import { briefly, moderateScale, showPopup, showStillChecking, UNSETTLED } from '@/components';
import { AppGoBack, AppRouteNavigate } from '@/navigation/reference';
import type { Thunk } from '@/store/types';
import { hostOf, withoutQuery } from '@/utils/addresses';
import { DANA_WEB_CHECKOUT, PAYMENT_DANA, RELOGIN } from '@/utils/constants';
import { getParamsFromLinking } from '@/utils/links';
import { refusalMessage } from '../failures';
import { type PaymentPopup } from '../popups';
import type { LinkingParams } from '../routeParams';
import { initVerifiedEwallet, logInAgain } from './linkedWallet';
import { getEwalletDanaBalance, getEwalletDanaBinding, getEwalletList, updateSettingEwalletPreferred } from './actions';

// By the path alone: DANA's own pages carry the return address in their query.
const isReturn = (address: string) => withoutQuery(address).includes('dana/oauth-callback');

/** The server's own return page, which has nothing to show. */
export const isOwnReturn = (address: string) => isReturn(address) && hostOf(address) !== DANA_WEB_CHECKOUT;

export type BindingProgress = { is: 'allowed'; code: string } | { is: 'refused' | 'underWay' };

/** What the address at which DANA's page has come to rest means. */
export function bindingProgress(address: string): BindingProgress {
  const params = getParamsFromLinking(address);
  if (isReturn(address) && params?.auth_code) return { is: 'allowed', code: params.auth_code };
  if (isOwnReturn(address)) return { is: 'refused' };
  return { is: params || address.includes('login') ? 'underWay' : 'refused' };
}

export const notVerifiedPopup: PaymentPopup = {
  title: 'linkPayment.popup.verificationFailed.title',
  desc: 'linkPayment.popup.verificationFailed.description',
  leftButtonTitle: 'linkPayment.popup.verificationFailed.button.tryAgain',
};

const reloginPopup: PaymentPopup = {
  title: 'linkPayment.popup.verificationFailedRelog.title',
  desc: 'linkPayment.popup.verificationFailedRelog.description',
  leftButtonTitle: 'linkPayment.popup.verificationFailedRelog.button.tryAgain',
};

/** For the page with the list of wallets, where the linking can be begun anew. */
export const showBindingFailure =
  (failure: unknown): Thunk =>
  async (dispatch, getState) => {
    if (refusalMessage(failure) !== RELOGIN) return dispatch(showPopup(notVerifiedPopup));
    const dana = getState().ewallet.ewalletList[PAYMENT_DANA];
    dispatch(showPopup({ ...reloginPopup, onPressLeft: () => dispatch(logInAgain(dana, 'LINKPAYMENT')) }));
  };

const linkedPopup = ({ isFromPayment, isGoBackAfterBinding }: LinkingParams): PaymentPopup => ({
  variant: 2,
  type: 'success-binding-dana',
  imageStyle: { width: moderateScale(240), height: moderateScale(152) },
  title: 'linkPayment.popup.successBindingDana.title',
  desc: 'linkPayment.popup.successBindingDana.desc',
  leftButtonTitle: 'button.ok',
  onPressLeft() {
    if (!isFromPayment) return;
    if (isGoBackAfterBinding) AppGoBack();
    else AppRouteNavigate('PAYMENTAUTORENEWAL', { isFromBinding: true });
  },
});

const makeDanaMain = (): Thunk => async dispatch => {
  try {
    await dispatch(updateSettingEwalletPreferred({ body: { name: PAYMENT_DANA, value: true } }));
  } finally {
    // The wallet is linked either way, and the list must not go on saying that it is not.
    await dispatch(getEwalletList());
    await dispatch(getEwalletDanaBalance());
  }
};

/** Closes the web view on its way, so it has to run as a `commit`. */
export const bindDana = (code: string, linking: LinkingParams): Thunk =>
  underCover(async (dispatch, getState) => {
    const hasSessionEnded = markSession();
    await dispatch(getEwalletDanaBinding({ profileId: getState().profile.id, headers: { code } })).catch(
      async (failure: unknown) => {
        // The wallet may be linked though the answer was lost.
        await dispatch(getEwalletList()).catch((noAnswer: unknown) => {
          if (hasSessionEnded() || !mayHaveArrived(failure)) throw failure;
          dispatch(showStillChecking(noAnswer));
          throw UNSETTLED;
        });
        if (!initVerifiedEwallet(getState(), PAYMENT_DANA)) throw failure;
      },
    );
    AppGoBack();
    await dispatch(briefly(makeDanaMain()));
    if (!hasSessionEnded()) dispatch(showPopup(linkedPopup(linking)));
  });
