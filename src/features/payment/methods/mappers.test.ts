import type { EwalletState } from '@/store/slices/ewallet';
import type { PaymentMethod } from '@/store/slices/payment';
import { mappingEwalletAndPaymentList } from './mappers';

test.each([
  [true, ['pulsa', 'dana', 'ovo', 'gopay']],
  [false, ['ovo', 'pulsa', 'dana', 'gopay']],
])('the order of the methods when the linked wallet is preferred: %s', (preferred, order) => {
  const methods = ['ovo', 'pulsa', 'dana', 'gopay'].map(type => ({ type }) as PaymentMethod);
  const list = mappingEwalletAndPaymentList(methods, { dana: { prefix: 'dana', preferred } as EwalletState });
  expect(list.map(({ type }) => type)).toEqual(order);
  expect(list.filter(method => method.ewalletState)).toMatchObject([{ type: 'dana' }]);
});
