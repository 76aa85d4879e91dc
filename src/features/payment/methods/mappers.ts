import type { EwalletState } from '@/store/slices/ewallet';
import type { PaymentCategory, PaymentMethod } from '@/store/slices/payment';
import { PAYMENT_DANA } from '@/utils/constants';

type Wallets = Record<string, EwalletState>;

/** Only the preferred wallet shows its state on a method. */
export function mappingEwalletAndPayment(groups: PaymentCategory[] = [], wallets: Wallets = {}): PaymentCategory[] {
  const withState = (method: PaymentMethod) => {
    const ewalletState = Object.values(wallets).findLast(wallet => wallet.preferred && wallet.prefix === method.type);
    return ewalletState ? { ...method, ewalletState } : method;
  };
  return groups.map(group => ({ ...group, payment: group.payment.map(withState) }));
}

export const mappingPaymentListOther = ({ payment }: Pick<PaymentCategory, 'payment'>) =>
  [...payment].sort((one, other) => (one.order ?? 0) - (other.order ?? 0));

export const mappingEwalletList = (wallets: EwalletState[] = [], states: Wallets = {}) =>
  wallets.map(wallet => {
    const state = wallet.prefix ? states[wallet.prefix] : undefined;
    return state ? { ...wallet, balance: state.balance } : wallet;
  });

export const hasWalletError = ({ type, ewalletState }: PaymentMethod) =>
  type === PAYMENT_DANA && !!ewalletState?.verified && ewalletState.balance === 'ERROR';
