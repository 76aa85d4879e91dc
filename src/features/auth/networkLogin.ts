import { isRecord } from '@/api/answers';
import { showPopup } from '@/components';
import { postProfileEnrichment } from '@/features/account/actions';
import { toggleLiveChat } from '@/features/chat/liveChatActions';
import type { TextKey } from '@/languages/types';
import { AppGetCurrentPage, AppGoBack, AppRouteNavigate } from '@/navigation/reference';
import { RouteConstant } from '@/navigation/routes';
import { setLoading } from '@/store/slices/modal';
import type { ProfileRecord } from '@/store/slices/profile';
import type { AppDispatch, Thunk } from '@/store/types';
import { isCelluler } from '@/utils/networkInfo';
import { getBearerTokenFromLocalStorage } from '@/utils/storage';
import { postAuthHandler, subscribeUserToPush, type LoginOrigin } from './afterLogin';
import { showRoduzLegacyErrorPopup, type LegacyErrorType } from './legacyErrorPopup';
import { getPublicAddress } from './publicAddress';

interface Refusal {
  type: string;
  /** The code under which its texts stand. */
  texts: '300002' | '300003' | '300008' | '300010' | '300029';
  button: TextKey;
  onPress?: (dispatch: AppDispatch) => unknown;
}

const okay = { button: 'button.okay' } as const;
const chat = {
  button: 'popup.button.chatMiora',
  onPress: (dispatch: AppDispatch) => dispatch(toggleLiveChat()),
} as const;
const askForHelp: Refusal = { type: 'niknokk3', texts: '300010', ...chat };

const refusals = new Map<string, Refusal>([
  ['300002', { type: 'niknokk2', texts: '300002', ...okay }],
  ['300003', { type: 'niknokk', texts: '300003', ...chat }],
  ['300008', { type: 'niknokk', texts: '300008', ...okay }],
  ['300010', askForHelp],
  ['300015', askForHelp],
  ['300023', askForHelp],
  ['300029', { type: 'niknokk3', texts: '300029', button: 'popup.button.tryAgain', onPress: AppGoBack }],
]);

const legacyRefusals = new Map<string, LegacyErrorType>([
  ['ERRLG030', 'failed-activation'],
  ['ERRLG031', 'expired-sim'],
  ['ERRLG033', 'failed-system-try-via-sms'],
]);

/** A refusal that a one-time code would not get round is explained; everything else goes on to the code. */
function loginEnrichmentErrorHandler(dispatch: AppDispatch, { isSelectBundle }: LoginOrigin, error?: unknown) {
  dispatch(setLoading(false));
  const code = isRecord(error) && error.status === 0 ? String(error.result_code) : '';
  const refusal = refusals.get(code);

  if (refusal) {
    dispatch(
      showPopup({
        type: refusal.type,
        title: `popup.title.prepaidRegistration.${refusal.texts}` satisfies TextKey,
        desc: `popup.desc.prepaidRegistration.${refusal.texts}` satisfies TextKey,
        leftButtonTitle: refusal.button,
        onPressLeft: () => refusal.onPress?.(dispatch),
      }),
    );
  } else if (legacyRefusals.has(code)) {
    showRoduzLegacyErrorPopup({ type: legacyRefusals.get(code), reqSetPopUp: popup => dispatch(showPopup(popup)) });
  } else if (AppGetCurrentPage() === RouteConstant.AUTHMENU) {
    // Only over the menu, which is what makes a new number's account.
    AppRouteNavigate(RouteConstant.MSISDNAUTH, { isLogin: true, isSelectBundle });
  }
}

/** Logs in the number that the mobile network knows this phone by. */
export const logInBySim = (): Thunk<ProfileRecord> => async dispatch => {
  const headers = { 'x-macip': await dispatch(getPublicAddress()) };
  return dispatch(postProfileEnrichment({ headers, body: { option: 'autologin' } }));
};

export const loginEnrichmentHandler =
  (origin: LoginOrigin): Thunk =>
  async (dispatch, getState) => {
    // `postAuthHandler` lowers it on its way to the next page, or the refusal.
    dispatch(setLoading(true));
    // Whose profile did not come at the start may be somebody else than the owner of the SIM.
    const mayBeOther = !getState().profile.bearerToken && (await getBearerTokenFromLocalStorage());
    if (mayBeOther || !(await isCelluler())) return loginEnrichmentErrorHandler(dispatch, origin);
    try {
      await dispatch(logInBySim());
      void dispatch(subscribeUserToPush());
      await dispatch(postAuthHandler(origin));
    } catch (error) {
      loginEnrichmentErrorHandler(dispatch, origin, error);
    }
  };
