import { useRef } from 'react';
import { useOneAtATime, type ShareCardHandle } from '@/components';
import { share } from '@/libraries';

type Shared = Omit<Parameters<typeof share>[0], 'url'>;

/** A share card and the press that hands its picture on. A failure is only logged. */
export function useGiftCard() {
  const card = useRef<ShareCardHandle>(null);
  const oneAtATime = useOneAtATime();

  const shareCard = (shared: Shared, quality: number, onCaptured?: () => void) =>
    oneAtATime(async () => {
      if (!card.current) return;
      const url = await card.current.capture(quality);
      onCaptured?.();
      await share({ ...shared, url });
    });

  return { card, shareCard };
}
