import { useEffect, useRef, useState } from 'react';
import { useHasFocus, useLoad, type useScreenCalls } from '@/components';
import { hasAddress } from '@/features/delivery/address/records';
import type { CourierChoice } from '@/features/orders/couriers/choices';
import { AppGoBack, AppRoutePush } from '@/navigation/reference';
import type { ScreenNavigation } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { isEmpty } from '@/utils/values';
import { goodsWeight } from '@/features/orders/placing/shipping';
import { chooseCourier, dropSoldOutGoods, initDeliveryNonTelco, saveAddress } from './delivery';
import { loadCheckout } from './loading';
import type { Editing } from './useEditing';

/** What the goods still need to be sent. */
export type Missing = 'address' | 'courier';

interface Options {
  navigation: Pick<ScreenNavigation, 'addListener' | 'isFocused'>;
  send: ReturnType<typeof useScreenCalls>['send'];
  afterSaving: Editing['afterSaving'];
}

export function useGoodsDelivery({ navigation, send, afterSaving }: Options) {
  const dispatch = useAppDispatch();
  const hasGoods = useAppSelector(state => !isEmpty(state.order.draft.nontelco));
  const weight = useAppSelector(state => goodsWeight(state.order.draft.nontelco));
  const ordered = useAppSelector(state => state.order.draft.delivery);
  const saved = useAppSelector(state => state.nontelco.delivery);
  const courier = ordered?.logistic;
  // The card names the place that the goods go to, also where the saved address has changed since.
  const address = courier?.type && ordered?.address ? { ...saved, ...ordered.address } : saved;
  const missing: Missing | undefined =
    !hasGoods || courier?.type ? undefined : hasAddress(address) ? 'courier' : 'address';
  const couriers = useAppSelector(state => state.logistic.data);
  const priceList = useAppSelector(state => state.location.delivery.priceList);
  const hasFocus = useHasFocus();
  const prices = useLoad(initDeliveryNonTelco(weight), {
    key: weight,
    enabled: hasGoods && hasFocus,
    hasContent: priceList !== null,
    // Another load would empty the prices, and the user may be choosing among them.
    renews: false,
  });
  const [isSheetOpen, setSheetOpen] = useState(false);
  const choice = useRef<CourierChoice>(undefined);

  // By the arrow, the back key or the gesture alike.
  useEffect(
    () => navigation.addListener('beforeRemove', () => void dispatch(dropSoldOutGoods())),
    [navigation, dispatch],
  );

  return {
    hasGoods,
    missing,
    card: {
      data: address,
      dataCourier: courier,
      onPress: () =>
        afterSaving(() => {
          if (!navigation.isFocused()) return;
          AppRoutePush('DELIVERYSIM', {
            addressFromNavigate: address,
            isChangeProfileAddress: true,
            onSaveAddress(next) {
              void dispatch(saveAddress(next));
              AppGoBack();
            },
          });
        }),
      onPressCourier() {
        if (prices.hasFailed) prices.reload();
        setSheetOpen(true);
      },
    },
    sheet: {
      visible: isSheetOpen,
      item: couriers,
      priceListData: priceList,
      prices,
      selectedValue: courier?.type,
      onSelectLogistic(chosen: CourierChoice) {
        choice.current = chosen;
      },
      onRequestClose: () => setSheetOpen(false),
      onSubmit: () => choice.current && send(chooseCourier(choice.current, loadCheckout)),
    },
  };
}
