import type { PlainAction } from './createSlice';
import { reducer } from './reducer';
import type { AppDispatch, Thunk } from './types';

/** What the step stores comes into view all at once, at its end, and not at all when it fails. It awaits all that it starts. */
export const atOnce =
  <Result>(step: Thunk<Result>): Thunk<Result> =>
  async (dispatch, getState) => {
    const stored: PlainAction[] = [];
    const withStored = () => stored.reduce(reducer, getState());
    const apart =
      <Part>(part: Thunk<Part>): Thunk<Part> =>
      (outer, _, visit) => {
        const own = ((action: PlainAction | Thunk<unknown>) => {
          if (typeof action === 'function') return outer(apart(action));
          stored.push(action);
          return action;
        }) as AppDispatch;
        return part(own, withStored, visit);
      };
    const result = await dispatch(apart(step));
    stored.forEach(action => dispatch(action));
    return result;
  };
