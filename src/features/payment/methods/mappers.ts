import type { EwalletState } from '@/store/slices/ewallet';
import type { PaymentCategory, PaymentMethod } from '@/store/slices/payment';
import { PAYMENT_PULSA } from '@/utils/constants';

type Wallets = Record<string, EwalletState>;

/** Only the preferred wallet shows its state on a method. */
export function mappingEwalletAndPayment(groups: PaymentCategory[] = [], wallets: Wallets = {}): PaymentCategory[] {
  const withState = (method: PaymentMethod) => {
    const ewalletState = Object.values(wallets).findLast(wallet => wallet.preferred && wallet.prefix === method.type);
    return ewalletState ? { ...method, ewalletState } : method;
  };
  return groups.map(group => ({ ...group, payment: group.payment.map(withState) }));
}

/** With a preferred wallet among them: credit, then that wallet, then the rest. */
export function mappingEwalletAndPaymentList(methods: PaymentMethod[] = [], wallets: Wallets = {}): PaymentMethod[] {
  const stated = methods.map(method => {
    const ewalletState = Object.values(wallets).findLast(wallet => wallet.prefix === method.type);
    return ewalletState ? { ...method, ewalletState } : method;
  });
  const rank = ({ type, ewalletState }: PaymentMethod) =>
    type === PAYMENT_PULSA ? 0 : ewalletState?.preferred ? 1 : 2;
  const hasPreferred = stated.some(method => method.ewalletState?.preferred);
  return hasPreferred ? [0, 1, 2].flatMap(place => stated.filter(method => rank(method) === place)) : stated;
}

export const mappingPaymentListOther = ({ payment }: Pick<PaymentCategory, 'payment'>) =>
  [...payment].sort((one, other) => (one.order ?? 0) - (other.order ?? 0));

export const mappingEwalletList = (wallets: EwalletState[] = [], states: Wallets = {}) =>
  wallets.map(wallet => {
    const state = wallet.prefix ? states[wallet.prefix] : undefined;
    return state ? { ...wallet, balance: state.balance } : wallet;
  });

/** A balance that was only refused is no reason: the wallet pays without it. */
export const needsRelink = ({ ewalletState }: PaymentMethod) =>
  Boolean(ewalletState?.verified && ewalletState.isNeedRelink);
