import { useState } from 'react';
import { useHasFocus } from '@/components';

/** The dashboard mounts all its tabs at once. The hub draws and loads nothing before its first visit. */
export function useHubVisited() {
  const hasFocus = useHasFocus();
  const [isVisited, setVisited] = useState(hasFocus);
  if (hasFocus && !isVisited) setVisited(true);
  return isVisited;
}
