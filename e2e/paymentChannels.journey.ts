import { demoNumbers } from '../sandbox/demoAccounts';
import type { HeldOrder } from '../sandbox/features/orders/held';
import { chargesOf } from '../sandbox/features/payments/bank';
import { channelOf, type ChannelCode } from '../sandbox/features/payments/channels';
import { expect, test } from './support';
import { selectHeldOrder } from './support/orders';
import { payAway, showsSoon } from './support/paying';

test.use({ viewport: { width: 320, height: 568 } });

type Road = [by: HeldOrder['by'], ChannelCode, pendingPage: string, code: string, paidPage: string, pickUp?: string];

const roads: Road[] = [
  ['courier', 'vamandiri', 'VirtualAccount', 'AccountNumber', 'Join'],
  ['courier', 'outlet', 'Outlet', 'QrCode', 'Join'],
  ['courier', 'retailink', 'Retailink', 'QrCode', 'Join'],
  ['booth', 'offline', 'PayAtLocation', 'QrCode', 'PayAtLocation', 'QrCode'],
  ['alfamart', 'alfamart', 'Alfamart', 'Barcode', 'PickUpAlfamart', 'PickupCode'],
  ['indomaret', 'indomaret', 'Indomaret', 'Barcode', 'PickUpIndomaret', 'PickupCode'],
];

for (const [by, channel, pendingPage, code, paidPage, pickUp] of roads) {
  test(`a SIM by ${by} waits for ${channel} with its code in view, and turns paid`, async ({ app, page, backend }) => {
    await page.clock.install();
    await app.signIn(demoNumbers.registered);
    const { orderId } = await selectHeldOrder(app, backend, { kind: 'join', by });
    await app.go('PAYMENTIJOIN');
    await page.getByTestId('PaymentMethods').getByText(channelOf(channel).name).first().click();
    await page.getByTestId('CheckOutBtn').click();
    await expect(page.getByTestId(`PaymentPending${pendingPage}`).getByTestId(code)).toBeInViewport({ ratio: 1 });

    await payAway(backend);
    await showsSoon(page, `PaymentSuccess${paidPage}`);
    expect(chargesOf(backend.world)).toMatchObject([{ orderId, channel }]);
    if (pickUp) await expect(page.getByTestId(pickUp)).toBeInViewport({ ratio: 1 });
  });
}
