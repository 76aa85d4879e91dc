import { useEffect, useEffectEvent, useRef } from 'react';
import { useHasFocus, useHasPassed, useTimer } from '@/components';
import { useAppSelector } from '@/store/hooks';
import type { FlashSaleBanner } from '@/store/slices/flashsale';
import { getDiffTimeFromNow } from '@/utils/dates';
import { formatTimes } from '@/utils/durations';

export type SaleTimes = Partial<Pick<FlashSaleBanner, 'startFSTime' | 'endFSTime'>>;

/** For a view that changes its look at the opening. */
export const useHasSaleOpened = (sale?: SaleTimes) => useHasPassed(sale?.startFSTime);

interface Moments {
  /** Loads the campaign again. Runs at the opening, if the countdown was running before it. */
  refetch: () => unknown;
  /** Runs at the close, or as soon as the countdown runs for a campaign that has closed. */
  onEnd: () => unknown;
  /** Goes on while another screen lies on top. */
  whileCovered?: boolean;
}

/** A screen's countdown for the stored campaign, which it answers. The seconds are drawn by `FlashSaleClock`. */
export function useFlashSaleCountdown({ refetch, onEnd, whileCovered = false }: Moments) {
  const banner = useAppSelector(state => state.flashsale.banner.at(0));
  const hasOpened = useHasSaleOpened(banner);
  const hasClosed = useHasPassed(banner?.endFSTime);
  const isRunning = (useHasFocus() || whileCovered) && banner !== undefined;

  // Through timers, which fall silent once the screen is closing.
  const opening = useTimer(refetch);
  const closing = useTimer(onEnd);
  const wasWaiting = useRef(false);

  const follow = useEffectEvent(() => {
    if (isRunning && hasClosed) closing.start(0);
    else if (isRunning && hasOpened && wasWaiting.current) opening.start(0);
    wasWaiting.current = isRunning && !hasOpened;
  });
  useEffect(() => follow(), [isRunning, hasOpened, hasClosed]);

  return banner;
}

/** For the reports. */
export function clockUntil(time?: string | number) {
  const { hour, min, sec } = formatTimes(getDiffTimeFromNow(time));
  return `${hour}:${min}:${sec}`;
}
