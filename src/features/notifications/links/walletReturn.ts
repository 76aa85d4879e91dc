import { asNewErrand } from '@/components';
import { channelOf } from '@/features/payment/channels';
import { askWhetherPaid, takeUpOrder } from '@/features/payment/paidCheck';
import { isHomeInFront } from '@/features/settings/atHome';
import { AppRoutePushStack } from '@/navigation/reference';
import { openPayments } from '@/store/openPayments';
import type { Thunk } from '@/store/types';
import { getOrderPaymentType, hasPaymentEndedUnpaid } from '@/utils/orderStatus';

/**
 * For the link of a wallet that has outlived the app: the page that waited for the payment is gone, and the result's waits
 * in its place. Anybody can write such a link, so it names no order: what a wallet has paid comes first, then the newest that
 * it can still pay.
 */
export const openAwaitedPayment = (): Thunk => async (dispatch, getState) => {
  if (Number(getState().profile.id) === 0 || !isHomeInFront()) return;
  const payments = openPayments(getState()).sort((one, other) => Number(other.openUntil) - Number(one.openUntil));
  const findings = await dispatch(() => Promise.all(payments.map(askWhetherPaid)));
  const inWallets = findings.filter(({ detail }) => channelOf(getOrderPaymentType(detail))?.kind === 'wallet');
  const paid = inWallets.find(({ verdict }) => verdict === 'paid');
  const waiting = inWallets.find(({ detail }) => !hasPaymentEndedUnpaid(detail));
  const { detail } = paid ?? waiting ?? inWallets.at(0) ?? {};
  if (!detail) return;
  await dispatch(asNewErrand(takeUpOrder(detail)));
  AppRoutePushStack([{ name: 'PAYMENTCONFIRMATION' }]);
};
