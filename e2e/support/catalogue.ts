import type { App } from './App';

export { demoChargeId, demoProducts, demoVariants, scheduleFlashSale } from '../../sandbox/features/catalogue/products';

/** Fills the store as a visit to that journey's shop does, so that a prepared cart finds its products. */
export async function loadCatalogue(app: App, shop: 'renew' | 'join' = 'renew') {
  const request = shop === 'renew' ? { path: 'vodazo' } : {};
  await Promise.all([
    app.dispatch('getPackages', request),
    app.dispatch('getTopping', request),
    app.dispatch('getToppingCategory'),
    app.dispatch('getCredits', request),
    app.dispatch('getCatalogProduct'),
    // A journey may have taken the sale away.
    app.dispatch('getCampaignFlashSale', request).catch(() => {}),
    shop === 'renew' && app.dispatch('getNonTelcoListItem'),
  ]);
}
