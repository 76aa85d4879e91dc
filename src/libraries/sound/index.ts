import { createAudioPlayer } from 'expo-audio';
import { mixWithOtherApps } from '../audio';

export interface Sound {
  /** Once, at full volume and over whatever else is playing. It releases itself at its end. */
  play(): Promise<void>;
  release(): void;
}

const LONGEST_LOAD_MS = 5000;

/** For a short packaged file. */
export async function loadSound(file: number): Promise<Sound> {
  // Else the sound's end would close the session in which the music plays.
  const player = createAudioPlayer(file, { keepAudioSessionActive: true });
  let stopMixing: (() => void) | undefined;
  let isReleased = false;

  function release() {
    stopMixing?.();
    stopMixing = undefined;
    if (isReleased) return;
    isReleased = true;
    player.remove();
    player.release();
  }

  const isLoaded = await new Promise<boolean>(resolve => {
    const timer = setTimeout(() => resolve(false), LONGEST_LOAD_MS);
    function arrive() {
      clearTimeout(timer);
      resolve(true);
    }
    player.addListener('playbackStatusUpdate', status => {
      if (status.isLoaded) arrive();
      if (status.didJustFinish) release();
    });
    if (player.isLoaded) arrive();
  });
  if (!isLoaded) {
    release();
    throw new Error('The sound did not load');
  }

  return {
    release,
    async play() {
      stopMixing = await mixWithOtherApps();
      if (isReleased) return release();
      player.volume = 1;
      player.play();
    },
  };
}
