import { useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { useAppDispatch } from '@/store/hooks';
import type { Shelf } from './grouping';
import { pressCategory, type ToppingGroupPress, type ToppingSheet } from './steps';

/** The state of a screen's `ToppingSheets`. `isPersonal` is the page of all toppings, which knows no sale prices. */
export function useToppingSheets({ isPersonal = false } = {}) {
  const dispatch = useAppDispatch();
  const [shown, show] = useState<ToppingSheet>();
  const [shelf, setShelf] = useState<Shelf>();

  function selectToppingGroupHandler(group: ToppingGroupPress) {
    if (isPersonal) Analytic.onSelectToppingGroupPersonalVODAZO({ topping_type: group.title });
    const next = dispatch(pressCategory(group));
    if (next === 'toppingCategory') setShelf({ group: group.name });
    if (next) show(next);
  }

  function onPressRegion(region: string, subtitle: string) {
    setShelf({ region, subtitle });
    show('toppingCategory');
  }

  const close = () => show(undefined);
  return { shown, shelf, takesSale: !isPersonal, show, close, selectToppingGroupHandler, onPressRegion };
}

export type ToppingSheetsState = ReturnType<typeof useToppingSheets>;
