import { transformItemValueReward, type ServerReward } from '@/features/catalogue/rewards';
import type { BundleItem, LboCampaign, LboPackage, ToppingGroup, ToppingItem } from '@/store/catalogueRecords';
import type { Language } from '@/languages/types';
import type { BannerPlace, LboBannerConfig, LbpCampaign, LbpCampaignGroup, LbpEvent } from '@/store/slices/lbo';
import { formatDay } from '@/utils/time';

type Numeric = string | number;

type ServerPackage = { id: Numeric; title: string } & Record<'data' | 'price' | 'validity', number> &
  Partial<
    Record<'desc' | 'plan_name' | 'display_data', string> &
      Record<'fake_price' | 'order', number> &
      Record<'is_popup' | 'is_rating' | 'is_special_package' | 'is_unlimited' | 'is_highlighted', boolean> &
      Record<'is_roduz' | 'is_vodazo' | 'is_active' | 'is_tiering', boolean> & {
        popup: Partial<Record<'popup_img' | 'desc' | 'html_desc' | 'title', string>> | null;
      }
  >;

type ServerTopping = { id: Numeric; price: Numeric; validity: number } & Record<'unit' | 'title' | 'desc', string> &
  Partial<
    Record<'image' | `${'unit' | 'title' | 'description'}_${'id' | 'en'}`, string> &
      Record<'order' | 'voice_quota' | 'sms_quota' | 'data_quota', number> & {
        is_unlimited: boolean;
        popup: unknown;
      }
  >;

export interface ServerOfferCampaign {
  campaign_id: Numeric;
  campaign_name: string;
  campaign_description: string;
  campaign_location: string;
  campaign_image: string;
  campaign_validity: Numeric;
  campaign_is_roduz: boolean;
  campaign_is_vodazo: boolean;
  campaign_is_active: boolean;
  items: { packages: ServerPackage[]; toppings: ServerTopping[]; rewards: ServerReward[] };
}

type ServerPromotion = Record<'campaign_id' | 'campaign_name' | 'campaign_location' | 'campaign_image', string> &
  Record<'start_date' | 'end_date', string> & {
    campaign_location_link?: string | null;
    items?: { packages: { id: Numeric; title: string }[] };
  };

export type ServerPromotionGroup = { campaign_location: string; campaign_list: ServerPromotion[] };

export type ServerNearbyEvent = { id: Numeric } & Record<
  'event_name' | 'location' | 'location_link' | 'event_image' | 'event_date' | 'detail_link',
  string
>;

type Flags<Name extends string> = Partial<Record<Name, Numeric>>[];

export interface ServerEntryPoints {
  active_banner: Flags<'vodazo_package_update' | 'vodazo_package_topup' | 'vodazo_topping_topup'>;
  inactive_banner: Flags<'roduz_package' | 'roduz_topping' | 'vodazo_package' | 'vodazo_topping' | 'updates'>;
}

const toSwitches = (active?: Numeric, inactive?: Numeric): LboBannerConfig => ({
  showActive: Boolean(Number(active)),
  showInactive: Boolean(Number(inactive)),
});

export const transformLboBannerConfig = ({
  active_banner: [active],
  inactive_banner: [inactive],
}: ServerEntryPoints): Record<BannerPlace, LboBannerConfig> => ({
  update: toSwitches(active.vodazo_package_update, inactive.updates),
  vodazoPackage: toSwitches(active.vodazo_package_topup, inactive.vodazo_package),
  vodazoTopping: toSwitches(active.vodazo_topping_topup, inactive.vodazo_topping),
  roduzPackage: toSwitches(1, inactive.roduz_package),
  roduzTopping: toSwitches(1, inactive.roduz_topping),
});

const toCampaign = (campaign: ServerOfferCampaign): LboCampaign => ({
  campaignId: campaign.campaign_id,
  campaignName: campaign.campaign_name,
  campaignDescription: campaign.campaign_description.replace('{days}', String(campaign.campaign_validity)),
  campaignLocation: campaign.campaign_location,
  campaignImage: campaign.campaign_image.trim(),
  campaignValidity: campaign.campaign_validity,
  isRoduz: campaign.campaign_is_roduz,
  isVodazo: campaign.campaign_is_vodazo,
  isActive: campaign.campaign_is_active,
});

const toPackage = (item: ServerPackage): BundleItem & Pick<LboPackage, 'isRoduz' | 'isVodazo'> => ({
  id: item.id,
  desc: item.desc,
  planName: item.plan_name,
  displayData: item.display_data,
  title: item.title,
  data: item.data,
  price: item.price,
  fakePrice: item.fake_price,
  order: item.order,
  validity: item.validity,
  isPopup: item.is_popup,
  isRating: item.is_rating,
  isSpecialPackage: item.is_special_package,
  isUnlimited: item.is_unlimited,
  isHighlighted: item.is_highlighted,
  isRoduz: item.is_roduz,
  isVodazo: item.is_vodazo,
  isActive: item.is_active,
  isTiering: item.is_tiering,
  popup: {
    img: item.popup?.popup_img ?? '',
    desc: item.popup?.desc ?? '',
    htmlDesc: item.popup?.html_desc ?? '',
    title: item.popup?.title ?? '',
  },
});

const toTopping = (item: ServerTopping): ToppingItem & { isUnlimited?: boolean; popup?: unknown } => ({
  id: item.id,
  image: item.image,
  validity: item.validity,
  order: item.order,
  isUnlimited: item.is_unlimited,
  popup: item.popup,
  type: 'topping',
  price: parseInt(String(item.price), 10),
  quota: [item.voice_quota, item.sms_quota].find(quota => Number(quota) > 0) ?? item.data_quota,
  category: { name: '' },
  unit: { id: item.unit_id || item.unit, en: item.unit_en || item.unit },
  title: { id: item.title_id || item.title, en: item.title_en || item.title },
  description: { id: item.description_id || item.desc, en: item.description_en || item.desc },
});

const toToppingGroup = (campaign: ServerOfferCampaign): ToppingGroup => ({
  ...toCampaign(campaign),
  data: Object.fromEntries(campaign.items.toppings.map(item => [item.id, toTopping(item)])),
});

export const mergePackages = (campaigns: ServerOfferCampaign[]) =>
  campaigns.flatMap(campaign => campaign.items.packages.map(item => ({ ...toCampaign(campaign), ...toPackage(item) })));

export const mergeRewards = (campaigns: ServerOfferCampaign[]) =>
  campaigns.flatMap(campaign =>
    campaign.items.rewards.map(item => ({ ...toCampaign(campaign), ...transformItemValueReward(item) })),
  );

/** Throws on a campaign that lacks one of its texts or lists. */
export const transformLboData = (campaigns: ServerOfferCampaign[]) => ({
  packages: mergePackages(campaigns),
  toppings: campaigns.map(toToppingGroup),
  rewards: mergeRewards(campaigns),
});

export function toLboLists(campaigns: ServerOfferCampaign[]) {
  const { packages, toppings, rewards } = transformLboData(campaigns);
  return { packageList: packages, toppingList: toppings, rewardsList: rewards };
}

/** "03 - 17 Mar 2025", naming the first month and year only where they differ. */
export function periodOf(start: string, end: string, language: Language) {
  const isSame = (unit: string) => formatDay(start, unit, language) === formatDay(end, unit, language);
  const first = isSame('YYYY') ? (isSame('MMM') ? 'DD' : 'DD MMM') : 'DD MMM YYYY';
  return [formatDay(start, first, language), formatDay(end, 'DD MMM YYYY', language)].filter(Boolean).join(' - ');
}

const toPromotion = (campaign: ServerPromotion, language: Language): LbpCampaign => {
  const [item] = campaign.items?.packages ?? [];
  return {
    campaignId: campaign.campaign_id,
    campaignName: campaign.campaign_name,
    campaignLocation: campaign.campaign_location,
    locationLink: campaign.campaign_location_link ?? '',
    campaignImage: campaign.campaign_image,
    startDate: campaign.start_date,
    endDate: campaign.end_date,
    date: periodOf(campaign.start_date, campaign.end_date, language),
    packageId: item?.id ?? '',
    packageName: item?.title ?? '',
  };
};

export const transformLBPList = (groups: ServerPromotionGroup[], language: Language): LbpCampaignGroup[] =>
  groups.map(group => ({
    location: group.campaign_location,
    campaignList: group.campaign_list.map(campaign => toPromotion(campaign, language)),
  }));

export const transformEventList = (events: ServerNearbyEvent[], language: Language): LbpEvent[] =>
  events.map(event => ({
    eventId: event.id,
    eventName: event.event_name,
    location: event.location,
    locationLink: event.location_link,
    eventImage: event.event_image,
    eventDate: formatDay(event.event_date, 'll', language),
    detailLink: event.detail_link,
  }));
