import { useRef, useState, type SetStateAction } from 'react';

/** `useState` with a getter for long-running handlers, whose own copy of the state has gone stale. */
export function useSetState<State>(initial: State) {
  const [state, setState] = useState(initial);
  const latest = useRef(state);

  const update = (next: SetStateAction<State>) => {
    latest.current = next instanceof Function ? next(latest.current) : next;
    setState(latest.current);
  };
  const getState = async () => latest.current;

  return [state, update, getState] as const;
}
