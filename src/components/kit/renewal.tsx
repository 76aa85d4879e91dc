import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  type PropsWithChildren,
  type RefObject,
} from 'react';
import { useFocusSource } from './presence';
import { useFocus, useForeground } from './useFocus';

const FRESH_FOR = 15 * 60_000;

const ReturnTime = createContext(0);

/** When the user last came back to the page around, from another page or with the app, or the line did. 0 before the first time. */
export const useReturnTime = () => useContext(ReturnTime);

/** The time to draw by. What a view reads from the clock itself, React Compiler keeps for as long as the page is open. */
export function useNow() {
  const [openedAt] = useState(() => Date.now());
  return Math.max(openedAt, useReturnTime());
}

/** Whether what was known by then is to be asked for again at this return. */
export const isStale = (knownSince: number, returnedAt: number) => returnedAt - knownSince >= FRESH_FOR;

/** For what the page in front loads without `useLoad`: renews it at a return after a while. */
export function useStaleReturn(knownSince: RefObject<number>, renew: () => unknown) {
  const { isFocused } = useFocusSource();
  const returnedAt = useReturnTime();
  const follow = useEffectEvent(() => isFocused() && isStale(knownSince.current, returnedAt) && renew());
  useEffect(() => void follow(), [returnedAt]);
}

/**
 * Stands around every page, since any may stay open for days. At a return after a while, all that it and its tabs load by
 * themselves is loaded again, in place and in silence; at any return, what was lost. A load that may not says `renews: false`.
 */
export function StaysOpen({ children }: PropsWithChildren) {
  const { isFocused } = useFocusSource();
  const [returnedAt, setReturnedAt] = useState(0);
  const isOpening = useRef(true);
  const noteReturn = () => void (isOpening.current || !isFocused() || setReturnedAt(Date.now()));
  useFocus(noteReturn);
  useForeground(noteReturn);
  useEffect(() => {
    isOpening.current = false;
  }, []);
  return <ReturnTime value={returnedAt}>{children}</ReturnTime>;
}
