import { useEffect, useLayoutEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { dynatrace } from '@/analytics/dynatrace';
import {
  Color,
  logFailure,
  METRICS,
  moderateScale,
  sheet,
  showFailure,
  showPopup,
  Text,
  useBackKey,
  useLentStep,
  useLoad,
  useScreenCalls,
} from '@/components';
import { letGoOfLostItems } from '@/features/join/lostItems';
import { getLogisticList } from '@/features/orders/couriers/actions';
import { RECORD_MISSING } from '@/features/orders/placing/placeOrder';
import { useFooterRoom } from '@/features/orders/views/footerParts';
import { isHandled } from '@/features/payment/failures';
import { courierAddressOf } from '@/features/orders/rebuiltDraft';
import { replaceOrder } from '@/features/payment/recreation';
import type { SubmitOrder } from '@/features/payment/routeParams';
import { explainPickupFailure } from '@/features/pickup/outlets/ordering';
import { useOutlets } from '@/features/pickup/outlets/useOutlets';
import { MapPickupBooth } from '@/features/pickup/views/MapPickupBooth';
import { ModalFilterPickupBooth } from '@/features/pickup/views/ModalFilterPickupBooth';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearLocDelivery } from '@/store/slices/location';
import { clearOrderDelivery } from '@/store/slices/order';
import type { PickupPoint } from '@/store/slices/pickup';
import type { Thunk } from '@/store/types';
import { INDOMARET } from '@/utils/constants/orders';
import { FormFrame } from '../form/FormFrame';
import { recipientOf } from '../form/savedAddress';
import { openMap, orderCourier, storeDelivery } from '../form/steps';
import { NO_COURIER, useCourierForm } from '../form/useCourierForm';
import { DeliveryTab, type OpenCards } from '../joining/DeliveryTab';
import { JoinCart } from '../joining/JoinCart';
import { PickupTab } from '../joining/PickupTab';
import { orderPickup, reorderWithNumber } from '../joining/steps';
import { WayTabs, type Way } from '../joining/WayTabs';

declare module '@/navigation/routes' {
  interface RouteParams {
    CHOOSEDELIVERY: {
      option?: string;
      isEdit?: boolean;
      /** In edit mode the opener makes the order. */
      submitOrder?: SubmitOrder;
      selectedPickupBooth?: PickupPoint;
    };
  }
}

const askForAddress = () =>
  showPopup({
    type: 'tyragain',
    isTitleFull: true,
    imageStyle: styles.popupPicture,
    title: 'roduz.delivery.popupEmptyTitle',
    desc: 'roduz.delivery.popupEmptyDesc',
  });

export function ChooseDelivery({ navigation, route: { params } }: ScreenProps<'CHOOSEDELIVERY'>) {
  const dispatch = useAppDispatch();
  const calls = useScreenCalls();
  const isPickupOnly = useAppSelector(state => state.profile.userGroup === INDOMARET);
  const lastContact = useAppSelector(state => state.contact.receiverRoduz);
  const held = courierAddressOf(useAppSelector(state => state.order.detail));
  const footerRoom = useFooterRoom();
  const isEdit = params?.isEdit ?? false;
  const handBack = isEdit ? params?.submitOrder : undefined;

  const option = params?.option;
  const wayAfter = (way: Way): Way => (option === 'delivery' ? option : way);
  const [tab, setTab] = useState({ way: wayAfter('pickup'), option });
  if (tab.option !== option) setTab({ way: wayAfter(tab.way), option });
  const isDelivery = tab.way === 'delivery' && !isPickupOnly;
  const [expand, setExpand] = useState<OpenCards>({ information: true, logistic: true });

  useEffect(() => {
    void Analytic.onDidMountDeliverySim();
    const visit = dynatrace.userOpenSimDelivery();
    return () => void visit?.leaveAction();
  }, []);
  useLayoutEffect(() => {
    if (isEdit) return;
    // An edited address leaves its area behind, without the area's conditions.
    dispatch(clearLocDelivery());
    return () => {
      dispatch(clearLocDelivery());
      dispatch(clearOrderDelivery());
    };
  }, [dispatch, isEdit]);

  useLoad(getLogisticList(), { enabled: !isPickupOnly });
  const { location, catalogue, prices, recipient, blockProps, logistic, setLogistic, ifValid } = useCourierForm(
    'join',
    held ? recipientOf(held) : { ...lastContact, address: '' },
  );
  const { list, filterSheet, selected, hideMap } = useOutlets('joinTab', params?.selectedPickupBooth, !isDelivery);
  const { run: submitOrder } = useLentStep(reorderWithNumber);
  useBackKey(hideMap, { enabled: !!selected });

  const handOver: Thunk = async (dispatch, _, visit) => {
    await dispatch(storeDelivery(recipient, logistic));
    void Promise.resolve(handBack?.()).catch(logFailure);
    if (visit.isHere()) navigation.goBack();
  };

  function onFail(failure: unknown) {
    if (failure === RECORD_MISSING) void dispatch(letGoOfLostItems());
    else if (selected) void dispatch(explainPickupFailure(failure, hideMap));
    else if (!isHandled(failure)) dispatch(showFailure('order of a SIM by courier', failure));
  }

  function submitDelivery() {
    if (!navigation.isFocused()) return;
    const step = handBack ? handOver : replaceOrder({ create: orderCourier('join', recipient, logistic) });
    calls.send(
      ifValid(step, () => setExpand({ information: true, logistic: true })),
      { onFail },
    );
  }

  const submitPickup = () => calls.send(orderPickup(), { onFail });

  return (
    <View style={styles.fill}>
      <View aria-hidden={!!selected} style={styles.fill}>
        <FormFrame
          title="roduz.delivery.navbar"
          onBack={() => navigation.goBack()}
          floatingFooterRoom={isDelivery ? footerRoom - METRICS.gutter.s : METRICS.gutter.m}
          footer={
            isDelivery && (
              <JoinCart
                isDisabled={!(recipient.name && recipient.phone && recipient.address && logistic.type)}
                onContinue={submitDelivery}
                onAdd={() => navigation.isFocused() && navigation.push('CHOOSEADDON', { isEdit: true, submitOrder })}
              />
            )
          }
        >
          <View style={styles.heading}>
            <Text h3 role="heading" text={isPickupOnly ? 'roduz.delivery.titlePickUp' : 'roduz.delivery.title'} />
            <Text color={Color.grey75} text={isPickupOnly ? 'roduz.delivery.descPickUp' : 'roduz.delivery.desc'} />
          </View>
          {!isPickupOnly && <WayTabs active={tab.way} onChange={way => setTab({ way, option })} />}
          {isDelivery ? (
            <DeliveryTab
              fields={blockProps}
              location={location}
              catalogue={catalogue}
              prices={prices}
              chosenType={logistic.type}
              expand={expand}
              setExpandItem={card => setExpand({ ...expand, [card]: !expand[card] })}
              onPressZipCode={() => navigation.isFocused() && navigation.push('SEARCHADDRESS')}
              onPressGosend={() => {
                Keyboard.dismiss();
                calls.ask(openMap());
              }}
              onPressEmptyState={() => dispatch(askForAddress())}
              onPressLogistic={({ value: type, shippingFee, deliveryCost }) =>
                setLogistic(type === logistic.type ? NO_COURIER : { type, shippingFee, deliveryCost })
              }
            />
          ) : (
            <PickupTab {...list} />
          )}
        </FormFrame>
      </View>
      <MapPickupBooth selectedItem={selected} onSubmit={submitPickup} onClose={hideMap} />
      <ModalFilterPickupBooth {...filterSheet} />
    </View>
  );
}

const styles = sheet({
  fill: { flex: 1 },
  heading: { gap: METRICS.gutter.xxxs },
  popupPicture: { width: moderateScale(132), height: moderateScale(138) },
});
