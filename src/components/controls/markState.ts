import { createContext, useContext, useEffect } from 'react';

export const MarkStateContext = createContext<((isChecked?: boolean) => void) | undefined>(undefined);

/** A phone's screen reader stops at the pressable row and never reaches the mark in it, so the row speaks for it. */
export function useSpokenByRow(isChecked: boolean) {
  const tellRow = useContext(MarkStateContext);
  useEffect(() => {
    tellRow?.(isChecked);
    return () => tellRow?.(undefined);
  }, [tellRow, isChecked]);
}
