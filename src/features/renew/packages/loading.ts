import { defaultChoice, loadOwnPackage, ownLineOf, type OwnChoice } from '@/features/catalogue/ownPackage';
import { getPredefinedPackages, getPromoPackages } from '@/features/catalogue/packageActions';
import { getPackageSetting } from '@/features/settings/actions';
import type { RootState, Thunk } from '@/store/types';
import { handleAsync } from '@/utils/values';
import { settleGroup } from '../basket/selection';

const request = { path: 'vodazo' };

function slidersStart(state: RootState, isEdit: boolean): OwnChoice {
  const line = isEdit && ownLineOf(state);
  const ordered = line && state.products.stashBYOP;
  return ordered
    ? { dataQuota: ordered.data, validity: ordered.validity }
    : defaultChoice(state.products.customPackage);
}

/**
 * The lists are stored in turn, since a package in both is a promo. The package of one's own holds up neither:
 * `onSliders` is told where they start as soon as its card can show.
 */
export const loadPackages =
  (isEdit: boolean, onSliders: (start: OwnChoice) => void): Thunk<true> =>
  async (dispatch, getState) => {
    const predefined = dispatch(getPredefinedPackages(request));
    const offers = [
      dispatch(getPromoPackages({ ...request, after: predefined })),
      dispatch(getPackageSetting(request)),
    ];
    const own = handleAsync(dispatch(loadOwnPackage(request))).then(() => onSliders(slidersStart(getState(), isEdit)));
    await Promise.all([...offers, own]);
    await dispatch(settleGroup('bundle'));
    return true;
  };
