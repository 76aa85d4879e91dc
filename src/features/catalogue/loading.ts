import type { ProductId, ProductKind } from '@/store/catalogueRecords';

/** The server has answered, and has nothing to sell. */
export const SERVER_ERROR = 'Server Error';

export const byId = <Item extends { id: ProductId }>(items: Item[]): Record<string, Item> =>
  Object.fromEntries(items.map(item => [item.id, item]));

export const kindsOf = (products: object, kind: ProductKind): Record<string, ProductKind> =>
  Object.fromEntries(Object.keys(products).map(id => [id, kind]));

export const isOnSale = (record: { price?: number | null; is_active?: unknown }) =>
  Number(record.price) > 0 && Boolean(record.is_active);

/** Callers tell a refusal from a failure by its form: a failure comes as JSON text. */
export async function failingAsText<Result>(step: () => Result | Promise<Result>) {
  try {
    return await step();
  } catch (failure) {
    throw JSON.stringify(failure);
  }
}
