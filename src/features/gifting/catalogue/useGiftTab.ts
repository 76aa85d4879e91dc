import { useEffect, useEffectEvent, useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { useSwitchedLoad } from '@/features/startSettings/useShelf';
import { useAppSelector } from '@/store/hooks';
import type { Thunk } from '@/store/types';
import { isEmpty } from '@/utils/values';
import { hasGifting } from './choosing';
import { useGiftPage } from './GiftContext';

type Event =
  | `onLoad${'Package' | 'Topping' | 'Credit'}SendGiftScreen`
  | 'onLoadPackagerequestGift'
  | `onLoad${'Topping' | 'Credit'}Gift`;

/** What the tabs of the catalogue share. Nothing is loaded or reported while gifting is off. */
export function useGiftTab<Data>(request: Thunk<Data>, events: { send: Event; request: Event }) {
  const page = useGiftPage();
  const isOn = useAppSelector(hasGifting);
  const [data, setData] = useState<Data>();
  /** Also follows a refused order. */
  const loadPrices: Thunk<Data> = async dispatch => {
    const list = await dispatch(request);
    setData(() => list);
    return list;
  };
  const load = useSwitchedLoad(loadPrices, { isOn, hasContent: !isEmpty(data) });

  const report = useEffectEvent(() => {
    if (isOn) Analytic[page.isRequest ? events.request : events.send]();
  });
  useEffect(() => report(), []);

  return { ...page, load: { ...load, data }, loadPrices };
}
