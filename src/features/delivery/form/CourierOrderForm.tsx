import { useLayoutEffect } from 'react';
import { Keyboard } from 'react-native';
import { moderateScale, showPopup, Text, useScreenCalls } from '@/components';
import type { CourierChoice } from '@/features/orders/couriers/choices';
import { CardPrice } from '@/features/orders/views/CardPrice';
import type { ScreenNavigation } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearLocDelivery } from '@/store/slices/location';
import { clearOrderDelivery, clearOrderDraft, orderDelivery } from '@/store/slices/order';
import { ButtonDeliveryMap } from '../views/ButtonDeliveryMap';
import { CardLogistic } from '../views/CardLogistic';
import { DeliveryAddressForm } from '../views/DeliveryAddressForm';
import { DeliveryRecipientForm } from '../views/DeliveryRecipientForm';
import { FormFrame } from './FormFrame';
import { areaText } from './savedAddress';
import { openMap, orderCourier, type OrderMode } from './steps';
import { useCourierForm } from './useCourierForm';

export function CourierOrderForm({ navigation, mode }: { navigation: ScreenNavigation; mode: OrderMode }) {
  const dispatch = useAppDispatch();
  const calls = useScreenCalls();
  const draftPrice = useAppSelector(state => state.order.draft.price);
  const { location, catalogue, prices, recipient, blockProps, logistic, setLogistic, ifValid } = useCourierForm(mode);
  const { zipCode, latlong, priceList, paymentCondition } = location;
  const isReqSimActiveUser = mode === 'replacement';

  useLayoutEffect(() => {
    // An edited address leaves its area behind, with the prices of goods.
    dispatch(clearLocDelivery());
    if (mode === 'simRequest') dispatch(clearOrderDraft());
    return () => {
      dispatch(clearLocDelivery());
      dispatch(clearOrderDelivery());
    };
  }, [dispatch, mode]);

  function choose({ value: type, shippingFee, deliveryCost }: CourierChoice) {
    const choice = { type, shippingFee, deliveryCost };
    setLogistic(choice);
    dispatch(orderDelivery({ price: deliveryCost, delivery: { logistic: choice } }));
  }

  return (
    <FormFrame
      title="navbar.checkout"
      onBack={() => navigation.goBack()}
      floatingFooterRoom={moderateScale(112)}
      footer={
        <CardPrice
          price={{ ...(mode === 'join' && draftPrice), logistic: logistic.deliveryCost }}
          isRequestNewSIM={mode !== 'join'}
          onPress={() => calls.send(ifValid(orderCourier(mode, recipient, logistic)))}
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
        prices={zipCode ? prices : undefined}
        paymentCondition={paymentCondition}
        selectedValue={logistic.type}
        isReqSimActiveUser={isReqSimActiveUser}
        reqSetPopUp={popup => dispatch(showPopup(popup))}
        onSelectLogistic={choose}
      />
    </FormFrame>
  );
}
