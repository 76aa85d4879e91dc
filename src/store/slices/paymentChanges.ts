import { createSlice } from '../createSlice';

/** What a payment changes. The credit comes with the quota. */
export type PaymentChange =
  'quota' | 'coins' | 'stamps' | 'lastPurchases' | 'pendingPayments' | 'subscriptions' | 'messages';

/** Paid orders are carried out some time after their payment. */
type Stage = 'paid' | 'carriedOut';

type PaymentChangesState = {
  orders: Record<string, { stage: Stage; since: number }>;
  /** How often one of them has been paid or carried out. */
  count: number;
  /** The count at which the newest answer about each was asked for. */
  known: Record<PaymentChange, number>;
  /** When that was. */
  knownSince: Record<PaymentChange, number>;
};

const none = { quota: 0, coins: 0, stamps: 0, lastPurchases: 0, pendingPayments: 0, subscriptions: 0, messages: 0 };

// The coins also come with the profile, which is no older than this run of the app.
const initial: PaymentChangesState = { orders: {}, count: 0, known: none, knownSince: { ...none, coins: Date.now() } };

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

/** `toldBy` is the record that has told of it, and so knows of it. */
export const notePaidOrder = slice.on<{ orderId: string; stage: Stage; since: number; toldBy?: PaymentChange }>(
  'NOTE_PAID_ORDER',
  (state, { orderId, stage, since, toldBy }) => {
    const before = state.orders[orderId]?.stage;
    if (before === stage || before === 'carriedOut') return state;
    const count = state.count + 1;
    const isKnown = toldBy && state.known[toldBy] === state.count;
    return {
      ...state,
      orders: { ...state.orders, [orderId]: { stage, since } },
      count,
      known: isKnown ? { ...state.known, [toldBy]: count } : state.known,
    };
  },
);
/** Whatever became of the payment before it. */
export const notePaymentBegun = slice.on<string>('NOTE_PAYMENT_BEGUN', (state, orderId) => {
  const { [orderId]: _, ...orders } = state.orders;
  return { ...state, orders };
});
export const notePaymentChangeKnown = slice.on<{ change: PaymentChange; count: number; since: number }>(
  'NOTE_PAYMENT_CHANGE_KNOWN',
  (state, { change, count, since }) => ({
    ...state,
    known: { ...state.known, [change]: count },
    knownSince: { ...state.knownSince, [change]: since },
  }),
);
