import { Analytic } from '@/analytics/Analytic';
import { openOutside } from '@/features/web/outsideLinks';
import { showSystemAlert } from '@/libraries';
import { AppRouteNavigate, AppRoutePush } from '@/navigation/reference';
import { isRouteName, runtimeRoute } from '@/navigation/routes';
import { setCampaignDetail, type CampaignItem } from '@/store/slices/campaign';
import type { Thunk } from '@/store/types';
import { ILP_EXTERNAL, ILP_REGULER, ILP_WEBVIEW } from '@/utils/constants';

/** The web page takes its address from the stored detail. One for another campaign may be open beneath. */
export const openDestination =
  ({ analyticEvent, campaignType, destination }: CampaignItem): Thunk =>
  async (dispatch, _, visit) => {
    void Analytic.Campaign(`Open${analyticEvent}`);
    switch (campaignType?.toLowerCase()) {
      case ILP_WEBVIEW:
        if (visit.isHere()) AppRoutePush('CAMPAIGNWEBVIEW');
        return;
      case ILP_REGULER:
        if (isRouteName(destination) && visit.isHere()) AppRouteNavigate(runtimeRoute(destination));
        return;
      case ILP_EXTERNAL:
        if (!(await openOutside(destination)) && visit.isHere()) showSystemAlert('cannot open URL');
    }
  };

export const selectCampaign =
  (campaign: CampaignItem): Thunk =>
  async (dispatch, getState, visit) => {
    dispatch(setCampaignDetail(campaign));
    void Analytic.Campaign(campaign.analyticEvent);
    if (!campaign.desc[getState().profile.languagePreference]) return dispatch(openDestination(campaign));
    if (visit.isHere()) AppRoutePush('CAMPAIGNDETAIL');
  };
