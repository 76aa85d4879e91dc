import type { ProductId } from '@/store/catalogueRecords';
import type {
  NonTelcoAttributeGroup,
  NonTelcoCategory,
  NonTelcoItem,
  NonTelcoMerchandise,
  NonTelcoVariantStock,
} from '@/store/nonTelcoRecords';

type Maybe<Field extends string, Value> = Partial<Record<Field, Value | null>>;

type ServerAttribute = { id: ProductId } & Record<'type' | 'name_id' | 'name_en' | 'value', string>;

type ServerVariant = Maybe<'id', ProductId> &
  Maybe<'sku', string> &
  Maybe<'stock', number> &
  Maybe<'attribute_ids', ProductId[]>;

export type ServerMerchandise = Maybe<'id' | 'merchandise_id' | 'category_id' | 'weight', string | number> &
  Maybe<
    'merchandise_name' | 'merchandise_code' | 'image' | 'category_name_id' | 'category_name_en' | 'dimension',
    string
  > &
  Maybe<'total_initial_stock' | 'total_available', number> &
  Maybe<'images', string[]> &
  Maybe<'attributes', ServerAttribute[]> &
  Maybe<'variant', ServerVariant[]> & { created_at?: string; updated_at?: string };

export type ServerNonTelcoItem = Maybe<'id' | 'campaign_id', ProductId> &
  Maybe<'category' | 'desc' | 'plan_name' | 'title' | 'img' | 'img_md' | 'img_lg' | 'slug', string> &
  Maybe<'display_data' | 'display_validity', string> &
  Maybe<'data' | 'price' | 'fake_price' | 'order' | 'validity', number> &
  Maybe<'is_popup' | 'is_rating' | 'is_unlimited' | 'is_highlighted' | 'is_roduz' | 'is_vodazo', boolean> &
  Maybe<'is_active' | 'is_tiering' | 'is_btl' | 'is_nontelco', boolean> &
  Maybe<'ribbon', Maybe<'title' | 'color', string>> &
  Maybe<'nontelco_data', Maybe<'merchandise_id' | 'category_id', ProductId>> &
  Maybe<'merchandise_data', ServerMerchandise>;

export type ServerNonTelcoCategory = { id: ProductId } & Maybe<'name_id' | 'name_en', string>;

const toVariant = (row: ServerVariant): NonTelcoVariantStock => ({
  id: row.id ?? '',
  sku: row.sku ?? '',
  stock: row.stock ?? 0,
  attributeIds: row.attribute_ids ?? [],
});

function groupAttributes(rows: ServerAttribute[], variants: NonTelcoVariantStock[]) {
  const groups = new Map<string, NonTelcoAttributeGroup>();
  for (const { id, type, value, name_id, name_en } of rows) {
    const group = groups.get(type) ?? { type, name: { id: name_id, en: name_en }, items: [] };
    const stock = variants
      .filter(({ attributeIds }) => attributeIds.includes(id))
      .reduce((sum, variant) => sum + Number(variant.stock), 0);
    groups.set(type, { ...group, items: [...group.items, { id, value, stock }] });
  }
  return Object.fromEntries(groups);
}

export function transformSelectedNoVariant(
  row?: ServerAttribute,
  variant?: NonTelcoVariantStock,
): NonTelcoMerchandise['selectedVariant'] {
  if (!variant) return {};
  return {
    stock: variant.stock,
    isEnabled: variant.stock > 0,
    isCombination: false,
    sku: variant.sku,
    variant_id: variant.id,
    attribute: row ? [{ attribute_id: row.id ?? '', attribute_value: row.value ?? '' }] : [],
  };
}

export function tranformMerchandiseNonTelco(record: ServerMerchandise = {}): NonTelcoMerchandise {
  const rows = record.attributes ?? [];
  const variantStock = (record.variant ?? []).map(toVariant);
  const isNoVariant = variantStock.length <= 1;
  return {
    id: record.id ?? '',
    merchandiseId: record.merchandise_id ?? '',
    merchandiseName: record.merchandise_name ?? '',
    merchandiseCode: record.merchandise_code ?? '',
    imageUrl: record.image ?? '',
    imagesGallery: (record.images ?? []).map((fullImage, index) => ({
      id: String(index + 1),
      order: index + 1,
      fullImage,
    })),
    totalInitialStock: record.total_initial_stock ?? 0,
    totalAvailable: record.total_available ?? 0,
    categoryId: record.category_id ?? '',
    category: { id: record.category_name_id ?? '', en: record.category_name_en ?? '' },
    dimension: record.dimension ?? '',
    weight: record.weight ?? '',
    createdAt: record.created_at,
    updatedAt: record.updated_at,
    attributes: groupAttributes(rows, variantStock),
    variantStock,
    isNoVariant,
    selectedVariant: isNoVariant ? transformSelectedNoVariant(rows[0], variantStock[0]) : {},
  };
}

export const transformItemNonTelco = (record: ServerNonTelcoItem = {}): NonTelcoItem => ({
  id: record.id ?? '',
  campaignId: record.campaign_id ?? 0,
  category: record.category ?? '',
  desc: record.desc ?? '',
  planName: record.plan_name ?? '',
  title: record.title ?? '',
  img: record.img ?? '',
  imgMd: record.img_md ?? '',
  imgLg: record.img_lg ?? '',
  ribbon: { title: record.ribbon?.title ?? '', color: record.ribbon?.color ?? '' },
  displayData: record.display_data ?? '',
  data: record.data ?? 0,
  price: record.price ?? 0,
  fakePrice: record.fake_price ?? 0,
  order: record.order ?? 0,
  validity: record.validity ?? 0,
  displayValidity: record.display_validity ?? '',
  isPopup: record.is_popup ?? false,
  isRating: record.is_rating ?? false,
  isUnlimited: record.is_unlimited ?? false,
  isHighlighted: record.is_highlighted ?? false,
  isRoduz: record.is_roduz ?? false,
  isVodazo: record.is_vodazo ?? false,
  isActive: record.is_active ?? false,
  isTiering: record.is_tiering ?? false,
  isBtl: record.is_btl ?? false,
  isNonTelco: record.is_nontelco ?? false,
  slug: record.slug ?? '',
  nonTelco: {
    merchandiseId: record.nontelco_data?.merchandise_id ?? '',
    categoryId: record.nontelco_data?.category_id ?? '',
  },
  merchandiseData: tranformMerchandiseNonTelco(record.merchandise_data ?? {}),
});

export const transformCategoryFilter = (categories: ServerNonTelcoCategory[]): NonTelcoCategory[] =>
  categories.map(({ id, name_id, name_en }) => ({ id, category: { id: name_id ?? '', en: name_en ?? '' } }));
