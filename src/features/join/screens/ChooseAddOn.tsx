import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { dynatrace } from '@/analytics/dynatrace';
import { useHasFocus, useLoad, useScreenCalls, useSettled, type LoadState } from '@/components';
import { getCredits } from '@/features/catalogue/creditActions';
import { clearEndedOffers, showSaleEnd } from '@/features/catalogue/flashSale/endedSale';
import { lacksPackage } from '@/features/orders/placing/placeOrder';
import { useSwitch } from '@/features/settings/switches';
import { retriedTogether, useShelf } from '@/features/startSettings/useShelf';
import type { ScreenProps } from '@/navigation/routes';
import type { ProductId } from '@/store/catalogueRecords';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';
import { TOPPING } from '@/utils/constants/orders';
import { isEmpty } from '@/utils/values';
import {
  addLinkedAddOn,
  extrasReport,
  findAddOn,
  hasToppings,
  loadToppings,
  needsDetail,
  notePackageOrigin,
  restoreSelection,
  submitExtras,
  toggleAddOn,
  toggleCredit,
} from '../addOns/steps';
import { ViewChooseAddOn, type AddOnSheet } from '../addOns/ViewChooseAddOn';
import { saleCardFields } from '../flashSale/steps';
import { loadFlashSale, useJoinSale } from '../flashSale/useJoinSale';
import { useLocationOffers } from '../locationOffers';
import { changeOrder, editParamsOf, isGuest, leaveShop, returnToPackages, type EditParams } from '../onward';

declare module '@/navigation/routes' {
  interface RouteParams {
    CHOOSEADDON: EditParams & { planId?: string };
  }
}

export function ChooseAddOn({ navigation, route: { params } }: ScreenProps<'CHOOSEADDON'>) {
  const dispatch = useAppDispatch();
  const { send } = useScreenCalls();
  const { isEdit, submitOrder } = editParamsOf(params);
  const [openSheet, setOpenSheet] = useState<AddOnSheet>();
  const isInFront = useHasFocus();

  const start = useEffectEvent(() => {
    Analytic.onLoadSelectToppingRODUZ();
    const action = dynatrace.userOpenAddToppingPage();
    return () => void action?.leaveAction();
  });
  useEffect(() => start(), []);

  // Once, before the user can tap. In a rebuilt stack the page waits underneath while the draft is still being filled.
  const [hasBeenSeen, setSeen] = useState(false);
  if (isInFront && !hasBeenSeen) setSeen(true);
  useLayoutEffect(() => {
    if (hasBeenSeen) void dispatch(restoreSelection(isEdit));
  }, [dispatch, hasBeenSeen, isEdit]);

  const toppings = useShelf(loadToppings(), {
    isOn: useSwitch('CATALOGUE_TOPPING', 'roduz'),
    // Once they are loaded, the answer tells: they may all be without a category.
    hasContent: useAppSelector(hasToppings) || undefined,
  });
  const credits = useShelf(getCredits(), {
    isOn: useSwitch('CATALOGUE_PULSA', 'roduz'),
    hasContent: useAppSelector(({ products }) => !isEmpty(products.creditData)),
  });
  const isSaleKnown = useAppSelector(({ flashsale }) => flashsale.isKnown);
  const saleLoad = useLoad(loadFlashSale(), { isGiven: isSaleKnown && !isEdit });
  const sale = useJoinSale(saleLoad.isLoading, clearEndedOffers);
  // The sale's card stands above the lists.
  const isSettled = useSettled(isSaleKnown || !saleLoad.isLoading);
  const below = (list: LoadState) => ({ ...list, isLoading: list.isLoading || !isSettled });
  const offers = useLocationOffers('addOn', { isBusy: openSheet !== undefined });

  const linkedId = useAppSelector(state => findAddOn(state, params?.planId)?.id);
  useEffect(() => {
    if (linkedId === undefined || !hasBeenSeen) return;
    void dispatch(addLinkedAddOn(linkedId));
    navigation.setParams({ planId: undefined });
  }, [dispatch, navigation, linkedId, hasBeenSeen]);

  const [cameWithSale] = useState(() => !isEmpty(store.getState().order.draft.bundleFS));
  const hasLostPackage = useAppSelector(lacksPackage) && cameWithSale;
  const chooseAnotherPackage = useEffectEvent(() => {
    void dispatch(showSaleEnd());
    if (isEdit) navigation.replace('CHOOSEPACKAGE', { isEdit, submitOrder });
    else returnToPackages();
  });
  useEffect(() => {
    if (hasLostPackage && isInFront) chooseAnotherPackage();
  }, [hasLostPackage, isInFront]);

  const goBack = () => navigation.goBack();

  function onPressAddOn(addonId: ProductId) {
    if (!needsDetail(store.getState(), addonId)) void dispatch(toggleAddOn(addonId));
    else if (navigation.isFocused()) navigation.push('SUBSCRIPTIONSADDONDETAIL', { addonId });
  }

  function navigateToFlashSalePage() {
    if (!navigation.isFocused()) return;
    Analytic.onClickCardFSRoduzTopping(saleCardFields(sale, TOPPING));
    navigation.push('CHOOSEFLASHSALE', { isEdit, isTopping: true, submitOrder });
  }

  function navigateToAuthMenu() {
    if (!navigation.isFocused()) return;
    setOpenSheet(undefined);
    const report = extrasReport(store.getState());
    Analytic.onSubmitItemRODUZ(report);
    dynatrace.userSubmitTopping(report ?? null);
    if (isEdit) {
      return send(changeOrder(submitExtras(), submitOrder), { onDone: outcome => outcome === 'paid' || goBack() });
    }
    void dispatch(submitExtras());
    if (isGuest(store.getState().profile)) void dispatch(notePackageOrigin());
    leaveShop();
  }

  return (
    <ViewChooseAddOn
      {...retriedTogether({ toppings: below(toppings), credits: below(credits) })}
      sale={sale}
      offers={offers}
      openSheet={isInFront ? openSheet : undefined}
      setOpenSheet={setOpenSheet}
      onPressAddOn={onPressAddOn}
      onPressCredit={value => dispatch(toggleCredit(value))}
      navigateGoBack={goBack}
      navigateToAuthMenu={navigateToAuthMenu}
      navigateToFlashSalePage={navigateToFlashSalePage}
    />
  );
}
