import { demoNumbers } from '../sandbox/demoAccounts';
import { demoProducts as products } from '../sandbox/features/catalogue/products';
import { demoVouchers } from '../sandbox/features/orders/vouchers';
import { expect, test } from './support';
import { createOrder } from './support/orders';

test('a cart with every kind of item becomes one order, at the price of its parts', async ({ app }) => {
  await app.signIn();
  const cart = [products.weekly, products.salePackage, products.topping, products.credit, products.shirt];
  const order_id = await createOrder(app, cart, { voucher: demoVouchers.fixed });

  expect(await app.dispatch('getOrderDetail')).toMatchObject({
    order_id,
    item_amount: 204_000,
    payment_amount: 204_000 + 9_000 - 5_000,
    is_flash_sale: 1,
    dataNonTelco: [{ merchandise: { sku: 'KAOS-BIRU-M' } }],
  });
});

test('a join order is picked up at a booth', async ({ app }) => {
  await app.signIn(demoNumbers.registered);
  await createOrder(app, [products.monthly], { join: 'booth' });

  expect(await app.dispatch('getOrderDetail')).toMatchObject({ shipping_type: 'pickup_booth', payment_amount: 55_000 });
});
