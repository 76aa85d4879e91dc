import { underCover } from '@/api/underCover';
import { asNewErrand } from '@/components';
import { getOrderRequestGift } from '@/features/gifting/actions';
import { AppRoutePushStack } from '@/navigation/reference';
import { PAID_ORDER_REQUEST_GIFT, PENDING_ORDER_REQUEST_GIFT } from '@/utils/constants/gifting';
import { hasSwitch } from './conditions';
import type { LinkRun } from './types';

export async function openGiftRequest({ params, option, profile, dispatch }: LinkRun) {
  const { request_id: requestID } = params;
  if (!requestID || !hasSwitch('GIFTING')) return;
  if (!profile.isActivated || Number(profile.id) === 0) return;

  const request = asNewErrand(getOrderRequestGift({ params: { request_id: requestID } }));
  const { gift } = await dispatch(underCover(request));
  const isSettled = [PAID_ORDER_REQUEST_GIFT, PENDING_ORDER_REQUEST_GIFT].includes(gift?.request_status ?? '');
  // A gift that is being chosen or paid further on in the stack would go on with this one's type and order.
  AppRoutePushStack([
    { name: option.page === 'NOTIFICATION' ? 'NOTIFICATION' : 'DASHBOARD' },
    isSettled ? { name: 'PAYMENTCONFIRMATION' } : { name: 'DETAILREQUESTGIFT', params: { requestID } },
  ]);
}
