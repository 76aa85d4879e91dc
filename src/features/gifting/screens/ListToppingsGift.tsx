import { getGiftAddOnCategories, getGiftAddOns } from '@/features/catalogue/toppingActions';
import type { Thunk } from '@/store/types';
import { giftPayload } from '../catalogue/choosing';
import type { GiftShelf } from '../catalogue/shelf';
import { useGiftTab } from '../catalogue/useGiftTab';
import { BundleToppingGift } from '../views/BundleToppingGift';
import { GiftTab } from '../views/GiftTab';

const loadToppings = (): Thunk<GiftShelf[]> => async (dispatch, getState) => {
  const payload = giftPayload(getState());
  const categories = dispatch(getGiftAddOnCategories(payload));
  const toppings = Object.values(await dispatch(getGiftAddOns({ ...payload, after: categories })));
  return Object.values(await categories).map(category => ({ category, toppings }));
};

export function ListToppingsGift() {
  const { selectToppingGroupHandler, load, loadPrices } = useGiftTab(loadToppings(), {
    send: 'onLoadToppingSendGiftScreen',
    request: 'onLoadToppingGift',
  });

  return (
    <GiftTab name="ListToppingsGift" load={load}>
      <BundleToppingGift dataList={load.data} onPress={shelf => selectToppingGroupHandler({ ...shelf, loadPrices })} />
    </GiftTab>
  );
}
