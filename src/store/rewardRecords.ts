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
