import type { ToppingCategory, ToppingItem } from '@/store/catalogueRecords';
import { setOrderAddonToCart } from '@/store/slices/order';
import { setPlanRemaining, type PlanRemaining } from '@/store/slices/planRemaining';
import { noteProducts, setTopping, setToppingCategory } from '@/store/slices/products';
import { store } from '@/store/store';
import { startTestBackend } from '@test/backend';
import { aTopping } from '@test/products';
import { mappingSelectedAddOnList, mapToppingCategoryHandler, type Shelf } from './grouping';
import { loadToppings } from './loading';
import { pressCategory } from './steps';

const category = (name: string, isSinglePurchase = false) =>
  [name, { name, isSinglePurchase } as ToppingCategory] as const;
const topping = (id: number, name: string, country?: string) =>
  [id, { id, category: { name }, country } as ToppingItem] as const;

const categories = Object.fromEntries([
  category('youtube_premium', true),
  category('empty'),
  category('video'),
  category('roaming'),
  category('netflix', true),
  category('comics', true),
]);
const toppings = Object.fromEntries([
  topping(10, 'video'),
  topping(9, 'netflix'),
  topping(11, 'constructor'),
  topping(12, 'roaming', 'Jepang'),
  topping(13, 'roaming'),
]);

it('lists the categories in use by their first topping, then the subscriptions with nothing on sale', () => {
  const { toppingCategoryList } = mapToppingCategoryHandler(toppings, categories);
  expect(toppingCategoryList.map(({ name }) => name)).toEqual([
    'netflix',
    'video',
    'roaming',
    'youtube_premium',
    'comics',
  ]);
  expect(mapToppingCategoryHandler({}, categories).toppingCategoryList).toEqual([]);
});

it.each<[Shelf, number[]]>([
  [{ group: 'Video', title: '' }, [10]],
  [{ group: 'constructor', title: '' }, []],
  [{ region: 'JEPANG', subtitle: '' }, [12]],
])('the sheet of %j lists %j', (shelf, ids) => {
  const { toppingList } = mapToppingCategoryHandler(toppings, categories);
  expect(mappingSelectedAddOnList(toppingList, shelf).map(({ id }) => id)).toEqual(ids);
});

it.each<[name: string, held: string, opens: string | undefined, hasPopup: boolean]>([
  ['', '', undefined, false],
  ['roaming', '', 'toppingRegion', false],
  ['video', 'Video', 'toppingCategory', false],
  ['netflix', 'Video', 'toppingCategory', false],
  ['netflix', 'Netflix', 'netflix', false],
  ['youtube_premium', '', 'toppingCategory', false],
  ['youtube_premium', 'youtube_premium', undefined, true],
  ['comics', 'comics', 'toppingCategory', false],
])('a press on "%s" with the add-on "%s" opens %s', async (name, addonCategory, opens, hasPopup) => {
  const backend = await startTestBackend();
  await backend.signIn();
  store.dispatch(setTopping(toppings));
  store.dispatch(setToppingCategory(categories));
  store.dispatch(setPlanRemaining({ detailQuota: { addon: [{ addonCategory }] } } as PlanRemaining));
  expect(await store.dispatch(pressCategory({ name, title: name }))).toBe(opens);
  expect(store.getState().popup.isShow).toBe(hasPopup);
});

it('takes a withdrawn topping from the shop and the basket, and leaves an offer nearby that was bought again', async () => {
  const backend = await startTestBackend();
  await backend.signIn();
  await store.dispatch(loadToppings());
  store.dispatch(noteProducts({ toppings: { 611: aTopping({ id: '611', category: { name: '' } }) } }));
  store.dispatch(setOrderAddonToCart({ data: { 204: true, 205: true, 611: true }, price: 0 }));

  const list = [{ id: '205', price: '15000', addon_category: 'video' }];
  backend.failOnce('getAddonData', { body: { status: 1, data: list } });
  await store.dispatch(loadToppings());
  const { order, products } = store.getState();
  expect(Object.keys(products.addonData)).toEqual(['205']);
  expect(Object.keys(order.cart.addon ?? {})).toEqual(['205', '611']);
});
