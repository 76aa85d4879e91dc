import { Image } from 'expo-image';
import { useEffect, useEffectEvent, useState } from 'react';
import { doNothing } from '@/store/shapes';
import { useReturnTime } from './renewal';

/**
 * Whether the picture has failed, and what notes that. The line may have been bad, so it is fetched again at each return. Until it
 * is there, what stands in its place stays.
 */
export function usePictureFailure(picture: unknown) {
  const returnedAt = useReturnTime();
  const [failed, setFailed] = useState<unknown>();
  const hasFailed = failed !== undefined && failed === picture;
  const tryAgain = useEffectEvent(() => {
    if (!hasFailed || typeof picture !== 'string') return;
    const end = (isThere: boolean) => isThere && setFailed((now: unknown) => (now === picture ? undefined : now));
    Image.prefetch(picture, 'disk').then(end, doNothing);
  });
  useEffect(() => tryAgain(), [returnedAt]);
  return [hasFailed, () => setFailed(picture)] as const;
}
