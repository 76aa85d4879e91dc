import { failureText } from '@/analytics/failure';
import { onBack } from '@/libraries/back';
import type { PlainAction } from '@/store/createSlice';
import { errandInView, inErrand } from '@/store/errands';
import { changeModal, holdStep, releaseStep, setLoading, type ModalRequest } from '@/store/slices/modal';
import { setDefaultPopup, setPopUp, setPopUpErrorHTTP } from '@/store/slices/popup';
import { store } from '@/store/store';
import type { AppDispatch, Thunk, Visit } from '@/store/types';
import { during, inSilence } from '@/store/visits';
import { CALLED_OFF } from '@/utils/constants';
import { doNothing } from '@/store/shapes';
import { orAfter } from '@/utils/values';

/** For a step that cannot be taken back: the user stays to see how it ends. */
export const holdingBackKey =
  <Result>(step: Thunk<Result>): Thunk<Result> =>
  async dispatch => {
    const backKey = onBack(() => true);
    store.dispatch(holdStep());
    try {
      return await dispatch(step);
    } finally {
      backKey.remove();
      store.dispatch(releaseStep());
    }
  };

/** A fault of our own must not pass for a server's refusal. */
export function logFailure(failure: unknown): undefined {
  if (failure === CALLED_OFF) return;
  if (failure instanceof TypeError || failure instanceof ReferenceError) console.error(failure);
  else console.log('Step failed', failureText(failure));
}

/** Starts steps that do not need each other; one that fails stops none. For a list with conditions in it. */
export const sideBySide =
  (steps: (Thunk<unknown> | false)[]): Thunk<unknown> =>
  dispatch =>
    Promise.all(steps.map(step => step && dispatch(step).catch(logFailure)));

/** For what the user has not asked for and does not wait for. It never fails. */
export const aside =
  <Result>(step: Thunk<Result>): Thunk<Result | undefined> =>
  dispatch =>
    dispatch(inSilence(step)).catch(logFailure);

/**
 * For what is not worth a longer wait. It is the `timeout` of a request only where a late answer could undo what the user has
 * done since: others go on, by `briefly`.
 */
export const BRIEF_WAIT = 3000;

/**
 * For what is asked once the server has answered a press, as why it has refused. The user reads the answer soon, whatever
 * comes of this: it goes on in silence, and by then has resolved with nothing.
 */
export const briefly =
  <Result>(step: Thunk<Result>): Thunk<Result | undefined> =>
  dispatch =>
    orAfter(BRIEF_WAIT, undefined, dispatch(aside(step)));

const isShowing = ({ value }: PlainAction) => Boolean((value as ModalRequest).isShow);

function raisesPopup(action: PlainAction) {
  if (action.type === setPopUpErrorHTTP(null).type) return true;
  if (action.type === setDefaultPopup().type) return Boolean(action.value);
  return (action.type === setPopUp({}).type || action.type === changeModal({}).type) && isShowing(action);
}

export type Outcome<Result> = { isDone: true; result: Result } | { isDone: false; failure: unknown };

export interface Call extends Visit {
  /** What the step dispatches from now on is dropped, and what it awaits rejects with `CALLED_OFF`. */
  callOff(): void;
  /** The loading cover that is up is its own. */
  isCovering(): boolean;
  /** The step runs to its end and stores what it learns, but shows nothing any more. */
  leave(): void;
}

/** For a covered screen that is asked to work for the one on top, as the checkout is by the voucher page. */
export function orBegunCovered(isFocused: () => boolean) {
  const beganCovered = !isFocused();
  return () => beganCovered || isFocused();
}

interface CallOptions extends Pick<Visit, 'complain'> {
  /** Nobody has asked for it: it never covers the page, and raises its popups only once it has ended well. */
  isUnseen?: boolean;
}

/** Runs a step and lifts the cover that it raised, however it ends. `onEnd` comes later, and never once called off. */
export function startCall<Result>(
  step: Thunk<Result>,
  isInView: () => boolean,
  onEnd: (outcome: Outcome<Result>) => void,
  { complain, isUnseen = false }: CallOptions = {},
): Call {
  let isCalledOff = false;
  let hasLeft = false;
  let hasEnded = false;
  let ownCover: number | undefined;
  const heldBack: PlainAction[] = [];

  const isHere = () => !hasLeft && isInView();
  // What a home page loads beneath the pages of an order is about that order, which has to wait for it.
  const beganCovered = !isInView();
  const mayCover = () => !isUnseen && !hasLeft && (beganCovered || isInView());
  const visit: Visit = { isHere, complain };

  // A cover that somebody else has asked for since is theirs to lift.
  const isCovering = () => store.getState().modal.requestId === ownCover;
  const liftCover = () => void (isCovering() && store.dispatch(setLoading(false)));

  function changeCover(action: PlainAction) {
    if (isShowing(action)) {
      if (!mayCover()) return;
      store.dispatch(action);
      ownCover = store.getState().modal.requestId;
    } else if (ownCover === undefined && mayCover()) {
      // The step before has left it to this one.
      store.dispatch(action);
    } else {
      liftCover();
    }
  }

  /** A step need not await all that it starts, so what is called off counts as handled. */
  function unlessCalledOff(pending: Promise<unknown>) {
    const wait: Promise<unknown> = pending.finally(() => {
      if (!isCalledOff) return;
      wait.catch(doNothing);
      throw CALLED_OFF;
    });
    return wait;
  }

  const dispatch = ((action: Parameters<AppDispatch>[0]) => {
    if (typeof action === 'function') {
      if (isCalledOff) return unlessCalledOff(Promise.resolve());
      const result = during(visit, () => action(dispatch, store.getState, visit));
      return result instanceof Promise ? unlessCalledOff(result) : result;
    }
    if (isCalledOff) return action;
    if (action.type === setLoading(true).type) changeCover(action);
    else if (!raisesPopup(action)) store.dispatch(action);
    else if (isUnseen && !hasEnded) heldBack.push(action);
    else if (isHere()) store.dispatch(action);
    return action;
  }) as AppDispatch;

  function end(outcome: Outcome<Result>) {
    if (isCalledOff) return;
    hasEnded = true;
    liftCover();
    if (outcome.isDone) heldBack.forEach(action => dispatch(action));
    else logFailure(outcome.failure);
    onEnd(outcome);
  }

  function leave() {
    hasLeft = true;
    liftCover();
  }

  void new Promise<Result>(resolve => resolve(dispatch(inErrand(errandInView(store.getState()), step)))).then(
    result => end({ isDone: true, result }),
    (failure: unknown) => end({ isDone: false, failure }),
  );

  return {
    isHere,
    isCovering,
    leave,
    callOff() {
      // The buttons of a popup that the step has left behind still dispatch through it.
      if (hasEnded) return;
      isCalledOff = true;
      leave();
    },
  };
}
