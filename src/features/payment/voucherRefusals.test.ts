import { orderVoucherPopup, profileVoucherPopup } from './voucherRefusals';

test.each([
  [{ error_code: 12001, message: 'invalid voucher' }, 'alreadyRedeem', 'alreadyRedeem'],
  [{ message: 'voucher already used' }, 'alreadyRedeem', 'alreadyRedeem'],
  [{ message: 'data not found' }, 'invalidVoucher', 'invalidVoucher'],
  [{ message: 'Invalid Voucher' }, 'newErrorVoucher', 'invalidVoucher'],
  [{ message: 'try later' }, 'newErrorVoucher', 'errorVoucher'],
  [{}, 'newErrorVoucher', 'errorVoucher'],
])('%j is %s on an order and %s in the profile', (failure, onOrder, inProfile) => {
  const told = [orderVoucherPopup(failure), profileVoucherPopup(failure)].map(popup => popup.desc.split('.').at(-1));
  expect(told).toEqual([onOrder, inProfile]);
});
