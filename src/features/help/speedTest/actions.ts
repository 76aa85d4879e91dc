/*
 * Talks to the server and to networkMeter on behalf of the speed test. The steps are fetched into
 * the store; before a test, the obstacles are looked up and, if need be, access is granted, which
 * brings the meter up. Measuring then configures the meter and sets it off. A report is sent
 * through once, which can find the ticket that came of it by comparing the ticket lists from
 * before and after.
 */
import { dataOf, isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { underCover } from '@/api/underCover';
import { once } from '@/components';
import { build } from '@/config/build';
import { hasMeterPermissions } from '@/features/account/networkMonitoring';
import { networkMeter } from '@/libraries';
import { setSpeedTestCms } from '@/store/slices/speedtest';
import type { TicketRecord } from '@/store/slices/ticket';
import type { Thunk } from '@/store/types';
import { SUCCESS_SAVE_SPEED_TEST } from '@/utils/constants';
import { isWifi } from '@/utils/networkInfo';
import { getNetworkMonitorStatusFromLocalStorage, setNetworkMonitorStatusToLocalStorage } from '@/utils/storage';
import { handleAsync } from '@/utils/values';
import { getTicketList } from '../tickets/actions';
import type { reportOf } from './result';

type Report = ReturnType<typeof reportOf>;

type ServerContent = { step_1_to_refresh: string; step_2_to_refresh: string; result: unknown[] };

const transformSpeedTest = (content: ServerContent) => ({
  step1: content.step_1_to_refresh,
  step2: content.step_2_to_refresh,
  result: content.result,
});

/**
 * The store gets the renamed fields while the caller gets the answer as it came. A rejected
 * request leaves the stored content untouched.
 */
export const getSpeedTestContent = (): Thunk<ApiResponseBody<ServerContent>> => async dispatch => {
  const answer = await API.getSpeedtestContent<ApiResponseBody<ServerContent>>();
  dispatch(setSpeedTestCms(transformSpeedTest(dataOf(answer))));
  return answer;
};

export const postSpeedtestResult =
  (payload: RequestPayload & { body: Report }): Thunk<string> =>
  async dispatch => {
    const [answer, failure] = await handleAsync(dispatch(underCover(() => API.postSpeedtestResult(payload))));
    // There are two ways to fail: the call rejected, which gives failure, or an answer came that
    // isSuccess turns down. The caller is thrown whichever there is.
    if (!isSuccess(answer)) throw failure ?? answer;
    return SUCCESS_SAVE_SPEED_TEST;
  };

const fetchTickets = (): Thunk<TicketRecord[]> => async (dispatch, getState) => {
  const headers = { msisdn: getState().profile.phone };
  const request = { headers, params: { requestNew: 1 }, isShowDefaultErrorPopup: false };
  const { open, closed } = await dispatch(getTicketList(request));
  // Closed tickets are included because one that was closed at the first look and open at the next
  // would otherwise seem new.
  return [...open, ...closed];
};

/** The server files a ticket for each report that reaches it. */
export const reportResult = (body: Report) =>
  once<unknown, TicketRecord[]>({
    deed: `speed-report:${JSON.stringify(body)}`,
    act: postSpeedtestResult({ body, isShowDefaultErrorPopup: false }),
    look: fetchTickets(),
    history: 'tickets',
    goesUnseen: true,
    // Picks the first ticket whose id was not there before and that is neither a SIM change nor
    // tied to an order. With ids 1 and 2 before and 1, 2 and 3 now, ticket 3 is the result;
    // undefined means that none was found.
    resultOf: (before, now) =>
      now.find(({ id, isChangeSim, order }) => !isChangeSim && !order && !before.some(ticket => ticket.id === id)),
  });

/** Whether the user has switched the measuring on, and it runs. */
async function isMeterReady() {
  // The choice is stored as text, so only the exact 'true' counts. With nothing stored the meter
  // is not even asked.
  if ((await getNetworkMonitorStatusFromLocalStorage()) !== 'true') return false;
  const [status] = await handleAsync(networkMeter.isSdkEnabled());
  // A meter that fails to answer leaves status undefined and so counts as not ready.
  return Boolean(status?.enabled || status?.connected);
}

/** What stands between a press and a measurement. */
export const findObstacle = (): Thunk<'wifi' | 'access' | undefined> => async () => {
  // Wi-Fi comes first, so that a user on it is not asked for access to a test that is held up
  // anyway.
  if (await isWifi()) return 'wifi';
  return (await hasMeterPermissions()) && (await isMeterReady()) ? undefined : 'access';
};

/**
 * Milliseconds that grantAccess waits after the meter is switched on before it resolves.
 */
const WARM_UP = 5000;

/** Also switches on the monitoring of the network, which the same access serves. */
export const grantAccess = (): Thunk =>
  underCover(async () => {
    const { connected } = await networkMeter.isSdkConnected();
    if (!connected) await networkMeter.startSDK();
    const { success } = await networkMeter.enableSdk(true);
    if (!success) throw new Error('The meter was not switched on');
    // Stored only after the meter has agreed, since isMeterReady reads this value before it asks
    // the meter. A failure above leaves the earlier choice standing.
    await setNetworkMonitorStatusToLocalStorage('true');
    await new Promise(resolve => setTimeout(resolve, WARM_UP));
  });

/**
 * Built once and dispatched before each measurement, so the settings are applied anew every time.
 */
const prepareMeter = underCover(async () => {
  await networkMeter.setReportDataEnabled(true);
  await networkMeter.setLocationEnabledByServiceMode('OCM', 'SHOOTER', true);
  await networkMeter.setLocationEnabled(true);
  await networkMeter.updateConfiguration(build.URL_SPEED_TEST);
  console.log('[speedTest] meter', await networkMeter.getAgentVersion());
});

export const startMeasurement = (): Thunk => async dispatch => {
  await dispatch(prepareMeter);
  // Progress does not come through this promise but through networkMeter.listen, as RunningTest
  // uses it.
  await networkMeter.getOnClickOcm(0);
};
