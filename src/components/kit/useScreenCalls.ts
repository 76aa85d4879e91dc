import { useRef } from 'react';
import { markSession } from '@/api/staleRequests';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { holdingBackKey, orBegunCovered, startCall, type Call } from './calls';
import { showFailure } from './popups';
import { useClosing, useFocusSource, useTabChange } from './presence';

/** Neither runs once the user has left. */
interface Sequel<Result> {
  onDone?: (result: Result) => void;
  /** Without it a failure shows the generic popup, unless the step has raised one of its own. */
  onFail?: (failure: unknown) => void;
}

type Kind = 'ask' | 'send' | 'commit';

const tell = (failure: unknown) => store.dispatch(showFailure('what was pressed', failure));

/** What a screen's presses start, one at a time. The cover lets the back key through, hence the three kinds. */
export function useScreenCalls() {
  const { isFocused } = useFocusSource();
  const running = useRef<{ kind: Kind; call: Call }>(undefined);

  function run<Result>(kind: Kind, step: Thunk<Result>, { onDone, onFail = tell }: Sequel<Result> = {}) {
    if (running.current) return;
    const isCommit = kind === 'commit';
    const hasSessionEnded = markSession();
    // A committed step goes on showing things after it has replaced its own screen, as a login does.
    const call = startCall(
      isCommit ? holdingBackKey(step) : step,
      isCommit ? () => true : orBegunCovered(isFocused),
      outcome => {
        running.current = undefined;
        if (isCommit ? !isFocused() : !call.isHere()) return;
        if (outcome.isDone) onDone?.(outcome.result);
        else if (!hasSessionEnded()) onFail(outcome.failure);
      },
    );
    running.current = { kind, call };
  }

  function callOff() {
    if (running.current?.kind !== 'ask') return;
    running.current.call.callOff();
    running.current = undefined;
  }

  const leave = () => (running.current?.kind === 'send' ? running.current.call.leave() : callOff());
  useClosing(leave);
  // The back key gets there through the cover.
  useTabChange(() => running.current?.call.isCovering() && leave());

  return {
    /** Changes nothing that matters on the server: leaving calls it off. */
    ask: <Result>(step: Thunk<Result>, sequel?: Sequel<Result>) => run('ask', step, sequel),
    /** An order or a payment: after leaving it is still stored, in silence. Navigate in `onDone` or while `visit.isHere()`. */
    send: <Result>(step: Thunk<Result>, sequel?: Sequel<Result>) => run('send', step, sequel),
    /** A login or a deletion: the back key waits for its end. */
    commit: <Result>(step: Thunk<Result>, sequel?: Sequel<Result>) => run('commit', step, sequel),
    callOff,
    isBusy: () => running.current !== undefined,
  };
}
