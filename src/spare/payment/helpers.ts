/*
 * Wraps the payment and wallet thunks for callers that hold just a wallet prefix or a flag to
 * ignore the voucher.
 */
import * as payments from '@/features/payment/dispatch';
import { keepVoucherDropped } from '@/features/payment/vouchers';
import { getEwalletDanaBalance } from '@/features/payment/wallets/actions';
import { isDana } from '@/features/payment/wallets/records';
import { doNothing } from '@/store/shapes';
import type { Thunk } from '@/store/types';

export const reloadBalanceEwallet =
  (prefix?: string): Thunk =>
  async dispatch => {
    // Other prefixes do nothing, and a failed balance request is swallowed so the caller carries
    // on.
    if (isDana(prefix)) await dispatch(getEwalletDanaBalance()).catch(doNothing);
  };

type Trip = Parameters<typeof payments.reqGetPaymentURL>[0];

/** The pages drop a voucher before they pay. Here the caller only says so. */
export const reqGetPaymentURL =
  ({ isIgnoreVoucherCode, ...trip }: Trip & { isIgnoreVoucherCode?: boolean }): Thunk =>
  async dispatch => {
    // This must come before the payment request, because `trip` no longer carries the flag.
    dispatch(keepVoucherDropped(isIgnoreVoucherCode));
    await dispatch(payments.reqGetPaymentURL(trip));
  };
