/*
 * Follows a view's place relative to the stage by measuring both on a timer, and gives `undefined`
 * while either is missing or the view is out of view.
 */
import { useContext, useEffect, useState, type RefObject } from 'react';
import type { View } from 'react-native';
import { CoachmarkContext } from './CoachmarkProvider';
import { isInView, type Rect, type Size } from './geometry';

export type Place = { element: Rect; stage: Size };

const MEASURE_EVERY = 100;

const measure = (view: View) =>
  new Promise<Rect>(resolve =>
    view.measureInWindow((left, top, width, height) => resolve({ left, top, width, height })),
  );

async function placeOf(view?: View | null, stageView?: View | null): Promise<Place | undefined> {
  if (!view || !stageView) return undefined;
  const [inWindow, stage] = await Promise.all([measure(view), measure(stageView)]);
  // Both are measured in the window, so the stage's offset is taken off: 124 in a stage that
  // starts at 24 becomes 100.
  const element = { ...inWindow, left: inWindow.left - stage.left, top: inWindow.top - stage.top };
  return isInView(element, stage) ? { element, stage } : undefined;
}

/** Where a view lies while it is in view. It goes on measuring: what loads above a view moves it without an event. */
export function usePlace(view: RefObject<View | null>) {
  const stage = useContext(CoachmarkContext)?.stage;
  const [place, setPlace] = useState<Place>();

  useEffect(() => {
    const timer = setInterval(async () => {
      const found = await placeOf(view.current, stage?.current);
      // Each measurement is a new object. Keeping the known one when nothing moved spares a render
      // every 100 ms.
      setPlace(known => (JSON.stringify(known) === JSON.stringify(found) ? known : found));
    }, MEASURE_EVERY);
    return () => clearInterval(timer);
  }, [view, stage]);

  return place;
}
