import { act, fireEvent, screen } from '@testing-library/react-native';
import { sampleDetail, sampleItem } from '@test/orderSamples';
import { renderWithStore } from '@test/renderWithStore';
import type { PageProfile } from '@/features/receipts/pageProps';
import { receiptLines, type ReceiptKind } from '@/features/receipts/receiptLines';
import { Total } from '@/features/receipts/Total';
import { transformText } from '@/languages/languageHelper';
import type { TextKey } from '@/languages/types';
import type { OrderDetail } from '@/store/slices/order';
import { PaymentPendingAlfamart } from './views/PaymentPendingAlfamart';
import { PaymentPendingIndomaret } from './views/PaymentPendingIndomaret';
import { PaymentPendingJenius } from './views/PaymentPendingJenius';
import { PaymentPendingOutlet } from './views/PaymentPendingOutlet';
import { PaymentPendingPayAtLocation } from './views/PaymentPendingPayAtLocation';
import { PaymentPendingRetailink } from './views/PaymentPendingRetailink';
import { PaymentPendingVirtualAccount } from './views/PaymentPendingVirtualAccount';
import { PaymentSuccessJoin } from './views/PaymentSuccessJoin';
import { PaymentSuccessPickUpAlfamart } from './views/PaymentSuccessPickUpAlfamart';
import { PaymentSuccessPickUpIndomaret } from './views/PaymentSuccessPickUpIndomaret';
import { PaymentSuccessRenew } from './views/PaymentSuccessRenew';

jest.useFakeTimers();

const subscriber: PageProfile = {
  name: 'Sari',
  phone: '6285162012345',
  languagePreference: 'id',
  accountStatus: 'activated',
  isActivated: true,
};
const newcomer: PageProfile = { ...subscriber, accountStatus: 'pending', isActivated: false };

const pending = (fields: Partial<OrderDetail> = {}) =>
  sampleDetail({ payment: [{ payment_type: 'any', payment_code: '12345678' }], ...fields });

describe('the lines of a receipt', () => {
  const orderDetail = sampleDetail({
    items: [
      sampleItem({ plan_name: 'from the order' }),
      sampleItem({ plan_type: 'simcard', plan_name: 'SIM' }),
      sampleItem({ plan_type: 'credit' }),
      sampleItem({ plan_type: '', plan_id: 7, plan_name: 'untyped' }),
    ],
    voucher: { data: { title: 'voucher', discount_value: '5000' } },
    shipping_type: 'jne-reg',
    delivery_cost: 9000,
  });
  const source = {
    catalogPackage: { 101: { title: 'listed' } },
    bonusDetail: { desc_en: 'bonus' },
    language: 'en',
  } as const;
  const fee = 'newCheckout.shippingFee';

  test.each<[ReceiptKind, boolean, string[]]>([
    ['transfer', false, ['listed', 'SIM', 'title.credits', 'untyped', 'bonus', 'voucher', 'jne-reg']],
    ['counter', true, ['listed', 'SIM', 'title.credits', 'untyped', 'voucher', 'bonus', fee]],
    ['join', true, ['listed', 'SIM', 'title.credits', 'Request New Sim Card', 'voucher', 'bonus', 'jne-reg']],
    ['dana', false, ['listed', 'listed', 'title.credits', 'voucher', 'jne-reg']],
    ['renew', true, ['listed', 'listed', 'title.credits', fee, 'voucher']],
    ['renew', false, ['listed', 'listed', 'title.credits', 'voucher']],
  ])('%s, with goods: %s', (kind, isAvailNonTelco, names) => {
    const lines = receiptLines(kind, { ...source, orderDetail: { ...orderDetail, isAvailNonTelco } });
    expect(lines.map(line => line.name)).toEqual(names);
  });

  test('a voucher that has lowered nothing has no line', () => {
    const voucher = { ...orderDetail.voucher, code: 12001 };
    const lines = receiptLines('transfer', { ...source, orderDetail: { ...orderDetail, voucher } });
    expect(lines.map(line => line.name)).not.toContain('voucher');
  });

  test.each([
    ['10', '2', 12_345, '-Rp 1.234,5'],
    ['10', '2', undefined, '10%'],
    ['5000', '1', 50_000, '-Rp 5.000'],
    [0, '2', 50_000, 'free'],
  ])('a voucher of %s, type %s, on %s', async (discount_value, discount_value_type, item_amount, shown) => {
    const order = sampleDetail({ items: [], item_amount, voucher: { data: { discount_value, discount_value_type } } });
    await renderWithStore(<Total kind="renew" orderDetail={order} />);
    await fireEvent.press(screen.getByTestId('DetailPaymentId'));
    expect(screen.getByText(shown)).toBeTruthy();
  });
});

test.each([
  [PaymentSuccessRenew, 'Rp 0'],
  [PaymentSuccessJoin, 'Siap Diambil!'],
])('%p over an order that a voucher has paid in full says "%s"', async (Page, shown) => {
  await renderWithStore(<Page profile={subscriber} orderDetail={sampleDetail({ payment_amount: 0 })} />);
  expect(screen.getByTestId('HeaderPayment')).toHaveTextContent(shown, { exact: false });
});

test.each([
  [PaymentPendingVirtualAccount, null, '0851 6201 2345'],
  [PaymentPendingVirtualAccount, '628517778889', '0851 7778 889'],
  [PaymentPendingOutlet, '628517778889', '0851 6201 2345'],
  [PaymentPendingRetailink, null, '0851 6201 2345'],
  [PaymentPendingAlfamart, '628517778889', '0851 6201 2345'],
  [PaymentPendingIndomaret, null, '0851 6201 2345'],
])('%p writes the phone number of an order for %s as %s', (Page, msisdn, shown) => {
  renderWithStore(<Page profile={subscriber} orderDetail={pending({ msisdn })} />);
  expect(screen.getByText(shown)).toBeTruthy();
});

test.each([
  [PaymentPendingVirtualAccount, newcomer, {}, 'top', 'bottom'],
  [PaymentPendingVirtualAccount, subscriber, {}, 'top', undefined],
  [PaymentPendingPayAtLocation, newcomer, { change_payment: true }, 'top', 'bottom'],
  [PaymentPendingJenius, newcomer, {}, 'top', 'bottom'],
  [PaymentPendingJenius, subscriber, {}, 'top', undefined],
  [PaymentPendingOutlet, newcomer, {}, 'bottom', undefined],
  [PaymentPendingRetailink, newcomer, {}, 'bottom', 'change'],
  [PaymentPendingRetailink, newcomer, { is_outlet: 1 }, 'bottom', undefined],
])('the way home and the change of method, case %#: %p', (Page, profile, fields, home, change) => {
  const pressed: string[] = [];
  renderWithStore(
    <Page
      profile={profile}
      orderDetail={pending(fields)}
      onPressTop={() => pressed.push('top')}
      onPressBottom={() => pressed.push('bottom')}
      onPressChangePayment={() => pressed.push('change')}
    />,
  );
  const actionOf = (title: TextKey) => {
    const button = screen.queryByText(transformText(title, 'id'));
    if (button) fireEvent.press(button);
    act(() => jest.advanceTimersByTime(200));
    return pressed.pop();
  };
  expect([actionOf('button.backToDashboard'), actionOf('changePaymentMethod.button')]).toEqual([home, change]);
});

test.each([
  [PaymentPendingIndomaret, false],
  [PaymentPendingAlfamart, true],
])('%p draws a masked code as a barcode: %s', (Page, isDrawn) => {
  renderWithStore(<Page orderDetail={pending({ payment: [{ payment_type: 'any', payment_code: '*'.repeat(19) }] })} />);
  expect(Boolean(screen.queryByTestId('Barcode'))).toBe(isDrawn);
  expect(screen.getByText('****-****-****-****-***')).toBeTruthy();
});

test.each([PaymentPendingOutlet, PaymentPendingAlfamart])('%p stands a payment without a code', Page => {
  renderWithStore(
    <Page orderDetail={pending({ payment: [{ payment_type: 'any' }], display: { admin_fee: '2500' } })} />,
  );
  expect(screen.getByText(/Rp\s2\.500/)).toBeTruthy();
});

test.each([
  ['alfatrex-hub', 'NA', false, /Akan tersedia pada Senin, 4 Maret 2024/, true],
  ['indomaret-hub', '', false, /Akan tersedia pada Senin, 4 Maret 2024/, false],
  ['indomaret-hub', '4829', false, '4 8 2 9', true],
  ['indomaret-hub', '4829', true, '4 8 2 9', false],
  ['indomaret-point', '', true, '-', true],
])('the pickup code at %s with "%s", final: %s', (shipping_type, pin, isValidatePin, shown, canReload) => {
  const orderDetail = sampleDetail({
    shipping_type,
    order_shipping: { pin, pickup_date: '2024-03-04', air_way_bills: 'JP1' },
  });
  renderWithStore(
    shipping_type === 'alfatrex-hub' ? (
      <PaymentSuccessPickUpAlfamart orderDetail={orderDetail} />
    ) : (
      <PaymentSuccessPickUpIndomaret orderDetail={orderDetail} isValidatePin={isValidatePin} />
    ),
  );
  expect(screen.getByText(shown)).toBeTruthy();
  expect(Boolean(screen.queryByTestId('ReloadPickupCode'))).toBe(canReload);
});
