import { Analytic } from '@/analytics/Analytic';
import { activateGPSLocation, type Search } from '@/features/nearby/locationOffers';
import { isSwitchOn } from '@/features/settings/switches';
import { openAppSettings } from '@/libraries';
import { setIsLocationGranted } from '@/store/slices/lbo';
import type { Thunk } from '@/store/types';
import { Permission, PERMISSION_RESULT_TYPE, PERMISSION_TYPE } from '@/utils/permissions';
import { handleAsync } from '@/utils/values';

/** Never fails: the store says what is known. */
const lookUp =
  (search?: Search): Thunk<unknown> =>
  () =>
    handleAsync(activateGPSLocation({ type: 'vodazo', ...search }));

export const loadLocationOffers = lookUp();

export const startLocationOffers =
  (firstTab?: string): Thunk =>
  async (dispatch, getState) => {
    if (!isSwitchOn(getState().setting.featureStatus, 'LBO_CAMPAIGN', 'vodazo')) return;
    if ((await Permission.checkPermission(PERMISSION_TYPE.location)) === PERMISSION_RESULT_TYPE.GRANTED) {
      dispatch(setIsLocationGranted(true));
      await dispatch(lookUp({ showLocationDialog: false }));
    } else if (firstTab === 'VODAZOPACKAGE') Analytic.onLboOffVodazo();
  };

export const activateLocation =
  (firstTab?: string): Thunk =>
  async dispatch => {
    if (firstTab === 'VODAZOPACKAGE') Analytic.onLboVodazoActivate();
    if (firstTab === 'VODAZOTOPPING') Analytic.onLboVodazoToppingActivate();
    const answer = await Permission.requestPermission(PERMISSION_TYPE.location);
    dispatch(setIsLocationGranted(answer === PERMISSION_RESULT_TYPE.GRANTED));
    if (answer === PERMISSION_RESULT_TYPE.GRANTED) await dispatch(loadLocationOffers);
    if (answer === PERMISSION_RESULT_TYPE.BLOCKED) await openAppSettings();
  };
