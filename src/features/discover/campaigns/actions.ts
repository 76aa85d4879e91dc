import { isRecord, isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import { isServerFault } from '@/api/failures';
import { setCampaignBanner, setCampaignList, type CampaignItem } from '@/store/slices/campaign';
import type { Thunk } from '@/store/types';
import {
  formatCampaignBanner,
  formatCampaignListItem,
  type ServerCampaign,
  type ServerCampaignBanner,
} from './records';

export const RESPONSE_NOT_FOUND = 'response_not_found';

export const getCampaignList =
  (): Thunk<Record<string, CampaignItem> | typeof RESPONSE_NOT_FOUND> => async (dispatch, getState) => {
    const answer = await API.getCampaignList({ failsOn: isServerFault });
    // A gateway's page tells nothing of the campaigns.
    if (!isRecord(answer) || answer.status === undefined) throw answer;
    if (!isSuccess(answer) || !Array.isArray(answer.data)) return RESPONSE_NOT_FOUND;
    const { languagePreference } = getState().profile;
    const campaigns: ServerCampaign[] = answer.data;
    const list = Object.fromEntries(
      campaigns.map(campaign => [campaign.analytic_event, formatCampaignListItem(campaign, languagePreference)]),
    );
    dispatch(setCampaignList(list));
    return list;
  };

export const getCampaignBannerDashboard = (): Thunk<typeof RESPONSE_NOT_FOUND | undefined> => async dispatch => {
  const answer = await API.getCampaignBannerDashboard();
  const banner = Array.isArray(answer.data) ? answer.data[0] : undefined;
  if (!isSuccess(answer) || !isRecord(banner)) return RESPONSE_NOT_FOUND;
  dispatch(setCampaignBanner(formatCampaignBanner(banner as ServerCampaignBanner)));
  return undefined;
};
