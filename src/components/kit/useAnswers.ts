import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { atOnce } from '@/store/atOnce';
import { doNothing } from '@/store/shapes';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { startCall, type Call, type Outcome } from './calls';
import { complainLater, noteLoad } from './notices';
import { tellNotRefreshed } from './popups';
import { useClosing, useFocusSource } from './presence';
import { isStale, useNow, useReturnTime } from './renewal';
import { useFocus } from './useFocus';
import { useLatest } from './useLatest';

export interface LoadOptions {
  /** All that the request depends on (an id, a filter, the language), compared by content. A change starts afresh. */
  key?: unknown;
  enabled?: boolean;
  /** The page before has just loaded it, or the store holds it: it is not asked for when the page opens. */
  isGiven?: boolean;
  /** Renews whenever the user comes back to the screen, however soon. */
  reloadOnFocus?: boolean;
  /** Where the page draws what the store keeps: whether there is any of it. */
  hasContent?: boolean;
  /** `false` for what a return after a while may not repeat: it empties the page, or does more than load. */
  renews?: boolean;
}

export interface PagedOptions extends LoadOptions {
  /** The first page, asked for again, brings all rows that are listed. */
  readsAllAgain?: boolean;
}

/** A renewal is what an open page loads again by itself. Nobody has asked for it: until it brings something, nothing changes. */
type Reason = 'load' | 'refresh' | 'more' | 'renewal';

interface State<Answer> {
  subject: string;
  answers: Answer[];
  /** When the first page of these answers was asked for. */
  knownSince?: number;
  /** The return that the last request has followed, unless it has only brought a next page. */
  followed: number;
  pending?: Reason;
  failed?: { failure: unknown };
  /** Shows the general popup that the request has asked for. */
  complaint?: () => void;
}

interface Source<Answer> {
  request: (page: number) => Thunk<Answer>;
  isLast: (answer: Answer, page: number) => boolean;
}

interface Pages<Answer> {
  found: Answer[];
  next?: number;
}

const loadPages =
  <Answer>({ request, isLast }: Source<Answer>, first: number, last: number): Thunk<Pages<Answer>> =>
  async dispatch => {
    const found: Answer[] = [];
    for (let page = first; page <= last; page += 1) {
      const answer = await dispatch(request(page));
      found.push(answer);
      if (isLast(answer, page)) return { found };
    }
    return { found, next: last + 1 };
  };

/** What `useLoad` and `usePaging` share: the answers so far, one for each page, and the one request that counts. */
export function useAnswers<Answer>(
  request: (page: number) => Thunk<Answer>,
  options: PagedOptions,
  isLast: (answer: Answer, page: number) => boolean,
  isNothing: (first: Answer) => boolean,
) {
  const { key, enabled = true, reloadOnFocus = false, hasContent, isGiven = false, renews = true } = options;
  const subject = JSON.stringify([key, enabled]);
  const returnedAt = useReturnTime();
  const now = useNow();
  const fresh: State<Answer> = {
    subject,
    answers: [],
    knownSince: isGiven ? now : undefined,
    followed: returnedAt,
    pending: enabled && !isGiven ? 'load' : undefined,
  };
  const [stored, setState] = useState(fresh);
  // While drawing, so that what follows from this answer sees at once that another is on its way.
  if (stored.subject !== subject) setState(fresh);
  else if (isDue(stored)) setState({ ...stored, pending: 'renewal' });

  /** What was under way at the return is of the time before it, and comes first. */
  function isDue({ pending, failed, knownSince = 0, followed }: State<Answer>) {
    if (!enabled || !renews || pending || followed === returnedAt) return false;
    return failed !== undefined || isStale(knownSince, returnedAt);
  }

  const { answers, pending, failed } = stored.subject === subject ? stored : fresh;

  const hasAnswer = answers.length > 0;
  const isBare = !(hasContent ?? hasAnswer);
  const isAwaited = pending !== undefined && pending !== 'renewal';
  const isSettled = hasAnswer && !isAwaited && !failed;

  const { isFocused } = useFocusSource();
  const pagesHeld = options.readsAllAgain ? 1 : answers.length;
  const latest = useLatest({ request, isLast, enabled, subject, isFocused, isBare, pagesHeld, returnedAt });
  const call = useRef<Call & { isRenewal: boolean }>(undefined);
  const nextPage = useRef<number>(undefined);
  const isClosed = useRef(false);
  /** The next page was lost, and the user has read so. A list asks for it again at every touch of its end. */
  const isTold = useRef(false);
  const startedFor = useRef<string>(undefined);
  /** A renewal that fails after it leaves the complaint in its place. */
  const toldComplaint = useRef<State<Answer>['complaint']>(undefined);

  function callOff() {
    call.current?.callOff();
    call.current = undefined;
  }

  function ask(first: number, reason: Reason = 'load') {
    const asked = latest();
    const isRenewal = reason === 'renewal';
    // Whoever has scrolled on in a list keeps their place in it.
    const last = isRenewal ? Math.max(first, asked.pagesHeld) : first;
    const load = loadPages(asked, first, last);
    const startedAt = Date.now();
    let complaint: State<Answer>['complaint'];
    const tell = () => isFocused() && store.dispatch(tellNotRefreshed());
    function end(outcome: Outcome<Pages<Answer>>) {
      call.current = undefined;
      const wasTold = isTold.current;
      isTold.current = reason === 'more' && !outcome.isDone;
      if (outcome.isDone) nextPage.current = outcome.result.next;
      else if (reason === 'more' && wasTold) complaint = undefined;
      else if ((reason === 'refresh' || reason === 'more') && !latest().isBare) complaint = complaint ?? tell;
      setState(state => {
        if (state.subject !== asked.subject) return state;
        const ended = { ...state, pending: undefined };
        const followed = asked.returnedAt;
        if (!outcome.isDone && state.pending === 'renewal') return { ...ended, followed };
        if (!outcome.isDone) return { ...ended, followed, failed: outcome, complaint };
        const answers = [...state.answers.slice(0, first - 1), ...outcome.result.found];
        const isAnew = first === 1 && { knownSince: startedAt, followed };
        return { ...ended, answers, failed: undefined, complaint, ...isAnew };
      });
    }
    callOff();
    const started = startCall(last > first ? atOnce(load) : load, isFocused, end, {
      complain: isRenewal ? doNothing : show => void (complaint = complaint ?? show),
      isUnseen: isRenewal,
    });
    call.current = { ...started, isRenewal };
  }

  function begin(reason: Reason, page: number) {
    if (!latest().enabled || isClosed.current) return;
    setState(state => {
      const failed = reason === 'renewal' ? state.failed : undefined;
      return { ...state, pending: reason, failed, complaint: undefined };
    });
    ask(page, reason);
  }

  function loadMore() {
    const isBusy = call.current && !call.current.isRenewal;
    if (!isBusy && nextPage.current) begin('more', nextPage.current);
  }

  const startAfresh = useEffectEvent(() => {
    isClosed.current = false;
    nextPage.current = undefined;
    if (!pending) return callOff();
    // It follows another load of the page, which nobody has asked for either once the user has come back.
    const isFollowing = startedFor.current === subject && returnedAt > 0;
    startedFor.current = subject;
    ask(1, isFollowing ? 'renewal' : 'load');
  });
  useEffect(() => startAfresh(), [subject]);
  const renew = useEffectEvent(() => {
    if (pending === 'renewal' && !call.current && !isClosed.current) ask(1, 'renewal');
  });
  const { complaint } = stored;
  // Not in a later effect: by then a request that `begin` has sent may have ended, and would be sent again.
  useLayoutEffect(() => renew(), [stored]);
  // By the time that a load has ended here, the page has drawn what came of it.
  useEffect(() => {
    if (pending) return noteLoad(() => latest().isFocused());
    complainLater(complaint === toldComplaint.current ? undefined : complaint);
    toldComplaint.current = complaint;
  }, [pending, complaint, latest]);
  // What has failed beside a part that leaves the page while it loads has waited for that.
  useEffect(() => () => complainLater(), []);
  useFocus(() => reloadOnFocus && !call.current && begin(renews ? 'renewal' : 'load', 1));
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
      isLoading: isAwaited && isBare,
      /** The last request failed, and there is nothing to show. */
      isLost: failed !== undefined && isBare,
      /** The server has answered that there is nothing. */
      isEmpty: hasContent === undefined ? hasAnswer && isNothing(answers[0]) : isSettled && isBare,
      isRefreshing: pending === 'refresh',
      /** The last request failed. What had been loaded before it is kept. */
      hasFailed: failed !== undefined,
      failure: failed?.failure,
      /** For the pull: shows as `isRefreshing`. */
      refresh: () => begin('refresh', 1),
      /** For "try again" and after a change: what is shown stays until the answer is there. */
      reload: () => begin('load', 1),
      /** For what the page looks up by itself: whatever comes of it, nothing on show gives way. */
      renew: () => begin('renewal', 1),
    },
  };
}
