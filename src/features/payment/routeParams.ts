import type { RouteName } from '@/navigation/routes';

/** Only "created" leaves a new order on the page; "paid" has opened the result, the others have shown their popup. */
export type Recreation = 'created' | 'paid' | 'unchecked' | 'failed';

/**
 * Who explains a refusal in place of the generic popup. For a voucher page, which passes true, a re-creation rejects with
 * the server's refusal. For a payment it rejects with `VOUCHER_REFUSED` when the order's voucher is in the way.
 */
export type Explainer = boolean | 'payment';

/** A payment page's way to make its order anew, handed to the pages that it opens. */
export type SubmitOrder = (explainer?: Explainer) => Promise<Recreation>;

/** A payment page's way to say what is sold out. It takes back the page that it has opened, which has found that. */
export type TellSoldOut = (refusal: unknown) => unknown;

export type ChannelParams = {
  from?: RouteName;
  submitOrder?: SubmitOrder;
  onSoldOut?: TellSoldOut;
  paymentType?: string;
};

/** Travels through the voucher pages and comes back as the parameters of `from`. */
export type VoucherReturn = { voucherCode?: string; isEmpty?: boolean; isVoucherParam?: boolean };

export type VoucherPageParams = { from?: RouteName; submitOrder?: SubmitOrder; param?: VoucherReturn };

export type LinkingParams = { isFromPayment?: boolean; isGoBackAfterBinding?: boolean };

export const linkingParamsOf = (params?: LinkingParams): LinkingParams => ({
  isFromPayment: params?.isFromPayment ?? false,
  isGoBackAfterBinding: params?.isGoBackAfterBinding ?? false,
});
