import { demoProducts, loadCatalogue } from '../support/catalogue';
import type { AppPlace, GalleryPlace, Places } from '../support/places';

const sheet = (kind: string, { isFull = false, scrolled = 0 } = {}): GalleryPlace => ({
  gallery: 'productSheet',
  shows: 'ProductDetailPrimary',
  async open({ page }) {
    await page.getByTestId(kind).click();
    if (isFull) await page.getByTestId('ProductSheetHandle').click();
    if (!scrolled) return;
    if (kind === 'package') await page.getByTestId('DescriptionToggle').click();
    await page.getByTestId('ProductSheetBody').evaluate((body, by) => void (body.scrollTop = by), scrolled);
  },
});

const overHome = (type: 'PREDEFINED_PACKAGE' | 'nontelco', id: string): AppPlace => ({
  route: 'DASHBOARD',
  before: ({ app }) => loadCatalogue(app),
  async open({ app }) {
    const { products, nontelco } = await app.state();
    await app.dispatch(
      'setProductDetail',
      type === 'nontelco' ? { type, data: nontelco.listNonTelcoItem[id] } : { type, data: products.bundleData[id] },
    );
  },
  shows: 'ProductDetailPrimary',
});

export const places: Places = {
  package: sheet('package'),
  subscriptionFull: sheet('subscription', { isFull: true }),
  packageScrolled: sheet('package', { isFull: true, scrolled: 1000 }),
  requestGift: sheet('request gift'),
  goods: sheet('goods'),
  goodsFull: sheet('goods from a link'),
  goodsScrolled: sheet('goods', { isFull: true, scrolled: 1000 }),
  shopPackage: overHome('PREDEFINED_PACKAGE', demoProducts.withNotice),
  shopGoods: overHome('nontelco', demoProducts.shirt),
  soldOutNotice: {
    gallery: 'cardsSale',
    open: ({ page }) => page.getByTestId('soldOutNotice').click(),
    shows: 'bundleFS',
  },
  topping: {
    route: 'SUBSCRIPTIONSADDONDETAIL',
    params: { addonId: '201' },
    before: ({ app }) => app.dispatch('getTopping'),
    shows: 'ToppingName',
  },
};
