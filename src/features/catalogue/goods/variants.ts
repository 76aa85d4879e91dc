import type { ProductId } from '@/store/catalogueRecords';
import type {
  NonTelcoAttributeGroup,
  NonTelcoItemChoice,
  NonTelcoLineAttribute,
  NonTelcoMerchandise,
  NonTelcoPickedAttribute,
  NonTelcoSelectedVariant,
  NonTelcoVariantStock,
} from '@/store/nonTelcoRecords';

const isSameId = (a: ProductId, b: ProductId) => String(a) === String(b);

const hasAll =
  (ids: ProductId[]) =>
  ({ attributeIds }: NonTelcoVariantStock) =>
    ids.every(id => attributeIds.some(own => isSameId(own, id)));

export const isSoldOut = ({ totalAvailable, isNoVariant, selectedVariant }: NonTelcoMerchandise) =>
  totalAvailable === 0 || (isNoVariant && !selectedVariant.isEnabled);

export function isChoiceInStock(variants: NonTelcoVariantStock[], choice: NonTelcoItemChoice = {}) {
  const isChosen = hasAll(Object.values(choice).map(({ id }) => id));
  return variants.some(variant => variant.stock > 0 && isChosen(variant));
}

/** The last variant that has every one of these attributes, or an empty record. */
export function getDataVariantByAttributeIds({
  variants = [],
  attribute_ids = [],
}: {
  variants?: NonTelcoVariantStock[];
  attribute_ids?: ProductId[];
}): Partial<NonTelcoVariantStock> {
  return variants.filter(hasAll(attribute_ids)).at(-1) ?? {};
}

export function getSelectedVariant({
  variants,
  attributes,
  selectedVariants = [],
}: {
  variants?: NonTelcoVariantStock[];
  attributes: NonTelcoAttributeGroup[];
  selectedVariants?: NonTelcoPickedAttribute[];
}): NonTelcoSelectedVariant {
  if (selectedVariants.length !== attributes.length) {
    return { sku: '', stock: 0, attribute: [], variant_id: '', isEnabled: false, isCombination: false };
  }
  const attribute_ids = selectedVariants.map(picked => picked.id);
  const { id = '', sku = '', stock = 0 } = getDataVariantByAttributeIds({ variants, attribute_ids });
  const attribute = selectedVariants.map(picked => ({ attribute_id: picked.id, attribute_value: picked.value }));
  return { sku, stock, attribute, variant_id: id, isEnabled: stock > 0, isCombination: true };
}

export function mappCartToSelectedVariant({
  dataCart,
  attributes = {},
}: {
  dataCart: NonTelcoLineAttribute[];
  attributes?: Record<string, NonTelcoAttributeGroup>;
}): NonTelcoItemChoice {
  const offered = Object.values(attributes).flatMap(({ type, items }) => items.map(item => ({ ...item, type })));
  const picked = dataCart.flatMap(({ attribute_id }) => offered.find(({ id }) => isSameId(id, attribute_id)) ?? []);
  return Object.fromEntries(picked.map(item => [item.type, item]));
}

/** Once every other group has its value, a value shows the stock of the variant that it would complete. */
export function withLiveStock(
  groups: NonTelcoAttributeGroup[],
  variants: NonTelcoVariantStock[],
  choice: NonTelcoItemChoice,
): NonTelcoAttributeGroup[] {
  return groups.map(group => {
    const others = Object.values(choice).flatMap(({ type, id }) => (type === group.type ? [] : [id]));
    if (others.length === 0 || others.length < groups.length - 1) return group;
    const stockWith = (id: ProductId) =>
      getDataVariantByAttributeIds({ variants, attribute_ids: [...others, id] }).stock ?? 0;
    return { ...group, items: group.items.map(item => ({ ...item, stock: stockWith(item.id) })) };
  });
}
