import { useState } from 'react';
import type { LoadState } from './Loaded';

/**
 * For a `Loaded` beside content that the last load could not renew, where nothing else says that it is old. It stays in its
 * place during another try.
 */
export function useNotRenewed(load: LoadState & { isRunning: boolean; hasFailed: boolean }): LoadState | undefined {
  const { isRunning, hasFailed, reload } = load;
  const [isOld, setOld] = useState(false);
  if (!isRunning && isOld !== hasFailed) setOld(hasFailed);
  return isOld ? { isLoading: isRunning, isLost: hasFailed, reload } : undefined;
}
