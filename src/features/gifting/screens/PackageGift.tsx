import { useState } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { Color, sheet, useErrand, useFocus, useScreenCalls } from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { AppRouteReset } from '@/navigation/reference';
import { getGiftAddOnRoaming } from '@/features/catalogue/toppingActions';
import { useShelf } from '@/features/startSettings/useShelf';
import type { ProductId, ToppingCountry } from '@/store/catalogueRecords';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { clearOrderDraft } from '@/store/slices/order';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { REQUEST_GIFT, SEND_GIFT } from '@/utils/constants/gifting';
import { giftPayload, hasGifting, isRequestGift, orderGift, type GiftChoice } from '../catalogue/choosing';
import { GiftContext } from '../catalogue/GiftContext';
import { lacksDestination, toppingsOn, type OpenShelf } from '../catalogue/shelf';
import { showIfUntold } from '../placing';
import { GiftingTabs } from '../tabs';
import { ModalToppingGroupGift } from '../views/ModalToppingGroupGift';
import { ModalToppingRegionGift } from '../views/ModalToppingRegionGift';

declare module '@/navigation/routes' {
  interface RouteParams {
    PACKAGEGIFT: { isEdit?: boolean } & Partial<TabParams<'LISTPACKAGESGIFT' | 'LISTTOPPINGSGIFT' | 'LISTCREDITSGIFT'>>;
  }
}

const loadDestinations: Thunk<ToppingCountry[]> = async (dispatch, getState) => {
  await dispatch(getGiftAddOnRoaming(giftPayload(getState())));
  return getState().products.toppingCountry;
};

export function PackageGift({ navigation, route }: ScreenProps<'PACKAGEGIFT'>) {
  const isEdit = route.params?.isEdit ?? false;
  const dispatch = useAppDispatch();
  const language = useLanguage();
  // Kept, since a request that is opened meanwhile changes the type in the store.
  const [isRequest] = useState(() => isRequestGift(store.getState()));
  const destinations = useShelf(loadDestinations, { isOn: useAppSelector(hasGifting) });
  const [shelf, setShelf] = useState<OpenShelf>();
  const { send } = useScreenCalls();

  useErrand();
  useFocus(() => void (isEdit || dispatch(clearOrderDraft())));

  function leave() {
    if (isEdit) navigation.goBack();
    else if (isRequest) AppRouteReset({ routes: [{ name: 'SUCCESSREQUESTGIFT' }] });
    else navigation.push('PAYMENTGIFT');
  }

  const giveItem = (choice: GiftChoice) =>
    send(orderGift(choice, { isRequest, isEdit }), {
      onDone: leave,
      onFail: failure => dispatch(showIfUntold(failure)),
    });

  const isChoosingDestination = shelf !== undefined && lacksDestination(shelf);
  const listed = isChoosingDestination ? undefined : shelf;
  const toppings = listed && toppingsOn(listed);

  function selectTopping(id: ProductId) {
    const topping = toppings?.find(item => item.id === id);
    if (!listed || !topping) return;
    const { price, title } = topping;
    const report = (isAsked: boolean) =>
      Analytic[isAsked ? 'onClickToppingGift' : 'onClickToppingSendGiftClick']({
        topping_id: id,
        topping_name: title.id,
      });
    setShelf(undefined);
    giveItem({ group: 'addon', key: id, price, report, loadPrices: listed.loadPrices });
  }

  return (
    <GiftContext value={{ isRequest, giveItem, selectToppingGroupHandler: setShelf }}>
      <View testID="screen-PackageGift" style={styles.page}>
        <GiftingTabs giftType={isRequest ? REQUEST_GIFT : SEND_GIFT} />
        <ModalToppingGroupGift
          visible={listed !== undefined}
          title={listed?.country ?? listed?.category.title}
          subtitle={listed?.category.desc}
          addOnList={toppings}
          activeLanguage={language}
          onSelectTopping={selectTopping}
          onRequestClose={() => setShelf(undefined)}
        />
        <ModalToppingRegionGift
          visible={isChoosingDestination}
          load={destinations}
          toppingCountry={destinations.data}
          onPressRegion={country => setShelf(open => open && { ...open, country })}
          onRequestClose={() => setShelf(undefined)}
        />
      </View>
    </GiftContext>
  );
}

const styles = sheet({ page: { flex: 1, backgroundColor: Color.grey15 } });
