import type { OrderDetail } from '@/store/slices/order';
import { setBYOPData, setStashBYOP } from '@/store/slices/products';
import type { Thunk } from '@/store/types';

/** The sliders may have been moved since the order was made: the package goes back to what the order holds. */
export const initStashBYOP =
  ({ items }: Pick<OrderDetail, 'items'>): Thunk =>
  async (dispatch, getState) => {
    const { stashBYOP: stash, known } = getState().products;
    const item = stash && items.find(({ plan_id }) => String(plan_id) === String(stash.id));
    if (!item) return;
    const isCurrent = String(item.plan_description) === String(known.packages[stash.id]?.chargeId);
    dispatch(isCurrent ? setStashBYOP(null) : setBYOPData({ planId: stash.id, data: stash }));
  };
