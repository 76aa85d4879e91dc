/*
 * Tells Insider who the user is and what they browse, put in the cart and buy. Screens pass plain
 * records, which productOf turns into Insider products; the purchase event also draws on the
 * current order for its id, shipping cost and voucher. Products for the cart page are built
 * beforehand with createProduct, and visitCartPage drops the ones that could not be built.
 */
import { getUniqueId } from '@/libraries/device';
import type { InsiderProduct } from '@/libraries/insider/types';
import { getStatusRoduz } from '@/utils/orderStatus';
import { parseTime } from '@/utils/time';
import { getGoogleAdId } from '../attribution/adjust';
import { inProduction, isProduction, quietly } from '../guards';
import { asNumber, asText, CURRENCY, type Fields } from '../params';
import { currentOrder } from '../reportedOrder';
import { marketing } from './service';

export type JourneyType = 'roduz' | 'vodazo';

export type ProductRecord = Fields<'id' | 'name' | 'price', 'image'> & { taxonomy: string[] };

type User = Fields<'id', 'name' | 'email' | 'phone' | 'accountStatus'> & { createdAt?: string | null };

/**
 * Compared with the voucher code as text, so the number 12000 and the text '12000' both match.
 */
const VOUCHER_APPLIED = '12000';

/**
 * Sets the profile attributes first and logs in after both device ids have been awaited. A missing
 * email or phone is left out of the login and gets no opt-in for its channel.
 */
async function identify(profile: User) {
  const service = marketing();
  if (!service) return;
  const deviceId = await getUniqueId();
  const userId = asText(profile.id);
  const email = asText(profile.email);
  const phone = asText(profile.phone);
  const memberSince = parseTime(profile.createdAt);

  service.setAttribute('registered', true);
  service.setName(asText(profile.name));
  service.optIn('Push');
  // An absent or unreadable createdAt gives an invalid time, and the attribute is then not set at
  // all.
  if (memberSince.isValid()) service.setAttribute('membership_date', memberSince.toDate());
  service.setAttribute('user_id', userId);
  const advertisingId = await getGoogleAdId();
  if (advertisingId) service.setAttribute('advertising_id', advertisingId);
  service.setAttribute('account_status', asText(profile.accountStatus));

  if (email) service.optIn('Email');
  if (phone) service.optIn('Whatsapp');
  // The phone gets a leading plus unless it already contains one: 6285111 becomes +6285111.
  service.login({
    userId,
    ...(email && { email }),
    ...(phone && { phone: phone.includes('+') ? phone : `+${phone}` }),
    deviceId,
  });
  service.optIn('Location');
}

/**
 * Each part is spread in only when its condition holds, so a product has no shippingCost or
 * voucherName key otherwise.
 */
function orderExtras(): Partial<InsiderProduct> {
  const detail = currentOrder();
  return {
    ...(getStatusRoduz(detail) && { shippingCost: asNumber(detail?.delivery_cost) }),
    ...(asText(detail?.voucher?.code) === VOUCHER_APPLIED && { voucherName: detail?.voucher?.data?.title }),
  };
}

/**
 * Ids and names become text and the price a number, with 0 for a price that is not numeric. The
 * order details are opt-in because they describe the current order, which a product merely added
 * to the cart is not yet part of.
 */
const productOf = (record: ProductRecord, withOrderDetails = false, journeyType?: JourneyType): InsiderProduct => ({
  id: asText(record.id),
  name: asText(record.name),
  taxonomy: record.taxonomy,
  image: asText(record.image),
  price: asNumber(record.price),
  currency: CURRENCY,
  ...(journeyType && { journeyType }),
  ...(withOrderDetails && orderExtras()),
});

type CreatedProduct = InsiderProduct | Record<string, never>;

/**
 * The product starts as an empty object and is replaced only if productOf succeeds, so a failed
 * build yields {} and not undefined.
 */
async function createProduct(...args: Parameters<typeof productOf>) {
  let product: CreatedProduct = {};
  await quietly(() => (product = productOf(...args)), 'Error Insider createProduct: ');
  return product as CreatedProduct;
}

/**
 * Tells a built product from the empty one: productOf always sets id, even to an empty text, while
 * {} has no such key.
 */
const isProduct = (product: CreatedProduct): product is InsiderProduct => 'id' in product;

export const insiderCommerce = {
  initUser: (profile?: User | null) => quietly(() => isProduction() && profile && identify(profile)),
  initAppLaunch: inProduction(async () => marketing()?.login({ deviceId: await getUniqueId() })),
  createProduct,
  itemAddToCart: inProduction((record: ProductRecord, journeyType: JourneyType) =>
    marketing()?.itemAddedToCart(productOf(record, false, journeyType)),
  ),
  itemRemoveFromCart: inProduction(({ id }: Fields<'id'>) => marketing()?.itemRemovedFromCart(asText(id))),
  clearCart: inProduction(() => marketing()?.cartCleared()),
  visitCartPage: inProduction((products: CreatedProduct[]) => marketing()?.visitCartPage(products.filter(isProduct))),
  itemPurchased: inProduction((record: ProductRecord, journeyType: JourneyType) => {
    // The order id identifies the sale, so without a current order there is nothing to report.
    const detail = currentOrder();
    if (detail) marketing()?.itemPurchased(asText(detail.id), productOf(record, true, journeyType));
  }),
  onVisitHomePage: inProduction(() => marketing()?.visitHomePage()),
  onVisitListingPageRoduz: inProduction(() => marketing()?.visitListingPage(['roduz'])),
  onVisitListingPageVodazo: inProduction((category: string = 'data') => marketing()?.visitListingPage([category])),
};
