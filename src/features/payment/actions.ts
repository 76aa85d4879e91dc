import { isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import { mayHaveArrived, noStatus } from '@/api/failures';
import type { ApiResponseBody } from '@/api/types';
import { underCover } from '@/api/underCover';
import { showFailure } from '@/components';
import { setOrderPayment, type PaymentRow } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { PAYMENT_PULSA } from '@/utils/constants';
import { isCalledPaid, isCalledPending } from '@/utils/orderStatus';
import { noteSentCode } from './creditCode/codeTime';
import { isHandled, isRefusal, isVoucherRefusal } from './failures';
import { stopIfAnyPaid, type Finding } from './paidCheck';
import { orderOnScreen, sendPayment, type PaymentRequest } from './paymentRequest';

type Links = { checkoutUrl?: string; partner_app_url?: string; partner_web_url?: string };

export type PaymentUrlResponse = Partial<ApiResponseBody<Links>> & {
  payment_code?: string | number | null;
  redirect_url?: string | null;
  content?: { actions?: { name: string; url: string }[] };
};

export type CodeAnswer = ApiResponseBody & { block_remaining?: number };

export type Cover = { isLoading?: boolean };

const BETWEEN_LOOKS = 3000;
/** OVO may confirm a moment after its request has failed, and for as long as it waits for the user's approval. */
const OVO_APPROVAL = 30_000;

const get = API.getPaymentUrl<PaymentUrlResponse>;

const pause = () => new Promise(resolve => setTimeout(resolve, BETWEEN_LOOKS));

/** A refusal is the caller's to explain; a failed request shows the generic popup. */
const watched =
  <Result>(step: Thunk<Result>, isLoading = true): Thunk<Result> =>
  dispatch =>
    dispatch(isLoading ? underCover(step) : step).catch((failure: unknown) => {
      if (isLoading && !isRefusal(failure) && !isHandled(failure)) dispatch(showFailure('sending a payment', failure));
      throw failure;
    });

export const isPaymentPageMarkup = (value: unknown): value is string =>
  typeof value === 'string' && value.includes('<div');

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** Stores the code or the address that the answer brings in the draft's payment. */
export const getPaymentUrl =
  ({ isLoading, ...request }: PaymentRequest & Cover = {}): Thunk<PaymentUrlResponse | string> =>
  async (dispatch, getState) => {
    const send = API.getPaymentUrl<PaymentUrlResponse | string>;
    const isAccepted = (answer: PaymentUrlResponse | string) =>
      typeof answer === 'string' ? isPaymentPageMarkup(answer) : isSuccess(answer);
    const answerFrom = ({ payment_code }: PaymentRow): PaymentUrlResponse => ({ status: 1, payment_code });
    const isByCredit = getState().order.draft.payment?.type === PAYMENT_PULSA;
    async function checkAfter(failure: unknown, look: () => Promise<Finding>) {
      const finding = await look();
      // Credit goes without another word of the user's, so a server that was too slow to answer may still be at it.
      const mayStillCome = isByCredit && finding.verdict === 'unpaid' && mayHaveArrived(failure);
      return mayStillCome ? pause().then(look) : finding;
    }
    const channel = { send, isAccepted, answerFrom, checkAfter };
    const answer = await dispatch(watched(sendPayment(request, channel), isLoading));

    const address = typeof answer === 'string' ? answer : textOf(answer.data?.checkoutUrl);
    if (typeof answer === 'string' || address) dispatch(setOrderPayment({ vaNumber: '', redirectUrl: address }));
    else if (answer.payment_code || answer.redirect_url)
      dispatch(
        setOrderPayment({ vaNumber: String(answer.payment_code ?? ''), redirectUrl: textOf(answer.redirect_url) }),
      );
    return answer;
  };

export const getPaymentUrlGoPay = (request: PaymentRequest = {}) =>
  watched(sendPayment(request, { send: get, isAccepted: answer => answer?.status === 200 }));

/** Without `url` it asks the chosen method's address for apps. */
export const getPaymentUrlShopeePay =
  (request: PaymentRequest = {}): Thunk<PaymentUrlResponse> =>
  (dispatch, getState) => {
    const url = request.url ?? `${getState().order.draft.payment?.url}/app`;
    return dispatch(watched(sendPayment({ ...request, url }, { send: get, isAccepted: isSuccess })));
  };

/** `onFailure` hears of a failure at once, before the order has been asked about. */
export const getPaymentUrlOVO =
  (request: PaymentRequest, onFailure?: (failure: unknown) => void): Thunk<PaymentUrlResponse> =>
  dispatch => {
    let endsAt = 0;
    const payment = sendPayment<PaymentUrlResponse>(request, {
      send(payload) {
        endsAt = Date.now() + OVO_APPROVAL;
        return get(payload);
      },
      isAccepted: isSuccess,
      async checkAfter(failure, look) {
        onFailure?.(failure);
        if (isVoucherRefusal(failure)) return look();
        for (;;) {
          await pause();
          const finding = await look();
          if (finding.verdict === 'paid' || !mayHaveArrived(failure) || Date.now() >= endsAt) return finding;
        }
      },
    });
    return dispatch(payment).catch((failure: unknown) => {
      throw isRefusal(failure) || isHandled(failure) ? failure : 'failedPayment';
    });
  };

export const getPaymentUrlJenius = (request: PaymentRequest) =>
  sendPayment<Partial<ApiResponseBody>>(request, {
    send: payload => API.postPaymentUrl(payload).catch(() => Promise.reject('getPaymentUrlJenius | Err resp: ')),
    isAccepted: isSuccess,
    answerFrom: () => ({ status: 1 }),
  });

/** False while the payment is pending. `path` may come from a link, and is encoded here. */
export const getPaymentStatusShopeepay =
  ({ path }: { path: string }): Thunk<boolean> =>
  async () => {
    const answer = await API.getPaymentStatusShopeepay<{ payment_status?: string | null } | null>({
      path: encodeURIComponent(path),
      isShowDefaultErrorPopup: false,
    });
    if (!answer || isCalledPending(answer)) return false;
    if (!isCalledPaid(answer)) throw answer.payment_status;
    return true;
  };

// After a lost answer the code is spent, and "wrong code" would hide that the order is paid.
const askAboutCode =
  (operation: 'reqOtpPulsa' | 'reqValidateOtpPulsa', token?: string): Thunk<CodeAnswer> =>
  async (dispatch, getState) => {
    await dispatch(stopIfAnyPaid());
    const headers = { order_id: orderOnScreen(getState()).order_id, token };
    return dispatch(() => API[operation]<CodeAnswer>({ headers, isShowDefaultErrorPopup: false, failsOn: noStatus }));
  };

const requestCode: Thunk<CodeAnswer> = async dispatch => {
  const answer = await dispatch(askAboutCode('reqOtpPulsa'));
  if (isCodeAccepted(answer)) await dispatch(noteSentCode());
  return answer;
};

export const getOtpForPulsa = ({ isLoading = true }: Cover = {}) => (isLoading ? underCover(requestCode) : requestCode);

/** Resolves with the answer, whatever it says: see `isCodeAccepted`. */
export const validateOtpPulsa = (token: string) => underCover(askAboutCode('reqValidateOtpPulsa', token));

export const isCodeAccepted = (answer: CodeAnswer) => isRefusal(answer) && isSuccess({ status: answer.status ?? 1 });
