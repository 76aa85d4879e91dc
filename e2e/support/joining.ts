import { expect } from '@playwright/test';
import type { App } from './App';
import { demoProducts } from './catalogue';
import { fillCart } from './orders';

/** Where the number choice leaves a newcomer: with an order for a package and a number, and no way of delivery. */
export async function orderWithNumber(app: App) {
  await fillCart(app, [demoProducts.monthly], { join: 'courier' });
  await app.dispatch('submitCartToDraft');
  await app.dispatch('orderNumber', { msisdn: '6285177001234', sessionId: 'session-1' });
  await app.dispatch('placeOrder', 'joinNumber');
  await app.dispatch('getOrderDetail');
}

export async function pickArea({ page }: App, zipCode: string) {
  await page.getByTestId('InputKelurahan').last().click();
  await page.getByTestId('SearchArea').fill(zipCode);
  await page.keyboard.press('Enter');
  await page.getByTestId(`ZipCode${zipCode}`).click();
  await expect(page.getByTestId('SearchArea')).toHaveCount(0);
}

/** On the delivery tab: a recipient, an area and a courier. */
export async function fillDelivery(app: App) {
  const { page } = app;
  // Another address may be open beneath.
  const field = (name: string) => page.getByTestId(name).last();
  await field('InputReceipientName').fill('Sari Wulandari');
  await field('InputReceipientPhone').fill('08123456789');
  await field('InputAddress').fill('Jl. Medan Merdeka No. 5');
  await pickArea(app, '10110');
  await page.getByTestId('LogisticBtnjne-yes').click();
}
