import { useEffect, useEffectEvent, useRef } from 'react';
import { onBack } from '@/libraries/back';
import type { ScreenNavigation } from '@/navigation/routes';
import { useAppDispatch } from '@/store/hooks';
import { setLoading } from '@/store/slices/modal';
import type { AppDispatch, Thunk } from '@/store/types';

/** For a step that cannot be taken back: the user stays to see how it ends. */
export const holdingBackKey =
  (step: Thunk<unknown>): Thunk<unknown> =>
  dispatch => {
    const backKey = onBack(() => true);
    return dispatch(step).finally(() => backKey.remove());
  };

/** Once it is not wanted, the step stands still: what it dispatches is dropped, and what it awaits never answers. */
const runWhile =
  (isWanted: () => boolean, step: Thunk<unknown>): Thunk<unknown> =>
  (dispatch, getState) => {
    const silence = new Promise(() => {});
    const guarded = ((action: Parameters<AppDispatch>[0]) => {
      if (!isWanted()) return silence;
      if (typeof action !== 'function') return dispatch(action);
      const result = action(guarded, getState, undefined);
      return result instanceof Promise ? result.finally(() => isWanted() || silence) : result;
    }) as AppDispatch;
    return guarded(step);
  };

/**
 * A screen's calls under the loading cover, one at a time. The cover lets the back key through, so there are two
 * kinds: leaving calls off what was only asked for, and has to wait for what was committed.
 */
export function useScreenCalls(navigation: ScreenNavigation) {
  const dispatch = useAppDispatch();
  const running = useRef<{ canBeCalledOff: boolean }>(undefined);

  function run(step: Thunk<unknown>, canBeCalledOff: boolean) {
    if (running.current) return;
    const call = { canBeCalledOff };
    running.current = call;
    const isWanted = () => running.current === call;
    void dispatch(canBeCalledOff ? runWhile(isWanted, step) : holdingBackKey(step)).finally(() => {
      if (isWanted()) running.current = undefined;
    });
  }

  function callOff() {
    if (!running.current?.canBeCalledOff) return;
    running.current = undefined;
    dispatch(setLoading(false));
  }

  const onLeaving = useEffectEvent(callOff);
  useEffect(() => navigation.addListener('beforeRemove', () => onLeaving()), [navigation]);

  return {
    ask: (step: Thunk<unknown>) => run(step, true),
    commit: (step: Thunk<unknown>) => run(step, false),
    callOff,
  };
}
