import { useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { useScreenCalls } from '@/components';
import type { SheetFlags } from '../page/useSheetFlags';
import type { Shelf } from './grouping';
import { pressCategory, type ToppingGroupPress } from './steps';

/** The state of a screen's `ToppingSheets`. `isPersonal` is the page of all toppings, which knows no sale prices. */
export function useToppingSheets({ modalVisible, setModalVisible }: SheetFlags, { isPersonal = false } = {}) {
  const { ask } = useScreenCalls();
  const [shelf, setShelf] = useState<Shelf>();

  function selectToppingGroupHandler(group: ToppingGroupPress) {
    if (isPersonal) Analytic.onSelectToppingGroupPersonalVODAZO({ topping_type: group.title });
    ask(pressCategory(group), {
      onDone(next) {
        if (next === 'toppingCategory') setShelf({ group: group.name, title: group.title });
        if (next) setModalVisible(next, true);
      },
    });
  }

  function onPressRegion(region: string, subtitle: string) {
    setShelf({ region, subtitle });
    setModalVisible('toppingRegion', false);
    setModalVisible('toppingCategory', true);
  }

  return { modalVisible, setModalVisible, shelf, takesSale: !isPersonal, selectToppingGroupHandler, onPressRegion };
}

export type ToppingSheetsState = ReturnType<typeof useToppingSheets>;
