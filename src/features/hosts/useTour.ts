/*
 * Decides when a tab's coachmark runs, from two conditions: it is due, by the answer of isSeen,
 * and wanted, by focus, applicability, readiness and the absence of a cover. While both hold, a
 * timer starts the controller and effects hand it labels and numbers. Its stop event ends the due
 * state and may mark the tour seen; blur ends it too, so the next visit asks isSeen again.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import {
  getLabelsCoachmark,
  useBlur,
  useCoachmarkController,
  useHasFocus,
  useTimeout,
  useTourShown,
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
  /** Whether there is a tour at all. */
  isApplicable?: boolean;
  /** Something lies over the tab, and the tour gives way. */
  isCovered?: boolean;
  /** Numbers in the steps' texts. */
  params?: Record<string, number>;
};

/** Runs a tab's tour at each visit until it has been seen. Answers whether it shows: then the tab holds still. */
export function useTour({ tourKey, steps, isSeen, markSeen, setSwipeEnabled, ...options }: Options) {
  const { isApplicable = true, isCovered = false, params } = options;
  const language = useLanguage();
  const hasFocus = useHasFocus();
  const { canStart, eventEmitter, setLabels, setParamsValue, start, hideCoachmark } = useCoachmarkController(
    tourKey,
    steps,
  );
  const [isDue, setDue] = useState(false);
  const isWanted = hasFocus && isApplicable && canStart && !isCovered;
  const isOn = isDue && isWanted;
  const isShown = useTourShown(tourKey);

  // An effect event keeps a new callback from the caller out of the dependencies, so swiping
  // changes with isShown alone. The cleanup gives swiping back on unmount as well.
  const enableSwipe = useEffectEvent(setSwipeEnabled);
  useEffect(() => {
    if (!isShown) return;
    enableSwipe(false);
    return () => void enableSwipe(true);
  }, [isShown]);

  const read = useEffectEvent(() => handleAsync(isSeen()));
  useEffect(() => {
    if (!hasFocus) return;
    if (!isWanted) return hideCoachmark();
    let isStill = true;
    // A failed read counts like a seen tour: nothing becomes due. isStill drops an answer that
    // arrives after the focus or isWanted has changed.
    void read().then(([seen, failure]) => isStill && setDue(!seen && !failure));
    return () => {
      isStill = false;
    };
  }, [hasFocus, isWanted, hideCoachmark]);
  useBlur(() => {
    hideCoachmark();
    setDue(false);
  });
  useTimeout(start, START_DELAY, { enabled: isOn });

  useEffect(() => {
    if (isOn) setLabels(getLabelsCoachmark(language));
  }, [isOn, language, setLabels]);

  useEffect(() => {
    if (isOn && params) setParamsValue(params);
  }, [isOn, params, setParamsValue]);

  const handleOnStop = useEffectEvent((seenKey: string) => {
    // A stop under another key ends the due state here without marking this tour as seen.
    if (seenKey === tourKey) void handleAsync(markSeen('true'));
    setDue(false);
  });
  useEffect(() => {
    const listener = (seenKey: string) => handleOnStop(seenKey);
    eventEmitter?.on('stop', listener);
    return () => eventEmitter?.off('stop', listener);
  }, [eventEmitter]);

  return isShown;
}
