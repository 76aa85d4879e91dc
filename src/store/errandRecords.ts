import type { OrderState } from './slices/order';
import type { ErrandRecord, PaymentState } from './slices/payment';
import type { VoucherState } from './slices/voucher';

export const BEGIN_ERRAND = 'BEGIN_ERRAND';
export const TAKE_UP_ERRAND = 'TAKE_UP_ERRAND';

type Slices = { order: OrderState; voucher: VoucherState; payment: PaymentState };

const recordInView = ({ order: { cart, ...order }, voucher }: Slices): ErrandRecord => ({
  order,
  voucher: voucher.selectedVoucherPaymentDraft,
});

function withRecord<State extends Slices>(state: State, errand: number, own: ErrandRecord): State {
  const { order, voucher, payment } = state;
  const { inView, others } = payment.errands;
  return {
    ...state,
    order: { ...own.order, cart: order.cart },
    voucher: { ...voucher, selectedVoucherPaymentDraft: own.voucher },
    payment: { ...payment, errands: { inView: errand, others: { ...others, [inView]: recordInView(state) } } },
  };
}

/** The state with this errand in view. One that has ended with its session leaves it as it is. */
export function inViewOf<State extends Slices>(errand: number, state: State): State {
  const { inView, others } = state.payment.errands;
  return errand === inView || !others[errand] ? state : withRecord(state, errand, others[errand]);
}

/** A copy that knows no order yet: what is loaded, followed or paid there is none of the former errand's. */
export function withNewErrand<State extends Slices>(errand: number, state: State) {
  const { order, voucher } = recordInView(state);
  const draft = { ...order.draft, orderId: undefined };
  return withRecord(state, errand, { order: { ...order, draft, orderIdSelected: null, rewardPackage: null }, voucher });
}
