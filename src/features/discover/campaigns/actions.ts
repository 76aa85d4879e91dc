import { isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import { isServerFault, ownAnswer } from '@/api/failures';
import { setCampaignList, type CampaignItem } from '@/store/slices/campaign';
import type { Thunk } from '@/store/types';
import { formatCampaignListItem, type ServerCampaign } from './records';

export const RESPONSE_NOT_FOUND = 'response_not_found';

export const getCampaignList =
  (): Thunk<Record<string, CampaignItem> | typeof RESPONSE_NOT_FOUND> => async (dispatch, getState) => {
    const answer = ownAnswer(await API.getCampaignList({ failsOn: isServerFault }));
    if (!isSuccess(answer) || !Array.isArray(answer.data)) return RESPONSE_NOT_FOUND;
    const { languagePreference } = getState().profile;
    const campaigns: ServerCampaign[] = answer.data;
    const list = Object.fromEntries(
      campaigns.map(campaign => [campaign.analytic_event, formatCampaignListItem(campaign, languagePreference)]),
    );
    dispatch(setCampaignList(list));
    return list;
  };
