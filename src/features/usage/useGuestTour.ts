/*
 * Decides when a guest tour starts and ends, and locks the tab meanwhile. Focus makes the tour
 * due, a delayed start opens it, and a stop event or blur releases the tab again.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import {
  getLabelsCoachmark,
  useBlur,
  useCoachmarkController,
  useFocus,
  useHasFocus,
  useTimeout,
  type CoachmarkSteps,
} from '@/components';
import { useLanguage } from '@/store/hooks';
import { handleAsync } from '@/utils/values';

const START_DELAY = 500;

type Options = {
  tourKey: string;
  steps: CoachmarkSteps;
  isSeen: () => Promise<unknown>;
  markSeen: (value: 'true') => Promise<unknown>;
  setSwipeEnabled: (isEnabled: boolean) => unknown;
};

/** Runs a guest tab's tour at each visit until it has been seen. Answers whether the tab may scroll. */
export function useGuestTour({ tourKey, steps, isSeen, markSeen, setSwipeEnabled }: Options) {
  const language = useLanguage();
  const hasFocus = useHasFocus();
  const { canStart, eventEmitter, setLabels, start, hideCoachmark } = useCoachmarkController(tourKey, steps);
  const [isDue, setDue] = useState(false);
  // Losing focus or `canStart` ends the lock on scrolling even before `release` has run.
  const isOn = isDue && hasFocus && canStart;

  function release() {
    setDue(false);
    setSwipeEnabled(true);
  }

  // A failed read of the seen mark counts as seen, so a storage error cannot bring the tour back
  // at each visit.
  useFocus(async () => {
    const [seen, failure] = await handleAsync(isSeen());
    if (seen || failure || !canStart) return release();
    setDue(true);
    setSwipeEnabled(false);
  });
  useBlur(() => {
    hideCoachmark();
    release();
  });
  useTimeout(start, START_DELAY, { enabled: isOn });

  useEffect(() => {
    if (isOn) setLabels(getLabelsCoachmark(language));
  }, [isOn, language, setLabels]);

  // As an effect event it reads the current `tourKey` and `markSeen` without a new subscription. A
  // stop under another key releases the tab but does not mark this tour as seen.
  const handleOnStop = useEffectEvent((seenKey: string) => {
    if (seenKey === tourKey) void handleAsync(markSeen('true'));
    release();
  });
  // The wrapper gives `on` and `off` the same function reference, which the removal depends on.
  useEffect(() => {
    const listener = (seenKey: string) => handleOnStop(seenKey);
    eventEmitter?.on('stop', listener);
    return () => eventEmitter?.off('stop', listener);
  }, [eventEmitter]);

  return !isOn;
}
