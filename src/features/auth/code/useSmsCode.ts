import { useEffect, useEffectEvent } from 'react';
import { onSmsReceived, startSmsRetriever } from '@/libraries';

/** The phone hands over one message for each start, so every new code needs this. A failure only loses the auto-fill. */
export const expectSms = () => void startSmsRetriever().catch(error => console.log('[expectSms] error', error));

/** Reads the one-time code from a message that arrives while the screen is open. */
export function useSmsCode(onCode: (code: string) => void) {
  const readOtpHandler = useEffectEvent((text: string | null) => {
    const code = text?.match(/\d{6}/)?.[0];
    if (code) onCode(code);
  });

  useEffect(() => {
    const listener = onSmsReceived(text => readOtpHandler(text));
    expectSms();
    return () => listener.remove();
  }, []);
}
