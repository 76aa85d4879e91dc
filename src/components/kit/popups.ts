import { reportFailurePopup } from '@/analytics/errorEvent';
import { failureText } from '@/analytics/failure';
import { markSession } from '@/api/staleRequests';
import { openAppSettings } from '@/libraries/systemSettings';
import { AppGetCurrentPage } from '@/navigation/reference';
import { doNothing } from '@/store/shapes';
import { setDefaultPopup, setPopUp, type PopupRequest } from '@/store/slices/popup';
import { showToast } from '@/store/slices/toast';
import type { AppDispatch, RootState, Thunk, Visit } from '@/store/types';
import { complainTo } from '@/store/visits';
import { CALLED_OFF } from '@/utils/constants';
import { logFailure } from './calls';

/** What has failed, in a few fixed words, and the failure itself. Both go into the failure report with the page. */
type Cause = { cause: string; failure?: unknown };

export type TitledPopup = Omit<PopupRequest, 'isShow'> & { title: string };

/** Many failures share the generic words, so a popup without words of its own has to name its cause. */
type NamedPopup = (TitledPopup & Partial<Cause>) | (Omit<PopupRequest, 'isShow'> & Cause);

type PopupStep = (dispatch: AppDispatch, getState: () => RootState, visit: Visit) => void;

/** Shows a popup that takes over nothing from the one before it. */
export const showPopup =
  ({ cause, failure, ...request }: NamedPopup): PopupStep =>
  (dispatch, _, visit) => {
    if (!visit.isHere()) return;
    dispatch(setDefaultPopup());
    dispatch(setPopUp({ ...request, isShow: true }));

    if (!cause) return;
    const page = AppGetCurrentPage() ?? '-';
    const error = failure === undefined ? cause : `${cause}: ${failureText(failure)}`;
    if (process.env.NODE_ENV === 'development') console.log(`Popup on ${page}: ${error}`);
    reportFailurePopup({ page, error });
  };

/** Shows the generic popup, unless one is up: that one says more. */
export const showFailure =
  (cause: string, failure?: unknown): PopupStep =>
  (dispatch, getState, visit) =>
    complainTo(visit, () => {
      if (failure !== CALLED_OFF && !getState().popup.isShow) dispatch(showPopup({ cause, failure }));
    });

/** The buttons of a popup whose deed can be tried again. */
export const offeringRetry = (retry: () => unknown) => ({
  leftButtonTitle: 'button.tryAgain',
  rightButtonTitle: 'button.close',
  onPressLeft: retry,
  onPressRight: doNothing,
});

/** The buttons after a refused access. The phone asks only once or twice, and then refuses by itself. */
export const offeringSettings = {
  leftButtonTitle: 'button.openSettings',
  rightButtonTitle: 'button.later2',
  onPressLeft: () => openAppSettings().catch(logFailure),
  onPressRight: doNothing,
};

/** For a pull that has changed nothing, unless a popup says more. */
export const tellNotRefreshed = (): PopupStep => (dispatch, getState) => {
  if (getState().popup.isShow) return;
  dispatch(showToast({ iconLeft: 'kv-info', desc: 'load.notRefreshed', descTranslate: true, duration: 3000 }));
};

/** What tells of a failure: nothing where somebody else does. */
export type PopupFor = (failure: unknown) => PopupStep | undefined;

/** Tells of the step's failure, unless its session has ended meanwhile. With a cause alone in the generic popup. */
export const showingFailure =
  <Result>(told: string | PopupFor, step: Thunk<Result>): Thunk<Result> =>
  async dispatch => {
    const hasSessionEnded = markSession();
    try {
      return await dispatch(step);
    } catch (failure) {
      const popup = typeof told === 'string' ? showFailure(told, failure) : told(failure);
      if (popup && !hasSessionEnded()) dispatch(popup);
      throw failure;
    }
  };
