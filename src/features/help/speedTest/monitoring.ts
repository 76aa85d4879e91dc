/*
 * Serves the switch for network monitoring: loads its info page, works out its first position and
 * carries out a change. Two things have to agree, the stored choice and whether the meter runs.
 * Resuming starts from the stored choice and revives the meter if needed, while a change moves the
 * meter first and stores the choice afterwards.
 */
import { Analytic } from '@/analytics/Analytic';
import { dataOf } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody } from '@/api/types';
import { networkMeter } from '@/libraries';
import { setNetworkPage, type NetworkInfoPage } from '@/store/slices/network';
import type { Thunk } from '@/store/types';
import { getNetworkMonitorStatusFromLocalStorage, setNetworkMonitorStatusToLocalStorage } from '@/utils/storage';
import { handleAsync } from '@/utils/values';

type ServerPage = Record<`${'title' | 'desc' | 'tnc'}_${'id' | 'en'}`, string>;

const createNetworkInfoPage = (page: ServerPage): NetworkInfoPage => ({
  title: { id: page.title_id, en: page.title_en },
  desc: { id: page.desc_id, en: page.desc_en },
  tnc: { id: page.tnc_id, en: page.tnc_en },
});

export const getInfoNetworkPage = (): Thunk => async dispatch => {
  const sent = dataOf(await API.getInfoNetworkPage<ApiResponseBody<ServerPage | ServerPage[]>>());
  // The server may send a single page or a list; of a list only the first page is used.
  dispatch(setNetworkPage(createNetworkInfoPage(Array.isArray(sent) ? sent[0] : sent)));
};

async function startMeter() {
  // A failed start does not end the function: enabling is still tried, but the result is true only
  // when both have worked.
  const [started] = await handleAsync(networkMeter.startSDK());
  const { success } = await networkMeter.enableSdk(true);
  return Boolean(started?.isConnected) && success;
}

const isRunning = ({ enabled, connected }: { enabled: boolean; connected: boolean }) => enabled || connected;

/** What the switch shows at first. A meter that has stopped meanwhile is started anew. */
export const resumeMonitoring = (): Thunk<boolean> => async () => {
  if ((await getNetworkMonitorStatusFromLocalStorage()) !== 'true') return false;
  const [status] = await handleAsync(networkMeter.isSdkEnabled());
  if (status && isRunning(status)) return true;
  // A failed start gives false, yet the stored choice remains 'true', so the next call tries
  // again.
  const [hasStarted] = await handleAsync(startMeter());
  return Boolean(hasStarted);
};

/** Rejects when the meter does not follow; the stored choice then stays as it was. */
export const changeMonitoring =
  (isOn: boolean): Thunk<boolean> =>
  async () => {
    Analytic.toggleNmAccess(isOn);
    const [status] = await handleAsync(networkMeter.isSdkEnabled());
    // A meter that does not answer may well be running.
    const isThere = isOn ? Boolean(status && isRunning(status)) : Boolean(status && !isRunning(status));
    // Nothing is sent when the meter is already where it should be. A missing status makes isThere
    // false in both directions, so switching off then still calls enableSdk(false) instead of
    // taking silence for off.
    const hasChanged = isThere || (isOn ? await startMeter() : (await networkMeter.enableSdk(false)).success);
    if (!hasChanged) throw new Error('The meter did not follow the switch');
    await setNetworkMonitorStatusToLocalStorage(String(isOn));
    return isOn;
  };
