import { underCover } from '@/api/underCover';
import { briefly } from '@/components';
import { getBoothLocationDetail } from '@/features/pickup/actions';
import { AppRouteNavigate } from '@/navigation/reference';
import type { OrderDetail } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { BOOTH, PICKUP_BOOTH } from '@/utils/constants/orders';
import { requestGetLocation } from '@/utils/location';
import { getDistance, printDistance } from '@/utils/places';

const openingHoursOf =
  ({ shipping_type, booth_id }: OrderDetail): Thunk<string> =>
  async dispatch => {
    if (shipping_type !== PICKUP_BOOTH) return '';
    const booths = await dispatch(getBoothLocationDetail({ params: { booth_id: booth_id ?? '' } }));
    return (Array.isArray(booths) && booths.at(0)?.open_at) || '';
  };

export const showPickupPlace =
  (order: OrderDetail): Thunk =>
  async (dispatch, _, visit) => {
    if (!order.shipping_from_longlat) return;
    // The position serves only for the distance, and indoors it takes its time.
    const [position, openAt] = await dispatch(
      underCover(dispatch =>
        Promise.all([dispatch(briefly(() => requestGetLocation())), dispatch(openingHoursOf(order))]),
      ),
    );

    const [latitude, longitude] = order.shipping_from_longlat.split(',');
    const distance =
      (position && getDistance(position.coords.latitude, position.coords.longitude, latitude, longitude, 'K')) || null;
    const name = order.shipping_from_name ?? undefined;
    const phone = order.shipping_from_number ?? undefined;
    const address = order.shipping_from_address ?? undefined;
    const selectedPickupBooth = {
      title: name,
      phoneNumber: phone,
      description: address,
      openAt,
      distance: distance === null ? null : printDistance(distance),
      locationData: {
        unit: null,
        active: '1',
        radius: null,
        type: order.shipping_type === PICKUP_BOOTH ? BOOTH : (order.shipping_type ?? undefined),
        name,
        latitude,
        longitude,
        phone,
        pay_on_premise: order.pay_on_premise,
        address,
        open_at: openAt,
        distance,
        sla: order.order_shipping?.store_sla,
      },
    };
    if (visit.isHere()) AppRouteNavigate('PICKUP', { isPaymentConfirmation: true, selectedPickupBooth });
  };
