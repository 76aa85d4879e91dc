import { useDeferredValue, type ReactNode } from 'react';

/** For what lies below the first screenful: a page that opens or changes draws it after all that is in view. */
export const Later = ({ children }: { children: ReactNode }) => useDeferredValue(children, null);
