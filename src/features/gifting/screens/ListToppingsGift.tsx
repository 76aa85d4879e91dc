import { useEffect, useEffectEvent } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { useLoad } from '@/components';
import { getGiftAddOnCategories, getGiftAddOnRoaming, getGiftAddOns } from '@/features/catalogue/toppingActions';
import type { ToppingCategory } from '@/store/catalogueRecords';
import { useAppSelector } from '@/store/hooks';
import type { Thunk } from '@/store/types';
import { giftPayload, hasGifting } from '../catalogue/choosing';
import { useGiftPage } from '../catalogue/GiftContext';
import { BundleToppingGift } from '../views/BundleToppingGift';
import { GiftTab } from '../views/GiftTab';

const loadToppings = (): Thunk<ToppingCategory[]> => async (dispatch, getState) => {
  const payload = giftPayload(getState());
  await dispatch(getGiftAddOnRoaming(payload));
  const categories = await dispatch(getGiftAddOnCategories(payload));
  await dispatch(getGiftAddOns(payload));
  return Object.values(categories);
};

export function ListToppingsGift() {
  const { isRequest, selectToppingGroupHandler } = useGiftPage();
  const isOn = useAppSelector(hasGifting);
  const load = useLoad(loadToppings(), { enabled: isOn });

  const report = useEffectEvent(() => {
    if (isOn) Analytic[isRequest ? 'onLoadToppingGift' : 'onLoadToppingSendGiftScreen']();
  });
  useEffect(() => report(), []);

  return (
    <GiftTab name="ListToppingsGift" load={load}>
      <BundleToppingGift dataList={load.data} onPress={selectToppingGroupHandler} />
    </GiftTab>
  );
}
