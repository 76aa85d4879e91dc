import { useEffect } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { useClosing } from '@/components';
import { useSwitch } from '@/features/settings/switches';
import { useSwitchedLoad } from '@/features/startSettings/useShelf';
import { AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import type { ProductId } from '@/store/catalogueRecords';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import type { AutorenewalTopping } from '@/store/slices/autorenewal';
import { getAutorenewalToppings, selectAutorenewalToppingCategory } from '../actions';
import type { ChosenCategory } from '../records';
import { useLinkedPlan } from '../useLinkedPlan';
import { AutorenewalModalToppingList } from '../views/AutorenewalModalToppingList';
import { AutorenewalToppingGroupList } from '../views/AutorenewalToppingGroupList';

declare module '@/navigation/routes' {
  interface RouteParams {
    /** `planId` is opened once, when the list has it. */
    AUTORENEWALSELECTTOPPING: { planId?: ProductId | null };
  }
}

function openDetail(selectedItem: AutorenewalTopping, isAutoSelect: boolean) {
  Analytic.onAutoRenewalToppingClick({ topping_name: selectedItem.group.name, topping_variant: selectedItem.title });
  AppRouteNavigate('AUTORENEWALPACKAGEDETAIL', { selectedItem, isAutoSelect });
}

export function AutorenewalSelectTopping({ navigation, route }: ScreenProps<'AUTORENEWALSELECTTOPPING'>) {
  const dispatch = useAppDispatch();
  const toppings = useAppSelector(state => state.autorenewal.toppings);
  const categories = Object.values(useAppSelector(state => state.autorenewal.availableToppingCategories));
  const shown = useAppSelector(state => state.autorenewal.activeToppings);
  const isOn = useSwitch('AUTORENEWAL');
  const language = useLanguage();
  const load = useSwitchedLoad(getAutorenewalToppings(), { key: language, isOn, hasContent: categories.length > 0 });

  useEffect(() => {
    if (isOn) Analytic.onAutoRenewalToppingScreen();
  }, [isOn]);

  const close = () => dispatch(selectAutorenewalToppingCategory(null));
  // The selection is the store's, and would open the sheet again at the next visit.
  useClosing(() => void close());

  function open(category: ChosenCategory) {
    Analytic.onAutoRenewalTopping({ topping_name: category.title });
    void dispatch(selectAutorenewalToppingCategory(category));
  }

  useLinkedPlan({
    planId: route.params?.planId,
    items: toppings,
    hasLoaded: load.data !== undefined,
    open: topping => openDetail(topping, true),
    forget: () => navigation.setParams({ planId: null }),
  });

  return (
    <>
      <AutorenewalToppingGroupList
        toppingPreferences={categories}
        isLoading={load.isLoading}
        isRefreshing={load.isRefreshing}
        isLost={load.isLost}
        onRefresh={load.refresh}
        onRetry={load.reload}
        onSelectToppingGroup={open}
      />
      <AutorenewalModalToppingList
        visible={shown.length > 0}
        addOnList={shown}
        activeLanguage={language}
        onRequestClose={close}
        onSelectTopping={async topping => {
          await close();
          openDetail(topping, false);
        }}
      />
    </>
  );
}
