/*
 * Describes the shapes in which the catalogue's records arrive, under the server's own snake_case
 * field names. Small helper types turn lists of field names into optional texts, nullable texts,
 * flags and language pairs, and the record types are intersections of these. The types vanish at
 * run time and check nothing, so a reader of an answer still has to handle each optional or null
 * field.
 */
import type { ProductId } from '@/store/catalogueRecords';

/**
 * Optional but not nullable: a field may be absent, yet null is not expected. Use NullableTexts
 * where the server may send null.
 */
type Texts<Field extends string> = Partial<Record<Field, string>>;
type NullableTexts<Field extends string> = Partial<Record<Field, string | null>>;
type Flags<Field extends string> = Partial<Record<Field, boolean>>;

/** "title_" stands for "title_id" and "title_en". */
export type Pairs<Prefix extends string> = NullableTexts<`${Prefix}${'id' | 'en'}`>;

export type ServerPopup = NullableTexts<'popup_img' | 'desc' | 'html_desc' | 'title'>;

/**
 * Pairs<'label_'> adds label_id and label_en, each of which may be absent or null.
 */
export type ServerDetailEntry = NullableTexts<'type' | 'value' | 'icon_url'> &
  Pairs<'label_'> & { order?: number | null };

/**
 * Only the plain fields without a question mark can be counted on. The intersections at the end
 * add optional fields only.
 */
export type ServerPackage = {
  id: ProductId;
  title: string;
  data: number;
  price: number;
  validity: number;
  order?: number;
  fake_price?: number | null;
  campaign_id?: ProductId | null;
  slug?: string | null;
  ribbon?: NullableTexts<'title' | 'color'> | null;
  popup?: ServerPopup | null;
  package_detail_list?: { list?: ServerDetailEntry[] | null } | null;
  package_tags?: { title: string; color: string }[];
} & Texts<'img' | 'img_promo' | 'desc' | 'ad_desc' | 'display_data' | 'display_validity'> &
  Texts<'font_color_desc' | 'font_color_quota' | 'img_icon_btl' | 'carding_bg_color'> &
  Flags<'is_popup' | 'is_rating' | 'is_active' | 'is_btl' | 'is_unlimited' | 'is_highlighted'> &
  Flags<'is_tiering' | 'is_special_package'> &
  Pairs<'package_description_'>;

/**
 * Shared by catalogue items and toppings; `unit` may be accompanied by unit_id and unit_en for the
 * two languages.
 */
export type ServerQuota = Partial<Record<'voice_quota' | 'sms_quota' | 'data_quota', number>> &
  Texts<'unit'> &
  Pairs<'unit_'>;

/**
 * Borrows its common fields from ServerPackage, so a change there reaches this type too. `data` is
 * declared anew because it is optional here and required in a package.
 */
export type ServerCatalogItem = ServerQuota &
  Pick<ServerPackage, 'id' | 'title' | 'validity' | 'img' | 'fake_price' | 'display_data' | 'display_validity'> & {
    data?: number;
  };

/**
 * The price may be a number or text, so convert it before any arithmetic: with text, + would join
 * instead of add. The last template expands to four fields, from topping_detail_tnc_id to
 * topping_detail_desc_en, and these may also hold false.
 */
export type ServerTopping = ServerQuota & {
  id: ProductId;
  price: number | string;
  validity: number;
  order_by?: number;
  group_id?: ProductId;
} & Texts<'title' | 'image' | 'inactive_image' | 'image_web' | 'value' | 'quota_type' | 'topping_detail_banner_img'> &
  NullableTexts<'addon_country' | 'addon_category' | 'display_data' | 'group' | 'slug'> &
  Pairs<'title_' | 'description_' | 'display_validity_'> &
  Partial<Record<`topping_detail_${'tnc' | 'desc'}_${'id' | 'en'}`, string | false | null>>;

export type ServerToppingCategory = {
  category_id: ProductId;
  category_title: string;
  category_url_image: string;
  category_order_number?: number;
} & NullableTexts<'category_name' | 'category_desc' | 'slug'> &
  Flags<'is_pinned' | 'user_preferences' | 'is_single_cart_purchase'>;

export type ServerToppingCountry = { id?: ProductId; order_by?: number } & NullableTexts<
  'name' | 'subtitle' | 'title' | 'image' | 'slug'
>;

/**
 * Unlike most records here, its texts are all required. The keys must keep the exact spelling of
 * the answer, `hastag` included.
 */
export type ServerToppingRecommendation = { order_number: ProductId; slug?: string | null } & Record<
  | 'background_color'
  | 'text_color'
  | 'caption_id'
  | 'caption_en'
  | 'hastag'
  | 'image'
  | 'topping_name'
  | 'topping_icon',
  string
>;

/**
 * `title` is an object holding both languages, not a pair of suffixed fields as elsewhere.
 */
export type ServerRewardRecommendation = {
  package_id: ProductId;
  title: Record<'id' | 'en', string>;
  kcoin?: number;
  fakeCoin?: number;
  is_adsora?: boolean;
} & Texts<'expiry_date' | 'description' | 'image' | 'type' | 'offer_type' | 'category_name'>;

export type ServerSlider = { id: string; default: number; data: number[] };

/** What one stop of the build-your-own sliders costs. */
export type CustomPackagePrice = {
  /**
   * A stop is described by its quota and validity together; validity and charge may each be a
   * number or text, so normalise them before comparing.
   */
  plan_id: ProductId;
  charge_id: ProductId;
  data_quota: number;
  validity: number | string;
  charge_amount?: number | string;
};
