import { useEffect, useEffectEvent } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { useLoad } from '@/components';
import { getGiftAddOnCategories, getGiftAddOnRoaming, getGiftAddOns } from '@/features/catalogue/toppingActions';
import { CardToppingGroup } from '@/features/catalogue/views/CardToppingGroup';
import { CategoryGrid, times } from '@/features/renew/toppings/CategoryGrid';
import type { ToppingCategory } from '@/store/catalogueRecords';
import { useAppSelector } from '@/store/hooks';
import type { Thunk } from '@/store/types';
import { giftPayload, hasGifting } from '../catalogue/choosing';
import { useGiftPage } from '../catalogue/GiftContext';
import { GiftTab } from '../views/GiftTab';

const WAITING = 8;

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
      <CategoryGrid testID="GiftToppings">
        {load.data
          ? load.data.map(({ name, title, image }) => (
              <CardToppingGroup
                key={name}
                name={name}
                title={title}
                imageUri={image}
                onPress={selectToppingGroupHandler}
              />
            ))
          : times(WAITING).map(place => <CardToppingGroup key={place} />)}
      </CategoryGrid>
    </GiftTab>
  );
}
