import type { Store } from 'redux';
import type { ThunkDispatch } from 'redux-thunk';
import type { PlainAction } from './createSlice';
import type { reducer } from './reducer';

export type RootState = ReturnType<typeof reducer>;

/** The user's stay on the page where a step began. Once it is over, the step navigates and shows nothing more. */
export interface Visit {
  isHere(): boolean;
  /** Takes the general popup of a failure in hand, since the page may tell of it by itself. A press seldom needs it. */
  complain?(show: () => void): void;
}

export type AppDispatch = ThunkDispatch<RootState, Visit, PlainAction>;

export type AppStore = { dispatch: AppDispatch } & Store<RootState, PlainAction>;

/** An operation; dispatching a `Thunk<number>` gives a `Promise<number>`. */
export type Thunk<Result = void> = (dispatch: AppDispatch, getState: () => RootState, visit: Visit) => Promise<Result>;
