import { API } from '@/api/API';
import { isServerFault, mayHaveArrived } from '@/api/failures';
import { once } from '@/components';
import { getProfile } from '@/features/account/actions';
import { detailOf, ifBusy } from '@/features/orders/actions';
import type { OrderDetailAnswer } from '@/features/orders/records';
import { passOnPayments } from '@/features/payment/openPayments';
import { openPaymentResult } from '@/features/payment/paidCheck';
import { AppRoutePush } from '@/navigation/reference';
import { clearOrderIdSelected, setOrder, setOrderIdSelected, type OrderDetail } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { ORDER_REQUEST_SIM, STATUS_ON_DELIVERY, STATUS_READY_TO_PICKUP } from '@/utils/constants';
import { getStatusPaymentSuccess } from '@/utils/orderStatus';
import { requireSimRequestStatus } from './actions';

type CardOrder = { orderId: string | null; isDue: boolean };

type Seen = { latest: OrderDetail | null; isBooked: boolean };

async function latestOrder() {
  const headers = { order_type: ORDER_REQUEST_SIM };
  const request = { headers, isShowDefaultErrorPopup: false, failsOn: isServerFault };
  const answer = await API.getOrderDetail<OrderDetailAnswer>(request);
  try {
    return detailOf(answer);
  } catch (failure) {
    // The server refuses when there is none. A gateway would not know.
    if (mayHaveArrived(answer)) throw failure;
    return null;
  }
}

/** Paid for, or free, and not activated yet. Nobody gets a second card until then. */
const isBooked = (): Thunk<boolean> => async (dispatch, getState) =>
  getState().profile.isActivated
    ? [STATUS_ON_DELIVERY, STATUS_READY_TO_PICKUP].includes(await dispatch(requireSimRequestStatus()))
    : (await dispatch(getProfile())).isRequestSIMSuccess;

function orderedSince(before: Seen, { latest, isBooked }: Seen): CardOrder | undefined {
  if (latest && latest.order_id !== before.latest?.order_id) {
    return { orderId: latest.order_id, isDue: latest.payment_amount > 0 && !getStatusPaymentSuccess(latest) };
  }
  return isBooked && !before.isBooked ? { orderId: null, isDue: false } : undefined;
}

/** Books a new card once, since a free one counts as paid at once, and goes on to its payment or its result. */
export const orderCard =
  (place: Thunk<CardOrder>): Thunk =>
  async (dispatch, _, visit) => {
    let seen: Seen | undefined;
    let hasPlaced = false;
    let former: string | undefined;
    const order = await dispatch(
      once<CardOrder, Seen>({
        deed: 'sim-card',
        // The order of somebody who went back may have gone through meanwhile.
        act: async dispatch => {
          if (seen?.isBooked) return { orderId: seen.latest?.order_id ?? null, isDue: false };
          hasPlaced = true;
          former = seen?.latest?.order_id;
          return dispatch(place);
        },
        look: async dispatch => (seen = { latest: await latestOrder(), isBooked: await dispatch(isBooked()) }),
        resultOf(before, now) {
          const order = orderedSince(before, now);
          // The form may say something else by now than in the press that made an unpaid one.
          return order?.isDue && !hasPlaced ? undefined : order;
        },
      }),
    ).catch((failure: unknown) => {
      const popup = ifBusy(failure);
      if (popup) dispatch(popup);
      throw failure;
    });
    // Nobody wants two cards: a wallet that was given up for the former order may still pay.
    if (former && order.orderId) await dispatch(passOnPayments(former, order.orderId));
    if (!visit.isHere()) return;
    dispatch(setOrder({ orderId: order.orderId ?? undefined }));
    dispatch(order.orderId ? setOrderIdSelected(order.orderId) : clearOrderIdSelected());
    if (order.isDue) AppRoutePush('PAYMENTREQSIM');
    else openPaymentResult({ isRequestNewSimFree: true });
  };
