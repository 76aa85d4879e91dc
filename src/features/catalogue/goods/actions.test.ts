import { addItemToCart } from '@/features/shop/shopping';
import { setSelectedVariant } from '@/store/slices/nontelco';
import { store } from '@/store/store';
import { withVisit } from '@/store/visits';
import { startTestBackend, type TestBackend } from '@test/backend';
import { demoProducts, demoVariants, takeFromStock } from '../../../../sandbox/features/catalogue/products';
import { getNonTelcoDetailItem, getNonTelcoListItem, postReserveStockNonTelco } from './actions';
import { mappCartToSelectedVariant } from './variants';

let backend: TestBackend;
beforeEach(async () => {
  backend = await startTestBackend();
  await backend.signIn();
});

const shop = () => store.getState().nontelco;

it('sums the stock of each colour and size, and presets a lone variant', async () => {
  takeFromStock(backend.world, { plan_type: 'package', plan_id: demoProducts.shirt, variant_id: demoVariants.shirt });
  const { data } = await store.dispatch(getNonTelcoListItem());
  const shirt = data[demoProducts.shirt].merchandiseData;

  expect(Object.values(shirt.attributes).map(group => group.items.map(item => item.stock))).toEqual([
    [19, 9],
    [16, 9, 3],
  ]);
  expect([shirt.isNoVariant, shirt.selectedVariant, shirt.totalAvailable]).toEqual([false, {}, 28]);
  expect(data[demoProducts.tote].merchandiseData.selectedVariant).toMatchObject({
    variant_id: demoVariants.tote,
    isEnabled: true,
    attribute: [{ attribute_id: '8' }],
  });
  expect(data[demoProducts.soldOutGoods].merchandiseData.selectedVariant.isEnabled).toBe(false);
});

it('keeps a filtered list apart, and stores nothing of a broken answer', async () => {
  await store.dispatch(getNonTelcoListItem());
  const clothing = getNonTelcoListItem({ params: { category_id: '1' } });
  await store.dispatch(clothing);
  expect(Object.keys(shop().listNonTelcoFilter)).toEqual([demoProducts.shirt]);

  backend.failOnce('getListNonTelco', { without: ['data.category'] });
  await expect(store.dispatch(clothing)).rejects.toMatchObject({ isSuccess: false });
  expect(shop().listNonTelcoFilter).toEqual({});
  expect(Object.keys(shop().listNonTelcoItem)).toHaveLength(4);
});

it('finds an item by its slug, and rejects an answer without one', async () => {
  const tote = getNonTelcoDetailItem({ params: { slug: 'tas-kanvas' } });
  expect((await store.dispatch(tote)).data.id).toBe(demoProducts.tote);
  backend.failOnce('getListNonTelco', { without: ['data'] });
  await expect(store.dispatch(tote)).rejects.toMatchObject({ isSuccess: false });
});

it.each([
  ['reserved', { body: { status: '1' } }, 'resolves', true, false],
  ['refused', { body: { status: 0 } }, 'resolves', true, true],
  ['cut off', { cutOff: 'before' }, 'rejects', false, false],
  ['answered by a gateway', { httpStatus: 504, body: { status: 504 } }, 'rejects', false, false],
] as const)('ends a reservation that is %s', async (_, failure, ending, isSuccess, isSoldout) => {
  backend.failOnce('postReserveStockNonTelco', failure);
  const reserving = store.dispatch(
    postReserveStockNonTelco({ body: { order_id: 1, variant_id: 2, merchandise_id: 3 } }),
  );
  expect(shop().isLoadingReserve).toBe(true);
  await expect(reserving)[ending].toEqual({ isSuccess, isSoldout, data: {} });
  expect(shop()).toMatchObject({ isLoadingReserve: false, reserveStockData: { isSoldout } });
});

it('offers no choice that has sold out meanwhile, and says which goods are gone', async () => {
  const { data } = await store.dispatch(getNonTelcoListItem());
  const shirt = data[demoProducts.shirt];
  const { attributes, variantStock } = shirt.merchandiseData;
  const choose = (variantId: string) => {
    const ids = variantStock.find(({ id }) => id === variantId)?.attributeIds ?? [];
    const dataCart = ids.map(attribute_id => ({ attribute_id, attribute_value: '' }));
    store.dispatch(setSelectedVariant({ [shirt.id]: mappCartToSelectedVariant({ dataCart, attributes }) }));
    return store.dispatch(addItemToCart(shirt));
  };
  const chosen = () => Object.keys(shop().selectedVariant[shirt.id]).length;

  await choose(demoVariants.shirt);
  expect([shop().popupVariant.isVisible, chosen()]).toEqual([true, 2]);
  await choose(demoVariants.soldOutShirt);
  expect(chosen()).toBe(0);

  await store.dispatch(addItemToCart(data[demoProducts.soldOutGoods]));
  expect(store.getState().popup).toMatchObject({ isShow: true, title: 'nontelco.soldOut.linkTitle' });
});

it.each([true, false])(
  'buys goods of a link, whose price comes late, only while the user is there: %s',
  async stays => {
    const { data } = await store.dispatch(getNonTelcoDetailItem({ params: { slug: 'tas-kanvas' } }));
    let isHere = true;
    const buy = jest.fn();
    const adding = store.dispatch(withVisit({ isHere: () => isHere }, addItemToCart(data, buy)));
    isHere = stays;
    await adding;
    const inCart = Object.keys(store.getState().order.cart.nontelco ?? {});
    expect([inCart, buy.mock.calls.length]).toEqual(stays ? [[demoProducts.tote], 1] : [[], 0]);
  },
);
