import type { ProductId, ProductKind } from '@/store/catalogueRecords';
import type { FlashSaleBanner, FlashSaleItem, FlashSaleSmallBanner, FlashsaleState } from '@/store/slices/flashsale';
import type { ServerPopup } from '../answers';
import { getFakePrice, toPopup, wholeNumber } from '../records';

export type FlashSaleCampaignItem = {
  product_id: ProductId;
  fake_price?: number | null;
  display_data?: string;
  is_unlimited?: boolean;
  popup?: ServerPopup | null;
} & Record<'price' | 'order', number | string> &
  Record<'data' | 'validity' | 'remaining_item' | 'total_item', number> &
  Record<'title' | 'plan_name' | 'img_active' | 'img_disabled' | 'card_color', string> &
  Record<'label_info' | 'label_info_bg' | 'label_stock', string>;

type SmallLook = Record<
  `${'img' | 'title' | 'desc' | 'background_color'}_${'pre_active' | 'active' | 'inactive'}`,
  string
>;

export type FlashSaleCampaign = {
  campaign_name: string;
  img_flashsale?: string;
  banner_lg: { img_pre_active: string; img_active: string };
  banner_sm: Record<ProductKind, SmallLook>;
  title_countdown: { started_in: string; ends_in: string };
  items?: Partial<Record<'packages' | 'toppings', FlashSaleCampaignItem[] | null>> | null;
} & Record<'id' | 'campaign_id' | 'product_id', ProductId> &
  Record<'start_time' | 'pre_fs_time' | 'start_fs_time' | 'remaining_time' | 'end_fs_time', string | number>;

export const transformPackageFlashSale = (
  item: FlashSaleCampaignItem,
  origin: Pick<FlashSaleItem, 'flashSaleId' | 'productType' | 'campaignId'>,
): FlashSaleItem => ({
  id: item.product_id,
  imgActive: item.img_active,
  imgDisabled: item.img_disabled,
  data: item.data,
  price: wholeNumber(item.price),
  title: item.title,
  planName: item.plan_name,
  order: item.order,
  validity: item.validity,
  fakePrice: getFakePrice(item),
  isUnlimited: item.is_unlimited,
  displayData: item.display_data,
  popup: toPopup(item.popup, null),
  labelInfo: item.label_info,
  labelInfoBg: item.label_info_bg,
  labelStock: item.label_stock,
  cardColor: item.card_color,
  isFlashSale: true,
  remainingItem: item.remaining_item,
  totalItem: item.total_item,
  ...origin,
});

const getBannerLarge = ({ banner_lg: look }: FlashSaleCampaign) => ({
  imgPreActive: look.img_pre_active,
  imgActive: look.img_active,
});

const getBannerSmall = (look: SmallLook): FlashSaleSmallBanner => ({
  imgPreActive: look.img_pre_active,
  imgActive: look.img_active,
  imgInactive: look.img_inactive,
  titlePreActive: look.title_pre_active,
  titleActive: look.title_active,
  titleInactive: look.title_inactive,
  descPreActive: look.desc_pre_active,
  descActive: look.desc_active,
  descInactive: look.desc_inactive,
  bgColorPreActive: look.background_color_pre_active,
  bgColorActive: look.background_color_active,
  bgColorInactive: look.background_color_inactive,
});

/** Throws on a campaign that lacks one of its looks or its countdown titles. */
export const transformBannerFlashSale = (campaign: FlashSaleCampaign): FlashSaleBanner => ({
  id: campaign.id,
  campaignId: campaign.campaign_id,
  startTime: campaign.start_time,
  preFSTime: campaign.pre_fs_time,
  startFSTime: campaign.start_fs_time,
  remainingTime: campaign.remaining_time,
  endFSTime: campaign.end_fs_time,
  campaignName: campaign.campaign_name,
  imgFlashSale: campaign.img_flashsale,
  reminderStatus: false,
  bannerLarge: getBannerLarge(campaign),
  bannerSmall: {
    package: getBannerSmall(campaign.banner_sm.package),
    topping: getBannerSmall(campaign.banner_sm.topping),
  },
  titleCountdown: { startedIn: campaign.title_countdown.started_in, endsIn: campaign.title_countdown.ends_in },
});

/** Also when there is no campaign. */
export const isFlashSaleSoldOut = ({ packageDataFS, toppingDataFS }: Omit<FlashsaleState, 'banner'>) =>
  [...Object.values(packageDataFS), ...Object.values(toppingDataFS)].every(item => !(item.remainingItem > 0));
