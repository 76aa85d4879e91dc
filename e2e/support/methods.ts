import { expect } from '@playwright/test';
import { channelOf, type ChannelCode } from '../../sandbox/features/payments/channels';
import type { App } from './App';
import { demoProducts } from './catalogue';
import { createOrder, type Extras } from './orders';

export const payButton = ({ page }: App) => page.getByTestId(/^(PaymentBtnId|BtnPayment)$/).filter({ visible: true });

/** Orders these products and opens the renew payment page for them. Answers the order's id. */
export async function openPayment(app: App, ids = [demoProducts.weekly], extras?: Extras) {
  const [orderId] = await Promise.all([createOrder(app, ids, extras), app.dispatch('getPlanRemaining')]);
  await app.go('PAYMENTVODAZO');
  return orderId;
}

/** On any page that draws `PaymentView`. Leaves a method that is chosen already as it is. */
export async function chooseMethod({ page }: App, code: ChannelCode) {
  const { name, englishName = name, category } = channelOf(code);
  const card = page.getByTestId(`category_payment ${category}`).filter({ visible: true });
  const method = card.getByTestId(new RegExp(`payment_name (${name}|${englishName})$`));
  const chosen = card.locator('[data-testid*="payment_name"][aria-checked="true"]');
  await expect(card).toBeVisible();
  if (await method.and(chosen).count()) return;
  if (await chosen.count()) await chosen.click();
  await method.click();
}

export async function payWith(app: App, code: ChannelCode) {
  await chooseMethod(app, code);
  await payButton(app).click();
}
