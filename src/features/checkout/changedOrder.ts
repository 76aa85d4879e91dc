import { recreateOrder, type OrderRecipe } from '@/features/payment/recreation';
import type { Recreation } from '@/features/payment/routeParams';
import type { Thunk } from '@/store/types';
import { complainTo, withVisit } from '@/store/visits';

/** For a change on the checkout itself, which says so when the new order `isMade` and does not come. */
export const makeChangedOrder =
  (create: Thunk<unknown>, reload: OrderRecipe['reload']): Thunk<{ recreation: Recreation; isMade: boolean }> =>
  async (dispatch, _, visit) => {
    let isMade = false;
    const complain = (show: () => void) => void (isMade || complainTo(visit, show));
    const recreate = recreateOrder({
      async create(dispatch) {
        await dispatch(create);
        isMade = true;
      },
      reload,
    });
    return { recreation: await dispatch(withVisit({ ...visit, complain }, recreate)), isMade };
  };
