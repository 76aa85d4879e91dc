import type { ProductId } from './catalogueRecords';
import type { Bilingual } from './shapes';

export type NonTelcoAttribute = { id: ProductId; value: string; stock: number };

export type NonTelcoAttributeGroup = { type: string; name: Bilingual; items: NonTelcoAttribute[] };

export type NonTelcoVariantStock = { id: ProductId; sku: string; stock: number; attributeIds: ProductId[] };

export type NonTelcoGalleryImage = { id: string; order: number; fullImage: string };

export type NonTelcoLineAttribute = { attribute_id: ProductId; attribute_value: string };

export type NonTelcoSelectedVariant = {
  stock: number;
  isEnabled: boolean;
  isCombination: boolean;
  sku: string;
  variant_id: ProductId;
  attribute: NonTelcoLineAttribute[];
};

export type NonTelcoMerchandise = {
  id: ProductId;
  merchandiseId: ProductId;
  merchandiseName: string;
  merchandiseCode: string;
  imageUrl: string;
  imagesGallery: NonTelcoGalleryImage[];
  totalInitialStock: number;
  totalAvailable: number;
  categoryId: ProductId;
  category: Bilingual;
  dimension: string;
  weight: string | number;
  createdAt?: string;
  updatedAt?: string;
  attributes: Record<string, NonTelcoAttributeGroup>;
  variantStock: NonTelcoVariantStock[];
  isNoVariant: boolean;
  /** Empty unless there is exactly one variant. */
  selectedVariant: Partial<NonTelcoSelectedVariant>;
};

export type NonTelcoItem = {
  id: ProductId;
  campaignId: ProductId;
  category: string;
  desc: string;
  planName: string;
  title: string;
  img: string;
  imgMd: string;
  imgLg: string;
  ribbon: { title: string; color: string };
  displayData: string;
  data: number;
  price: number;
  fakePrice: number;
  order: number;
  validity: number;
  displayValidity: string;
  isPopup: boolean;
  isRating: boolean;
  isUnlimited: boolean;
  isHighlighted: boolean;
  isRoduz: boolean;
  isVodazo: boolean;
  isActive: boolean;
  isTiering: boolean;
  isBtl: boolean;
  isNonTelco: boolean;
  slug: string;
  nonTelco: { merchandiseId: ProductId; categoryId: ProductId };
  merchandiseData: NonTelcoMerchandise;
};

export type NonTelcoMap = Record<string, NonTelcoItem>;

export type NonTelcoCategory = { id: ProductId; category: Bilingual };

export type NonTelcoPickedAttribute = NonTelcoAttribute & { type: string };

/** What is picked for one item, by attribute type. */
export type NonTelcoItemChoice = Record<string, NonTelcoPickedAttribute>;

export type NonTelcoVariantChoice = Record<string, NonTelcoItemChoice>;
