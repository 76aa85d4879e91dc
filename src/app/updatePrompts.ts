import { Analytic } from '@/analytics/Analytic';
import { offerDownloadedUpdate } from '@/features/settings/actions';
import { updateApp } from '@/features/settings/inAppUpdateHelper';
import { InstallStatus } from '@/libraries/inAppUpdate/types';
import { clearPopUp, setPopUp, type PopupRequest } from '@/store/slices/popup';
import { setNewUpdateAvaliable, setOptionalUpdate, setSkipVersion } from '@/store/slices/setting';
import type { AppDispatch, Thunk } from '@/store/types';
import { setSkipVersionToLocalStorage } from '@/utils/storage';
import { handleAsync } from '@/utils/values';

// These come unasked, so they must not inherit the picture or the buttons of a popup that is up.
function raise(dispatch: AppDispatch, request: PopupRequest) {
  dispatch(clearPopUp());
  dispatch(setPopUp({ isShow: true, ...request }));
}

export const offerOptionalUpdate = (): Thunk => async (dispatch, getState) => {
  const { updateMessage, nextVersion } = getState().setting;
  const { languagePreference } = getState().profile;
  Analytic.onLoadUpdatePopup();
  raise(dispatch, {
    type: 'update',
    title: updateMessage?.title[languagePreference] ?? '',
    desc: updateMessage?.desc[languagePreference] ?? '',
    titleTranslate: !updateMessage,
    translate: !updateMessage,
    leftButtonTitle: 'popup.button.updateNow',
    rightButtonTitle: 'popup.button.updateLater',
    onPressLeft() {
      Analytic.onLoadUpdatePopupNow();
      return updateApp(false);
    },
    onPressRight() {
      dispatch(setSkipVersion(nextVersion));
      dispatch(setOptionalUpdate(false));
      Analytic.onLoadUpdatePopupLater();
      return handleAsync(setSkipVersionToLocalStorage(nextVersion));
    },
  });
};

export const followInstallStatus =
  (status: number, previous: number): Thunk =>
  async dispatch => {
    if (status === InstallStatus.DOWNLOADING) {
      raise(dispatch, {
        type: 'updateOnProgress',
        title: 'inAppUpdate.onProgress.title',
        desc: 'inAppUpdate.onProgress.desc',
      });
    } else if (status === InstallStatus.DOWNLOADED && previous === InstallStatus.DOWNLOADING) {
      dispatch(clearPopUp());
      dispatch(offerDownloadedUpdate(() => dispatch(setNewUpdateAvaliable(true))));
    }
  };
