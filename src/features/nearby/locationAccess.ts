import { Analytic } from '@/analytics/Analytic';
import { isSwitchOn } from '@/features/settings/switches';
import { openAppSettings } from '@/libraries';
import { AppRouteNavigate } from '@/navigation/reference';
import type { LboPackage } from '@/store/catalogueRecords';
import { setIsLocationGranted } from '@/store/slices/lbo';
import type { Thunk } from '@/store/types';
import { Permission, PERMISSION_RESULT_TYPE, PERMISSION_TYPE } from '@/utils/permissions';
import { getNextLBOPopupShowTimeVodazo, setNextLBOPopupShowTimeVodazo } from '@/utils/storage';
import { handleAsync } from '@/utils/values';
import { activateGPSLocation, type Search } from './locationOffers';

const { GRANTED, BLOCKED } = PERMISSION_RESULT_TYPE;
const PAUSE = 30 * 24 * 60 * 60 * 1000;

/** Whether the position may be read, or else whether it is time to ask for that. */
export const checkLocationAccess = (): Thunk<'granted' | 'ask' | 'none'> => async (dispatch, getState) => {
  if (!isSwitchOn(getState().setting.featureStatus, 'LBO_CAMPAIGN', 'vodazo')) return 'none';
  const [permission] = await handleAsync(Permission.checkPermission(PERMISSION_TYPE.location));
  if (!permission) return 'none';
  dispatch(setIsLocationGranted(permission === GRANTED));
  if (permission === GRANTED) return 'granted';
  return Date.now() > Number(await getNextLBOPopupShowTimeVodazo()) ? 'ask' : 'none';
};

const pausePopup = () => void setNextLBOPopupShowTimeVodazo(String(Date.now() + PAUSE));

export function activateLater() {
  void Analytic.onLboPopupLater();
  pausePopup();
}

/** Loads the offers at the user's position. Never rejects: the store says what is known. */
export const loadLocationOffers =
  (search?: Search): Thunk<{ isMocked: boolean }> =>
  async (_, getState) => {
    const [, failure] = await handleAsync(activateGPSLocation({ type: 'vodazo', ...search }));
    if (failure === 'no_lbo') void Analytic.onLboComingSoon('Updates', getState().lbo.currentLocation.city ?? '');
    return { isMocked: failure === 'mocked' };
  };

export const activateLocation =
  ({ onPopup = false } = {}): Thunk<{ isMocked: boolean }> =>
  async dispatch => {
    void (onPopup ? Analytic.onLboPopupActivate() : Analytic.onLboActivateLocVodazo());
    const answer = await Permission.requestPermission(PERMISSION_TYPE.location);
    dispatch(setIsLocationGranted(answer === GRANTED));
    if (answer === GRANTED) return dispatch(loadLocationOffers());
    if (onPopup) pausePopup();
    if (answer === BLOCKED) await openAppSettings();
    return { isMocked: false };
  };

export const navigateToBuyPackage =
  (lboPackage: LboPackage): Thunk =>
  async (_, getState) => {
    const map = getState().lbo.currentLocation.city;
    void Analytic.onLboLoadUpdateClick({ map, package_id: lboPackage.id, package_name: lboPackage.planName });
    AppRouteNavigate('TOPUPPAGE', { isLboCampaign: true, lboPackage });
  };
