import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { dynatrace } from '@/analytics/dynatrace';
import { insider } from '@/analytics/insider';
import { sideBySide, useHasFocus, useLoad } from '@/components';
import type { OwnChoice } from '@/features/catalogue/ownPackage';
import { withRetries } from '@/features/catalogue/retries';
import { getPackageSetting } from '@/features/settings/actions';
import { useAppDispatch } from '@/store/hooks';
import { clearCart, clearOrderDraft } from '@/store/slices/order';
import { store } from '@/store/store';
import { loadFlashSale } from '../flashSale/useJoinSale';
import { initBYOP, loadLists, reloadPopup, setupBYOP } from './steps';

type Visit = { isEdit: boolean; isSelectBundle: boolean; onSliders: (start: OwnChoice) => void };

const holdsLists = () => Object.values(store.getState().products.bundleData).some(item => item.isPredefined);

/** The package page's start. */
export function useCatalogue({ isEdit, isSelectBundle, onSliders }: Visit) {
  const dispatch = useAppDispatch();
  // An order may be changed in a later run of the app, when nothing has been loaded yet.
  const [needsLoading] = useState(() => !isEdit || !holdsLists());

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

  const lists = useLoad(withRetries(loadLists()), { enabled: needsLoading });
  const rest = useLoad(
    sideBySide([
      needsLoading && getPackageSetting(),
      async run => onSliders(await run(needsLoading ? initBYOP(isEdit) : setupBYOP(isEdit))),
      needsLoading && loadFlashSale(),
    ]),
  );

  const isInFront = useHasFocus();
  const offerReload = useEffectEvent(() => void dispatch(reloadPopup(lists.reload)));
  useEffect(() => {
    if (lists.hasFailed && isInFront) offerReload();
  }, [lists.hasFailed, isInFront]);

  return { isListLoading: lists.isLoading, isLoading: rest.isLoading };
}
