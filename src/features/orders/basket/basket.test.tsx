/*
 * Exercises the cart and the order's basket through the real store and rendered views. Each case
 * seeds the store or passes props, lets a removal, a hook or a press run, and then reads amounts,
 * counts or handler calls by test ID or label. The fixtures at the top are shared, so the expected
 * totals in most tables are sums over the same few prices. The first tests cover the store side,
 * the described block covers the sheet with its editing, and the last tables cover the footers and
 * the summary.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { sampleDetail, sampleItem } from '@test/orderSamples';
import { aPackage, aTopping } from '@test/products';
import { renderWithStore } from '@test/renderWithStore';
import { resetStore } from '@test/resetStore';
import { setPackageFlashSale, type FlashSaleItem } from '@/store/slices/flashsale';
import { setOrderBundleFSToCart, setOrderBundleToCart } from '@/store/slices/order';
import { store } from '@/store/store';
import { CardPrice } from '../views/CardPrice';
import { FooterCartRoduz } from '../views/FooterCartRoduz';
import { FooterCartVOdazo } from '../views/FooterCartVOdazo';
import { ModalCartRoduz } from '../views/ModalCartRoduz';
import { SummaryList } from '../views/SummaryList';
import { removeCartLine, useCartAsOrdered } from './cartBasket';

/**
 * Package 1 costs 25,000 and package 2 costs 40,000. Key 1 is also in the sale catalogue at 9,000,
 * so a total tells which of the two catalogues priced it.
 */
const packageData = { 1: aPackage(), 2: aPackage({ id: 2, price: 40_000 }) };
const products = { known: { packages: packageData, toppings: {}, credits: {} } };
const packageDataFS = { 1: { id: 1, title: 'Kilat', price: 9_000, isFlashSale: true } as FlashSaleItem };

const item = (plan_type: string, plan_id: number, plan_price: number) => sampleItem({ plan_type, plan_id, plan_price });
const extras = [item('addon', 8, 5_000), item('credit', 20, 10_000), item('credit', 21, 10_000)];
const invitation = { referral_code: 'SARI', bonus_detail: { price: 2_000, desc_id: 'Bonus 5 GB' } };
/**
 * The package (50,000), topping (5,000) and two credits (10,000 each) make 75,000. The SIM adds
 * 10,000 and the delivery 12,000, which gives 97,000. The payment_amount of 90,000 equals none of
 * these sums, so an expected 90.000 can only have been read from the order, not added up.
 */
const joining = sampleDetail({
  msisdn: '085157001234',
  items: [sampleItem(), item('simcard', 9, 10_000), ...extras],
  shipping_type: 'jne-reg',
  delivery_cost: 12_000,
  user_simcard_price: 10_000,
  payment_amount: 90_000,
});

/**
 * The pattern takes any whitespace after "Rp", a non-breaking space included, so expectations hold
 * bare digits.
 */
const shown = (testID: string) => String(screen.getByTestId(testID).props.children).replace(/^Rp\s/, '');
const press = (text: string) => fireEvent.press(screen.getByText(text));

test.each([
  ['a regular package that is also on sale', { 1: true, 2: true }, {}, { 2: true }, 40_000],
  ['a package on sale', { 2: true }, { 1: true }, { 2: true }, 40_000],
  ['a package chosen both ways', { 1: true }, { 1: true }, {}, 0],
  ['a package beside a key without a record', { 1: true, 77: true }, {}, {}, 0],
])('%s leaves the cart', (_, regular, onSale, bundle, total) => {
  resetStore({ products });
  store.dispatch(setPackageFlashSale(packageDataFS));
  // The stored price of 1 is no catalogue price. The 40,000 expected after package 1 has left can
  // therefore only come from pricing the remaining keys anew, not from subtracting.
  store.dispatch(
    setOrderBundleToCart({ data: regular as Record<string, boolean>, price: '1' in regular ? 1 : 40_000 }),
  );
  store.dispatch(setOrderBundleFSToCart({ data: onSale, price: '1' in onSale ? 9_000 : 0 }));

  // Only kind and key decide what leaves the cart, so a price of 0 and a missing name do no harm
  // here.
  store.dispatch(removeCartLine({ kind: 'package', key: '1', price: 0 }));

  const { cart } = store.getState().order;
  // Where package 1 was on sale only, the regular group is not touched and keeps both its key 2
  // and its 40,000. Key 77 has no record and disappears along with package 1, which leaves an
  // empty group at 0.
  expect([cart.bundle, cart.bundleFS, cart.price]).toEqual([bundle, {}, { bundle: total, bundleFS: 0 }]);
});

test('a package that is chosen on both shelves counts once, at the price of the sale', async () => {
  // The hook needs a component to run in, and this one shows nothing but its price.
  const Bar = () => <CardPrice price={useCartAsOrdered().price} />;
  await renderWithStore(<Bar />, { products, flashsale: { packageDataFS } });
  await act(async () => {
    store.dispatch(setOrderBundleToCart({ data: { 1: true, 2: true }, price: 65_000 }));
    store.dispatch(setOrderBundleFSToCart({ data: { 1: true }, price: 9_000 }));
  });
  // Package 1 counts at 9,000 and package 2 at 40,000, which makes 49,000. Adding the stored
  // prices would give 74,000.
  expect(shown('FooterTotal')).toBe('49.000');
});

describe('the basket sheet', () => {
  // A bonus of 2,000 counts only if the payment contains it: 97,000 is due without it, so a
  // payment of 99,000 raises the lines from 75,000 to 77,000, while one of 97,000 leaves them at
  // 75,000. The package also on sale stays at 25,000 because it is selected in the regular group
  // alone. Key 9 has no record and adds nothing, and the negative bundle price is left out of
  // 5,000 + 10,000.
  test.each<[string, ComponentProps<typeof ModalCartRoduz>, string]>([
    ['paying for a delivered SIM', { isPayment: true, orderDetail: joining }, '97.000'],
    ['paying for a pickup', { isPayment: true, orderDetail: { ...joining, shipping_type: 'pickup_booth' } }, '85.000'],
    ['an order before its payment', { orderDetail: joining }, '75.000'],
    [
      'an order that charges the bonus for its invitation',
      { orderDetail: { ...joining, ...invitation, payment_amount: 99_000 } },
      '77.000',
    ],
    ['one with the bonus for free', { orderDetail: { ...joining, ...invitation, payment_amount: 97_000 } }, '75.000'],
    ['a regular package that is also on sale', { packageData, packageDataFS, selectedPackage: { 1: true } }, '25.000'],
    ['a topping and an unknown key', { addonData: { 8: aTopping() }, selectedAddon: { 8: true, 9: true } }, '5.000'],
    ['prices alone', { orderPrice: { addon: 5_000, bundle: -500, credits: 10_000 } }, '15.000'],
  ])('adds up %s', async (_, props, total) => {
    await renderWithStore(<ModalCartRoduz visible {...props} />);
    expect(shown('BasketTotal')).toBe(total);
  });

  test("tells the size of a package of the user's own making as ordered, whatever the sliders have made since", async () => {
    const own = { 2: aPackage({ id: 2, title: 'Racik Sendiri', isBYOP: true, data: 10, validity: 30 }) };
    const basket = { packageData: own, selectedPackage: { 2: true } };
    // The order's item carries the same plan_id as the catalogue's record but another size, so the
    // text shows which of the two the sheet took.
    const ordered = { ...item('package-byo', 2, 42_000), data: 5, validity: 1 };
    const { rerender } = await renderWithStore(<ModalCartRoduz visible {...basket} />);
    expect(screen.getByText('10 GB | 30 Hari')).toBeTruthy();
    await rerender(<ModalCartRoduz visible {...basket} orderDetail={sampleDetail({ items: [ordered] })} />);
    expect(screen.getByText('5 GB | 1 Hari')).toBeTruthy();
  });

  test('takes the voucher off what has to be paid, also while lines are taken out', async () => {
    // The discount is 10 percent of the items: 8,500 off 85,000, and with 12,000 for delivery
    // 88,500 is left to pay.
    const data = { discount_value: '10', discount_value_type: '2', minimum_payment: 65_000 };
    const orderDetail = { ...joining, voucher: { code: 12000, data }, item_amount: 85_000, payment_amount: 88_500 };
    await renderWithStore(<ModalCartRoduz visible isPayment {...{ orderDetail }} />);
    // Amounts come in screen order, and the helper below compares only the last ones, so the
    // prices of the lines above do not matter.
    const amounts = () => screen.getAllByText(/Rp/).map(({ props }) => String(props.children).replace(/\s/, ''));
    const expectToPay = (...expected: string[]) => expect(amounts().slice(-expected.length)).toEqual(expected);
    expectToPay('-Rp8.500', 'Rp88.500');
    await press('Ubah');
    await fireEvent.press(screen.getAllByTestId('BasketLine-credit-10000')[0]);
    // Both credits go with one press. 85,000 falls to 65,000, which still meets the minimum, so
    // 6,500 comes off and 65,000 + 12,000 - 6,500 makes 70,500.
    expectToPay('-Rp6.500', 'Rp70.500');
    await fireEvent.press(screen.getByTestId('BasketLine-addon-8'));
    // Without the topping 60,000 is left, below the minimum of 65,000. The discount row
    // disappears, so the amount before the total is now the delivery cost.
    expectToPay('Rp12.000', 'Rp72.000');
  });

  test('removes equal credits together, stays in editing when the save fails, and saves what is left', async () => {
    // Only the first save rejects; later calls return undefined, which counts as saved.
    const onPressSave = jest.fn().mockRejectedValueOnce('failed');
    const onPressRemoveCredit = jest.fn();
    jest.spyOn(console, 'log').mockImplementationOnce(() => {});
    await renderWithStore(
      <ModalCartRoduz visible isPayment orderDetail={joining} {...{ onPressSave, onPressRemoveCredit }} />,
    );
    await press('Ubah');
    await fireEvent.press(screen.getAllByTestId('BasketLine-credit-10000')[0]);
    // One press takes both credits of 10,000 away, from 97,000 to 77,000, yet the handler hears of
    // the amount once.
    expect([shown('BasketTotal'), onPressRemoveCredit.mock.calls]).toEqual(['77.000', [[10_000]]]);

    await press('Simpan');
    // A timer turn lets the rejected save settle before the button is pressed again.
    await act(() => new Promise(resolve => setTimeout(resolve)));
    await press('Simpan');
    await screen.findByText('Ubah');
    const kept = { addons: { 8: true }, credits: {}, price_addons: 5_000, price_credits: 0 };
    // Both attempts carry the same extras, so the failure has not brought the removed credits
    // back.
    expect(onPressSave.mock.calls).toEqual([[kept], [kept]]);
  });

  test('undoes a removal that was not saved, and closes once the last line is saved away', async () => {
    const onPressClose = jest.fn();
    // The topping is the only line: 5,000 + 10,000 for the SIM + 12,000 for delivery is the 27,000
    // expected after reopening. The order stays the same object across the renders, so the
    // restored line is owed to the reopening and not to a new order.
    const orderDetail = { ...joining, items: [extras[0]] };
    const view = (visible: boolean) => <ModalCartRoduz isPayment {...{ visible, orderDetail, onPressClose }} />;
    const removeTopping = async () => {
      await press('Ubah');
      await fireEvent.press(screen.getByTestId('BasketLine-addon-8'));
    };
    const { rerender } = await renderWithStore(view(true));
    await removeTopping();
    await rerender(view(false));
    await rerender(view(true));
    expect(shown('BasketTotal')).toBe('27.000');

    await removeTopping();
    await press('Simpan');
    await screen.findByText('Ubah');
    expect(onPressClose).toHaveBeenCalledTimes(1);
  });
});

// The SIM is not counted, so the order has 4 things. While choosing, topping 8 is in both addon
// groups and counts once, which with one package makes 2. The total there takes 30,000 from
// orderPrice and 5,000 from the cart's own price; the 99 is not used.
test.each([
  ['while paying', <FooterCartRoduz key="" isPayment orderDetail={joining} />, '90.000', '4', false],
  ['before the delivery', <FooterCartRoduz key="" isDelivery orderDetail={joining} />, '75.000', '4', false],
  [
    'while choosing',
    <FooterCartRoduz
      key=""
      selectedBundle={{ 1: true }}
      orderPrice={{ bundle: 30_000, addon: 99 }}
      cart={{ addon: { 8: true }, addonFS: { 8: true }, price: { addon: 5_000 } }}
    />,
    '35.000',
    '2',
    false,
  ],
  ...['gopay', 'pulsa'].map((type): [string, React.JSX.Element, string, string, boolean] => [
    `of a renewal by ${type}`,
    <FooterCartVOdazo key="" isVodazo orderDetail={sampleDetail()} orderPayment={{ type }} />,
    '50.000',
    '1',
    type === 'gopay',
  ]),
])('the footer %s', async (_, footer, total, count, earns) => {
  await renderWithStore(footer);
  expect([shown('FooterTotal'), shown('CartCount'), !!screen.queryByTestId('FooterKCoin')]).toEqual([
    total,
    count,
    earns,
  ]);
});

// One mock serves all three handlers, so the flattened calls list what can be removed in button
// order. Packages and toppings are named by a string id, a credit by its amount as a number. A
// subscription lets only the credit go.
test.each([
  ['a renewal', {}, {}, ['101', '8', 10_000]],
  ['a subscription', { is_autorenewal: 1 }, {}, [10_000]],
  ['a requested gift', {}, { isRequestGift: true }, []],
  ['a change of method', {}, { isChangePaymentMethod: true }, []],
])('what the summary of %s lets go', async (_, fields, flags, keys) => {
  const remove = jest.fn();
  await renderWithStore(
    <SummaryList
      isVodazo
      order={{}}
      orderDetail={sampleDetail({ items: [sampleItem(), ...extras.slice(0, 2)], ...fields })}
      onPressRemovePackage={remove}
      onPressRemoveTopping={remove}
      onPressRemoveCredits={remove}
      {...flags}
    />,
  );
  for (const button of screen.queryAllByTestId(/^SummaryRemove/)) await fireEvent.press(button);
  expect(remove.mock.calls.flat()).toEqual(keys);
});
