import { underCover } from '@/api/underCover';
import { fetchOrderDetail, storeOrderDetail } from '@/features/orders/actions';
import { isTrustedCheckout } from '@/features/payment/gateway/addresses';
import { noteOpenPayment } from '@/features/payment/openPayments';
import { validateDanaApp } from '@/features/payment/wallets/walletApps';
import { AppRoutePush, AppRoutePushStack } from '@/navigation/reference';
import { beginErrand } from '@/store/errands';
import { setOrderDetail, setOrderIdSelected, setOrderPayment, type OrderDetail } from '@/store/slices/order';
import { store } from '@/store/store';
import { isWebAddress } from '@/utils/addresses';
import { PAYMENT_DANA } from '@/utils/constants';
import { getStatusPaymentSuccess } from '@/utils/orderStatus';
import type { LinkRun } from './types';

const CHECKOUT = 'checkout_url=';

// It has a query of its own, so it runs to the link's end. A push message's "failed" there would fail the gateway's page.
const checkoutOf = (link: string) =>
  link.slice(link.indexOf(CHECKOUT) + CHECKOUT.length).replace(/&title=[^&]*&desc=[^&]*$/, '');

// The message stays in the inbox after its order is paid. Only DANA has a checkout to go on to.
function showRenewal(detail: OrderDetail) {
  store.dispatch(beginErrand());
  store.dispatch(setOrderIdSelected(detail.order_id));
  store.dispatch(setOrderDetail(detail));
  AppRoutePushStack([{ name: 'PAYMENTCONFIRMATION' }]);
}

export async function openWalletRenewal({ link, params, profile, dispatch }: LinkRun) {
  if (Number(profile.id) === 0 || !profile.isActivated) return;
  if (!params.checkout_url) return AppRoutePushStack([{ name: 'LINKPAYMENT' }]);

  const redirectUrl = params.payment_type === PAYMENT_DANA ? checkoutOf(link) : '';
  if (redirectUrl && !isTrustedCheckout(redirectUrl)) return;

  const detail = await dispatch(underCover(fetchOrderDetail({ headers: { order_id: params.order_id } })));
  if (getStatusPaymentSuccess(detail) || !redirectUrl) return showRenewal(detail);

  const hasApp = await dispatch(() => validateDanaApp(redirectUrl));
  if (!hasApp && !isWebAddress(redirectUrl)) return;

  store.dispatch(beginErrand());
  store.dispatch(setOrderIdSelected(detail.order_id));
  await store.dispatch(storeOrderDetail(detail));
  store.dispatch(setOrderPayment({ redirectUrl }));
  await store.dispatch(noteOpenPayment({ orderId: detail.order_id, shownAs: detail.order_id }));
  if (hasApp) AppRoutePush('PAYMENTDANA', { isFromInbox: true });
  else AppRoutePush('PAYMENTDETAIL', { checkoutUrl: redirectUrl });
}
