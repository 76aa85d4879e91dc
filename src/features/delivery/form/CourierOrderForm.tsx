import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { dynatrace } from '@/analytics/dynatrace';
import { moderateScale, Text, useScreenCalls } from '@/components';
import { CardPrice } from '@/features/orders/views/CardPrice';
import type { ScreenNavigation } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearLocDelivery } from '@/store/slices/location';
import type { LogisticPriceList } from '@/store/slices/logistic';
import { clearOrderDelivery, clearOrderDraft, orderDelivery } from '@/store/slices/order';
import { setPopUp } from '@/store/slices/popup';
import type { Thunk } from '@/store/types';
import type { CourierChoice } from '../couriers/choices';
import { ButtonDeliveryMap } from '../views/ButtonDeliveryMap';
import { CardLogistic } from '../views/CardLogistic';
import { DeliveryAddressForm } from '../views/DeliveryAddressForm';
import { DeliveryRecipientForm } from '../views/DeliveryRecipientForm';
import { validateDeliveryOrder } from './checks';
import { FormFrame } from './FormFrame';
import { areaText } from './savedAddress';
import { explainFault, openMap, orderCourier, refreshPrices, type Logistic, type OrderMode } from './steps';
import { useRecipientForm } from './useRecipientForm';

const NO_COURIER: Logistic = { type: '', shippingFee: 0, deliveryCost: 0 };

export function CourierOrderForm({ navigation, mode }: { navigation: ScreenNavigation; mode: OrderMode }) {
  const dispatch = useAppDispatch();
  const calls = useScreenCalls();
  const pricing = useScreenCalls();
  const location = useAppSelector(state => state.location.delivery);
  const catalogue = useAppSelector(state => state.logistic.data);
  const draftPrice = useAppSelector(state => state.order.draft.price);
  const { recipient, validity, blockProps, markFault, focusSoon } = useRecipientForm();
  const { zipCode, latlong, priceList, paymentCondition } = location;
  const isReqSimActiveUser = mode === 'replacement';

  // A choice holds for the very prices that it was made from.
  const [chosen, setChosen] = useState<{ logistic: Logistic; from: LogisticPriceList | null }>();
  const logistic = chosen?.from === priceList ? chosen.logistic : NO_COURIER;

  useLayoutEffect(() => {
    // An edited address leaves its area behind, with the prices of goods.
    dispatch(clearLocDelivery());
    if (mode === 'simRequest') dispatch(clearOrderDraft());
    return () => {
      dispatch(clearLocDelivery());
      dispatch(clearOrderDelivery());
    };
  }, [dispatch, mode]);

  const askPrices = useEffectEvent(() => {
    pricing.callOff();
    pricing.ask(refreshPrices(mode));
  });
  // Every pick of an area brings a new record of conditions, also for the same postal code.
  useEffect(() => askPrices(), [zipCode, latlong, paymentCondition]);

  function choose({ value: type, shippingFee, deliveryCost }: CourierChoice) {
    const choice = { type, shippingFee, deliveryCost };
    setChosen({ logistic: choice, from: priceList });
    dispatch(orderDelivery({ price: deliveryCost, delivery: { logistic: choice } }));
  }

  const submit: Thunk = stepDispatch =>
    validateDeliveryOrder({
      address: { ...recipient, zipCode },
      logistic,
      validation: validity,
      logisticData: catalogue,
    }).then(
      () => stepDispatch(orderCourier(mode, recipient, logistic)),
      (fault: Error) => {
        dynatrace.userFailToSubmitSimDelivery(fault);
        markFault(fault.message);
        stepDispatch(explainFault(fault.message, zipCode, focusSoon));
      },
    );

  return (
    <FormFrame
      title="navbar.checkout"
      onBack={() => navigation.goBack()}
      floatingFooterRoom={moderateScale(112)}
      footer={
        <CardPrice
          price={{ ...(mode === 'join' && draftPrice), logistic: logistic.deliveryCost }}
          isRequestNewSIM={mode !== 'join'}
          onPress={() => calls.send(submit)}
        />
      }
    >
      <Text h3 role="heading" text="title.checkOut.inputRecipientInformation" />
      <DeliveryRecipientForm {...blockProps} />
      <DeliveryAddressForm
        {...blockProps}
        zipCodeLocation={areaText(location)}
        reqSearchZipCode={() => navigation.isFocused() && navigation.push('SEARCHADDRESS', { isReqSimActiveUser })}
      />
      {!isReqSimActiveUser && (
        <ButtonDeliveryMap
          latlong={latlong}
          zipCode={zipCode}
          logisticData={catalogue}
          onPress={() => {
            Keyboard.dismiss();
            calls.ask(openMap());
          }}
        />
      )}
      <Text md bold role="heading" text="title.checkOut.logisticInfo" />
      <CardLogistic
        logisticData={catalogue}
        priceListData={priceList}
        paymentCondition={paymentCondition}
        selectedValue={logistic.type}
        isReqSimActiveUser={isReqSimActiveUser}
        reqSetPopUp={popup => dispatch(setPopUp(popup))}
        onSelectLogistic={choose}
      />
    </FormFrame>
  );
}
