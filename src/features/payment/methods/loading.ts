import type { RequestPayload } from '@/api/types';
import { underCover } from '@/api/underCover';
import { BRIEF_WAIT } from '@/components';
import { isSwitchOn } from '@/features/settings/switches';
import { AppGetCurrentPage } from '@/navigation/reference';
import { setOrderPayment, type OrderDetail } from '@/store/slices/order';
import { setPaymentListLoading, type PaymentMethod } from '@/store/slices/payment';
import type { Thunk } from '@/store/types';
import type { PaymentKind, PaymentPage } from '../kinds';
import { getEwalletList } from '../wallets/actions';
import { renewDana } from '../wallets/linkedWallet';
import { fetchPaymentListROduz } from './actions';
import { mappingPaymentListOther } from './mappers';
import { isUnderMaintenance } from './records';

/** For somebody who has chosen nothing yet. */
const preselectPreferredWallet = (): Thunk => async (dispatch, getState) => {
  const { order, payment, ewallet } = getState();
  if (order.draft.payment?.type) return;
  const cashless = payment.categories.find(({ category }) => category === 'non-tunai');
  const method = cashless && mappingPaymentListOther(cashless).find(({ type }) => type === ewallet.mainMethod);
  if (!method || isUnderMaintenance(method) || ewallet.ewalletList[method.type]?.isNeedRelink) return;
  dispatch(setOrderPayment({ url: method.url, type: method.type }));
};

export const getDataEwalletList =
  (methods: Promise<unknown>): Thunk =>
  async (dispatch, getState, visit) => {
    if (!isSwitchOn(getState().setting.featureStatus, 'LINK_PAYMENT')) return;
    await dispatch(getEwalletList());
    await methods;
    // Before the balance: a later choice would move the methods under the finger.
    if (visit.isHere()) await dispatch(preselectPreferredWallet());
    // Its answer may replace the session's token, for which the methods would have to wait.
    await dispatch(renewDana());
  };

/** Not beneath another page, as while a voucher is chosen: the return loads the order and its methods anew. */
export const needsMethods = (page: PaymentPage) => (AppGetCurrentPage() ?? page) === page;

/** Never rejects. */
export const fetchMethods = (
  { order_id }: Pick<OrderDetail, 'order_id'>,
  { shop, listType, timeout }: Pick<PaymentKind, 'shop' | 'listType'> & Pick<RequestPayload, 'timeout'>,
) =>
  fetchPaymentListROduz({
    headers: { order_id, type: 'category' },
    // Who joins is asked for it in the address too.
    params: shop === 'join' ? { type: 'category' } : undefined,
    orderType: listType,
    timeout,
  });

/** A method may have gone under maintenance since the page was loaded, and cannot stay chosen then. Never rejects. */
export const refreshMethods =
  (...[order, kind]: Parameters<typeof fetchMethods>): Thunk =>
  async (dispatch, getState) => {
    // A late list would take the place of the next payment page's.
    await dispatch(fetchMethods(order, { ...kind, timeout: BRIEF_WAIT }));
    const state = getState();
    const isChosen = ({ type }: PaymentMethod) => type === state.order.draft.payment?.type;
    const chosen = state.payment.categories.flatMap(category => category.payment).find(isChosen);
    if (chosen && isUnderMaintenance(chosen)) dispatch(setOrderPayment({ type: '', url: '' }));
  };

/** Never rejects. */
export const getPaymentList =
  (order: Pick<OrderDetail, 'order_id'>, listType?: PaymentKind['listType']): Thunk =>
  async dispatch => {
    await dispatch(underCover(fetchMethods(order, { listType })));
    dispatch(setPaymentListLoading(false));
  };
