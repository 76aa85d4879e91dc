/** Indonesian, then English: `inLanguage(...words)`. */
export type Words = [id: string, en: string];

export type Shop = 'join' | 'renew';

/** What a paid order puts on the line. `data` is in megabytes, `credit` in rupiah. */
export type Provision = { days: number; data?: number; minutes?: number; sms?: number; credit?: number };

export interface Product {
  id: string;
  planType: 'package' | 'package-byo' | 'addon' | 'credit';
  name: Words;
  description: Words;
  price: number;
  /** The price that is shown struck through. */
  formerPrice?: number;
  gives: Provision;
  /** A name in `sandbox/media`. */
  picture: string;
  /** A topping's category, as the server names it. */
  category?: string;
  /** `gives.data` is then the fair-use limit. */
  isUnlimited?: boolean;
  /** The loyalty level adds data to it. */
  isTiering?: boolean;
  isFlashSale?: boolean;
  /** Goods have it. */
  merchandise?: Merchandise;
}

export type Attribute = { id: string; type: 'color' | 'size' | 'model'; value: Words };

export type Variant = { id: string; sku: string; attributeIds: string[]; initialStock: number };

export interface Merchandise {
  id: string;
  code: string;
  categoryId: string;
  /** Grams. */
  weight: number;
  dimension: string;
  gallery: string[];
  attributes: Attribute[];
  variants: Variant[];
}

export const GB = 1024;
