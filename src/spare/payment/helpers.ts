import { getEwalletDanaBalance } from '@/features/payment/wallets/actions';
import { isDana } from '@/features/payment/wallets/records';
import { doNothing } from '@/store/shapes';
import type { Thunk } from '@/store/types';

export const reloadBalanceEwallet =
  (prefix?: string): Thunk =>
  async dispatch => {
    if (isDana(prefix)) await dispatch(getEwalletDanaBalance()).catch(doNothing);
  };
