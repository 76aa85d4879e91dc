export interface Track {
  id: string | number;
  url: string;
  title: string;
  artist: string;
  album?: string;
  /** The address of a picture for the lock screen. */
  artwork?: string;
}

/** "ready" has a track that has not been started, "stopped" has come to the queue's end. */
export type PlaybackState = 'none' | 'ready' | 'buffering' | 'playing' | 'paused' | 'stopped';

/** In seconds. */
export interface TrackProgress {
  position: number;
  duration: number;
  buffered: number;
}

export type PlayerEvent =
  | { type: 'state'; state: PlaybackState }
  /** A track has become the active one. Emptying the queue is no change of track. */
  | { type: 'track'; track: Track }
  /** The active track has come to its end. Its progress can still be read, the next track's not yet. */
  | { type: 'finishing' }
  /** The last track of the queue has played to its end. */
  | { type: 'ended' }
  /** Someone has stopped the player from outside the app. */
  | { type: 'remoteStop' }
  /** It is unheard when it was to play, and nothing of the track has sounded. */
  | { type: 'error'; message: string; isUnheard: boolean };

export interface TrackPlayer {
  /** Puts a track at the queue's end. Throws `PlayerNotSetUp` before `setUpPlayer` has succeeded. */
  add(track: Track): void;
  play(): void;
  pause(): void;
  /** Takes out the tracks that wait behind the active one. */
  dropWaiting(): void;
  /** Empties the queue. */
  reset(): void;
  /** Stays within the track. */
  seekTo(seconds: number): void;
  getQueue(): readonly Track[];
  getActiveTrack(): Track | undefined;
  getState(): PlaybackState;
  getProgress(): TrackProgress;
  listen(handler: (event: PlayerEvent) => void): { remove: () => void };
}

export class PlayerNotSetUp extends Error {}

/** What plays one track: the phone's player or the browser's. */
export interface Deck {
  isSetUp(): boolean;
  load(track: Track): void;
  empty(): void;
  play(): void;
  pause(): void;
  seekTo(seconds: number): void;
  getProgress(): TrackProgress;
}
