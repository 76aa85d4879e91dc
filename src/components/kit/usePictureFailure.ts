import { useState } from 'react';
import { useReturnTime } from './renewal';

/** Whether the picture has failed, and what notes that. The line may have been bad, so it is tried again at the next return. */
export function usePictureFailure(picture: unknown) {
  const returnedAt = useReturnTime();
  const [failed, setFailed] = useState<{ picture: unknown; returnedAt: number }>();
  const hasFailed = failed?.picture === picture && failed?.returnedAt === returnedAt;
  return [hasFailed, () => setFailed({ picture, returnedAt })] as const;
}
