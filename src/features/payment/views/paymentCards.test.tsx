/*
 * Renders the payment cards with a store and checks what the user sees and which handlers a press
 * reaches. The wallet and total tests are tables, where a row gives the props and the expected
 * outcome. Amounts are read back from the screen through `amounts`, so the formatting is tested
 * along with the arithmetic.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { renderWithStore } from '@test/renderWithStore';
import type { OrderDetail } from '@/store/slices/order';
import { CardEwallet } from '@/spare/payment/CardEwallet';
import { CardLinkPayment } from './CardLinkPayment';
import { CardPayment } from '@/spare/payment/CardPayment';
import { SectionTotalPrice } from '@/spare/payment/SectionTotalPrice';
import { ModalDetailVoucher } from './ModalDetailVoucher';

/**
 * Cuts off the currency sign and the character after it, so a text of "Rp 12.500" is compared as
 * "12.500". No amount on the screen gives an empty list.
 */
const amounts = () => screen.queryAllByText(/^Rp/).map(text => String(text.props.children).slice(3));

test('a bank under maintenance cannot be chosen, and only the chosen bank shows its description', async () => {
  const onPressItem = jest.fn();
  // The maintenance flag is a string here, so "false" is a truthy value and must be compared as
  // text.
  const bank = (name: string, is_maintenance: 'true' | 'false') => ({
    name,
    is_maintenance,
    type: `va${name}`,
    url: `/pay/${name}`,
    description: `<p>Pay at ${name}</p>`,
  });
  await renderWithStore(
    <CardPayment
      isExpand
      url="va"
      value="va"
      listItem={[bank('bca', 'false'), bank('bni', 'true')]}
      orderPayment={{ type: 'vabca' }}
      onPressItem={onPressItem}
    />,
  );
  // The bank under maintenance is pressed first; had it reacted, its call would stand ahead of the
  // other in the list.
  await fireEvent.press(screen.getByTestId('VAbniId'));
  await fireEvent.press(screen.getByTestId('VAbcaId'));

  // Comparing the full list of calls proves both that `bca` was passed on with its url and type,
  // and that `bni` was not.
  expect(onPressItem.mock.calls).toEqual([[{ url: '/pay/bca', type: 'vabca' }]]);
  expect(screen.getAllByText(/Pay at/).map(text => text.props.children)).toEqual(['Pay at bca']);
});

const dana = { url: '/pay/dana', type: 'dana', name: 'DANA' };

// The columns are the props, the amounts shown, the choices passed to `onPress` and the number of
// reloads. A wallet in error still passes a choice, but with the name alone, and its credits of
// 5000 stay hidden.
test.each<[string, ComponentProps<typeof CardEwallet>, string[], unknown[], number]>([
  ['with a balance', { credits: 0 }, ['0'], [dana], 0],
  ['whose balance could not be read', { credits: 'ERROR' }, [], [dana], 1],
  ['in error', { credits: 5000, isError: true }, [], [{ name: 'DANA' }], 1],
  ['that is read again', { credits: 'ERROR', isLoadingBalance: true }, [], [dana], 0],
  ['under maintenance', { credits: 'ERROR', isMaintenance: true }, [], [], 0],
])('a wallet %s', async (_, props, shown, choices, reloads) => {
  const [onPress, reloadBalance] = [jest.fn(), jest.fn()];
  await renderWithStore(
    <CardEwallet url={dana.url} value="dana" title="DANA" {...{ onPress, reloadBalance }} {...props} />,
  );
  await fireEvent.press(screen.getByTestId('PaymentDanaId'));
  // The button may be absent. Then the loop does nothing, and the expected count of reloads is 0.
  for (const button of screen.queryAllByTestId('ReloadBalance')) await fireEvent.press(button);

  expect([amounts(), onPress.mock.calls.flat(), reloadBalance.mock.calls.length]).toEqual([shown, choices, reloads]);
});

// The decimals of "12500.75" are dropped, not rounded. With a relink due the reload button is
// heard as "open", since it then leads to `onPress`.
test.each<[ComponentProps<typeof CardLinkPayment>, string[], string[]]>([
  [{ balance: '12500.75' }, ['12.500'], []],
  [{ balance: 'ERROR' }, [], ['reload']],
  [{ balance: 9000, isNeedRelink: true }, [], ['open']],
  [{ balance: 'ERROR', withRightIcon: false }, [], []],
])('a linked wallet with %j shows %j and reloads by %j', async (props, shown, calls) => {
  // Both handlers write to one list, so a press that reached the wrong one would show.
  const heard: string[] = [];
  const handlers = { onPress: () => heard.push('open'), reloadBalance: () => heard.push('reload') };
  await renderWithStore(<CardLinkPayment verified withBalance {...handlers} {...props} />);
  for (const button of screen.queryAllByTestId('ReloadBalance')) await fireEvent.press(button);

  expect([amounts(), heard]).toEqual([shown, calls]);
});

/**
 * Type "2" makes the value a percentage: 10 off 25,000 leaves 22,500, and off 40,000 it leaves
 * 36,000.
 */
const tenPercent = { data: { discount_value: '10', discount_value_type: '2' } };
const shipped: OrderDetail = { order_id: '1', msisdn: null, items: [], shipping_type: 'jne', payment_amount: 40_000 };

// A discount of 30,000 on 25,000 stops at 0 and does not go negative. Where the order already
// carries the voucher, its 40,000 stands, because a second deduction would count the discount
// twice.
test.each([
  ['a percentage', tenPercent, null, '22.500'],
  ['more than the order', { data: { discount_value: '30000' } }, null, '0'],
  ['one that the order lacks', tenPercent, shipped, '36.000'],
  ['one that the server has taken off', tenPercent, { ...shipped, voucher: tenPercent }, '40.000'],
])('the total with a voucher: %s', async (_, voucher, detail, shown) => {
  await renderWithStore(<SectionTotalPrice orderDraft={{ price: { bundle: 25_000 }, voucher }} orderDetail={detail} />);
  expect(amounts()).toEqual([shown]);
});

test('a voucher names the day of its end also when that is near', async () => {
  // Two days ahead of the clock, so the voucher is still valid whenever the test runs. The pattern
  // below asks for a two-digit day, a month in one word and a four-digit year.
  const expired_date = new Date(Date.now() + 2 * 24 * 60 * 60 * 1000).toISOString();
  await renderWithStore(<ModalDetailVoucher visible voucher={{ title: 'Hemat', expired_date }} />);
  expect(screen.getByText(/^\d\d \S+ \d{4}$/)).toBeOnTheScreen();
});
