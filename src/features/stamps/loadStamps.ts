import { sideBySide } from '@/components';
import { isSwitchOn } from '@/features/settings/switches';
import type { Thunk } from '@/store/types';
import {
  getKstampConfiguration,
  getKstampConfigurationGuest,
  getKstampProfile,
  getKstampProfileGuest,
} from './actions';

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
