import { canOpenLink, openLink } from '@/libraries';
import type { Thunk } from '@/store/types';
import { CHECKOUT_URL_NOT_FOUND } from '@/utils/constants';
import { getPaymentUrlGoPay, getPaymentUrlShopeePay } from '../actions';
import { stopIfPaid } from '../paidCheck';

/** The request was accepted, so its failure needs the paid check too. */
const switchToApp =
  (link?: string): Thunk =>
  async (dispatch, _, visit) => {
    try {
      if (!link) throw CHECKOUT_URL_NOT_FOUND;
      if (visit.isHere()) await openLink(link);
    } catch (failure) {
      await dispatch(stopIfPaid());
      throw failure;
    }
  };

export const openGoPayApp = (): Thunk => async dispatch => {
  const { content } = await dispatch(getPaymentUrlGoPay());
  await dispatch(switchToApp(content?.actions?.findLast(({ name }) => name === 'deeplink-redirect')?.url));
};

export const openShopeePayApp = (): Thunk => async dispatch => {
  const { data } = await dispatch(getPaymentUrlShopeePay());
  await dispatch(switchToApp(data?.partner_app_url));
};

/** DANA's and LinkAja's address is fetched before their page opens. Whatever comes of it, the page checks the order. */
export const initOpenUrl = (): Thunk => async (_, getState) => {
  const address = getState().order.draft.payment?.redirectUrl;
  try {
    if (address && (await canOpenLink(address))) await openLink(address);
  } catch {
    // The system's error quotes the address, which is signed.
    console.log('The wallet app did not open');
  }
};
