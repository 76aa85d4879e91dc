import { sideBySide } from '@/components';
import { isSwitchOn } from '@/features/settings/switches';
import type { Thunk } from '@/store/types';
import {
  getKstampConfiguration,
  getKstampConfigurationGuest,
  getKstampProfile,
  getKstampProfileGuest,
} from './actions';
import { isCompletedMission } from './missions';

export const loadStamps =
  (isGuest: boolean): Thunk =>
  async (dispatch, getState) => {
    if (!isSwitchOn(getState().setting.featureStatus, 'KSTAMP_MISSION')) return;
    await dispatch(
      sideBySide(
        isGuest
          ? [getKstampConfigurationGuest(), getKstampProfileGuest()]
          : [getKstampConfiguration(), getKstampProfile()],
      ),
    );
  };

/** What has been done may be yesterday's, and pays again. */
export const renewDoneMissions: Thunk = async (dispatch, getState) => {
  if (getState().kstamp.mission.some(category => isCompletedMission(category))) await dispatch(loadStamps(false));
};
