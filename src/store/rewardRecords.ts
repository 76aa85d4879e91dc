import type { Bilingual } from './shapes';

type Id = string | number;

export type RewardItem = Record<'title' | 'categoryName' | 'description' | 'how_to' | 'placeholder', Bilingual> &
  Record<
    'expiredDate' | 'usageEndDate' | 'slug' | 'type' | 'image' | 'offerType' | 'voucherCode' | 'adsoraURL',
    string
  > &
  Record<'packageId' | 'categoryId' | 'order' | 'kcoin', Id> &
  Record<'fakeKcoin' | 'remainingCount', number> &
  Record<'isAdsora' | 'isHighlight' | 'isPromo' | 'isAvailable' | 'isBought' | 'isTelco' | 'isSME' | 'isLBO', boolean> &
  Record<'isSpecialEvent' | 'isVoucherUsageEnded', boolean> & {
    imagePromo?: string;
    ribbon: { title: Bilingual; color: string; textColor: string };
    brand: Record<'name' | 'logo' | 'image' | 'slug' | 'description', string> & { isShow: boolean; brand_id: Id };
  };

export type RewardCategoryGroup = {
  categoryId: Id;
  categoryName: Bilingual;
  categoryOrder: number;
  /** "promo" and "lbo" are shown apart. */
  categoryType: string;
  listReward: RewardItem[];
};

export type RewardBrand = Record<'image' | 'logo' | 'name' | 'slug', string> & { brandId: Id; description: Bilingual };

export type RewardBrandDetail = {
  brand: Record<'image' | 'logo' | 'name' | 'slug', string> & { description: Bilingual };
  listReward: RewardItem[];
};

/** `data` holds every page loaded so far. */
export type PagedList<Row> = { lastPage: number; data: Row[] };
export type RewardBrandPage = PagedList<RewardBrand>;
export type RewardVoucherPage = PagedList<RewardItem>;
