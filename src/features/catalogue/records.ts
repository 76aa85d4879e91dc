import { Color } from '@/components';
import type {
  BundleItem,
  CatalogItem,
  CustomPackageData,
  PackageDetailEntry,
  PackageListType,
  PackagePopup,
  ToppingCategory,
  ToppingCountry,
  ToppingItem,
  ToppingRecommendation,
} from '@/store/catalogueRecords';
import type { Bilingual } from '@/store/shapes';
import { RECOMMENDATION_PACKAGE } from '@/utils/constants/orders';
import type {
  ServerCatalogItem,
  ServerDetailEntry,
  ServerPackage,
  ServerPopup,
  ServerQuota,
  ServerRewardRecommendation,
  ServerSlider,
  ServerTopping,
  ServerToppingCategory,
  ServerToppingCountry,
  ServerToppingRecommendation,
} from './answers';

const MAX_SLIDER_STEPS = 50;

type Unset = false | null | undefined;

const pair = (id: string | Unset, en: string | Unset): Bilingual => ({ id: id || '', en: en || '' });

export const normalised = (name: string | Unset) => (name || '').toLowerCase().replace(/ /g, '_');

export const wholeNumber = (value: number | string) => parseInt(String(value), 10);

export const getFakePrice = (record?: Pick<ServerPackage, 'fake_price'> | null) => record?.fake_price || 0;

export const getCampaignId = (record?: Pick<ServerPackage, 'campaign_id'> | null) => record?.campaign_id || 0;

const listFlags: Record<PackageListType, Partial<BundleItem>> = {
  FLASH_SALE_PACKAGE: { isFlashSale: true },
  BYO_PACKAGE: { isBYOP: true },
  PROMO_PACKAGE: { isPromo: true },
  PREDEFINED_PACKAGE: { isPredefined: true },
  RECOMMENDATION_PACKAGE: {},
};

export const getTypeBundle = (listType: PackageListType) => ({ ...listFlags[listType] });

export function toPopup(popup: ServerPopup | Unset, absentMarkup: string | null = ''): PackagePopup {
  const { popup_img: img = '', desc = '', html_desc: htmlDesc = absentMarkup, title = '' } = popup || {};
  return { img, desc, htmlDesc, title };
}

const toDetailEntry = (entry: ServerDetailEntry): PackageDetailEntry => ({
  color: Color.grey100,
  isIconLocal: false,
  type: entry.type ?? '',
  order: entry.order ?? 1,
  value: entry.value ?? '',
  icon: entry.icon_url ?? '',
  label: pair(entry.label_id, entry.label_en),
});

function tagsOf({ package_tags: tags }: ServerPackage) {
  if (!tags) throw new Error('a recommended package has no tags');
  return tags.map(({ title, color }) => ({ title, color }));
}

/** What every list of packages has in common. */
export function transformPackage(record: ServerPackage): BundleItem {
  const { title = '', color = '' } = record.ribbon ?? {};
  return {
    id: record.id,
    img: record.img,
    desc: record.desc,
    data: record.data,
    price: record.price,
    title: record.title,
    order: record.order,
    adDesc: record.ad_desc,
    isPopup: record.is_popup,
    validity: record.validity,
    imgPromo: record.img_promo,
    isRating: record.is_rating,
    isActive: record.is_active,
    isBTL: record.is_btl || false,
    fakePrice: getFakePrice(record),
    campaignId: getCampaignId(record),
    isUnlimited: record.is_unlimited,
    displayData: record.display_data,
    descColor: record.font_color_desc,
    quotaColor: record.font_color_quota,
    imgCornerRight: record.img_icon_btl,
    isHighlighted: record.is_highlighted,
    isTiering: record.is_tiering || false,
    backgroundColor: record.carding_bg_color,
    displayValidity: record.display_validity,
    isSpecialPackage: record.is_special_package ?? false,
    ribbon: { title, color },
    popup: toPopup(record.popup),
    packageDescription: pair(record.package_description_id, record.package_description_en),
    packageDetailList: (record.package_detail_list?.list ?? []).map(toDetailEntry).sort((a, b) => a.order - b.order),
    slug: record.slug ?? '',
  };
}

export function transformNewBundleItem(record: ServerPackage, listType: PackageListType): BundleItem {
  const isRecommendation = listType === RECOMMENDATION_PACKAGE;
  return {
    ...transformPackage(record),
    isRecommendation,
    ...getTypeBundle(listType),
    ...(isRecommendation && { packageTags: tagsOf(record) }),
  };
}

function allowanceOf(record: ServerQuota): Pick<ToppingItem, 'type' | 'quota'> {
  if (Number(record.voice_quota) > 0) return { type: 'voice', quota: record.voice_quota };
  if (Number(record.sms_quota) > 0) return { type: 'sms', quota: record.sms_quota };
  return { type: 'package', quota: record.data_quota };
}

const unitOf = (record: ServerQuota) => pair(record.unit_id || record.unit, record.unit_en || record.unit);

export const transformCatalogItem = (record: ServerCatalogItem): CatalogItem => ({
  id: record.id,
  data: record.data,
  image: record.img,
  title: record.title,
  quota: allowanceOf(record).quota,
  validity: record.validity,
  unit: unitOf(record),
  fakePrice: getFakePrice(record),
  displayData: record.display_data,
  displayValidity: record.display_validity,
});

export const transformToppingItem = (record: ServerTopping): ToppingItem => ({
  id: record.id,
  ...allowanceOf(record),
  headline: record.title,
  image: record.image,
  value: record.value,
  price: wholeNumber(record.price),
  order: record.order_by || 0,
  country: record.addon_country,
  quotaType: record.quota_type,
  inactiveImage: record.inactive_image,
  extraImage: record.image_web,
  displayData: record.display_data || '',
  validity: record.validity,
  unit: unitOf(record),
  displayValidity: pair(record.display_validity_id, record.display_validity_en),
  title: pair(record.title_id, record.title_en),
  group: { id: record.group_id || 0, name: record.group || '' },
  category: { id: 0, name: normalised(record.addon_category), desc: '', order: '', title: '', image: '' },
  description: pair(record.description_id, record.description_en),
  toppingDetail: {
    bannerImage: record.topping_detail_banner_img,
    tnc: pair(record.topping_detail_tnc_id, record.topping_detail_tnc_en),
    description: pair(record.topping_detail_desc_id, record.topping_detail_desc_en),
  },
  slug: record.slug ?? '',
});

export const transformToppingCategory = (record: ServerToppingCategory): ToppingCategory => ({
  id: record.category_id,
  desc: (record.category_desc || '').toLowerCase(),
  name: normalised(record.category_name),
  order: record.category_order_number || 0,
  title: record.category_title,
  image: record.category_url_image,
  isPinned: record.is_pinned,
  userPreferences: record.user_preferences,
  isSinglePurchase: record.is_single_cart_purchase,
  slug: record.slug ?? '',
});

export const transformToppingCountry = (record: ServerToppingCountry): ToppingCountry => ({
  id: record.id || 0,
  name: record.name || '',
  desc: record.subtitle || '',
  order: record.order_by || 0,
  title: record.title || '',
  image: record.image || '',
  slug: record.slug ?? '',
});

export const transformRecommendationTopping = (record: ServerToppingRecommendation): ToppingRecommendation => ({
  backgroundColor: record.background_color,
  title: { id: record.caption_id, en: record.caption_en },
  hastag: record.hastag,
  image: record.image,
  id: record.order_number,
  isPinned: false,
  category: normalised(record.topping_name),
  textColor: record.text_color,
  toppingIcon: record.topping_icon,
  toppingName: record.topping_name,
  slug: record.slug ?? '',
});

export const transformRewardRecommendation = (record: ServerRewardRecommendation) => ({
  title: pair(record.title.id, record.title.en),
  packageId: record.package_id,
  expiredDate: record.expiry_date,
  description: record.description,
  kcoin: record.kcoin,
  fakeCoin: record.fakeCoin,
  image: record.image,
  type: record.type,
  isAdsora: record.is_adsora,
  offerType: record.offer_type,
  categoryName: record.category_name,
});

export type RewardRecommendation = ReturnType<typeof transformRewardRecommendation>;

export const transformDataPackage = (sliders: ServerSlider[]): CustomPackageData =>
  Object.fromEntries(
    sliders.flatMap(slider => {
      const key = slider.id.toUpperCase().replace(/_/g, '');
      return [
        [`DEFAULT${key}`, slider.default],
        [key, slider.data.slice(0, MAX_SLIDER_STEPS)],
      ];
    }),
  );
