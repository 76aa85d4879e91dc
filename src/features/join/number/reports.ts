import { Analytic } from '@/analytics/Analytic';
import { dynatrace } from '@/analytics/dynatrace';
import { insider } from '@/analytics/insider';
import { setAnalytic } from '@/store/slices/analytic';
import type { Thunk } from '@/store/types';
import { getCountRefreshNumberToLocalStorage, setAnalyticToLocalStorage } from '@/utils/storage';
import { formatTime } from '@/utils/time';

const stamp = () => ({
  time: formatTime(Date.now(), 'hh:mm:ss', 'en'),
  date: formatTime(Date.now(), 'DD/MM/YYYY', 'en'),
});

export function reportSearchOpened() {
  Analytic.onPressCreateNewNumberClick(stamp());
  dynatrace.userPressCustomNumber();
}

/** Without a number the tap has taken the choice back. */
export async function reportChoice(isCustom: boolean, msisdn?: string) {
  const count = await getCountRefreshNumberToLocalStorage();
  if (isCustom) {
    Analytic.onPressCustomNumberCustomClick(stamp());
    if (msisdn) dynatrace.userSelectCustomNumber(msisdn);
  } else {
    if (count > 1) Analytic.onPressChooseNumberRefresh({ ...stamp(), count });
    if (msisdn) dynatrace.userSelectNumber(msisdn);
    Analytic.onPressChooseNumberPredefined({ ...stamp(), ...(count > 1 && { count }) });
  }
  if (msisdn) insider.onpressMSISDN(btoa(msisdn));
}

export const reportConfirmation =
  (isCustom: boolean): Thunk =>
  async (dispatch, getState) => {
    const { analytic, order } = getState();
    if (isCustom) {
      Analytic.onPressCustomNumberConfirmClick({ ...stamp(), number_status: 'Custom' });
      dynatrace.userSubmitCustomNumber({ numberStatus: 'custom', ...order.draft.phone });
    }
    if (analytic.chooseMsisdn) return;
    dispatch(setAnalytic({ chooseMsisdn: true }));
    const count = await getCountRefreshNumberToLocalStorage();
    if (!isCustom) Analytic.onSubmitMsisdn({ ...stamp(), count, number_status: 'Predefined' });
    await setAnalyticToLocalStorage(getState().analytic);
  };
