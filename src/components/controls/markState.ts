import { createContext, useContext, useEffect } from 'react';
import { useIsSpoken } from './spokenName';

export const MarkStateContext = createContext<((isChecked?: boolean) => void) | undefined>(undefined);

/** The row around a mark speaks its state. Answers whether the mark is to keep quiet, as while a screen reader runs. */
export function useSpokenByRow(isChecked: boolean) {
  const tellRow = useContext(MarkStateContext);
  useEffect(() => {
    tellRow?.(isChecked);
    return () => tellRow?.(undefined);
  }, [tellRow, isChecked]);
  return useIsSpoken();
}
