import { demoProducts, loadCatalogue, scheduleFlashSale } from '../support/catalogue';
import { fillCart } from '../support/orders';
import type { AppPlace, Fixtures, Places } from '../support/places';

const { shirt, tote, salePackage } = demoProducts;

const inShop = (ids: string[], ...presses: string[]): Omit<AppPlace, 'shows'> => ({
  route: 'NONTELCOSHOP',
  async before({ app }) {
    await fillCart(app, ids);
    await app.go('NONTELCOSHOP');
  },
  async open({ page }: Fixtures) {
    for (const name of presses) await page.getByTestId(name).click();
  },
});

const sale: AppPlace = {
  overnight: 'the sale is over',
  route: 'VODAZOFLASHSALE',
  before: ({ app }) => loadCatalogue(app),
  shows: 'FlashSaleCountdown',
};

export const places: Places = {
  shop: { route: 'NONTELCOSHOP', shows: `NonTelcoCard${shirt}` },
  category: { ...inShop([tote], 'NonTelcoCategory2'), shows: `NonTelcoCard${tote}` },
  empty: {
    excuse: 'the server has answered that there is nothing',
    route: 'NONTELCOSHOP',
    prepare: ({ backend }) =>
      backend.fail('getListNonTelco', { body: { status: 1, data: { list: [], category: [] } } }),
    shows: 'NonTelcoEmpty',
  },
  failed: {
    route: 'NONTELCOSHOP',
    prepare: ({ backend }) => backend.fail('getListNonTelco', { body: { status: 0 } }),
    shows: 'LoadLost',
  },
  picker: { ...inShop([], `NonTelcoAdd${shirt}`), shows: 'VariantPicker' },
  basket: { ...inShop([tote, salePackage], 'FooterCart'), shows: 'BasketSheet' },
  replace: {
    ...inShop([tote]),
    async open({ page, language }) {
      for (const name of [`NonTelcoCard${shirt}`, 'ProductDetailPrimary']) await page.getByTestId(name).click();
      for (const name of [language === 'en' ? 'Blue' : 'Biru', 'M'])
        await page.getByTestId('VariantPicker').getByText(name, { exact: true }).click();
      await page.getByTestId('VariantConfirm').click();
    },
    shows: 'popup',
  },
  saleBefore: { ...sale, prepare: ({ backend }) => scheduleFlashSale(backend.world, { opensIn: 5_400_000 }) },
  sale: { ...sale, before: ({ app }) => fillCart(app, [salePackage]), isLong: true },
  noSale: {
    route: 'VODAZOFLASHSALE',
    prepare: ({ backend }) => backend.fail('getCampaignFlashSale', { body: { status: 0 } }),
    shows: 'FlashSaleEmpty',
  },
};
