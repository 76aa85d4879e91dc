import { mayHaveArrived, rejectAsUnsent } from '@/api/failures';
import { markSession } from '@/api/staleRequests';
import { underCover } from '@/api/underCover';
import { restoreDeedMarks, setDeedMark, setDeedRunning, type DeedMark } from '@/store/slices/api';
import type { PopupRequest } from '@/store/slices/popup';
import type { RootState, Thunk } from '@/store/types';
import { clearOpenDeeds, setOpenDeeds } from '@/utils/storage';
import { showPopup } from './popups';

/** Nobody can tell yet whether it was done, and the user has been told so: show nothing for it. */
export const UNSETTLED = 'unsettled';

/** In place of what the server has refused to show before a deed. No later look tells then whether it was done. */
const UNTOLD = 'untold';

/** A server that was too slow to answer may still be at it. */
const SECOND_LOOK_AFTER = 3000;

interface Deed<Result, Seen> {
  /** What may happen only once, such as "redeem:42". */
  deed: string;
  /** Rejects unless it was done. Its request shows no popup of its own, which would say "failed" too early. */
  act: Thunk<Result>;
  /** Asks the server for what the deed changes there: a history, a status, the latest order. */
  look: Thunk<Seen>;
  /** What the deed has brought, by a look from before it and a later one; `undefined` when it was not done. */
  resultOf: (before: Seen, now: Seen) => Result | undefined;
  /** What it looks at, where another deed may leave the same trace, as two rewards of one price do in the coins' history. */
  history?: string;
  /** `act` can do without the look before it, and goes out also where the server itself refuses that. */
  goesUnseen?: boolean;
  /** What stands in for that look, if anything does. Otherwise nobody can tell any more after a lost answer. */
  known?: Seen;
  /** The server would do it again, also for somebody who has closed the app over a try without an answer. */
  outlivesApp?: boolean;
  /** The page shows a wait of its own, and needs no loading cover. */
  hasOwnWait?: boolean;
  /** What the user can press while nobody can tell, in place of a button that only closes the popup. */
  waysOut?: PopupRequest;
}

/** An hour later the user has seen what came of it, and a server that never tells keeps nobody from another try. */
const KEPT_FOR = 3_600_000;

const keepOpenDeeds: Thunk = async (_, getState) => {
  const kept = Object.entries(getState().api.deedMarks).filter(([, mark]) => mark?.keptUntil);
  if (kept.length > 0) await setOpenDeeds(Object.fromEntries(kept));
  else await clearOpenDeeds();
};

/** After the end of a session: the same user may log in again, and would do anew what was under way. */
export const restoreDeeds =
  (marks: RootState['api']['deedMarks']): Thunk =>
  dispatch => {
    dispatch(restoreDeedMarks(marks));
    return dispatch(keepOpenDeeds);
  };

/** What the next run of the app has to know too. */
export const lastingMark = (seen: unknown, keptFor = KEPT_FOR): DeedMark => ({ seen, keptUntil: Date.now() + keptFor });

/** For a deed with a check of its own. Without a mark it is forgotten. */
export const markDeed =
  (deed: string, mark?: DeedMark): Thunk =>
  dispatch => {
    dispatch(setDeedMark({ key: deed, value: mark }));
    return dispatch(keepOpenDeeds);
  };

/** The phone keeps no function: of a deed from an earlier run only a history that has not changed says so. */
const isUndone = ({ seen, isDone }: DeedMark, now: unknown) =>
  isDone ? !isDone(now) : JSON.stringify(seen) === JSON.stringify(now);

const pause = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

const showUnsettled = (
  wording: 'stillChecking' | 'mayHaveArrived',
  { failure, waysOut }: { failure?: unknown; waysOut?: PopupRequest },
) =>
  showPopup({
    type: 'timeout',
    title: `popup.title.${wording}`,
    desc: `popup.desc.${wording}`,
    ...waysOut,
    cause: 'no answer',
    failure,
  });

/** Whether a try of it is still without an answer that would tell. */
export const isUnsettled =
  (deed: string) =>
  ({ api }: RootState) =>
    api.deedMarks[deed] !== undefined;

/** For a look that a page takes by itself, and that got no answer either. */
export const showStillChecking = (failure: unknown, waysOut?: PopupRequest) =>
  showUnsettled('stillChecking', { failure, waysOut });

/**
 * For what must not be done twice. After a try without an answer, and before another one, it looks whether the first
 * has done it: that is the success then. While nobody can tell, it sends nothing and rejects with `UNSETTLED`.
 * Run it with `send` or `commit`.
 */
export const once = <Result, Seen>({
  deed,
  act,
  look,
  resultOf,
  history,
  goesUnseen = false,
  known,
  outlivesApp = false,
  hasOwnWait = false,
  waysOut,
}: Deed<Result, Seen>): Thunk<Result> => {
  const covered = <Answer>(step: Thunk<Answer>) => (hasOwnWait ? step : underCover(step));

  return covered(async (dispatch, getState) => {
    const hasSessionEnded = markSession();
    const earlier = getState().api.deedMarks[deed];
    const forget = (key: string) => dispatch(setDeedMark({ key, value: undefined }));
    const setRunning = (value: boolean) => dispatch(setDeedRunning({ key: deed, value }));

    function tellUnsettled(failure?: unknown): never {
      if (hasSessionEnded()) throw failure;
      dispatch(showStillChecking(failure, waysOut));
      throw UNSETTLED;
    }

    async function findResult(before: Seen) {
      const find = async () => resultOf(before, await dispatch(look).catch(tellUnsettled));
      return (await find()) ?? (await pause(SECOND_LOOK_AFTER).then(find));
    }

    const mark = (seen: unknown, trace?: Partial<DeedMark>) =>
      dispatch(markDeed(deed, { ...(outlivesApp ? lastingMark(seen) : { seen }), ...trace }));

    /** An earlier deed that has left no trace would take the one of this deed for its own. */
    const isRival = (other?: DeedMark): other is DeedMark => !!history && other?.history === history;

    function forgetUndone(now: Seen) {
      for (const [key, other] of Object.entries(getState().api.deedMarks)) {
        if (isRival(other) && isUndone(other, now)) forget(key);
      }
    }

    async function actUnseen(refusal: unknown) {
      const hasRival = Object.values(getState().api.deedMarks).some(isRival);
      if (!goesUnseen || hasRival || hasSessionEnded() || mayHaveArrived(refusal)) rejectAsUnsent(refusal);
      await mark(known ?? UNTOLD);
      return dispatch(act).catch((failure: unknown) => {
        if (mayHaveArrived(failure)) tellUnsettled(failure);
        throw failure;
      });
    }

    async function actUnlessDone(seen: Seen) {
      const lateResult = earlier && resultOf(earlier.seen as Seen, seen);
      if (lateResult !== undefined) return lateResult;

      forgetUndone(seen);
      await mark(seen, { history, isDone: now => resultOf(seen, now as Seen) !== undefined });
      try {
        return await dispatch(act);
      } catch (failure) {
        if (hasSessionEnded() || !mayHaveArrived(failure)) throw failure;
        const result = await dispatch(covered(() => findResult(seen)));
        if (result === undefined) throw failure;
        return result;
      }
    }

    if (getState().api.runningDeeds[deed] || earlier?.seen === UNTOLD) return tellUnsettled();
    setRunning(true);
    try {
      const result = await dispatch(look).then(actUnlessDone, earlier ? tellUnsettled : actUnseen);
      forget(deed);
      return result;
    } catch (failure) {
      if (!mayHaveArrived(failure)) forget(deed);
      throw failure;
    } finally {
      setRunning(false);
      await dispatch(keepOpenDeeds);
    }
  });
};

/** For what the server cannot be asked about, as feedback: the user reads that it may have arrived, and decides. */
export const tellingIfUnanswered =
  <Result>(act: Thunk<Result>): Thunk<Result> =>
  async dispatch => {
    const hasSessionEnded = markSession();
    try {
      return await dispatch(act);
    } catch (failure) {
      if (hasSessionEnded() || !mayHaveArrived(failure)) throw failure;
      dispatch(showUnsettled('mayHaveArrived', { failure }));
      throw UNSETTLED;
    }
  };
