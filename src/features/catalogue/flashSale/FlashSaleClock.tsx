import { Countdown, useTimeLeft } from '@/components';
import { formatTimes } from '@/utils/durations';
import { useHasSaleOpened, type SaleTimes } from './countdown';

type Props = { sale?: SaleTimes; darkMode?: boolean; isRed?: boolean };

/** Counts to the opening, then to the close. */
export function FlashSaleClock({ sale, darkMode, isRed }: Props) {
  const hasOpened = useHasSaleOpened(sale);
  const { hour, min, sec } = formatTimes(useTimeLeft(hasOpened ? sale?.endFSTime : sale?.startFSTime) * 1000);
  return <Countdown hours={hour} minutes={min} seconds={sec} darkMode={darkMode} isRed={isRed} />;
}
