import { AUTORENEWAL, ORDER_REQUEST_SIM } from '@/utils/constants/orders';

export interface PaymentKind {
  /** The `order_type` that the server finds the order by. */
  orderType?: string;
  /** Names the list of methods, where the order has one of its own. */
  listType?: typeof AUTORENEWAL;
  /** Where its basket was filled. A flash sale there may have ended since. */
  shop?: 'renew' | 'join';
  /** DANA pays only as a linked wallet, and the methods show the wallets' states. */
  usesLinkedWallets?: boolean;
  /** The order shows before its methods have come, and these come without the linked wallets. */
  showsOrderFirst?: boolean;
  takesVouchers?: boolean;
  /** Who goes on without a refused voucher pays with another press. Elsewhere the answer to the popup pays. */
  staysWithoutVoucher?: boolean;
  /** The page itself marks the goods that are out of stock, so no popup tells of them. */
  marksSoldOut?: boolean;
  isGift?: boolean;
  /** The server has judged the credit that the page shows, and judges one that could not be loaded. */
  hasJudgedCredit?: boolean;
  /** Whether a one-time code confirms a payment by credit: for everybody, or for those who have asked for one. */
  creditCode?: 'always' | 'ifAskedFor';
  /** The refusals that get the generic popup. Any other with a code is told as one of the one-time code. */
  untoldCodes?: RegExp;
}

const SERVER_FAULTS = /^SC0001$|ERRFS/;

const renewal = {
  shop: 'renew',
  takesVouchers: true,
  usesLinkedWallets: true,
  creditCode: 'ifAskedFor',
  untoldCodes: SERVER_FAULTS,
} as const;

/** What applies to an order, by the page on which it is paid. */
const kinds = {
  PAYMENTVODAZO: renewal,
  VODAZOCHECKOUT: { ...renewal, staysWithoutVoucher: true, marksSoldOut: true, hasJudgedCredit: true },
  PAYMENTAUTORENEWAL: { ...renewal, shop: undefined, listType: AUTORENEWAL },
  PAYMENTGIFT: { orderType: 'gift', isGift: true, takesVouchers: true, usesLinkedWallets: true, creditCode: 'always' },
  PAYMENTREDEEM: { usesLinkedWallets: true, creditCode: 'ifAskedFor' },
  PAYMENTREQSIM: { orderType: ORDER_REQUEST_SIM, creditCode: 'ifAskedFor' },
  PAYMENTIJOIN: { shop: 'join', showsOrderFirst: true, takesVouchers: true, untoldCodes: /./ },
} satisfies Record<string, PaymentKind>;

export type PaymentPage = keyof typeof kinds;

export const kindOf = (page: PaymentPage): PaymentKind => kinds[page];
