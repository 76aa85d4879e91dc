import { useEffect, useEffectEvent, useState } from 'react';
import { dynatrace } from '@/analytics/dynatrace';
import { showFailure, useScreenCalls } from '@/components';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { DeliveryLocation } from '@/store/slices/location';
import type { LogisticPriceList } from '@/store/slices/logistic';
import type { Thunk } from '@/store/types';
import { isNameWellFormed, validateDeliveryOrder, type Recipient } from './checks';
import { explainFault, refreshPrices, type Logistic, type OrderMode } from './steps';
import { useRecipientForm } from './useRecipientForm';

export const NO_COURIER: Logistic = { type: '', shippingFee: 0, deliveryCost: 0 };

/** A SIM's recipient and courier, with prices that follow the area and the pin. */
export function useCourierForm(mode: OrderMode, initial?: Recipient) {
  const dispatch = useAppDispatch();
  const pricing = useScreenCalls();
  const location = useAppSelector(state => state.location.delivery);
  const catalogue = useAppSelector(state => state.logistic.data);
  const { recipient, blockProps, markFault, focusSoon } = useRecipientForm(initial);
  const { zipCode, latlong, priceList, paymentCondition } = location;

  // A choice holds for the very prices that it was made from.
  const [chosen, setChosen] = useState<{ logistic: Logistic; from: LogisticPriceList | null }>();
  const logistic = chosen?.from === priceList ? chosen.logistic : NO_COURIER;

  // Whatever changes the area or brings its prices makes a new record.
  const [lostFor, setLostFor] = useState<DeliveryLocation>();
  function askPrices() {
    pricing.callOff();
    pricing.ask(refreshPrices(mode), {
      onFail(failure) {
        setLostFor(location);
        dispatch(showFailure('prices of the couriers', failure));
      },
    });
  }
  const onArea = useEffectEvent(askPrices);
  // Every pick of an area brings a new record of conditions, also for the same postal code.
  useEffect(() => onArea(), [zipCode, latlong, paymentCondition]);

  // The map brings prices too.
  const isLost = !priceList && lostFor === location;

  /** Runs the step for a delivery that passes its checks, and explains what is wrong with any other. */
  const ifValid =
    (step: Thunk<unknown>, onFault?: () => void): Thunk<unknown> =>
    dispatch =>
      validateDeliveryOrder({
        address: { ...recipient, zipCode },
        logistic,
        validation: { name: isNameWellFormed(recipient.name) },
        logisticData: catalogue,
      }).then(
        () => dispatch(step),
        (fault: Error) => {
          dynatrace.userFailToSubmitSimDelivery(fault);
          markFault(fault.message);
          onFault?.();
          dispatch(explainFault(fault.message, zipCode, focusSoon));
        },
      );

  return {
    location,
    catalogue,
    prices: { isLost, isLoading: !isLost && !priceList, reload: askPrices },
    recipient,
    blockProps,
    logistic,
    setLogistic: (choice: Logistic) => setChosen({ logistic: choice, from: priceList }),
    ifValid,
  };
}
