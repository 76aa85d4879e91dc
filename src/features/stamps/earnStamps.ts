import { logFailure } from '@/components';
import { isSwitchOn } from '@/features/settings/switches';
import { AppRouteNavigate } from '@/navigation/reference';
import type { Thunk } from '@/store/types';
import { getStatusGuestMode } from '@/utils/orderStatus';
import { getKstampConfiguration, postSubmitMission, showPopupMission } from './actions';
import { getMissionByCategory, isCompletedMission, missionCategories, type MissionCode } from './missions';

interface Deed {
  appCode: MissionCode;
  contentId: string | number;
  /** The feature's own test of the item: the mission applies to it, and has not been earned on it. */
  isDue: boolean;
  onRedeem?: () => unknown;
}

const openTradeTab = () => AppRouteNavigate('KSTAMP', { screen: 'REDEEMKSTAMP' });

const silently = { isShowDefaultErrorPopup: false };

/** Submits a mission and celebrates it. Answers whether stamps were earned; a failure is silent. */
export const earnStamps =
  ({ appCode, contentId, isDue, onRedeem = openTradeTab }: Deed): Thunk<boolean> =>
  async (dispatch, getState, visit) => {
    const { setting, profile } = getState();
    const category = missionCategories[appCode];
    const isMember = Boolean(profile.bearerToken) && !getStatusGuestMode(profile);
    if (!isSwitchOn(setting.featureStatus, 'KSTAMP_MISSION') || !isMember || !isDue) return false;
    const known = () => getMissionByCategory({ data: getState().kstamp.mission, category, appCode });
    // A page that a link has opened may be read before the missions have come, and yesterday's that were done pay again.
    if (getState().kstamp.mission.length === 0 || isCompletedMission(known())) {
      await dispatch(getKstampConfiguration(silently)).catch(logFailure);
    }
    const mission = known();
    if (isCompletedMission(mission)) return false;

    const body = {
      content_id: String(contentId),
      category,
      category_id: mission.categoryId ?? '',
      mission_id: mission.selectedMission?.missionId ?? '',
    };
    try {
      const result = await dispatch(postSubmitMission({ body, ...silently }));
      if (visit.isHere()) await dispatch(showPopupMission({ ...result, onRedeem }));
      return true;
    } catch (failure) {
      logFailure(failure);
      return false;
    }
  };
