import { demoAddress, demoCourier, holdOrder, type HeldOrder } from '../../sandbox/features/orders/held';
import { serverTime } from '../../sandbox/kit';
import type { Backend } from '../../sandbox/server';
import type { NonTelcoItem } from '../../src/store/nonTelcoRecords';
import type { NonTelcoCartLine } from '../../src/store/slices/order';
import type { App } from './App';
import { loadCatalogue } from './catalogue';

export interface Extras {
  /** For goods with several variants; the first one otherwise. */
  variant?: string;
  /** Leaves goods without a courier. */
  noCourier?: boolean;
  voucher?: string;
  /** Makes it a join order, for an account that is not active yet. */
  join?: 'courier' | 'booth';
}

const booth = {
  id: 7,
  type: 'booth',
  name: 'Booth Kelvo Casablanca',
  phone: '02150001234',
  address: 'Jl. Casablanca Raya No. 88, Jakarta Selatan',
  latitude: -6.2243,
  longitude: 106.8429,
  pay_on_premise: 1,
};

function goodsLine({ id, merchandiseData: goods }: NonTelcoItem, wanted?: string): NonTelcoCartLine {
  const variant = goods.variantStock.find(({ id }) => String(id) === wanted) ?? goods.variantStock[0];
  const attribute = Object.values(goods.attributes)
    .flatMap(group => group.items)
    .filter(({ id }) => variant.attributeIds.includes(id))
    .map(({ id, value }) => ({ attribute_id: id, attribute_value: value }));
  const { sku, stock, id: variant_id } = variant;
  return {
    id,
    selected: { sku, stock, variant_id, attribute, weight: goods.weight, merchandise_id: goods.merchandiseId },
  };
}

/** Loads the catalogue and fills the cart as the shops would, with ids of `demoProducts`. */
export async function fillCart(app: App, ids: string[], { variant, noCourier, join }: Extras = {}) {
  await loadCatalogue(app, join ? 'join' : 'renew');
  const { products, flashsale, nontelco } = await app.state();

  const missing = new Set(ids);
  function chosen<Product extends { id: string | number }>(records: Record<string, Product>) {
    return Object.entries(records).filter(([, { id }]) => missing.delete(String(id)));
  }
  function group(records: Record<string, { id: string | number; price?: number; value?: unknown }>) {
    const entries = chosen(records);
    return {
      data: entries.length ? Object.fromEntries(entries.map(([key]) => [key, true])) : null,
      price: entries.reduce((sum, [, { price, value }]) => sum + Number(price ?? value), 0),
    };
  }

  await app.dispatch('setOrderBundleToCart', group(products.bundleData));
  await app.dispatch('setOrderAddonToCart', group(products.addonData));
  await app.dispatch('setOrderCreditToCart', group(products.creditData));
  await app.dispatch('setOrderBundleFSToCart', group(flashsale.packageDataFS));
  await app.dispatch('setOrderAddonFSToCart', group(flashsale.toppingDataFS));
  const goods = chosen(nontelco.listNonTelcoItem).map(([, item]) => item);
  if (missing.size) throw new Error(`The shop does not offer ${[...missing].join(', ')}`);
  if (goods.length === 0) return;

  await app.dispatch('setOrderNonTelcoToCart', {
    data: Object.fromEntries(goods.map(item => [item.id, goodsLine(item, variant)])),
    price: goods.reduce((sum, item) => sum + item.price, 0),
  });
  if (noCourier) return;
  const weight = goods.reduce((sum, item) => sum + Number(item.merchandiseData.weight), 0);
  await app.dispatch('setDeliveryNonTelco', demoAddress);
  await chooseCourier(app, weight);
}

async function chooseCourier(app: App, weight?: number) {
  const { languagePreference } = (await app.state()).profile;
  const duration = languagePreference === 'en' ? 'Arrives in 2-3 days' : 'Tiba dalam 2-3 hari';
  await app.dispatch('orderDelivery', {
    price: demoCourier.deliveryCost,
    delivery: { address: demoAddress, logistic: { ...demoCourier, title: 'JNE Reguler', duration, weight } },
  });
}

/** Fills the cart and has the app create the order. Answers its id; the detail is not fetched yet. */
export async function createOrder(app: App, ids: string[], extras: Extras = {}) {
  const { voucher: voucher_code, join } = extras;
  await fillCart(app, ids, extras);
  await app.dispatch('submitCartToDraft');
  if (voucher_code) {
    const expired_date = serverTime(Date.now() + 14 * 86_400_000);
    await app.dispatch('setSelectedVoucherPaymentDraft', { voucher_code, title: voucher_code, expired_date });
    await app.dispatch('setOrderVoucher', { data: { voucher_code } });
  }
  if (join) {
    await app.dispatch('orderNumber', { msisdn: '6285177001234', sessionId: 'session-1' });
    await (join === 'booth' ? app.dispatch('setOrderPickup', booth) : chooseCourier(app));
  }
  const kind = join ? (join === 'booth' ? 'joinPickup' : 'joinDelivery') : 'renew';
  return (await app.dispatch('placeOrder', kind)) as string;
}

/** The backend holds an order, and the app has it selected as if it had just created it. */
export async function selectHeldOrder(app: App, { world }: Backend, held?: HeldOrder) {
  const order = holdOrder(world, held);
  await app.dispatch('setOrder', { orderId: order.orderId });
  await app.dispatch('setOrderIdSelected', order.orderId);
  return order;
}
