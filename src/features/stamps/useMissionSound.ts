import { useEffect, useState } from 'react';
import { logFailure, useTimeout } from '@/components';
import { loadSound } from '@/libraries';
import { missionSounds } from './missionMedia';

const DELAY_MS = 500;
const LONGEST_WAIT_MS = 1000;

/** Plays the sound once. Answers true when there is no more reason to wait for it. */
export function useMissionSound(isWanted: boolean) {
  const [soundReady, setSoundReady] = useState(false);
  useTimeout(() => setSoundReady(true), LONGEST_WAIT_MS);

  useEffect(() => {
    if (!isWanted) return;
    let isGone = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const loading = loadSound(missionSounds.sfxkstamp).catch(failure => void logFailure(failure));
    void loading.then(sound => {
      if (isGone) return;
      setSoundReady(true);
      timer = setTimeout(() => void sound?.play().catch(logFailure), DELAY_MS);
    });
    return () => {
      isGone = true;
      clearTimeout(timer);
      void loading.then(sound => sound?.release());
    };
  }, [isWanted]);

  return soundReady || !isWanted;
}
