/*
 * Checks the helpers behind the product detail and the adding of a topping to the cart. The first
 * groups pass hand-made records to plain functions and compare what comes back. The last group
 * works on the real store: it resets it, fills in toppings, a sale, a local offer and a cart,
 * dispatches `addToppingToCart` and looks at the cart that results. Its reset must come first, or
 * a case would start with the former one's cart.
 */
import { aPackage, aTopping, localCampaign } from '@test/products';
import { store } from '@/store/store';
import {
  setBannerFlashSale,
  setToppingFlashSale,
  type FlashSaleBanner,
  type FlashSaleItem,
} from '@/store/slices/flashsale';
import type { LoyaltyProfile } from '@/store/slices/loyalty';
import { setOrderAddonToCart } from '@/store/slices/order';
import { setLboDataToBundleData, setTopping } from '@/store/slices/products';
import { resetStore } from '@test/renderWithStore';
import { mappingDataProductDetail, mappingSelectedTier } from './productValues';
import { shareMessageOf } from './sharing';
import { addToppingToCart, findTopping } from './topping';

const member = (level: number): LoyaltyProfile => ({
  level,
  title: { id: 'Jagoan' },
  imageExtraKuota: '',
  benefit: { extra_kuota: { type: 'extra_kuota', title: 'Ekstra 20%', image: '' } },
});

// The badge and the loyalty row have different thresholds. At level 1 the badge still says 20%,
// because `mappingSelectedTier` is called here without a minimum, but the row `Ekstra 20%` needs
// level 2. With tiering switched off, or for a gift, both are gone.
it.each([
  ['PREDEFINED_PACKAGE', 2, true, '20%', ['7 GB', '7 Days', 'Ekstra 20%']],
  ['PREDEFINED_PACKAGE', 1, true, '20%', ['7 GB', '7 Days']],
  ['PREDEFINED_PACKAGE', 2, false, '', ['7 GB', '7 Days']],
  ['SEND_GIFT_PACKAGE', 2, true, '', ['7 GB', '7 Days']],
])('%s at level %i, tiering %s: badge "%s"', (type, level, loyaltyTieringStatus, percent, values) => {
  const viewer = { type, lang: 'en' as const, loyalty: member(level), loyaltyTieringStatus };
  const { details } = mappingDataProductDetail({ ...viewer, data: aPackage({ isTiering: true }) });
  expect(details.map(row => row.value)).toEqual(values);
  expect(mappingSelectedTier(viewer).percent).toBe(percent);
});

// Covers the order of preference: a package description wins over `desc`, and so does `adDesc`,
// which is wrapped in a titled list. With none of them the result is an empty string, not
// undefined.
it.each([
  [{ packageDescription: { id: '&lt;b&gt;Hemat&lt;/b&gt;', en: '' }, desc: 'Lain' }, '<b>Hemat</b>'],
  [{ adDesc: 'Iklan', desc: 'Lain' }, '<p><b>Informasi</b></p><ul><li>Iklan</li>\n</ul>'],
  [{}, ''],
])('describes %j', (fields, description) => {
  expect(mappingDataProductDetail({ data: aPackage(fields), lang: 'id' }).description).toBe(description);
});

// An unencoded `&` would end the `detail` parameter after `kaos`. The space at the end of the
// expected text checks that nothing follows the slug within the link.
it('shares neither a gift nor a special package, and encodes a slug', () => {
  expect(shareMessageOf({ type: 'SEND_GIFT_PACKAGE', data: aPackage() }, 'id')).toBeUndefined();
  expect(shareMessageOf({ data: aPackage({ isSpecialPackage: true }) }, 'id')).toBeUndefined();
  expect(shareMessageOf({ type: 'nontelco', data: { slug: 'kaos&topi' } }, 'en')).toContain('?detail=kaos%26topi ');
});

describe('a topping added from its page', () => {
  const saleItem = { id: '8', title: 'Kilat', price: 2_000, data: 2, validity: 1, remainingItem: 6, popup: {} };
  const HOUR = 3_600_000;
  // Offers topping 9 locally for 1,000, while the ordinary list set up below has it for 3,000.
  const nearby = { ...localCampaign, data: { 9: aTopping({ id: '9', price: 1_000 }) } };

  // Topping 9 is in the cart before topping 8 is added, so an ordinary addition has to keep both
  // in one group with one total.
  const ordinary = { addon: { 8: true, 9: true }, price: { addon: 6_000 } };

  it.each<[string, { isActivated?: boolean; opensIn?: number; remainingItem?: number }, object]>([
    ['for a subscriber takes the sale’s group and price', {}, { addonFS: { 8: true }, price: { addonFS: 2_000 } }],
    ['before the sale opens is an ordinary one', { opensIn: HOUR }, ordinary],
    ['once the sale has none left is an ordinary one', { remainingItem: 0 }, ordinary],
    ['in joining takes a local offer’s price', { isActivated: false }, ordinary],
  ])('%s', async (_, { isActivated = true, opensIn = -HOUR, remainingItem = 6 }, cart) => {
    resetStore({ profile: { isActivated } });
    store.dispatch(setTopping({ 8: aTopping(), 9: aTopping({ id: '9', price: 3_000 }) }));
    // Times are offsets from now, so the cases don't age. An `opensIn` of minus one hour means
    // that the sale is running, plus one hour that it is still to open; it ends in two hours
    // either way.
    const startFSTime = new Date(Date.now() + opensIn).toISOString();
    const endFSTime = new Date(Date.now() + 2 * HOUR).toISOString();
    store.dispatch(setBannerFlashSale([{ startFSTime, endFSTime } as FlashSaleBanner]));
    store.dispatch(setToppingFlashSale({ 8: { ...saleItem, remainingItem } as FlashSaleItem }));
    store.dispatch(setLboDataToBundleData({ toppingList: [nearby] }));
    store.dispatch(setOrderAddonToCart({ data: { 9: true }, price: 3_000 }));

    // Awaited, so that the cart is read after the addition has finished. The `!` relies on topping
    // 8 having been put in the store above.
    await store.dispatch(addToppingToCart(findTopping(store.getState(), '8')!));
    // `toMatchObject` compares just the listed fields, so whatever else the cart holds doesn't
    // matter here.
    expect(store.getState().order.cart).toMatchObject(cart);
  });
});
