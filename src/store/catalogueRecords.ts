import type { Bilingual } from './shapes';

/** Digits, as a number or as a text: compare two of them as texts. */
export type ProductId = string | number;

export type ProductKind = 'package' | 'topping';

export type PackageListType =
  'BYO_PACKAGE' | 'PROMO_PACKAGE' | 'FLASH_SALE_PACKAGE' | 'PREDEFINED_PACKAGE' | 'RECOMMENDATION_PACKAGE';

export type PackageTag = { title: string | null; color: string | null; translate?: boolean };

export type PackagePopup = { img: string | null; desc: string | null; htmlDesc: string | null; title: string | null };

export type PackageDetailEntry = {
  color: string;
  isIconLocal: boolean;
  type: string;
  order: number;
  value: string;
  icon: string;
  label: Bilingual;
};

/** A location offer or a priced build-your-own package has only some of the fields. */
export type BundleItem = {
  id: ProductId;
  title: string;
  price: number;
  /** Gigabytes, or megabytes from 1024 on: `formatBytes` reads both. */
  data: number;
  validity: number;
  order?: number;
  img?: string;
  imgPromo?: string;
  desc?: string;
  adDesc?: string;
  displayData?: string;
  displayValidity?: string;
  fakePrice?: number;
  campaignId?: ProductId;
  slug?: string;
  ribbon?: PackageTag;
  packageTags?: PackageTag[];
  isPopup?: boolean;
  popup?: PackagePopup;
  packageDescription?: Bilingual;
  packageDetailList?: PackageDetailEntry[];
  isRating?: boolean;
  isActive?: boolean;
  isUnlimited?: boolean;
  isHighlighted?: boolean;
  isTiering?: boolean;
  isSpecialPackage?: boolean;
  /** A campaign package, drawn with the four fields below. */
  isBTL?: boolean;
  descColor?: string;
  quotaColor?: string;
  backgroundColor?: string;
  imgCornerRight?: string;
  isPromo?: boolean;
  isPredefined?: boolean;
  isRecommendation?: boolean;
  isFlashSale?: boolean;
  isBYOP?: boolean;
  /** Names the combination of data and days that a build-your-own package was priced for. */
  chargeId?: ProductId;
  /** The operator no longer sells it, or not in this making. */
  isGone?: boolean;
  planName?: string;
};

export type BundleMap = Record<string, BundleItem>;

export type CatalogItem = {
  id: ProductId;
  data?: number;
  image?: string;
  title: string;
  quota?: number;
  validity: number;
  unit: Bilingual;
  fakePrice: number;
  displayData?: string;
  displayValidity?: string;
};

export type ToppingCategory = {
  id: ProductId;
  name: string;
  title: string;
  desc: string;
  order: number;
  image: string;
  slug: string;
  isPinned?: boolean;
  userPreferences?: boolean;
  isSinglePurchase?: boolean;
};

/** A location offer has only some of the fields, and the type "topping". */
export type ToppingItem = {
  id: ProductId;
  type: 'voice' | 'sms' | 'package' | 'topping';
  title: Bilingual;
  description: Bilingual;
  price: number;
  quota?: number;
  unit: Bilingual;
  validity: number;
  /** `name` is its key in `toppingCategory`; the shops lay that whole record here. */
  category: Pick<ToppingCategory, 'name'> & Partial<Omit<ToppingCategory, 'name' | 'order'>> & { order?: number | '' };
  order?: number;
  headline?: string;
  image?: string;
  inactiveImage?: string;
  extraImage?: string;
  value?: string;
  /** The title of a roaming topping's destination. */
  country?: string | null;
  quotaType?: string;
  displayData?: string;
  displayValidity?: Bilingual;
  group?: { id: ProductId; name: string };
  toppingDetail?: { bannerImage?: string; tnc: Bilingual; description: Bilingual };
  slug?: string;
};

export type ToppingMap = Record<string, ToppingItem>;

export type ToppingCountry = {
  id: ProductId;
  name: string;
  title: string;
  desc: string;
  order: number;
  image: string;
  slug: string;
};

export type ToppingRecommendation = {
  id: ProductId;
  title: Bilingual;
  hastag: string;
  image: string;
  backgroundColor: string;
  textColor: string;
  /** The `name` of the category that it opens. */
  category: string;
  toppingName: string;
  toppingIcon: string;
  isPinned: boolean;
  slug: string;
};

/** The steps of the two sliders, in megabytes and in days. */
export type CustomPackageData = {
  PACKAGEDATA?: number[];
  DEFAULTPACKAGEDATA?: number;
  PACKAGEVALIDITY?: number[];
  DEFAULTPACKAGEVALIDITY?: number;
};

export type CreditItem = { id: ProductId; product_name: string; value: number };

export type LboCampaign = {
  campaignId: ProductId;
  campaignName: string;
  campaignDescription: string;
  campaignLocation: string;
  campaignImage: string;
  campaignValidity: string | number;
  isRoduz?: boolean;
  isVodazo?: boolean;
  isActive?: boolean;
};

export type LboPackage = LboCampaign & BundleItem;

export type ToppingGroup = LboCampaign & { data: ToppingMap };
