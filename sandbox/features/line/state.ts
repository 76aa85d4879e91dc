/*
 * Defines what a line holds and gives each account its own: credit, plans and past purchases. A
 * product becomes allowances through allowancesOf, and an allowance becomes a plan once its days
 * are turned into start and end times. The active demo account starts with four purchases and
 * their part-used plans, the friend with some credit, and others with nothing. Other code changes
 * the line that lineOf returns, so the same object has to come back for the same account.
 */
import { demoNumbers, keptFor, type Account } from '../../kit';
import { packages } from '../catalogue/packages';
import { toppings } from '../catalogue/toppings';
import { GB, type Product } from '../catalogue/types';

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
  /**
   * In the unit of `size`; it may exceed the size.
   */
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
  /**
   * The amount that provision takes from the credit when the method is "pulsa".
   */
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

/**
 * Data comes before voice, an order that the demo's `used` numbers depend on. A product with both
 * gives two allowances, and a topping's minutes count as voice, not as addon.
 */
export function allowancesOf({ planType, gives: { days, data, minutes }, isUnlimited, category, picture }: Product) {
  const allowances: Allowance[] = [];
  const kind = planType === 'addon' ? 'addon' : 'data';
  if (data) allowances.push({ kind, size: data / GB, days, isUnlimited, category, picture });
  if (minutes) allowances.push({ kind: 'voice', size: minutes, days });
  return allowances;
}

/** Oldest first. `used` goes with the product's allowances; the minutes are those of the usage log. */
const demoPurchases = [
  { id: '106', daysAgo: 12, method: 'gopay', used: [13.4, 52] },
  { id: '216', daysAgo: 9, method: 'ovo', used: [1.7] },
  { id: '205', daysAgo: 5.6, method: 'pulsa', used: [7.38] },
  { id: '212', daysAgo: 3.2, method: 'pulsa', used: [28] },
];

function demoLine(): Line {
  const line: Line = { credit: 250_000, plans: [], history: [] };
  for (const [index, { id, daysAgo, method, used }] of demoPurchases.entries()) {
    // The ids above must exist among the packages or toppings, since nothing handles a failed
    // search.
    const product = [...packages, ...toppings].find(candidate => candidate.id === id)!;
    const { planType, price, name } = product;
    const title = { id: name[0], en: name[1] };
    const allowances = allowancesOf(product);
    // Fractions of a day are allowed; rounding keeps the time in whole milliseconds.
    const at = Math.round(Date.now() - daysAgo * DAY);

    for (const [part, { days, ...quota }] of allowances.entries()) {
      // Use is matched by position: for product 106, 13.4 goes to the first allowance and 52 to
      // the second. A missing number would leave `used` undefined.
      line.plans.push({ ...quota, id, title, used: used[part], startsAt: at, endsAt: at + days * DAY });
    }
    const items = [{ id, planType, title, price, allowances }];
    // Going from the oldest purchase and adding at the front leaves the newest first, with order
    // numbers 700001 to 700004.
    line.history.unshift({ orderId: `70000${index + 1}`, orderType: 'vodazo', method, total: price, at, items });
  }
  return line;
}

export const lineOf = keptFor((account: Account): Line => {
  if (account.phone === demoNumbers.active) return demoLine();
  return { credit: account.phone === demoNumbers.friend ? 15_000 : 0, plans: [], history: [] };
});
