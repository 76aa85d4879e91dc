import { isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import { renewingToken } from '@/api/staleRequests';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { showFailure, showingFailure } from '@/components';
import { adoptSessionToken } from '@/features/auth/tokens';
import { setCredit } from '@/store/slices/planRemaining';
import { setPaymentList, type FlatPaymentList, type LastPayment, type PaymentMethod } from '@/store/slices/payment';
import type { Thunk } from '@/store/types';
import { AUTORENEWAL } from '@/utils/constants';
import { isEmpty } from '@/utils/values';
import {
  creditIn,
  isUnderMaintenance,
  transformCategories,
  transformFlatList,
  transformLastPayment,
  type ServerCategory,
  type ServerMethods,
} from './records';

type ListRequest = RequestPayload & { orderType?: string };
type LastRequest = RequestPayload & { props: { profile_id?: string | number; payment_amount: number } };
type LastAnswer = {
  last_payment?: PaymentMethod | null;
  default_payment?: PaymentMethod | null;
  access_token?: string;
};

const askForList = <Data>({ orderType, ...request }: ListRequest) =>
  (orderType === AUTORENEWAL ? API.getPaymentListAutorenewal : API.getPaymentList)<ApiResponseBody<Data>>(request);

export const fetchPaymentList = (request: ListRequest): Thunk<FlatPaymentList> =>
  showingFailure('payment methods', async dispatch => {
    const answer = await askForList<ServerMethods | undefined>(request);
    if (!answer?.data) throw answer;
    const list = transformFlatList(answer.data);
    dispatch(setPaymentList(list));
    return list;
  });

/** Never rejects. */
export const fetchPaymentListROduz =
  (request: ListRequest): Thunk =>
  async (dispatch, getState) => {
    const { count } = getState().paymentChanges;
    try {
      const answer = await askForList<ServerCategory[]>(request);
      if (!isSuccess(answer)) return;
      const list = transformCategories(answer.data);
      dispatch(setPaymentList(list));
      const credits = creditIn(list);
      if (credits !== undefined) dispatch(setCredit({ credits, creditKnownAt: count }));
    } catch (failure) {
      dispatch(showFailure('payment methods of an order', failure));
    }
  };

async function askForLast({ props, ...request }: LastRequest) {
  const answer = await API.getPaymentLast<ApiResponseBody<LastAnswer | undefined>>(request);
  if (!isSuccess(answer)) throw answer;
  if (props.profile_id) await adoptSessionToken(String(props.profile_id), answer.data?.access_token);
  return answer;
}

export const getPaymentLast =
  (request: LastRequest): Thunk<LastPayment> =>
  async () => {
    const answer = await renewingToken(() => askForLast(request));
    const { last_payment, default_payment } = answer.data ?? {};

    const isUsable = (method: PaymentMethod) =>
      !isEmpty(method) &&
      !method.is_error &&
      !isUnderMaintenance(method) &&
      (method.minimum_payment ?? 0) <= request.props.payment_amount;
    const method = [last_payment, default_payment].find(candidate => candidate && isUsable(candidate));
    if (!method) throw answer;
    return transformLastPayment(method);
  };
