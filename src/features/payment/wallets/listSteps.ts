import { Analytic } from '@/analytics/Analytic';
import { underCover } from '@/api/underCover';
import { showingFailure } from '@/components';
import type { EwalletState } from '@/store/slices/ewallet';
import { doNothing } from '@/store/shapes';
import type { Thunk } from '@/store/types';
import { isWebAddress } from '@/utils/addresses';
import { getEwalletDanaBalance, getEwalletLinking, getEwalletList } from './actions';
import { isRelinked, onRelinkEwalletSuccess } from './linkedWallet';
import { isDana } from './records';

/** What the events say of a wallet. */
export const walletValues = ({ prefix, balance }: EwalletState) => ({ payment: prefix, credit: balance });

type BalanceOptions = { isRenewal: boolean };

/** The wallet's card shows the outcome, so only a renewal rejects: the next return asks again. */
export const readWalletBalance =
  (prefix?: string, options?: BalanceOptions): Thunk =>
  async dispatch => {
    if (!isDana(prefix)) return;
    await dispatch(getEwalletDanaBalance(options)).catch(async (failure: unknown) => {
      // The link was ended from the wallet's side, which only a new list shows.
      if (failure === 'ACCESS_TOKEN_NOT_EXIST') await dispatch(getEwalletList()).catch(doNothing);
      if (options?.isRenewal) throw failure;
    });
  };

const readBalances =
  (wallets: Record<string, EwalletState>, options?: BalanceOptions): Thunk =>
  async dispatch => {
    for (const [prefix, { verified }] of Object.entries(wallets)) {
      if (verified) await dispatch(readWalletBalance(prefix, options));
    }
  };

/** Each card shows what it did until there is something new. */
export const renewWallets = (): Thunk => async dispatch =>
  dispatch(readBalances(await dispatch(getEwalletList()), { isRenewal: true }));

/** The list, then the balances. `setListing` tells of the list alone, so that the cards need not wait. */
export const loadWallets =
  (setListing: (isListing: boolean) => void): Thunk =>
  async (dispatch, getState) => {
    setListing(true);
    const wallets = await dispatch(showingFailure('list of wallets', getEwalletList())).finally(() =>
      setListing(false),
    );
    await dispatch(readBalances(wallets));
    if (isRelinked(getState())) await dispatch(onRelinkEwalletSuccess());
  };

export const findLinkingPage = ({ prefix, url }: EwalletState): Thunk<string> =>
  underCover(async dispatch => {
    Analytic.onPressInstantPaymentConnect({ payment: prefix });
    const address = await dispatch(getEwalletLinking({ url }));
    if (!isWebAddress(address)) throw 'error_linking_address';
    return address;
  });
