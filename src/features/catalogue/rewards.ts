import type {
  RewardBrand,
  RewardBrandDetail,
  RewardBrandPage,
  RewardCategoryGroup,
  RewardItem,
  RewardVoucherPage,
} from '@/store/rewardRecords';
import type { Bilingual } from '@/store/shapes';
import { getIsTrue } from '@/utils/values';

type Id = string | number;
type Texts = Partial<Bilingual> | null;

export type ServerReward = Partial<
  Record<'title' | 'category_name' | 'description' | 'how_to' | 'placeholder', Texts> &
    Record<'expiry_date' | 'usage_end_date' | 'slug' | 'type' | 'image' | 'todays_promo_image', string> &
    Record<'offer_type' | 'voucher_code' | 'adsora_url', string> &
    Record<'package_id' | 'category_id' | 'order' | 'kcoin', Id> &
    Record<'fake_price' | 'remaining_count', number> &
    Record<'is_adsora' | 'is_highlighted' | 'is_promo_of_the_day' | 'is_available' | 'is_bought', boolean> &
    Record<'is_telco' | 'is_sme' | 'is_lbo' | 'is_voucher_usage_ended', boolean> & {
      is_special_event: unknown;
      ribbon: Partial<Record<'text_en' | 'text_id' | 'bg_color' | 'text_color', string>> | null;
      brand: Partial<Record<'name' | 'logo' | 'image' | 'slug' | 'description', string> & { brand_id: Id }> | null;
    }
>;

const bilingual = (texts?: Texts): Bilingual => ({ id: texts?.id ?? '', en: texts?.en ?? '' });

const isFilledText = (value: unknown) => typeof value === 'string' && value !== '';

export function transformItemValueReward(given?: ServerReward | null): RewardItem {
  const reward = given ?? {};
  const { ribbon, brand } = reward;
  return {
    title: bilingual(reward.title),
    categoryName: bilingual(reward.category_name),
    description: bilingual(reward.description),
    how_to: bilingual(reward.how_to),
    placeholder: bilingual(reward.placeholder),
    ribbon: {
      title: bilingual({ id: ribbon?.text_id, en: ribbon?.text_en }),
      color: ribbon?.bg_color ?? '',
      textColor: ribbon?.text_color ?? '',
    },
    brand: {
      isShow: isFilledText(brand?.name) && (isFilledText(brand?.brand_id) || isFilledText(brand?.slug)),
      name: brand?.name ?? '',
      brand_id: brand?.brand_id ?? '',
      logo: brand?.logo ?? '',
      image: brand?.image ?? '',
      slug: brand?.slug ?? '',
      description: brand?.description ?? '',
    },
    expiredDate: reward.expiry_date ?? '',
    usageEndDate: reward.usage_end_date ?? '',
    packageId: reward.package_id ?? '',
    categoryId: reward.category_id ?? '',
    slug: reward.slug ?? '',
    type: reward.type ?? '',
    order: reward.order ?? '',
    kcoin: reward.kcoin ?? '',
    image: reward.image ?? '',
    fakeKcoin: reward.fake_price ?? 0,
    isAdsora: reward.is_adsora ?? false,
    isHighlight: reward.is_highlighted ?? false,
    isPromo: reward.is_promo_of_the_day ?? false,
    isAvailable: reward.is_available ?? true,
    imagePromo: reward.todays_promo_image || reward.image,
    isBought: reward.is_bought ?? false,
    isTelco: reward.is_telco ?? false,
    isSME: reward.is_sme ?? false,
    isLBO: reward.is_lbo ?? false,
    isSpecialEvent: getIsTrue(reward.is_special_event),
    offerType: reward.offer_type ?? '',
    isVoucherUsageEnded: reward.is_voucher_usage_ended ?? false,
    remainingCount: reward.remaining_count ?? 0,
    voucherCode: (reward.is_adsora ? reward.adsora_url : reward.voucher_code) ?? '',
    adsoraURL: reward.adsora_url ?? '',
  };
}

export const transformItemReward = (rewards?: ServerReward[] | null) =>
  (Array.isArray(rewards) ? rewards : []).map(reward => transformItemValueReward(reward));

export type ServerRewardGroup = {
  category_id: Id;
  category_name: Partial<Bilingual>;
  category_order: number;
  category_type: string;
  list_rewards?: ServerReward[] | null;
};

export const transformListReward = (group: ServerRewardGroup): RewardCategoryGroup => ({
  categoryId: group.category_id,
  categoryName: { id: group.category_name.id || '', en: group.category_name.en || '' },
  categoryOrder: group.category_order,
  categoryType: group.category_type,
  listReward: transformItemReward(group.list_rewards),
});

export type ServerBrand = Partial<
  Record<'image' | 'logo' | 'name' | 'slug', string> & { brand_id: Id; description: Texts }
>;

const brandOf = (brand?: ServerBrand | null) => ({
  description: bilingual(brand?.description),
  image: brand?.image ?? '',
  logo: brand?.logo ?? '',
  name: brand?.name ?? '',
  slug: brand?.slug ?? '',
});

export const transformSelectedBrandList = (brands?: ServerBrand[] | null): RewardBrand[] =>
  (brands ?? []).map(brand => ({ brandId: brand.brand_id ?? '', ...brandOf(brand) }));

export type ServerBrandDetail = { brand?: ServerBrand | null; list_rewards?: ServerReward[] | null };

export const transformDetailBrand = (detail: ServerBrandDetail): RewardBrandDetail => ({
  brand: brandOf(detail.brand),
  listReward: transformItemReward(detail.list_rewards),
});

export type LoyaltyPage<Row> = { last_page?: number | null; data?: Row[] | null };

export const transformAllBrand = (page: LoyaltyPage<ServerBrand>): RewardBrandPage => ({
  lastPage: page.last_page ?? 0,
  data: transformSelectedBrandList(page.data),
});

export const transformAllVoucher = (page: LoyaltyPage<ServerReward>): RewardVoucherPage => ({
  lastPage: page.last_page ?? 0,
  data: transformItemReward(page.data),
});

type GiftText = 'name' | 'category' | 'desc' | 'how_to' | 'placeholder';

export type MonthversaryGift = Partial<
  Record<`${GiftText}_${keyof Bilingual}` | 'expired_at' | 'image' | 'type' | 'voucher', string | null> &
    Record<'package_id' | 'price', Id | null> & { is_adsora: boolean | null }
>;

export function transformMonthversaryToRawReward(gift: MonthversaryGift): ServerReward {
  const texts = (name: GiftText) => ({ id: gift[`${name}_id`] ?? '', en: gift[`${name}_en`] ?? '' });
  return {
    title: texts('name'),
    category_name: texts('category'),
    description: texts('desc'),
    how_to: texts('how_to'),
    placeholder: texts('placeholder'),
    package_id: gift.package_id ?? '',
    expiry_date: gift.expired_at ?? '',
    image: gift.image ?? '',
    type: gift.type ?? '',
    is_adsora: gift.is_adsora ?? false,
    kcoin: gift.price ?? '',
    voucher_code: gift.voucher ?? '',
  };
}
