import { useState } from 'react';
import { isSuccess } from '@/api/answers';
import { BRIEF_WAIT, showFailure, useFocus, useHasFocus, useHasPassed, useScreenCalls, useTimeout } from '@/components';
import type { Recreation } from '@/features/payment/routeParams';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Thunk } from '@/store/types';
import { unasked } from '@/store/visits';
import { handleAsync, orAfter } from '@/utils/values';
import { fetchChanceCustomNum, isCombinationUnknown, type NumberListAnswer } from './actions';
import { adoptOrderedNumber, fetchNumbers, notFoundPopup, timesUpPopup } from './steps';

/** `digits` are those of the search whose results show; `deadline` is when the numbers are released. */
type Shown = { digits: string; searchesLeft: number; deadline?: number };

const SECOND = 1000;

const shownAfter = (
  before: Shown,
  digits: string,
  { remaining_attempt: left = -1, timer }: NumberListAnswer,
): Shown => ({
  digits,
  searchesLeft: left >= 0 ? left : before.searchesLeft,
  deadline: timer ? Date.now() + timer * SECOND : before.deadline,
});

/** The list on show and its reservation. One request runs at a time, and the user's next one takes its place. */
export function useNumberOffers(searchAgain: () => void) {
  const dispatch = useAppDispatch();
  const { ask, callOff } = useScreenCalls();
  const [shown, setShown] = useState<Shown>({ digits: '', searchesLeft: 0 });
  const [stage, setStage] = useState<'idle' | 'loading' | 'refreshing' | 'failed'>('loading');
  const isLocked = useAppSelector(({ order }) => Boolean(order.detail?.msisdn));

  const load =
    (digits: string, renew = false): Thunk =>
    async (dispatch, getState) => {
      setStage('refreshing');
      if (!digits) setShown(before => (before.digits ? { digits, searchesLeft: before.searchesLeft } : before));
      const fetch = fetchNumbers(digits, renew);
      // Without any number the page itself says that they are lost.
      const isBare = !digits && getState().phone.numberList.length === 0;
      const [answer, failure] = await handleAsync(dispatch(isBare ? unasked(fetch) : fetch));
      if (answer && isSuccess(answer)) setShown(before => shownAfter(before, digits, answer));
      else if (answer && isCombinationUnknown(answer)) dispatch(notFoundPopup(searchAgain));
      else {
        setStage('failed');
        if (answer) {
          setShown(before => ({ ...before, searchesLeft: 0 }));
          // The sheet says that no search is left.
          searchAgain();
        } else if (digits) {
          dispatch(showFailure('search for a number', failure));
          // The search may have been counted all the same.
          const [left] = await handleAsync(dispatch(fetchChanceCustomNum()));
          if (typeof left === 'number') setShown(before => ({ ...before, searchesLeft: left }));
        }
        return;
      }
      setStage('idle');
    };
  function loadAnew(digits: string, renew?: boolean) {
    callOff();
    ask(load(digits, renew));
  }
  const reload = () => loadAnew('');

  const resume = () =>
    ask(async dispatch => {
      // There are only a few searches, and another would bring other numbers.
      const isHeldSearch = shown.digits !== '' && Date.now() < Number(shown.deadline);
      const adoption = dispatch(adoptOrderedNumber());
      if ((await dispatch(() => orAfter(BRIEF_WAIT, false, adoption))) || isHeldSearch) setStage('idle');
      else await dispatch(load(shown.digits));
      // An order that is made meanwhile calls it off.
      await adoption;
    });
  useFocus(resume);

  const isInFront = useHasFocus();
  const orderDeadline = useAppSelector(({ order }) => order.detail?.expiration_time);
  const hasLapsed = useHasPassed(orderDeadline);
  useTimeout(resume, SECOND, { enabled: isLocked && hasLapsed && isInFront });

  const isOver = useHasPassed(shown.deadline);
  // Once for each reservation: a list that comes without a new one must not be fetched over and over.
  const [endedAt, setEndedAt] = useState<number>();
  const [isOrdering, setOrdering] = useState(false);
  const isDue = isOver && !isOrdering && endedAt !== shown.deadline && isInFront && !isLocked && stage === 'idle';
  useTimeout(
    () => {
      setEndedAt(shown.deadline);
      if (shown.digits) dispatch(timesUpPopup(reload));
      else reload();
    },
    SECOND,
    { enabled: isDue },
  );

  /** The order may take the number in the last moment, so the end of the time waits for it. */
  const ordering =
    (order: Thunk<Recreation | 'noPackage'>): Thunk<Recreation | 'noPackage'> =>
    async (dispatch, _, visit) => {
      // A list that came now would take the number out of the order.
      callOff();
      setStage('idle');
      setOrdering(true);
      const outcome = await dispatch(order).finally(() => setOrdering(false));
      if (outcome === 'failed' && visit.isHere() && Date.now() >= Number(shown.deadline)) {
        setEndedAt(shown.deadline);
        resume();
      }
      return outcome;
    };

  const isActive = shown.deadline !== undefined && !isOver && !isLocked;
  return {
    ...shown,
    isLocked,
    orderDeadline,
    isActive,
    isReload: stage === 'refreshing',
    /** Nothing can be chosen, and nothing will come by itself. */
    isStuck: !isActive && !isLocked && (stage === 'failed' || (stage === 'idle' && endedAt === shown.deadline)),
    reload,
    ordering,
    search: (digits: string) => loadAnew(digits),
    renew: () => loadAnew(shown.digits, true),
  };
}
