import { useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { useAppDispatch } from '@/store/hooks';
import type { SheetFlags } from '../page/useSheetFlags';
import type { Shelf } from './grouping';
import { pressCategory, type ToppingGroupPress } from './steps';

/** The state of a screen's `ToppingSheets`. `isPersonal` is the page of all toppings, which knows no sale prices. */
export function useToppingSheets({ modalVisible, setModalVisible }: SheetFlags, { isPersonal = false } = {}) {
  const dispatch = useAppDispatch();
  const [shelf, setShelf] = useState<Shelf>();

  function selectToppingGroupHandler(group: ToppingGroupPress) {
    if (isPersonal) Analytic.onSelectToppingGroupPersonalVODAZO({ topping_type: group.title });
    const next = dispatch(pressCategory(group));
    if (next === 'toppingCategory') setShelf({ group: group.name });
    if (next) setModalVisible(next, true);
  }

  function onPressRegion(region: string, subtitle: string) {
    setShelf({ region, subtitle });
    setModalVisible('toppingRegion', false);
    setModalVisible('toppingCategory', true);
  }

  return { modalVisible, setModalVisible, shelf, takesSale: !isPersonal, selectToppingGroupHandler, onPressRegion };
}

export type ToppingSheetsState = ReturnType<typeof useToppingSheets>;
