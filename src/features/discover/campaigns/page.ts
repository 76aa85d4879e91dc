import { Theme } from '@/components';
import type { Language } from '@/languages/types';
import type { CampaignItem } from '@/store/slices/campaign';
import type { InsightLatestItem } from '@/store/slices/dashboard';

type Campaign = CampaignItem | InsightLatestItem;

/** The detail page also serves the dashboard's update cards. */
export const isListed = (campaign: Campaign): campaign is CampaignItem => 'campaignType' in campaign;

/** What the detail page draws. */
export function pageOf(campaign: Campaign, language: Language) {
  if (isListed(campaign)) {
    return {
      title: campaign.name[language],
      picture: campaign.imageLarge ? campaign.imageLarge.uri : '',
      endDate: campaign.endDate,
      description: campaign.desc[language],
      button: campaign.button[language],
      colour: campaign.contentColor ?? Theme.dark,
    };
  }
  return {
    title: campaign.title,
    picture: campaign.campaignBanner,
    endDate: campaign.campaignEndDate,
    description: campaign.campaignDesc,
    button: campaign.campaignButton,
    colour: campaign.fontColor || Theme.light,
  };
}
