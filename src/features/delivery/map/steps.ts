import { Analytic } from '@/analytics/Analytic';
import { isServerFault } from '@/api/failures';
import { underCover } from '@/api/underCover';
import { showFailure, showNotice } from '@/components';
import { ADDRESS_NOT_FOUND, getAddressFromLoc } from '@/features/pickup/address';
import { awaitPosition } from '@/features/pickup/position';
import { getLogisticPrice } from '@/features/orders/couriers/actions';
import {
  formatPriceList,
  GOSEND_INSTANT,
  GOSEND_SAMEDAY,
  NOT_SERVED,
  OFF_NOW,
} from '@/features/orders/couriers/records';
import type { MapPoint } from '@/libraries';
import { setLocDelivery } from '@/store/slices/location';
import type { Thunk } from '@/store/types';
import { isLocationOff } from '@/utils/location';
import { NO_ADDRESS, type PinnedAddress } from './spots';

export const locateUser =
  (onDenied: () => unknown): Thunk<MapPoint | null> =>
  async dispatch => {
    try {
      return await dispatch(awaitPosition);
    } catch (failure) {
      if (isLocationOff(failure)) dispatch(showNotice('deniedLocation', { onPressLeft: onDenied }));
      return null;
    }
  };

/** Rejects without an answer, which says nothing of the spot. */
export const findAddress =
  (latlong: string): Thunk<PinnedAddress> =>
  async dispatch => {
    const params = { latlng: latlong, country: 'ID', language: 'id', result_type: 'street_address' };
    const result = await dispatch(getAddressFromLoc({ params, failsOn: isServerFault })).catch((failure: unknown) => {
      if (failure === ADDRESS_NOT_FOUND) return undefined;
      dispatch(showFailure('address of a spot', failure));
      throw failure;
    });
    const zipCode = result?.address_components?.find(({ types }) => types[0] === 'postal_code')?.long_name ?? '';
    if (!zipCode) dispatch(showNotice('latlongNotFound'));
    return result ? { latlong, zipCode, address: result.formatted_address } : NO_ADDRESS;
  };

interface Confirming {
  /** A saved address is not about a courier yet. */
  skipsPrices: boolean;
  leave: () => void;
}

export const confirmSpot =
  ({ address, latlong, zipCode }: PinnedAddress, { skipsPrices, leave }: Confirming): Thunk<unknown> =>
  async (dispatch, getState, visit) => {
    const kodepos = getState().location.delivery.zipCode;
    if (!latlong || !kodepos) return dispatch(showNotice('latlongNotFound'));
    if (zipCode !== kodepos) {
      return dispatch(
        showNotice('gosendInvalidZipCode', {
          type: 'notfound',
          leftButtonTitle: 'button.changeDeliveryPinPoint',
          rightButtonTitle: 'button.changePostalCode',
          onPressRight: leave,
        }),
      );
    }
    if (skipsPrices) {
      dispatch(setLocDelivery({ address, latlong }));
      return visit.isHere() && leave();
    }

    const prices = await dispatch(underCover(getLogisticPrice({ params: { kodepos, latlong } })));
    const priceList = formatPriceList(prices);
    // A service without a price has no entry.
    const price = (priceList[GOSEND_INSTANT] ?? priceList[GOSEND_SAMEDAY])?.price ?? NOT_SERVED;
    if (price === OFF_NOW || price === NOT_SERVED) {
      void Analytic.onPopupGosendErrorOpen();
      const onward = { leftButtonTitle: 'popup.button.changeDeliveryServices', onPressLeft: leave };
      return dispatch(
        price === OFF_NOW
          ? showNotice('gosendExpiredTime', { type: 'gosend', ...onward })
          : showNotice('gosendNotAvailable', { type: 'gosend' }),
      );
    }
    dispatch(setLocDelivery({ address, latlong, priceList }));
    if (visit.isHere()) leave();
  };
