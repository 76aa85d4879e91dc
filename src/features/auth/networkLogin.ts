import { isRecord } from '@/api/answers';
import { holdingBackKey, showPopup } from '@/components';
import { OtherOwner, postProfileEnrichment } from '@/features/account/actions';
import { toggleLiveChat } from '@/features/chat/liveChatActions';
import type { TextKey } from '@/languages/types';
import { AppGetCurrentPage, AppGoBack, AppRouteNavigate } from '@/navigation/reference';
import { RouteConstant } from '@/navigation/routes';
import { setLoading } from '@/store/slices/modal';
import type { ProfileRecord } from '@/store/slices/profile';
import type { AppDispatch, Thunk } from '@/store/types';
import { isCelluler } from '@/utils/networkInfo';
import { phoneText } from '@/utils/phoneNumbers';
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

/** Only over the menu, which is what makes a new number's account. */
function typeNumber({ isSelectBundle }: LoginOrigin) {
  if (AppGetCurrentPage() !== RouteConstant.AUTHMENU) return;
  AppRouteNavigate(RouteConstant.MSISDNAUTH, { isLogin: true, isSelectBundle });
}

/** A refusal that a one-time code would not get round is explained; everything else goes on to the code. */
function loginEnrichmentErrorHandler(dispatch: AppDispatch, origin: LoginOrigin, error?: unknown) {
  dispatch(setLoading(false));
  const code = isRecord(error) && error.status === 0 ? String(error.result_code) : '';
  const refusal = refusals.get(code);

  if (error instanceof OtherOwner) {
    dispatch(
      showPopup({
        type: 'unknown',
        title: 'popup.title.otherOwner',
        // Split over two lines, a number reads as two.
        titleParams: { phone: phoneText(error.phone).replaceAll(' ', '\u00a0') },
        desc: 'popup.desc.otherOwner',
        leftButtonTitle: 'welcome.button.login',
        rightButtonTitle: 'button.otherNumber',
        onPressLeft: () => dispatch(holdingBackKey(finishLogin(error.logIn, origin))),
        onPressRight: () => typeNumber(origin),
      }),
    );
  } else if (refusal) {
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
  } else {
    typeNumber(origin);
  }
}

const finishLogin =
  (logIn: Thunk<ProfileRecord>, origin: LoginOrigin): Thunk =>
  async dispatch => {
    // `postAuthHandler` lowers it on its way to the next page, or the refusal.
    dispatch(setLoading(true));
    try {
      await dispatch(logIn);
      void dispatch(subscribeUserToPush());
      await dispatch(postAuthHandler(origin));
    } catch (error) {
      loginEnrichmentErrorHandler(dispatch, origin, error);
    }
  };

/** Logs in the number that the mobile network knows this phone by. */
export const logInBySim = (): Thunk<ProfileRecord> => async dispatch => {
  const headers = { 'x-macip': await dispatch(getPublicAddress()) };
  return dispatch(postProfileEnrichment({ headers, body: { option: 'autologin' } }));
};

export const loginEnrichmentHandler =
  (origin: LoginOrigin): Thunk =>
  async dispatch => {
    if (await isCelluler()) await dispatch(finishLogin(logInBySim(), origin));
    else typeNumber(origin);
  };
