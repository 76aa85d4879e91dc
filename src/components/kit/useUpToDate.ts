import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppSelector } from '@/store/hooks';
import type { PaymentChange } from '@/store/slices/paymentChanges';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { isPaymentAwaited, isUpToDate } from '@/store/upToDate';
import { inSilence } from '@/store/visits';
import { useHasFocus } from './presence';
import { isStale, useNow, useReturnTime } from './renewal';
import { useLoad } from './useLoad';

interface Options {
  /** Whether the store holds any of it, old or new. */
  hasContent: boolean;
  key?: unknown;
  enabled?: boolean;
  /** Asks when the page opens, too, whatever is known. */
  asksAtOpening?: boolean;
  /** Asks whenever the user comes to the page or back to the app. */
  changesByItself?: boolean;
  /** For a page with tabs: whether the one in front shows it. */
  isShown?: boolean;
}

/**
 * Loads one of the things that a payment changes. The page in front asks for what is missing, older than the last payment, or
 * old when it opens or the user comes back. While a payment is awaited it asks whenever they come to it or back to the app.
 */
export function useUpToDate<Data>(change: PaymentChange, request: Thunk<Data>, options: Options) {
  const { hasContent, key, enabled = true, asksAtOpening = false, changesByItself = false, isShown = true } = options;
  const count = useAppSelector(state => state.paymentChanges.count);
  const isCurrent = useAppSelector(state => isUpToDate(state, change));
  const isKnown = isCurrent && hasContent;
  const isInView = useHasFocus() && isShown;
  const load = useLoad(inSilence(request), {
    key,
    enabled,
    isGiven: !asksAtOpening,
    hasContent: isKnown,
    // `keepUp` does.
    renews: false,
  });
  const isEmpty = isCurrent && load.isEmpty;
  const isAnswered = isKnown || isEmpty;

  const returnedAt = useReturnTime();
  const now = useNow();
  const last = useRef({ count, askedAt: now, wasInView: false, returnedAt });
  const keepUp = useEffectEvent(() => {
    const { wasInView, returnedAt: lastReturn } = last.current;
    last.current.wasInView = isInView;
    last.current.returnedAt = returnedAt;

    const state = store.getState();
    const isBack = !wasInView || lastReturn !== returnedAt;
    const isOld = isStale(state.paymentChanges.knownSince[change], now);
    const isDue = !isAnswered || isOld || (isBack && (changesByItself || isPaymentAwaited(state)));
    // What was asked for before a payment, or a day ago, knows nothing of it.
    const isOnItsWay = load.isRunning && last.current.count === count && !isStale(last.current.askedAt, now);
    if (!enabled || !isInView || !isDue || isOnItsWay) return;
    last.current.count = count;
    last.current.askedAt = Date.now();
    if (isAnswered) load.renew();
    else load.reload();
  });
  useEffect(() => keepUp(), [enabled, count, isInView, returnedAt]);

  return { ...load, isEmpty, isLoading: !isAnswered && !load.isLost };
}
