/*
 * Answers requests for physical goods, either one item by slug or the whole catalogue with its
 * categories. Both paths build their records through toRecord, which joins the fixed catalogue
 * data with the stock counts kept for the caller's world. Those counts are the ones takeFromStock
 * lowers, so an answer reflects orders already paid.
 */
import { ok, refuse, type Call } from '../../kit';
import { mediaPicture } from '../media';
import { attributeNames, goods, goodsCategories, type Goods } from './goods';
import { goodsStockOf } from './products';
import { pairOf, planFields, ribbonOf } from './wire';

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

/**
 * The index handed to planFields is the item's place in all goods, so a category filter doesn't
 * change it.
 */
function toRecord(call: Call, item: Goods) {
  const { id, categoryId, variants, ...merchandise } = item.merchandise;
  // An unknown category yields a pair of empty names, because both spreads below need two words.
  const category = goodsCategories.find(known => known.id === categoryId)?.name ?? ['', ''];
  // Availability is read from this live table by variant id, while total_initial_stock adds up the
  // unchanging catalogue figures.
  const stock = goodsStockOf(call.world);
  return {
    ...planFields(call, item, goods.indexOf(item)),
    slug: item.slug,
    category: call.inLanguage(...category),
    ribbon: ribbonOf(call, item.ribbon),
    is_nontelco: true,
    is_vodazo: true,
    nontelco_data: { merchandise_id: id, category_id: categoryId },
    merchandise_data: {
      id,
      merchandise_id: id,
      merchandise_name: call.inLanguage(...item.name),
      merchandise_code: merchandise.code,
      image: mediaPicture(call, item.picture),
      images: merchandise.gallery.map(name => mediaPicture(call, name)),
      total_initial_stock: sum(variants.map(variant => variant.initialStock)),
      total_available: sum(variants.map(variant => stock[variant.id])),
      category_id: categoryId,
      ...pairOf('category_name_', category),
      dimension: merchandise.dimension,
      weight: merchandise.weight,
      attributes: merchandise.attributes.map(row => ({
        id: row.id,
        type: row.type,
        value: call.inLanguage(...row.value),
        ...pairOf('name_', attributeNames[row.type]),
      })),
      variant: variants.map(variant => ({
        id: variant.id,
        sku: variant.sku,
        stock: stock[variant.id],
        attribute_ids: variant.attributeIds,
      })),
    },
  };
}

export function goodsList(call: Call) {
  const { slug, category_id: categoryId } = call.query;
  // A slug takes precedence, and category_id is then ignored.
  if (slug !== undefined) {
    const item = goods.find(known => known.slug === slug);
    return item ? ok(toRecord(call, item)) : refuse('product not found');
  }
  // A missing or empty category_id keeps all goods; the category list is never filtered.
  return ok({
    list: goods
      .filter(item => !categoryId || item.merchandise.categoryId === categoryId)
      .map(item => toRecord(call, item)),
    category: goodsCategories.map(({ id, name }) => ({ id, ...pairOf('name_', name) })),
  });
}
