import { useEffect, useState } from 'react';
import { asyncStore } from '@/libraries';

const keyOf = (songId: string | number) => `Podcast_${songId}`;

/** Whether an episode is a favourite. It is kept on the phone. */
export function useFavourite(songId: string | number | undefined) {
  const [known, setKnown] = useState<{ songId?: string | number; isLoved: boolean }>({ isLoved: false });

  useEffect(() => {
    if (songId === undefined) return;
    let isCurrent = true;
    void asyncStore.get(keyOf(songId)).then(stored => isCurrent && setKnown({ songId, isLoved: stored === '1' }));
    return () => {
      isCurrent = false;
    };
  }, [songId]);

  const isLoved = known.songId === songId && known.isLoved;
  return {
    isLoved,
    toggle() {
      if (songId === undefined) return;
      setKnown({ songId, isLoved: !isLoved });
      void asyncStore.set(keyOf(songId), isLoved ? '0' : '1');
    },
  };
}
