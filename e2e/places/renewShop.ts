import { demoProducts } from '../support/catalogue';
import { fillCart } from '../support/orders';
import type { Places } from '../support/places';
import { packageCard } from '../support/shop';

const { weekly, promo, credit, withNotice } = demoProducts;
const packages = { route: 'VODAZOPACKAGE', host: 'TOPUPPAGE' } as const;
const linkTo = (slugValue: string) =>
  ({ route: 'TOPUPPAGE', params: { slugType: 'package?cart=', slugValue } }) as const;

export const places: Places = {
  packages: {
    route: 'TOPUPPAGE',
    params: { isFlashSale: true },
    shows: ({ page }) => packageCard(page, promo),
    isLong: true,
  },
  loading: {
    ...packages,
    before({ backend }) {
      for (const list of ['getPromoPackages', 'getPredefinedpackages'] as const) backend.hold(list);
    },
    shows: 'BundleList',
    excuse: 'two of its lists are still on the way',
    overnight: 'they are lost by then',
  },
  chosen: {
    route: 'TOPUPPAGE',
    params: { isFromNonTelco: true },
    before: ({ app }) => fillCart(app, [promo, weekly, credit]),
    shows: ({ page }) => packageCard(page, promo),
  },
  notice: { ...linkTo(withNotice), shows: 'popup' },
  buildYourOwn: { ...linkTo('racik-sendiri'), shows: 'OwnPackagePrice' },
  credit: {
    route: 'VODAZOCREDIT',
    host: 'TOPUPPAGE',
    open: ({ app }) => app.go('TOPUPPAGE', { screen: 'VODAZOCREDIT', slugType: 'credit?cart=', slugValue: '25000' }),
    shows: 'FooterTotal',
  },
};
