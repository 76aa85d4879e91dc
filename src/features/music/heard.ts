import type { TrackPlayer } from '@/libraries';
import type { Clock } from './clock';
import { createWatched } from './watched';

/** How far the current track has come, in seconds. */
export interface Heard {
  position: number;
  duration: number;
}

const nothing: Heard = { position: 0, duration: 0 };

export const percentOf = ({ position, duration }: Heard) => (position && duration ? (position * 100) / duration : 0);

/** Reads the player once a second while it is followed. */
export function createHeard(player: TrackPlayer, clock: Clock) {
  const heard = createWatched(nothing);
  let stop: (() => void) | undefined;

  function tick() {
    const { position, duration } = player.getProgress();
    heard.set({ position, duration });
  }

  return {
    ...heard,
    /** For the end of listening: the last second counts too, and a locked Android phone stops the clock. */
    measure: tick,
    rewind: () => heard.set(nothing),
    follow(isPlaying: boolean) {
      if (isPlaying) {
        stop ??= clock.every(1000, tick);
      } else {
        stop?.();
        stop = undefined;
      }
    },
  };
}
