import { useState, type ReactNode } from 'react';

/** Keeps an overlay's code unloaded until it is first to show. It stays from then on, so that it can slide away. */
export function OnceShown({ when, children: draw }: { when?: boolean; children: () => ReactNode }) {
  const [wasShown, setWasShown] = useState(false);
  if (when && !wasShown) setWasShown(true);
  return wasShown ? draw() : null;
}
