import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppSelector } from '@/store/hooks';

/** Runs `finish` each time the field gets a new value. What an earlier visit left there starts nothing. */
export function useAttemptOutcome(field: 'redirectUrl' | 'msisdnTokenId', finish: () => unknown) {
  const value = useAppSelector(state => state.auth[field]);
  const seen = useRef(value);
  const onOutcome = useEffectEvent(finish);

  useEffect(() => {
    if (value && value !== seen.current) onOutcome();
    seen.current = value;
  }, [value]);
}
