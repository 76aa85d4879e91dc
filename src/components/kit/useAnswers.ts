import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { startCall, type Call, type Outcome } from './calls';
import { complainLater, noteLoad } from './notices';
import { tellNotRefreshed } from './popups';
import { useClosing, useFocusSource } from './presence';
import { isStale, useReturnTime } from './renewal';
import { useFocus } from './useFocus';
import { useLatest } from './useLatest';

export interface LoadOptions {
  /** All that the request depends on (an id, a filter, the language), compared by content. A change starts afresh. */
  key?: unknown;
  enabled?: boolean;
  /** Waits for `reload`. */
  isLazy?: boolean;
  /** Reloads in silence when the user comes back to the screen. */
  reloadOnFocus?: boolean;
  /** Where the page draws what the store keeps: whether there is any of it. */
  hasContent?: boolean;
  /** `false` for what a return after a while may not repeat: it covers or empties the page, or does more than load. */
  renews?: boolean;
}

/** A renewal is what an open page loads again by itself: nobody has asked for it. */
type Reason = 'load' | 'refresh' | 'more' | 'renewal';

interface State<Answer> {
  subject: string;
  /** The return to the page that has been taken into account. */
  returnedAt: number;
  answers: Answer[];
  answeredAt?: number;
  pending?: Reason;
  /** The server had nothing, and a renewal that runs or has failed says nothing else. */
  staysEmpty?: boolean;
  failed?: { failure: unknown };
  /** Shows the general popup that the request has asked for. */
  complaint?: () => void;
}

/** What `useLoad` and `usePaging` share: the answers so far, one for each page, and the one request that counts. */
export function useAnswers<Answer>(
  request: (page: number) => Thunk<Answer>,
  { key, enabled = true, isLazy = false, reloadOnFocus = false, hasContent, renews = true }: LoadOptions,
  isLast: (answer: Answer, page: number) => boolean,
  isNothing: (first: Answer) => boolean,
) {
  const subject = JSON.stringify([key, enabled]);
  const startsByItself = enabled && !isLazy;
  const returnedAt = useReturnTime();
  const fresh: State<Answer> = { subject, returnedAt, answers: [], pending: startsByItself ? 'load' : undefined };
  const [stored, setState] = useState(fresh);
  // While drawing, so that what follows from this answer sees at once that another is on its way.
  if (stored.subject !== subject) setState(fresh);
  else if (stored.returnedAt !== returnedAt) setState(atReturn(stored));

  function atReturn(state: State<Answer>): State<Answer> {
    const isDue = state.failed || isStale(state.answeredAt ?? 0, returnedAt);
    // Whoever has scrolled on in a list would lose their place in it.
    const isLong = state.answers.length > 1;
    if (!startsByItself || !renews || state.pending || !isDue || isLong) return { ...state, returnedAt };
    const wasEmpty = hasContent === false && state.answers.length > 0 && !state.failed;
    const staysEmpty = wasEmpty || state.staysEmpty;
    return { ...state, returnedAt, pending: 'renewal', staysEmpty, failed: undefined, complaint: undefined };
  }

  const { answers, pending, failed } = stored.subject === subject ? stored : fresh;

  const hasAnswer = answers.length > 0;
  const isBare = !(hasContent ?? hasAnswer);
  const isSettled = hasAnswer && !pending && !failed;
  const staysEmpty = isBare && stored.subject === subject && stored.staysEmpty === true;

  const { isFocused } = useFocusSource();
  const latest = useLatest({ request, isLast, enabled, subject, isFocused, isBare });
  const call = useRef<Call>(undefined);
  const nextPage = useRef<number>(undefined);
  const isClosed = useRef(false);
  /** The next page was lost, and the user has read so. A list asks for it again at every touch of its end. */
  const isTold = useRef(false);
  const startedFor = useRef<string>(undefined);

  function callOff() {
    call.current?.callOff();
    call.current = undefined;
  }

  function ask(page: number, reason: Reason = 'load') {
    const asked = latest();
    let complaint: State<Answer>['complaint'];
    const tell = () => isFocused() && store.dispatch(tellNotRefreshed());
    function end(outcome: Outcome<Answer>) {
      call.current = undefined;
      const wasTold = isTold.current;
      isTold.current = reason === 'more' && !outcome.isDone;
      if (outcome.isDone) nextPage.current = asked.isLast(outcome.result, page) ? undefined : page + 1;
      else if (reason === 'more' && wasTold) complaint = undefined;
      else if ((reason === 'refresh' || reason === 'more') && !latest().isBare) complaint = complaint ?? tell;
      setState(state => {
        if (state.subject !== asked.subject) return state;
        if (!outcome.isDone) return { ...state, pending: undefined, failed: outcome, complaint };
        const answers = [...state.answers.slice(0, page - 1), outcome.result];
        return {
          ...state,
          answers,
          answeredAt: Date.now(),
          pending: undefined,
          staysEmpty: false,
          failed: undefined,
          complaint,
        };
      });
    }
    callOff();
    call.current = startCall(asked.request(page), isFocused, end, show => {
      if (reason !== 'renewal') complaint = complaint ?? show;
    });
  }

  function begin(reason: Reason, page: number) {
    if (!latest().enabled || isClosed.current) return;
    setState(state => ({ ...state, pending: reason, staysEmpty: false, failed: undefined, complaint: undefined }));
    ask(page, reason);
  }

  function loadMore() {
    if (!call.current && nextPage.current) begin('more', nextPage.current);
  }

  const startAfresh = useEffectEvent(() => {
    isClosed.current = false;
    nextPage.current = undefined;
    if (!startsByItself) return callOff();
    // It follows another load of the page, which nobody has asked for either once the user has come back.
    const isFollowing = startedFor.current === subject && returnedAt > 0;
    startedFor.current = subject;
    ask(1, isFollowing ? 'renewal' : 'load');
  });
  useEffect(() => startAfresh(), [subject]);
  const renew = useEffectEvent(() => {
    if (pending === 'renewal' && !call.current && !isClosed.current) ask(1, 'renewal');
  });
  useEffect(() => renew(), [returnedAt]);
  // By the time that a load has ended here, the page has drawn what came of it.
  const { complaint } = stored;
  useEffect(() => {
    if (pending) return noteLoad(() => latest().isFocused());
    complainLater(complaint);
  }, [pending, complaint, latest]);
  // What has failed beside a part that leaves the page while it loads has waited for that.
  useEffect(() => () => complainLater(), []);
  useFocus(() => reloadOnFocus && !call.current && begin('load', 1));
  useClosing(() => {
    isClosed.current = true;
    callOff();
  });

  return {
    answers,
    isLoadingMore: pending === 'more',
    loadMore,
    pressMore() {
      isTold.current = false;
      loadMore();
    },
    status: {
      isRunning: pending !== undefined,
      /** A request runs, and there is nothing to show yet. */
      isLoading: pending !== undefined && isBare && !staysEmpty,
      /** The last request failed, and there is nothing to show. */
      isLost: failed !== undefined && isBare && !staysEmpty,
      /** The server has answered that there is nothing. */
      isEmpty: hasContent === undefined ? hasAnswer && isNothing(answers[0]) : (isSettled && isBare) || staysEmpty,
      isRefreshing: pending === 'refresh',
      /** The last request failed. What had been loaded before it is kept. */
      hasFailed: failed !== undefined,
      failure: failed?.failure,
      /** For the pull: shows as `isRefreshing`. */
      refresh: () => begin('refresh', 1),
      /** For "try again" and after a change: what is shown stays until the answer is there. */
      reload: () => begin('load', 1),
    },
  };
}
