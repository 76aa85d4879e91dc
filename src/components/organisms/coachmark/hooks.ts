import { useContext, useEffect, useMemo, useSyncExternalStore } from 'react';
import { CoachmarkContext } from './CoachmarkProvider';
import { createTourGuide } from './tourGuide';
import type { CoachmarkSteps } from './types';

const idleGuide = createTourGuide();
const doNothing = () => {};
const withoutProvider = {
  eventEmitter: undefined,
  registerAllStep: doNothing,
  start: doNothing,
  stop: doNothing,
  hideCoachmark: doNothing,
};

/** The tour that is running, and what moves it. */
export function useCoachmark() {
  const guide = useContext(CoachmarkContext)?.guide ?? idleGuide;
  const state = useSyncExternalStore(guide.subscribe, guide.read);
  const { goToNext, goToPrev, stop, unregisterStep, holdStep } = guide;
  return { ...state, goToNext, goToPrev, stop, unregisterStep, holdStep };
}

/** Whether the user sees this tour. */
export function useTourShown(tourKey: string) {
  const guide = useContext(CoachmarkContext)?.guide ?? idleGuide;
  return useSyncExternalStore(guide.subscribe, () => {
    const { isShown, currentStep } = guide.read();
    return isShown && currentStep?.tourKey === tourKey;
  });
}

/** A screen's hold on its tour. It never renders the screen again, and its operations keep their identity. */
export function useCoachmarkController(tourKey = '_default', steps: CoachmarkSteps = {}) {
  const guide = useContext(CoachmarkContext)?.guide;
  // The identity matters here: a new handle would end the running tour.
  const { registerAllStep, ...tour } = useMemo(() => guide?.openTour(tourKey) ?? withoutProvider, [guide, tourKey]);
  const { hideCoachmark } = tour;

  useEffect(() => registerAllStep(steps), [registerAllStep, steps]);
  useEffect(() => hideCoachmark, [hideCoachmark]);

  return {
    ...tour,
    canStart: !!guide && Object.keys(steps).length > 0,
    setLabels: guide?.setLabels ?? doNothing,
    setParamsValue: guide?.setParamsValue ?? doNothing,
  };
}
