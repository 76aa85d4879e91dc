/*
 * Raises the popups about new app versions: an optional update to accept or put off, a download
 * under way and a download that is ready. The first two go through showAtHome under the same
 * 'update' name, which decides when their thunk runs. The settings are read inside the thunk, so
 * they are those of the moment it runs.
 */
import { Analytic } from '@/analytics/Analytic';
import { showPopup } from '@/components/kit/popups';
import { offerDownloadedUpdate } from '@/features/settings/actions';
import { showAtHome } from '@/features/settings/atHome';
import { updateApp } from '@/features/settings/inAppUpdateHelper';
import { InstallStatus } from '@/libraries/inAppUpdate/types';
import { setSkipVersion } from '@/store/slices/setting';
import type { Thunk } from '@/store/types';
import { setSkipVersionToLocalStorage } from '@/utils/storage';
import { handleAsync } from '@/utils/values';

const askToUpdate: Thunk = async (dispatch, getState) => {
  const { isOptionalUpdate, updateMessage, nextVersion } = getState().setting;
  if (!isOptionalUpdate) return;
  const { languagePreference } = getState().profile;
  Analytic.onLoadUpdatePopup();
  // Wording from updateMessage is already in the user's language, so translation is switched on
  // only when there is no such message.
  dispatch(
    showPopup({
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
      // The version is the one read when the popup was raised, even if the setting has changed
      // since. It goes into the store for this run and into storage for later ones.
      onPressRight() {
        dispatch(setSkipVersion(nextVersion));
        Analytic.onLoadUpdatePopupLater();
        return handleAsync(setSkipVersionToLocalStorage(nextVersion));
      },
    }),
  );
};

export const offerOptionalUpdate = () => showAtHome('update', askToUpdate);

const tellOfDownload: Thunk = async dispatch => {
  dispatch(
    showPopup({
      type: 'updateOnProgress',
      title: 'inAppUpdate.onProgress.title',
      desc: 'inAppUpdate.onProgress.desc',
    }),
  );
};

/**
 * DOWNLOADED counts only directly after DOWNLOADING. A change from any other status to DOWNLOADED
 * offers nothing here.
 */
export const followInstallStatus =
  (status: number, previous: number): Thunk =>
  async dispatch => {
    if (status === InstallStatus.DOWNLOADING) {
      await dispatch(showAtHome('update', tellOfDownload));
    } else if (status === InstallStatus.DOWNLOADED && previous === InstallStatus.DOWNLOADING) {
      await dispatch(offerDownloadedUpdate());
    }
  };
