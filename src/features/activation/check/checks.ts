import { Analytic } from '@/analytics/Analytic';
import { dynatrace } from '@/analytics/dynatrace';
import { dataOf } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody } from '@/api/types';
import { showFailure } from '@/components';
import { CONST } from '@/config/CONST';
import type { EnrichmentData } from '@/features/auth/publicAddress';
import { AppRouteNavigate } from '@/navigation/reference';
import { setActivationMsisdn } from '@/store/slices/activation';
import { INSIGHT, setInsightType } from '@/store/slices/insight';
import type { Thunk } from '@/store/types';
import { checkIfLocationMocked, isLocationOff, requestGetLocation } from '@/utils/location';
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
export type CheckProgress = {
  hasStarted: boolean;
  isLocated?: boolean;
  city?: string;
  steps: Partial<Record<CheckStep, StepState>>;
};

export const NO_PROGRESS: CheckProgress = { hasStarted: false, steps: {} };

/** With the system's question whether to switch the location on. */
type Press = (showLocationDialog?: boolean) => unknown;
type PermissionResult = Awaited<ReturnType<typeof Permission.requestPermission>>;

const pause = () => new Promise(resolve => setTimeout(resolve, STEP_TIME));

const placeOf = (name?: string) => name?.split(',')[0];

/** The checks of one visit, which keeps the position, the area and the number of denials between presses. */
export function createActivationCheck(isLocationBound: boolean, onProgress: (progress: CheckProgress) => void) {
  let progress = NO_PROGRESS;
  let msisdn = '';
  let position: { long: number; lat: number } | undefined;
  let area: string | undefined;
  let denials = 0;
  let isOnWifi = false;

  const show = (change: Partial<CheckProgress>) => onProgress((progress = { ...progress, ...change }));
  const clearSteps = () => show({ steps: {} });

  const requestPermission =
    (again: Press): Thunk<PermissionResult | undefined> =>
    async dispatch => {
      const [result] = await handleAsync(Permission.requestPermission('location'));
      const isReminded = result === 'denied' && denials++ < PERMISSION_REMINDERS;
      if (isReminded) dispatch(requestPermissionPopup(again));
      else if (result === 'denied' || result === 'blocked') dispatch(openSettingsPopup());
      return result;
    };

  const findCity = (): Thunk => async dispatch => {
    const place = await dispatch(() =>
      API.lboLocation<ApiResponseBody<{ location_name: string }>>({ body: position, isShowDefaultErrorPopup: false }),
    );
    show({ city: placeOf(dataOf(place).location_name) });
  };

  /** Resolves with whether the steps may run. */
  const prepareLocation =
    (again: Press, showLocationDialog: boolean): Thunk<boolean> =>
    async dispatch => {
      const [known] = await handleAsync(Permission.checkPermission('location'));
      if (known === 'blocked') dispatch(openSettingsPopup());
      const permission = known === 'denied' ? await dispatch(requestPermission(again)) : known;
      if (permission !== 'granted') return permission === undefined;

      try {
        await checkIfLocationMocked();
        const { coords } = await requestGetLocation({ showLocationDialog });
        position = { long: coords.longitude, lat: coords.latitude };
        show({ isLocated: true });
      } catch (failure) {
        if (failure === 'mocked') dispatch(fakePositionPopup());
        else if (isLocationOff(failure)) dispatch(activateLocationPopup(() => again(true)));
        else dispatch(showFailure('position of an activation', failure));
        return false;
      }
      void handleAsync(dispatch(findCity()));
      return true;
    };

  async function findNumber() {
    const seen = lowercaseObject(await API.getEnrichment<EnrichmentData>());
    msisdn = seen['x-msisdn'] || seen.msisdn || '';
    if (!msisdn) void dynatrace.userActivationInvalidNetwork();
    return msisdn !== '';
  }

  async function isOnMobileData() {
    isOnWifi = await isWifi();
    const isOn = !isOnWifi && progress.steps.network === 'passed';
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

  /** `again` presses the button anew, from a reminder to allow the location or to switch it on. */
  const check =
    (again: Press, showLocationDialog = false): Thunk =>
    async (dispatch, getState, visit) => {
      show({ hasStarted: true, steps: { network: 'running' } });
      if (isLocationBound && !(await dispatch(prepareLocation(again, showLocationDialog)))) return clearSteps();
      await dispatch(runStep('network', findNumber));
      const isWifiOff = await dispatch(runStep('wifi', isOnMobileData));
      if (isLocationBound) {
        const isInside = await dispatch(runStep('area', isInArea));
        if (isInside === undefined) throw 'area_unknown';
        if (!isInside) return void dispatch(coverageAreaPopup(area, getState().profile.languagePreference));
      }

      if (!isWifiOff) {
        // A development build has no operator's network, and goes on without the SIM.
        const isLive = CONST.activeConfig === 'prod' || CONST.activeConfig === 'staging';
        const register = () => openRegistration(isLive);
        return void dispatch(isLive && isOnWifi ? wifiPopup(register) : unknownSimPopup(register, clearSteps));
      }

      void Analytic.ActivateSimCard('Network');
      dispatch(setInsightType(INSIGHT.IDENTITY_REGISTRATION));
      dispatch(setActivationMsisdn(msisdn));
      void dynatrace.userActivationValid();
      if (visit.isHere()) openRegistration(false);
    };

  return { check, isLocationBound };
}
