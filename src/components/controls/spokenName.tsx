import { createContext, useContext, useEffect, type ReactNode } from 'react';
import { transformText } from '@/languages/languageHelper';
import type { Language, TextKey } from '@/languages/types';
import { useScreenReader } from '@/libraries/screenReader';
import { useLanguage } from '@/store/hooks';

const SpokenLanguage = createContext<Language | undefined>(undefined);

export function ScreenReaderSpeech({ children }: { children: ReactNode }) {
  const language = useLanguage();
  return <SpokenLanguage value={useScreenReader() ? language : undefined}>{children}</SpokenLanguage>;
}

/**
 * The accessibility label of a control. Test tools want its id there, which a screen reader would say in place of the
 * words inside. So while one runs, it is `spoken`, or else the empty text: Android keeps a label that is taken away.
 */
export function useSpokenName(id: string | undefined, spoken?: TextKey) {
  const language = useContext(SpokenLanguage);
  if (!language) return id || undefined;
  return spoken ? transformText(spoken, language) : id && '';
}

export const MarkStateContext = createContext<((isChecked?: boolean) => void) | undefined>(undefined);

/** The row around a mark speaks its state. Answers whether the mark is to keep quiet, as while a screen reader runs. */
export function useSpokenByRow(isChecked: boolean) {
  const tellRow = useContext(MarkStateContext);
  const isSpoken = useContext(SpokenLanguage) !== undefined;
  useEffect(() => {
    tellRow?.(isChecked);
    return () => tellRow?.(undefined);
  }, [tellRow, isChecked]);
  return isSpoken && tellRow !== undefined;
}
