import { hasOwnPackage, loadOwnPackage } from '@/features/catalogue/ownPackage';
import { getPackageLists } from '@/features/catalogue/packageActions';
import { getPackageSetting } from '@/features/settings/actions';
import { useSwitch } from '@/features/settings/switches';
import { retriedTogether, useShelf } from '@/features/startSettings/useShelf';
import { useAppSelector } from '@/store/hooks';
import type { Thunk } from '@/store/types';
import { settleGroup } from '../basket/selection';

const request = { path: 'vodazo' };

export const loadPackages = (): Thunk<true> => async dispatch => {
  // Only the headings, which neither the packages nor a link to one have to wait for.
  void dispatch(getPackageSetting(request));
  await dispatch(getPackageLists(request));
  await dispatch(settleGroup('bundle'));
  return true;
};

/** The package of one's own waits for no list, and none for it. */
export function usePackageCatalogue(isActive: boolean) {
  const isOn = useSwitch('CATALOGUE_PACKAGE', 'vodazo');
  const hasContent = useAppSelector(hasOwnPackage);
  return retriedTogether({
    lists: useShelf(loadPackages(), { isOn, enabled: isActive }),
    own: useShelf(loadOwnPackage(request), { isOn, enabled: isActive, hasContent }),
  });
}
