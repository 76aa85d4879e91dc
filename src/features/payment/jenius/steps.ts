import { setLoading } from '@/store/slices/modal';
import type { Thunk } from '@/store/types';
import { ERROR_CODE_CASHTAG_NOT_FOUND } from '@/utils/constants';
import { getPaymentUrlJenius } from '../actions';
import { isRefusal } from '../failures';
import { navigateToPaymentConfirmation } from '../paidCheck';
import type { ChannelParams } from '../routeParams';

export const isUnknownCashtag = (failure: unknown) =>
  isRefusal(failure) && failure.status_code === ERROR_CODE_CASHTAG_NOT_FOUND;

export const payWithJenius =
  (cashTag: string, { from, submitOrder, paymentType }: ChannelParams): Thunk =>
  async dispatch => {
    dispatch(setLoading(true));
    await dispatch(getPaymentUrlJenius({ body: { cashtag: cashTag.replace(/[^A-Za-z0-9]/g, '') } }));
    dispatch(setLoading(false));
    await dispatch(navigateToPaymentConfirmation(paymentType, { from, submitOrder }));
  };
