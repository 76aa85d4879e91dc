import { underCover } from '@/api/underCover';
import { BRIEF_WAIT, briefly, showPopup } from '@/components';
import { isSwitchOn } from '@/features/settings/switches';
import { AppRouteNavigate } from '@/navigation/reference';
import type { RouteName } from '@/navigation/routes';
import { doNothing } from '@/store/shapes';
import { clearEwalletRelink, setEwalletRelink, type EwalletState } from '@/store/slices/ewallet';
import type { RootState, Thunk } from '@/store/types';
import { PAYMENT_DANA } from '@/utils/constants';
import { refusalMessage } from '../failures';
import { getEwalletDanaBalance, getEwalletList } from './actions';

const BALANCE_ATTEMPTS = 4;

/** Linked and verified, whatever the switch says. */
export const initVerifiedEwallet = ({ ewallet }: RootState, prefix?: string | null) =>
  Boolean(prefix && ewallet.ewalletList[prefix]?.verified);

/** Asks anew before it says no: the list may be older than the link. Where no newer one comes soon, it decides. */
export const isWalletLinked =
  (prefix: string): Thunk<boolean> =>
  async (dispatch, getState) => {
    const wallet = getState().ewallet.ewalletList[prefix];
    if (wallet?.verified === false) await dispatch(underCover(briefly(getEwalletList({ timeout: BRIEF_WAIT }))));
    else if (wallet && !wallet.verified) await dispatch(underCover(getEwalletList()));
    return initVerifiedEwallet(getState(), prefix);
  };

export const isDanaVerified = (state: RootState) =>
  state.profile.isActivated &&
  isSwitchOn(state.setting.featureStatus, 'LINK_PAYMENT') &&
  initVerifiedEwallet(state, PAYMENT_DANA);

/** Never rejects: the wallet's state shows the outcome. */
export const refreshDanaBalance = (): Thunk => async (dispatch, _, visit) => {
  for (let attempt = 1; attempt <= BALANCE_ATTEMPTS; attempt++) {
    const isOver = await dispatch(getEwalletDanaBalance()).then(
      () => true,
      (failure: unknown) => refusalMessage(failure) === 'wallet not verified',
    );
    if (isOver || !visit.isHere()) return;
  }
};

/** Opens the login over the page in view. It leads back to `origin`. */
export const logInAgain =
  (ewallet: EwalletState | null, origin: RouteName): Thunk =>
  async (dispatch, getState) => {
    const { email } = getState().profile;
    dispatch(setEwalletRelink({ isCompleted: false, isRunning: true, origin, ewallet, email }));
    AppRouteNavigate('AUTHMENU', { isRelogin: true });
  };

type Relink = { ewallet: EwalletState; route: { name: RouteName }; isPayment?: boolean };

export const onSelectErrorEwallet =
  ({ ewallet, route, isPayment }: Relink): Thunk =>
  async dispatch => {
    const params = { ewallet: ewallet.name ?? '' };
    dispatch(
      showPopup({
        title: 'linkPayment.popup.relinkEwalletEntryPoint.title',
        titleParams: params,
        desc: 'linkPayment.popup.relinkEwalletEntryPoint.description',
        descParams: params,
        leftButtonTitle: 'linkPayment.popup.relinkEwalletEntryPoint.button.relink',
        onPressLeft: () => dispatch(logInAgain(ewallet, route.name)),
        rightButtonTitle: isPayment ? 'linkPayment.popup.relinkEwalletEntryPoint.button.otherOption' : 'button.later4',
        onPressRight: doNothing,
      }),
    );
  };

/** A new login has led back to where a wallet had to be linked again. */
export const isRelinked = ({ ewallet: { relink } }: RootState) => relink.isRunning && relink.isCompleted;

export const onRelinkEwalletSuccess = (): Thunk => async (dispatch, getState) => {
  const { relink, ewalletList } = getState().ewallet;
  const wallet = ewalletList[relink.ewallet?.prefix?.toLowerCase() ?? ''];
  if (!wallet || wallet.isNeedRelink) return;
  dispatch(clearEwalletRelink());
  // The login may have been asked for before the wallet was linked at all.
  if (!wallet.verified) return;
  dispatch(
    showPopup({
      type: 'relink',
      title: 'linkPayment.popup.relinkEwalletSuccess.title',
      titleParams: { ewallet: relink.ewallet?.name ?? '' },
      desc: 'linkPayment.popup.relinkEwalletSuccess.description',
      leftButtonTitle: 'linkPayment.popup.relinkEwalletSuccess.button.ok',
    }),
  );
};

/** For a page that pays, once it knows the wallets. */
export const renewDana = (): Thunk => async (dispatch, getState, visit) => {
  if (isDanaVerified(getState())) await dispatch(refreshDanaBalance());
  if (visit.isHere() && isRelinked(getState())) await dispatch(onRelinkEwalletSuccess());
};
