import type { Store } from 'redux';
import type { ThunkDispatch } from 'redux-thunk';
import type { PlainAction } from './createSlice';
import type { reducer } from './reducer';

export type RootState = ReturnType<typeof reducer>;

export type AppDispatch = ThunkDispatch<RootState, undefined, PlainAction>;

export type AppStore = { dispatch: AppDispatch } & Store<RootState, PlainAction>;

/** An operation; dispatching a `Thunk<number>` gives a `Promise<number>`. */
export type Thunk<Result = void> = (dispatch: AppDispatch, getState: () => RootState) => Promise<Result>;
