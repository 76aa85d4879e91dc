import { underCover } from '@/api/underCover';
import type { Thunk } from '@/store/types';
import { ERROR_CODE_CASHTAG_NOT_FOUND } from '@/utils/constants';
import { getPaymentUrlJenius } from '../actions';
import { renewIfReplaced } from '../dispatch';
import { isRefusal } from '../failures';
import { navigateToPaymentConfirmation } from '../paidCheck';
import type { ChannelParams } from '../routeParams';

export const isUnknownCashtag = (failure: unknown) =>
  isRefusal(failure) && failure.status_code === ERROR_CODE_CASHTAG_NOT_FOUND;

interface JeniusPayment extends ChannelParams {
  untilInFront: () => Promise<void>;
}

export const payWithJenius =
  (cashTag: string, { from, submitOrder, paymentType, untilInFront }: JeniusPayment): Thunk =>
  async dispatch => {
    const cashtag = cashTag.replace(/[^A-Za-z0-9]/g, '');
    try {
      await dispatch(renewIfReplaced(submitOrder));
      await dispatch(underCover(getPaymentUrlJenius({ body: { cashtag } })));
    } finally {
      await untilInFront();
    }
    await dispatch(navigateToPaymentConfirmation(paymentType, { from, submitOrder }));
  };
