import { dataOf, isRecord, isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import { noStatus, ownAnswer } from '@/api/failures';
import { renewingToken } from '@/api/staleRequests';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { adoptSessionToken, saveCiamAccessToken } from '@/features/auth/tokens';
import { setAccessToken } from '@/store/slices/auth';
import {
  setDanaBalance,
  setEwalletList,
  setEwalletMainMethod,
  setProcessGetDanaBalance,
  type EwalletState,
} from '@/store/slices/ewallet';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { PAYMENT_DANA, RELOGIN } from '@/utils/constants';
import { refusalMessage } from '../failures';
import { sendPayment, type PaymentRequest } from '../paymentRequest';
import { ewalletListItemTransformer, isDana, type ServerWallet } from './records';

type WalletAnswer<Data = unknown> = ApiResponseBody<Data> & { bearer_token?: string; ciam_token?: string };
type Resource = { resourceType?: string; value?: number | string | null };

/** A wallet's answer may replace the session's token, also when it refuses. */
const adoptingToken = <Answer extends WalletAnswer>(send: () => Promise<Answer>, profileId?: string | number) =>
  renewingToken(async () => {
    const answer = await send();
    await adoptSessionToken(String(profileId ?? store.getState().profile.id), answer?.bearer_token);
    return answer;
  });

export const getEwalletList =
  (payload?: RequestPayload): Thunk<Record<string, EwalletState>> =>
  async (dispatch, getState) => {
    const entries = dataOf(await API.leaPaymentList<ApiResponseBody<ServerWallet[]>>(payload));
    const danas = entries.filter(({ prefix }) => isDana(prefix)).map(entry => ewalletListItemTransformer(entry));
    const dana = danas.at(-1);
    const known = getState().ewallet.ewalletList[PAYMENT_DANA];
    // A wallet whose link has lapsed, and been ended since, is linked anew like any other.
    const isNeedRelink = dana?.verified && known?.isNeedRelink;
    const wallets: Record<string, EwalletState> = dana
      ? { [PAYMENT_DANA]: { ...known, ...dana, isNeedRelink, isLoading: false, isError: false } }
      : {};
    dispatch(setEwalletList(wallets));

    const main = danas.findLast(({ preferred }) => preferred)?.prefix;
    if (main) dispatch(setEwalletMainMethod(main));
    return wallets;
  };

/** The wallet's link has lapsed. */
export function asksForLogin(failure: unknown) {
  const data = isRecord(failure) ? failure.data : undefined;
  return [failure, Array.isArray(data) ? data[0] : data].some(part => refusalMessage(part) === RELOGIN);
}

function balanceOf(answer: WalletAnswer) {
  const { data } = answer;
  if (!isSuccess(answer) || !data) throw (isRecord(data) && data.response_code) || answer;
  const resources: Resource[] = Array.isArray(data) ? data : [];
  const balance = resources.find(({ resourceType }) => resourceType === 'BALANCE')?.value;
  if (balance === undefined || balance === null || balance === '') throw 'error_balance_not_found';
  return balance;
}

/** With `isRenewal` nobody has asked for it, so a refusal leaves the last balance on show. */
export const getEwalletDanaBalance =
  ({ isRenewal = false } = {}): Thunk<number | string> =>
  async dispatch => {
    if (!isRenewal) dispatch(setProcessGetDanaBalance({ isLoading: true, isError: false }));
    let answer: WalletAnswer | undefined;
    try {
      answer = ownAnswer(await adoptingToken(() => API.leaPaymentDanaBalance<WalletAnswer>({ failsOn: noStatus })));
      const balance = balanceOf(answer);
      dispatch(setDanaBalance(balance));
      dispatch(setProcessGetDanaBalance({ isLoading: false, isError: false, isNeedRelink: false }));
      return balance;
    } catch (failure) {
      // A lost connection says nothing of the last balance or of the link.
      const isNeedRelink = asksForLogin(failure);
      if (answer && !isRenewal) dispatch(setDanaBalance('ERROR'));
      dispatch(
        setProcessGetDanaBalance({
          isLoading: false,
          isError: true,
          ...((answer || isNeedRelink) && { isNeedRelink }),
        }),
      );
      throw failure;
    }
  };

/** Answers the address of the wallet's authorisation page. */
export const getEwalletLinking =
  (request: { url?: string }): Thunk<string> =>
  async () => {
    const answer = await API.leaPaymentLink<ApiResponseBody<string | undefined>>(request);
    const address = dataOf(answer);
    if (!address) throw answer;
    return address;
  };

export const getEwalletDanaBinding =
  ({ profileId, ...request }: RequestPayload & { profileId: string | number }): Thunk<string> =>
  async (dispatch, getState) => {
    const answer = await adoptingToken(
      () => API.leaPaymentDanaBinding<WalletAnswer<string>>({ ...request, failsOn: noStatus }),
      profileId,
    );
    const binding = JSON.parse(dataOf(answer)) as { dana_access_token?: string } | null;
    if (answer.ciam_token) {
      dispatch(setAccessToken({ accessToken: answer.ciam_token, refreshToken: getState().auth.refreshToken }));
      await saveCiamAccessToken(answer.ciam_token);
    }
    if (!binding?.dana_access_token) throw 'error_token_not_found';
    return binding.dana_access_token;
  };

export const unbindingEwalletDana = (): Thunk<ApiResponseBody> => async dispatch => {
  const answer = await adoptingToken(() => API.leaPaymentDanaUnbinding<WalletAnswer>({ failsOn: noStatus }));
  if (!isSuccess(answer)) throw answer;
  dispatch(setEwalletMainMethod(null));
  return answer;
};

export const updateSettingEwalletPreferred =
  (request: { body: { name: string; value: boolean } }): Thunk<ApiResponseBody> =>
  async () => {
    const answer = await API.updateSettingEwalletPreferred(request);
    if (!isSuccess(answer)) throw answer;
    return answer;
  };

type WalletPayment = WalletAnswer<{ checkoutUrl?: string } | undefined>;

export const postEwalletCreatePayment =
  (request: PaymentRequest): Thunk<WalletPayment> =>
  dispatch =>
    dispatch(
      sendPayment(request, {
        send: payload => adoptingToken(() => API.leaPaymentPay<WalletPayment>(payload)),
        isAccepted: isSuccess,
      }),
    );
