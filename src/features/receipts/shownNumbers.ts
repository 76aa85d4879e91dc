import type { OrderDetail } from '@/store/slices/order';
import type { ProfileState } from '@/store/slices/profile';
import { phoneText } from '@/utils/phoneNumbers';

type Payer = Pick<ProfileState, 'phone' | 'isActivated'> | null | undefined;
type Order = Pick<OrderDetail, 'msisdn'>;

export const inFours = (text: string, separator = ' ') => text.match(/.{1,4}/g)?.join(separator) ?? '';

export const transferPhone = (profile: Payer, { msisdn }: Order) => phoneText(msisdn ?? profile?.phone);

export const minimarketPhone = (profile: Payer, { msisdn }: Order) => phoneText(profile?.phone || msisdn);

export const outletPhone = (profile: Payer, { msisdn }: Order) =>
  phoneText(profile?.isActivated ? profile.phone : msisdn);

/** The first five digits name the bank's customer, the rest the order. */
export const accountNumber = (code: string) => code.replace(/\d{5}/, '$&-');

export const formatCode = (code: string) => [...code].join(' ');

export const orderNumberOf = ({ bss_order_id, order_id }: OrderDetail) => bss_order_id ?? order_id;

/** Nothing for an order without a payment row; the empty text for a row without a code. */
export function paymentCodeOf({ payment }: OrderDetail) {
  const row = payment?.at(-1);
  return row && String(row.payment_code ?? '');
}
