import type { FlatPaymentList, LastPayment, PaymentCategory, PaymentMethod } from '@/store/slices/payment';
import { PAYMENT_PULSA } from '@/utils/constants';
import { channelOf } from '../channels';

export type ServerCategory = { title_id: string; title_en: string; category: string; payment?: PaymentMethod[] };

/** Under the key "va" stands a group, with its members in `data`. */
export type ServerMethods = Record<string, PaymentMethod & { data?: PaymentMethod[] }>;

export function isFilteredPayment(type?: string | null) {
  const channel = channelOf(type);
  return Boolean(channel) && channel?.kind !== 'cashtag' && !channel?.isRetired;
}

export function transformFlatList(methods: ServerMethods) {
  const list: FlatPaymentList = { va: [], bank: [], others: [] };
  for (const [key, entry] of Object.entries(methods)) {
    if (key === 'va') list.va = (entry.data ?? []).filter(({ type }) => isFilteredPayment(type));
    else if (isFilteredPayment(entry.type)) list[entry.group_name === 'va' ? 'va' : 'others'].push(entry);
  }
  return list;
}

export const transformCategories = (groups: ServerCategory[]): { categories: PaymentCategory[] } => ({
  categories: groups.map(({ title_id, title_en, category, payment }) => ({
    title: { id: title_id, en: title_en },
    category,
    payment: payment ?? [],
  })),
});

/** The list names the balance of the credit too, unless it could not be read. */
export function creditIn({ categories }: { categories: PaymentCategory[] }) {
  const method = categories.flatMap(({ payment }) => payment).find(({ type }) => type === PAYMENT_PULSA);
  const balance = parseInt(String(method?.balance), 10);
  return Number.isNaN(balance) ? undefined : balance;
}

export const isUnderMaintenance = ({ is_maintenance }: Pick<PaymentMethod, 'is_maintenance'>) =>
  is_maintenance === true || is_maintenance === 'true';

export const transformLastPayment = (method: PaymentMethod): LastPayment => ({
  name: method.name,
  description: method.description,
  type: method.type,
  paymentType: method.payment_type,
  url: method.url,
  image: method.image,
  minimumPayment: method.minimum_payment,
  balance: method.balance,
  isMaintenance: isUnderMaintenance(method),
  isBalanceSufficient: method.is_balance_sufficient,
});
