import { useEffect, useEffectEvent, useState } from 'react';
import {
  getLabelsCoachmark,
  useBlur,
  useClosing,
  useCoachmarkController,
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
  /** Whether there is a tour at all. */
  isApplicable?: boolean;
  /** Something lies over the tab, and the tour gives way. */
  isCovered?: boolean;
  /** Numbers in the steps' texts. */
  params?: Record<string, number>;
};

/** Runs a tab's tour at each visit until it has been seen. Answers whether it is due or showing: then the tab holds still. */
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

  function release() {
    setDue(false);
    setSwipeEnabled(true);
  }

  const read = useEffectEvent(() => handleAsync(isSeen()));
  const decide = useEffectEvent((isSettled: boolean) => {
    if (isSettled) return release();
    setDue(true);
    setSwipeEnabled(false);
  });
  const giveWay = useEffectEvent(() => {
    hideCoachmark();
    setSwipeEnabled(true);
  });
  useEffect(() => {
    if (!hasFocus) return;
    if (!isWanted) return giveWay();
    let isStill = true;
    void read().then(([seen, failure]) => isStill && decide(Boolean(seen || failure)));
    return () => {
      isStill = false;
    };
  }, [hasFocus, isWanted]);
  useBlur(() => {
    hideCoachmark();
    release();
  });
  useClosing(() => setSwipeEnabled(true));
  useTimeout(start, START_DELAY, { enabled: isOn });

  useEffect(() => {
    if (isOn) setLabels(getLabelsCoachmark(language));
  }, [isOn, language, setLabels]);

  useEffect(() => {
    if (isOn && params) setParamsValue(params);
  }, [isOn, params, setParamsValue]);

  const handleOnStop = useEffectEvent((seenKey: string) => {
    if (seenKey === tourKey) void handleAsync(markSeen('true'));
    release();
  });
  useEffect(() => {
    const listener = (seenKey: string) => handleOnStop(seenKey);
    eventEmitter?.on('stop', listener);
    return () => eventEmitter?.off('stop', listener);
  }, [eventEmitter]);

  return isOn;
}
