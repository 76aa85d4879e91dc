import { soldOutButton, stockOf } from './stock';

test.each([
  [61, 100, 'available', false],
  [60, 100, 'onDemand', false],
  [25, 100, 'runOutSoon', false],
  [20, 100, 'runOutSoon', true],
  [0, 100, 'soldOut', false],
  [5, 0, 'available', false],
])('%i left of %i is %s', (remainingItem, totalItem, status, isHot) => {
  expect(stockOf({ remainingItem, totalItem })).toMatchObject({ status: `flashsale.${status}`, isHot });
});

const item = (plan_type: string, isSold: boolean) => ({ plan_type, isSold });

test.each([
  ['the package', [item('package', true), item('addon', false)], 'changePackage', 'continuePay'],
  ['the topping', [item('package', false), item('addon', true)], 'continuePay', 'continuePay'],
  ['the only topping', [item('addon', true)], 'continuePay', 'changePackage'],
  ['all but credit', [item('package', true), item('credit', false)], 'changePackage', 'changePackage'],
])('the way on when %s sold out', (_, items, joining, renewing) => {
  expect(soldOutButton(items, false)).toBe(`flashsale.button.${joining}`);
  expect(soldOutButton(items, true)).toBe(`flashsale.button.${renewing}`);
});
