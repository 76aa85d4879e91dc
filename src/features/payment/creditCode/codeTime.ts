import { lastingMark, markDeed } from '@/components';
import type { RootState, Thunk } from '@/store/types';
import { currentOrderId, orderTypeForPaidCheck } from '../paidCheck';

export const CODE_LIFETIME = 300_000;
export const RESEND_WAIT = 60_000;

const SENT_CODE = 'paymentCode';

/** The last one-time code for a payment by credit, and what it is to pay. */
export interface SentCode {
  orderId: string;
  orderType?: string;
  paymentUrl: string;
  /** A gift of credit costs it besides the order's amount. */
  creditFee: number | null;
  sentAt: number;
  /** It serves once, whatever has become of the payment. */
  isSpent?: boolean;
}

/** While it is good. */
export function sentCode({ api }: RootState) {
  const code = api.deedMarks[SENT_CODE]?.seen as SentCode | undefined;
  return code && code.sentAt + CODE_LIFETIME > Date.now() ? code : undefined;
}

/** The phone may end the app while the user reads the code. */
export const noteSentCode =
  (sentAt = Date.now()): Thunk =>
  async (dispatch, getState) => {
    const state = getState();
    const code: SentCode = {
      orderId: currentOrderId(state) ?? '',
      orderType: orderTypeForPaidCheck(state),
      paymentUrl: state.order.draft.payment?.url ?? '',
      creditFee: state.order.giftDetail.creditFee,
      sentAt,
    };
    await dispatch(markDeed(SENT_CODE, lastingMark(code, CODE_LIFETIME)));
  };

export const noteSpentCode = (): Thunk => async (dispatch, getState) => {
  const code = sentCode(getState());
  if (code) await dispatch(markDeed(SENT_CODE, lastingMark({ ...code, isSpent: true }, CODE_LIFETIME)));
};

/** How long the code that was sent for the order in view is still good, in milliseconds. */
export function codeTimeLeft(state: RootState) {
  const code = sentCode(state);
  return code && code.orderId === currentOrderId(state) ? code.sentAt + CODE_LIFETIME - Date.now() : 0;
}
