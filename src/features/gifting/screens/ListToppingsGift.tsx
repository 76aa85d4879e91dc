import { getGiftAddOnCategories, getGiftAddOns } from '@/features/catalogue/toppingActions';
import type { ToppingCategory } from '@/store/catalogueRecords';
import type { Thunk } from '@/store/types';
import { giftPayload } from '../catalogue/choosing';
import { useGiftTab } from '../catalogue/useGiftTab';
import { BundleToppingGift } from '../views/BundleToppingGift';
import { GiftTab } from '../views/GiftTab';

const loadToppings = (): Thunk<ToppingCategory[]> => async (dispatch, getState) => {
  const payload = giftPayload(getState());
  const categories = dispatch(getGiftAddOnCategories(payload));
  await dispatch(getGiftAddOns({ ...payload, after: categories }));
  return Object.values(await categories);
};

export function ListToppingsGift() {
  const { selectToppingGroupHandler, load } = useGiftTab(loadToppings(), {
    send: 'onLoadToppingSendGiftScreen',
    request: 'onLoadToppingGift',
  });

  return (
    <GiftTab name="ListToppingsGift" load={load}>
      <BundleToppingGift dataList={load.data} onPress={selectToppingGroupHandler} />
    </GiftTab>
  );
}
