import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { dynatrace } from '@/analytics/dynatrace';
import { insider } from '@/analytics/insider';
import { sideBySide, useHasFocus, useLoad, withRetries } from '@/components';
import { hasOwnPackage } from '@/features/catalogue/ownPackage';
import { getPackageLists } from '@/features/catalogue/packageActions';
import { getPackageSetting } from '@/features/settings/actions';
import { retriedTogether } from '@/features/startSettings/useShelf';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearCart, clearOrderDraft } from '@/store/slices/order';
import { store } from '@/store/store';
import { loadFlashSale } from '../flashSale/useJoinSale';
import { loadOwnAsOrdered, reloadPopup, restoreOwnPackage } from './steps';

type Opening = { isEdit: boolean; isSelectBundle: boolean };

const holdsLists = () => Object.values(store.getState().products.bundleData).some(item => item.isPredefined);

/** The package page's start. */
export function useCatalogue({ isEdit, isSelectBundle }: Opening) {
  const dispatch = useAppDispatch();
  // An order may be changed in a later run of the app, when nothing has been loaded yet.
  const [needsLoading] = useState(() => !isEdit || !holdsLists());
  const [needsOwn] = useState(() => !isEdit || !hasOwnPackage(store.getState()));

  // Before the first paint and before any answer, so that nothing just chosen is cleared.
  const start = useEffectEvent(() => {
    Analytic.onDidMountPageRODUZ();
    insider.onVisitListingPageRoduz();
    const action = dynatrace.userOpenSelectBundlePage();
    if (!isEdit && !isSelectBundle) {
      dispatch(clearCart());
      dispatch(clearOrderDraft());
    }
    return () => void action?.leaveAction();
  });
  useLayoutEffect(() => start(), []);

  const lists = useLoad(withRetries(getPackageLists()), { enabled: needsLoading });
  const own = useLoad(withRetries(loadOwnAsOrdered(isEdit)), {
    enabled: needsOwn,
    hasContent: useAppSelector(hasOwnPackage),
    // Another load would take the package back to what was ordered.
    renews: false,
  });
  const rest = useLoad(sideBySide([!needsOwn && restoreOwnPackage(isEdit), needsLoading && loadFlashSale()]), {
    renews: false,
  });
  // Only the headings, which nothing waits for.
  useLoad(getPackageSetting(), { enabled: needsLoading });

  const isInFront = useHasFocus();
  const offerReload = useEffectEvent(() => void dispatch(reloadPopup(lists.reload)));
  useEffect(() => {
    if (lists.isLost && isInFront) offerReload();
  }, [lists.isLost, isInFront]);

  return { ...retriedTogether({ lists, own }), isSaleLoading: rest.isLoading };
}
