import { Analytic } from '@/analytics/Analytic';
import { dynatrace } from '@/analytics/dynatrace';
import { dataOf } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody } from '@/api/types';
import { CONST } from '@/config/CONST';
import type { EnrichmentData } from '@/features/auth/publicAddress';
import { isIos, PositionError } from '@/libraries';
import { AppRouteNavigate } from '@/navigation/reference';
import { setActivationMsisdn } from '@/store/slices/activation';
import { INSIGHT, setInsightType } from '@/store/slices/insight';
import type { Thunk } from '@/store/types';
import { checkIfLocationMocked, requestGetLocation } from '@/utils/location';
import { isWifi } from '@/utils/networkInfo';
import { Permission } from '@/utils/permissions';
import { lowercaseObject } from '@/utils/records';
import { handleAsync } from '@/utils/values';
import {
  activateLocationPopup,
  coverageAreaPopup,
  fakePositionPopup,
  openSettingsPopup,
  requestPermissionPopup,
  unknownSimPopup,
  wifiPopup,
} from './popups';

// Long enough to see each step being checked.
const STEP_TIME = 500;
const PERMISSION_REMINDERS = 3;

export type CheckStep = 'network' | 'wifi' | 'area';
export type StepState = 'running' | 'passed' | 'failed';
export type CheckProgress = { hasStarted: boolean; city?: string; steps: Partial<Record<CheckStep, StepState>> };

export const NO_PROGRESS: CheckProgress = { hasStarted: false, steps: {} };

const pause = () => new Promise(resolve => setTimeout(resolve, STEP_TIME));

const placeOf = (name?: string) => name?.split(',')[0];

/** The checks of one visit, which keeps the position, the area and the number of denials between presses. */
export function createActivationCheck(isLocationBound: boolean, onProgress: (progress: CheckProgress) => void) {
  let progress = NO_PROGRESS;
  let msisdn = '';
  let position: { long: number; lat: number } | undefined;
  let area: string | undefined;
  let denials = 0;

  const show = (change: Partial<CheckProgress>) => onProgress((progress = { ...progress, ...change }));
  const clearSteps = () => show({ steps: {} });

  const requestPermission =
    (isReminded: boolean): Thunk =>
    async dispatch => {
      const [result] = await handleAsync(Permission.requestPermission('location'));
      if (result === 'blocked' && (isIos || !isReminded)) dispatch(openSettingsPopup());
      if (result !== 'denied') return;
      const remindsAgain = (isIos && isReminded) || denials++ < PERMISSION_REMINDERS;
      dispatch(remindsAgain ? requestPermissionPopup(() => dispatch(requestPermission(true))) : openSettingsPopup());
    };

  const findCity = (): Thunk => async dispatch => {
    const { coords } = await requestGetLocation();
    position = { long: coords.longitude, lat: coords.latitude };
    const place = await dispatch(() =>
      API.lboLocation<ApiResponseBody<{ location_name: string }>>({ body: position, isShowDefaultErrorPopup: false }),
    );
    show({ city: placeOf(dataOf(place).location_name) });
  };

  /** Resolves with whether the steps may run. */
  const prepareLocation = (): Thunk<boolean> => async dispatch => {
    const [permission] = await handleAsync(Permission.checkPermission('location'));
    if (permission === 'denied') await dispatch(requestPermission(false));
    if (permission === 'blocked') dispatch(openSettingsPopup());
    if (permission !== 'granted') return permission === undefined;

    try {
      await checkIfLocationMocked();
      await requestGetLocation({ showLocationDialog: false });
    } catch (failure) {
      if (failure === 'mocked') dispatch(fakePositionPopup());
      if (failure instanceof PositionError) dispatch(activateLocationPopup());
      return false;
    }
    await handleAsync(dispatch(findCity()));
    return true;
  };

  async function findNumber() {
    const seen = lowercaseObject(await API.getEnrichment<EnrichmentData>());
    msisdn = seen['x-msisdn'] || seen.msisdn || '';
    if (!msisdn) void dynatrace.userActivationInvalidNetwork();
    return msisdn !== '';
  }

  async function isOnMobileData() {
    const isOn = !(await isWifi()) && progress.steps.network === 'passed';
    if (!isOn) void dynatrace.userActivationWifiOn();
    return isOn;
  }

  async function isInArea() {
    if (!position) throw 'no_position';
    const answer = await API.lboValidate<ApiResponseBody<{ status?: unknown; package_location?: string }>>({
      body: position,
      isShowDefaultErrorPopup: false,
    });
    const data = dataOf(answer);
    area = placeOf(data.package_location);
    return Boolean(data.status);
  }

  /** Resolves with nothing when the test could not be made. */
  const runStep =
    (step: CheckStep, test: () => Promise<boolean>): Thunk<boolean | undefined> =>
    async () => {
      show({ steps: { ...progress.steps, [step]: 'running' } });
      const [hasPassed] = await handleAsync(test());
      if (hasPassed !== undefined) await pause();
      show({ steps: { ...progress.steps, [step]: hasPassed ? 'passed' : 'failed' } });
      return hasPassed;
    };

  function openRegistration(isInputManualSerialNumber: boolean) {
    clearSteps();
    AppRouteNavigate('IDENTITYREGISTRATION', { isInputManualSerialNumber });
  }

  const run = (): Thunk => async (dispatch, getState, visit) => {
    if (isLocationBound && !(await dispatch(prepareLocation()))) return;
    show({ hasStarted: true, steps: {} });
    const isSimKnown = await dispatch(runStep('network', findNumber));
    const isWifiOff = await dispatch(runStep('wifi', isOnMobileData));
    if (isLocationBound) {
      const isInside = await dispatch(runStep('area', isInArea));
      if (isInside === undefined) throw 'area_unknown';
      if (!isInside) return void dispatch(coverageAreaPopup(area, getState().profile.languagePreference));
    }

    if (!isWifiOff) {
      // A development build has no operator's network, and goes on without the SIM.
      const isLive = CONST.activeConfig === 'prod' || CONST.activeConfig === 'staging';
      return void dispatch(
        isLive && isSimKnown ? wifiPopup() : unknownSimPopup(() => openRegistration(isLive), clearSteps),
      );
    }

    void Analytic.ActivateSimCard('Network');
    dispatch(setInsightType(INSIGHT.IDENTITY_REGISTRATION));
    dispatch(setActivationMsisdn(msisdn));
    void dynatrace.userActivationValid();
    if (visit.isHere()) openRegistration(false);
  };

  return { run, isLocationBound };
}
