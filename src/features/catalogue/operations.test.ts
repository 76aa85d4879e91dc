import type { OperationName } from '@/api/endpoints';
import * as a from '@/indexes/actionIndex';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { startTestBackend, type TestBackend } from '@test/backend';
import { demoChargeId, demoProducts, findProduct } from '../../../sandbox/features/catalogue/products';

let backend: TestBackend;
let userId: number;
beforeEach(async () => {
  backend = await startTestBackend();
  userId = (await backend.signIn()).account.id;
});

const renew = { path: 'vodazo' };
const products = () => store.getState().products;
const lists = () => a.splitBundleItems(products().bundleData);
const answerOnce = (operation: OperationName, data: unknown) =>
  backend.failOnce(operation, { body: { status: 1, data } });
const record = (id: string, fields: object = {}) => ({ id, price: 1000, is_active: true, ...fields });

const outcomeOf = (step: Thunk<unknown>) =>
  store.dispatch(step).then(
    result => ['resolves', result],
    (failure: unknown) => ['rejects', failure],
  );
const rejects = (value?: unknown) => ['rejects', value];
const resolves = (value?: unknown) => ['resolves', value];
const body = expect.objectContaining({ status: 0 });
const asText = expect.stringMatching(/^".+"$/);
const error = expect.stringMatching(/^[^"]/);

it.each<[OperationName, Thunk<unknown>, unknown[], unknown[]]>([
  ['getPredefinedpackages', a.getPredefinedPackages(), rejects('Server Error'), rejects(asText)],
  ['getPromoPackages', a.getPromoPackages(), rejects('Server Error'), rejects(asText)],
  ['getByoPackages', a.getByoPackages(), resolves('Server Error'), rejects(asText)],
  ['getDataBuildPackage', a.getDataCreatePackage(), rejects(body), rejects(error)],
  [
    'queryCustomPackage',
    a.getPriceCustomPackage({ params: { data: 1024, validity: 1 } }),
    rejects(body),
    rejects(error),
  ],
  ['getAddonData', a.getTopping(), rejects(), rejects(error)],
  ['getToppingCategory', a.getToppingCategory(), rejects('getToppingCategory err'), rejects(error)],
  ['getToppingCategoryV1', a.getToppingCategoryV1(), rejects('getToppingCategory err'), rejects(error)],
  ['getToppingCountry', a.getToppingCountryList(), rejects('getToppingCountryList err'), rejects(error)],
  ['getToppingRecommendation', a.getToppingRecommendation(), rejects('getToppingRecommendation err'), rejects(error)],
  ['editListTopping', a.setEditTopping({ body: { preferences: '' } }), resolves(body), rejects(error)],
  ['getCreditsData', a.getCredits(), rejects('not_found'), rejects('not_found')],
  ['getCatalogProduct', a.getCatalogProduct(), resolves(), resolves()],
  ['getRecommendationPackages', a.getProductRecommendation(), rejects(body), rejects(error)],
  ['getGiftPackages', a.getGiftPackages(), rejects(), rejects(error)],
  ['getGiftCredits', a.getCreditsGift(), rejects('not_found'), rejects('not_found')],
  ['getGiftAddOnCategories', a.getGiftAddOnCategories(), rejects('getToppingCategory err'), rejects(error)],
  ['getGiftAddOnRoaming', a.getGiftAddOnRoaming(), rejects('getToppingCountryList err'), rejects(error)],
  ['getGiftAddOns', a.getGiftAddOns(), rejects(), rejects(error)],
])('%s: a refusal and a lost connection end as its callers expect', async (operation, step, refused, lost) => {
  backend.failOnce(operation, { body: { status: 0 } });
  expect(await outcomeOf(step)).toEqual(refused);
  backend.failOnce(operation, { cutOff: 'before' });
  expect(await outcomeOf(step)).toEqual(lost);
  expect((await outcomeOf(step))[0]).toBe('resolves');
});

describe('packages', () => {
  it.each([{ httpStatus: 503 }, { notJson: true }])('keeps a list after %j, and loads the others', async failure => {
    await store.dispatch(a.getPackages(renew));
    expect(lists().promoBundle).toHaveLength(2);
    backend.failOnce('getPromoPackages', { body: { status: 0 } });
    backend.failOnce('getByoPackages', failure);
    await store.dispatch(a.getPackages(renew));

    expect(lists().promoBundle).toHaveLength(2);
    expect(lists().BYOBundle.id).toBe(demoProducts.buildYourOwn);
    expect(lists().predefinedBundle[0]).toMatchObject({ id: demoProducts.daily, price: 5000, data: 1, validity: 1 });
    expect(products().productType[demoProducts.daily]).toBe('package');
  });

  it('lists what is on sale in the given order, with defaults for what is missing', async () => {
    const rows = {
      list: [
        { type: 'VALIDITY', order: 10 },
        { type: 'QUOTA', order: 2 },
      ],
    };
    answerOnce('getPredefinedpackages', [
      record('1', { order: 10 }),
      record('2', { order: 9, fake_price: null, ribbon: { title: null }, package_detail_list: rows }),
      record('3', { price: 0 }),
      record('4', { is_active: false }),
    ]);
    await store.dispatch(a.getPredefinedPackages());

    expect(lists().predefinedBundle).toMatchObject([
      {
        id: '2',
        fakePrice: 0,
        ribbon: { title: null, color: '' },
        packageDetailList: [{ type: 'QUOTA' }, { type: 'VALIDITY' }],
      },
      { id: '1', campaignId: 0, popup: { img: '', desc: '', htmlDesc: '', title: '' }, packageDetailList: [] },
    ]);
  });

  it('lists a package that is also recommended, whichever answer comes first', async () => {
    const listed = () => lists().predefinedBundle.map(item => item.id);
    const recommended = record(demoProducts.weekly, { package_tags: [] });
    answerOnce('getRecommendationPackages', [recommended]);
    await store.dispatch(a.getProductRecommendation());
    await store.dispatch(a.getPredefinedPackages(renew));
    expect(listed()).toContain(demoProducts.weekly);

    answerOnce('getRecommendationPackages', [recommended]);
    await store.dispatch(a.getProductRecommendation());
    expect(listed()).toContain(demoProducts.weekly);
  });

  it('lets gift packages replace all others', async () => {
    await store.dispatch(a.getPackages(renew));
    answerOnce('getGiftPackages', [record('7')]);
    await store.dispatch(a.getGiftPackages());
    expect(Object.keys(products().bundleData)).toEqual(['7']);
  });

  it("prices the sliders' first stop as an order will be charged", async () => {
    const { DEFAULTPACKAGEDATA: data = 0, DEFAULTPACKAGEVALIDITY: validity = 0 } = await store.dispatch(
      a.getDataCreatePackage(),
    );
    const price = await store.dispatch(a.getPriceCustomPackage({ params: { data, validity } }));
    expect(price).toMatchObject({ charge_id: demoChargeId, charge_amount: 42_000 });
    expect(findProduct({ plan_type: 'package-byo', ...price })?.price).toBe(42_000);
  });

  it("fills a guest's shop without a request, under ids that no server product has", async () => {
    const loaded = [
      Object.keys(await store.dispatch(a.getPromoPackagesGuest())),
      (await store.dispatch(a.getProductRecommendationGuest())).map(item => String(item.id)),
      Object.keys(await store.dispatch(a.getToppingGuest())),
    ];
    expect(loaded.map(ids => ids.length)).toEqual([5, 6, 16]);
    expect(backend.requests('getPromoPackages')).toEqual([]);
    await store.dispatch(a.getCatalogProduct());
    expect(products().catalogPackage[demoProducts.weekly]).toBeDefined();
    expect(loaded.flat().filter(id => id in products().catalogPackage)).toEqual([]);
  });
});

describe('toppings', () => {
  it.each([
    [{ voice_quota: 100, sms_quota: 5, data_quota: 2 }, 'voice', 100],
    [{ voice_quota: 0, sms_quota: 5, data_quota: 2 }, 'sms', 5],
    [{ data_quota: 2 }, 'package', 2],
  ])('reads %j as %s', async (quotas, type, quota) => {
    answerOnce('getAddonData', [
      record('8', { ...quotas, price: '5000', addon_category: 'Daily Social', unit: 'min', unit_id: 'menit' }),
    ]);
    expect(await store.dispatch(a.getTopping())).toMatchObject({
      8: { type, quota, price: 5000, category: { name: 'daily_social' }, unit: { id: 'menit', en: 'min' } },
    });
    expect(products().productType[8]).toBe('topping');
  });

  it('keeps the first category of a name, and the old ones when a name is missing', async () => {
    answerOnce(
      'getToppingCategory',
      ['Social Media', 'social_media', 'constructor'].map((category_name, category_id) => ({
        category_name,
        category_id,
      })),
    );
    await store.dispatch(a.getToppingCategory());
    answerOnce('getToppingCategory', [{ category_id: 9 }]);
    await expect(store.dispatch(a.getToppingCategory())).rejects.toThrow();
    expect(Object.values(products().toppingCategory).map(({ name, id }) => [name, id])).toEqual([
      ['social_media', 0],
      ['constructor', 2],
    ]);
  });

  it('splits saved favourites out of the frozen state: pinned first, eight at most', async () => {
    const preferences = 'sms,night,study,chat,calls,games,music,video';
    await store.dispatch(a.setEditTopping({ headers: { user_id: String(userId) }, body: { preferences } }));
    const categories = Object.values(await store.dispatch(a.getToppingCategory())).reverse();
    await store.dispatch(a.setUserToppingPreferences(categories, await store.dispatch(a.getToppingRecommendation())));

    const { toppingPreferences, toppingNonPreferences, toppingRecommendation } = products();
    expect(toppingPreferences?.map(item => item.name).join()).toBe(
      'social_media,roaming,video,music,games,calls,chat,study',
    );
    expect(toppingNonPreferences?.map(item => item.name).join()).toBe('netflix,youtube_premium,night,sms');
    expect(toppingRecommendation.map(item => item.category).join()).toBe('roaming,music,games,video');

    const plain = categories.map(item => ({ ...item, isPinned: false, userPreferences: false }));
    expect(a.transformToppingPreferences(plain)).toMatchObject({
      toppingPreferences: { length: 8 },
      toppingNonPreferences: { length: 12 },
    });
  });
});
