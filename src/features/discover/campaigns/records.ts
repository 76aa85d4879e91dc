import type { Language } from '@/languages/types';
import type { CampaignBanner, CampaignItem } from '@/store/slices/campaign';
import { formatTime } from '@/utils/time';

type InLanguages<Name extends string> = `${Name}_${'id' | 'en'}`;

export type ServerCampaign = Record<InLanguages<'name' | 'desc' | 'summary' | 'button' | 'subtitle'>, string> &
  Record<'image_large' | 'image_thumbnail' | 'destination' | 'page_nav_title', string> &
  Record<'campaign_type' | 'content_color' | 'background_color' | 'analytic_event', string> & {
    order: number | string;
    end_date?: string | null;
  };

export type ServerCampaignBanner = Record<InLanguages<'name' | 'desc' | 'page_title'>, string> &
  Record<'image' | 'nav_title' | 'content_color' | 'analytic_event' | 'background', string>;

const picture = (uri: string) => (uri ? { uri } : '');

export const formatCampaignListItem = (campaign: ServerCampaign, language: Language): CampaignItem => ({
  name: { id: campaign.name_id, en: campaign.name_en },
  desc: { id: campaign.desc_id, en: campaign.desc_en },
  summary: { id: campaign.summary_id, en: campaign.summary_en },
  button: { id: campaign.button_id, en: campaign.button_en },
  subtitle: { id: campaign.subtitle_id, en: campaign.subtitle_en },
  order: campaign.order === '' ? 0 : parseInt(String(campaign.order), 10),
  // The day alone, or the time behind it could move it in the phone's zone.
  endDate:
    typeof campaign.end_date === 'string' ? formatTime(campaign.end_date.split('T')[0], 'D MMMM YYYY', language) : '',
  imageLarge: picture(campaign.image_large),
  destination: campaign.destination,
  navBarTitle: campaign.page_nav_title,
  campaignType: campaign.campaign_type,
  contentColor: campaign.content_color || null,
  analyticEvent: campaign.analytic_event,
  imageThumbnail: picture(campaign.image_thumbnail),
  backgroundColor: campaign.background_color || null,
});

export const formatCampaignBanner = (banner: ServerCampaignBanner): CampaignBanner => ({
  name: { id: banner.name_id, en: banner.name_en },
  desc: { id: banner.desc_id, en: banner.desc_en },
  pageTitle: { id: banner.page_title_id, en: banner.page_title_en },
  image: picture(banner.image),
  navTitle: banner.nav_title,
  contentColor: banner.content_color || null,
  analyticEvent: banner.analytic_event,
  backgroundColor: banner.background || null,
});
