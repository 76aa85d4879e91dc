import { isSuccessAsNumberOrText } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody } from '@/api/types';
import { showPopup } from '@/components';
import { CONST } from '@/config/CONST';
import { InstallStatus, isAndroid, platformName } from '@/libraries';
import { doNothing } from '@/store/shapes';
import {
  setBuildcode,
  setChangelog,
  setForceUpdateStatus,
  setMaintenanceCode,
  setMaintenanceMessage,
  setMaintenanceStatus,
  setNewUpdateAvaliable,
  setNextVersion,
  setOptionalUpdate,
  setPartialMaintenance,
  setPartialMaintenanceContent,
  setPartialMaintenancePopup,
  setStartAnswers,
  setStatusKnownSince,
  setUpdateMessage,
  type AppVersion,
  type StartAnswers,
} from '@/store/slices/setting';
import { store } from '@/store/store';
import type { AppDispatch, Thunk } from '@/store/types';
import { FORCE_UPDATE, MAINTENANCE, MAINTENANCE_GLOBAL } from '@/utils/constants';
import { getPartialMaintenanceStatus } from '@/utils/maintenance';
import { checkNewUpdate } from '@/utils/versions';
import { showAtHome } from './atHome';
import { checkUpdateStatus, installUpdate } from './inAppUpdateHelper';
import { formatStatusCode, formatVersionCode, type PlatformStatus } from './records';
import { takeFromStart } from './startAnswers';
import type { ServerPlatformVersion, ServerStatus } from './types';

const askToInstall: Thunk = async dispatch => {
  dispatch(
    showPopup({
      type: 'successDownloadUpdate',
      title: 'popup.title.successDownload',
      desc: 'popup.desc.successDownload',
      rightButtonTitle: 'button.later3',
      onPressLeft: installUpdate,
      onPressRight: doNothing,
    }),
  );
};

/** Once in a run of the app, unless it is forced: every new home page finds the download again. */
export const offerDownloadedUpdate =
  (isForced = false): Thunk =>
  async (dispatch, getState) => {
    if (getState().setting.isNewUpdateAvailable && !isForced) return;
    dispatch(setNewUpdateAvaliable(true));
    await dispatch(showAtHome('update', askToInstall));
  };

function applyMaintenance(dispatch: AppDispatch, { code, title, desc, partialMaintenanceContent }: PlatformStatus) {
  const text = String(code);
  if (text) dispatch(setMaintenanceCode(text));
  if (text === MAINTENANCE_GLOBAL) {
    dispatch(setMaintenanceMessage({ title, desc }));
    dispatch(setMaintenanceStatus(true));
    throw MAINTENANCE;
  }

  const isPartial = getPartialMaintenanceStatus(text);
  if (isPartial && Array.isArray(partialMaintenanceContent)) {
    dispatch(setPartialMaintenanceContent(partialMaintenanceContent));
  }
  dispatch(setPartialMaintenance(isPartial));
  // What it says is no longer true, and its button may lead away.
  if (!isPartial) dispatch(setPartialMaintenancePopup({ visible: false }));
  dispatch(setMaintenanceStatus(false));
}

function versionForThisApp(items: ServerPlatformVersion[]) {
  const versions = formatVersionCode(items);
  return (isAndroid && CONST.isLiteVersion && versions.android_lite) || versions[platformName];
}

async function isUpdateDownloaded() {
  const check = isAndroid && (await checkUpdateStatus());
  return check && check.other.status === InstallStatus.DOWNLOADED;
}

const clearUpdateFlags = (dispatch: AppDispatch) => void dispatch(setForceUpdateStatus(false));

async function applyVersion(dispatch: AppDispatch, latest: AppVersion) {
  const { version, build, title, desc } = latest;
  if (build === undefined || build === null) return;
  dispatch(setBuildcode(version));
  dispatch(setChangelog(latest.changelog));

  if (!checkNewUpdate(version, build)) return clearUpdateFlags(dispatch);
  if (await isUpdateDownloaded()) {
    // Whatever tab of the home page is in front.
    void store.dispatch(offerDownloadedUpdate(Boolean(latest.isForceUpdate)));
    return;
  }

  dispatch(setNextVersion(version));
  dispatch(setUpdateMessage({ title, desc }));
  if (latest.isForceUpdate) {
    dispatch(setForceUpdateStatus(true));
    throw FORCE_UPDATE;
  }
  if (latest.isSoftUpdate) dispatch(setOptionalUpdate(true));
}

/** Answers the newest version for this phone, in a record of its own, unless the server tells nothing of versions. */
async function checkMaintenance(dispatch: AppDispatch): Promise<StartAnswers['status'] | void> {
  const { status, data } = await API.getStatus<ApiResponseBody<ServerStatus | undefined>>();
  dispatch(setStatusKnownSince(Date.now()));
  if (String(status) === MAINTENANCE_GLOBAL) throw MAINTENANCE;

  const own = formatStatusCode(data?.status ?? [])[platformName];
  if (!own) return isSuccessAsNumberOrText({ status }) ? clearUpdateFlags(dispatch) : undefined;
  if (own.code === undefined || own.code === null) return undefined;
  applyMaintenance(dispatch, own);
  return { latest: versionForThisApp(data?.version ?? []) };
}

interface StatusOptions {
  /** Any makes it look for a newer version as well, in the splash's answer if that is still to be searched. */
  skipVersion?: string;
  /** Leaves that search to the home page that a start opens, as long as the start waits for the answer. */
  isForStart?: () => boolean;
}

/** Rejects with `MAINTENANCE` or `FORCE_UPDATE`, which tell the caller to stop, and with nothing else. */
export const getStatus =
  ({ skipVersion, isForStart }: StatusOptions = {}): Thunk<true> =>
  async dispatch => {
    try {
      const status = (skipVersion && dispatch(takeFromStart('status'))) || (await checkMaintenance(dispatch));
      if (status && isForStart?.()) dispatch(setStartAnswers({ status }));
      if (skipVersion && status)
        await (status.latest ? applyVersion(dispatch, status.latest) : clearUpdateFlags(dispatch));
    } catch (error) {
      if (error === MAINTENANCE || error === FORCE_UPDATE) throw error;
    }
    return true;
  };
