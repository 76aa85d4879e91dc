import { OPEN_PAYMENT } from '@/utils/constants';
import type { RootState } from './types';

const DAY = 86_400_000;

/** Its request was accepted, or got no answer: the user may have paid, or can still do so in a wallet or at a bank. */
export interface OpenPayment {
  orderId: string;
  /** The `order_type` that the server finds this order by. */
  orderType?: string;
  /** The order on the screen that stands for it: itself, or the one that it was made anew as. */
  shownAs: string;
  /** It needs no word before another payment: the user has read that it can still take the money, or the server calls it failed. */
  isWarnedOf?: boolean;
  /** Within an hour of its request. A server that never tells of it keeps nobody from paying for longer. */
  openUntil?: number;
  /** The user has read that it was paid. */
  isSeen?: boolean;
}

export const isOpen = ({ openUntil = Infinity }: OpenPayment) => openUntil > Date.now();

type Noted = Pick<RootState, 'api' | 'profile'>;

/** While the line is not active yet, also those that the user has seen paid, and however old they are. */
export const notedPayments = ({ api, profile }: Noted) =>
  Object.entries(api.deedMarks)
    .flatMap(([deed, mark]) =>
      mark && deed.startsWith(OPEN_PAYMENT) && Number(mark.keptUntil) > Date.now() ? [mark.seen as OpenPayment] : [],
    )
    .filter(({ isSeen, openUntil = Infinity }) => !profile.isActivated || (!isSeen && openUntil + DAY > Date.now()));

/** A bank or a counter may take the money hours after another order has replaced this one. */
export const keptPayments = (state: Noted) => notedPayments(state).filter(({ isSeen }) => !isSeen);

/** All there are, also from an earlier run of the app, until the user has seen how each ended or its hour is over. */
export const openPayments = (state: Noted) => keptPayments(state).filter(isOpen);
