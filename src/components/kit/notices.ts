import { useLayoutEffect } from 'react';
import { useFocusSource } from './presence';

type IsInFront = () => boolean;

const loads = new Set<IsInFront>();
const notices = new Set<IsInFront>();
const complaints: (() => void)[] = [];

function keep(entries: Set<IsInFront>, isInFront: IsInFront) {
  const entry = () => isInFront();
  entries.add(entry);
  return () => void entries.delete(entry);
}

const hasAny = (entries: Set<IsInFront>) => [...entries].some(isInFront => isInFront());

/** For a view that says what could not be loaded. The general popup would say it a second time. */
export function useNotice(isShown = true) {
  const { isFocused } = useFocusSource();
  useLayoutEffect(() => (isShown ? keep(notices, isFocused) : undefined), [isShown, isFocused]);
}

export const noteLoad = (isInFront: IsInFront) => keep(loads, isInFront);

/** Shows the general popup for what has failed once all loads of the page have ended, unless the page tells of it. */
export function complainLater(complaint?: () => void) {
  if (complaint) complaints.push(complaint);
  // A notice in an overlay is drawn right after the page.
  void Promise.resolve().then(() => {
    if (hasAny(loads)) return;
    const open = complaints.splice(0);
    if (!hasAny(notices)) open.forEach(show => show());
  });
}
