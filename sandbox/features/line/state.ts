import { demoNumbers, keptFor, type Account } from '../../kit';

export const DAY = 86_400_000;

/** What a package or a topping adds to a line. */
export interface Allowance {
  kind: 'data' | 'addon' | 'voice';
  /** Gigabytes, or minutes of voice. */
  size: number;
  days: number;
  isUnlimited?: boolean;
  category?: string;
  /** A name in `sandbox/media`. */
  picture?: string;
}

export interface Plan extends Omit<Allowance, 'days'> {
  id: string;
  title: { id: string; en: string };
  used: number;
  startsAt: number;
  endsAt: number;
  isAutorenewal?: boolean;
}

export interface PurchasedItem {
  id: string;
  /** The order item's `plan_type`. A "credit" adds its price to the credit. */
  planType: string;
  title: { id: string; en: string };
  price: number;
  allowances: Allowance[];
}

export interface Purchase {
  orderId: string;
  orderType: 'vodazo' | 'purchase' | 'gifting' | 'p2ptransfer' | 'autorenewal' | 'reward';
  /** The channel's code: "pulsa", "vabca". */
  method: string;
  total: number;
  items: PurchasedItem[];
  voucher?: { title: string; amount: number };
}

export interface Line {
  credit: number;
  plans: Plan[];
  /** Newest first. */
  history: (Purchase & { at: number })[];
}

const same = (text: string) => ({ id: text, en: text });

function demoLine(): Line {
  const now = Date.now();
  const bought = [
    { id: '9001', kind: 'data', title: { id: 'Kuota 20 GB', en: '20 GB Data' }, size: 20, used: 7.6, price: 60_000 },
    { id: '9002', kind: 'addon', title: same('Topping Video 5 GB'), size: 5, used: 3.9, price: 12_000 },
    {
      id: '9003',
      kind: 'voice',
      title: { id: 'Nelpon 100 Menit', en: '100 Call Minutes' },
      size: 100,
      used: 28,
      price: 10_000,
    },
  ] as const;
  const daysAgo = [12, 6, 3];
  const methods = ['gopay', 'pulsa', 'pulsa'];
  const startOf = (index: number) => now - daysAgo[index] * DAY;

  return {
    credit: 250_000,
    plans: bought.map(({ price: _, ...plan }, index) => ({
      ...plan,
      ...(plan.kind === 'addon' && { category: 'video' }),
      startsAt: startOf(index),
      endsAt: startOf(index) + 30 * DAY,
    })),
    history: bought
      .map(({ id, kind, title, size, price }, index) => ({
        orderId: `70000${index + 1}`,
        orderType: 'vodazo' as const,
        method: methods[index],
        total: price,
        at: startOf(index),
        items: [
          { id, planType: kind === 'data' ? 'package' : 'addon', title, price, allowances: [{ kind, size, days: 30 }] },
        ],
      }))
      .reverse(),
  };
}

export const lineOf = keptFor((account: Account): Line => {
  if (account.phone === demoNumbers.active) return demoLine();
  return { credit: account.phone === demoNumbers.friend ? 15_000 : 0, plans: [], history: [] };
});
