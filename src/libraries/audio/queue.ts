import { createListeners } from '../standIn/listeners';
import {
  PlayerNotSetUp,
  type Deck,
  type PlaybackState,
  type PlayerEvent,
  type Track,
  type TrackPlayer,
  type TrackProgress,
} from './types';

/** Else a seek to the very end would not always count as having played there. */
const LAST_MOMENT = 0.25;

const nowhere: TrackProgress = { position: 0, duration: 0, buffered: 0 };

/** The queue above a deck. `hear` takes what the deck reports. */
export function createQueue(deck: Deck) {
  const listeners = createListeners<PlayerEvent>();
  let tracks: Track[] = [];
  /** Past the end once everything has played. */
  let place = 0;
  let state: PlaybackState = 'none';
  /** The deck says "paused" also while it gets going, so only a sound that was heard can have been paused. */
  let wasHeard = false;
  let hasFailed = false;

  function turn(next: PlaybackState) {
    if (state === next) return;
    state = next;
    listeners.emit({ type: 'state', state });
  }

  function load() {
    wasHeard = false;
    hasFailed = false;
    deck.load(tracks[place]);
  }

  function activate() {
    load();
    turn(state === 'playing' ? 'buffering' : 'ready');
    listeners.emit({ type: 'track', track: tracks[place] });
  }

  const player: TrackPlayer = {
    add(track) {
      if (!deck.isSetUp()) throw new PlayerNotSetUp('The player has not been set up');
      tracks = [...tracks, track];
      if (place === tracks.length - 1) activate();
    },
    play() {
      if (!tracks[place] || state === 'playing') return;
      if (hasFailed) load();
      turn('buffering');
      deck.play();
    },
    pause() {
      if (state !== 'playing' && state !== 'buffering') return;
      deck.pause();
      turn('paused');
    },
    dropWaiting: () => void (tracks = tracks.slice(0, place + 1)),
    reset() {
      if (tracks.length > 0) deck.empty();
      tracks = [];
      place = 0;
      turn('none');
    },
    seekTo(seconds) {
      const { duration } = player.getProgress();
      const end = duration > 0 ? Math.max(duration - LAST_MOMENT, 0) : seconds;
      if (tracks[place]) deck.seekTo(Math.min(Math.max(seconds, 0), end));
    },
    getQueue: () => tracks,
    getActiveTrack: () => tracks[place],
    getState: () => state,
    getProgress: () => (tracks[place] ? deck.getProgress() : nowhere),
    listen: listeners.add,
  };

  /** Past the queue's end the lock screen still has the last track, and can start it anew. */
  function isReplayed() {
    const { position, duration } = deck.getProgress();
    if (tracks.length === 0 || duration - position < 1) return false;
    place = tracks.length - 1;
    listeners.emit({ type: 'track', track: tracks[place] });
    return true;
  }

  const hear = {
    playing() {
      if (!tracks[place] && !isReplayed()) return;
      wasHeard = true;
      turn('playing');
    },
    waiting() {
      if (state === 'playing') turn('buffering');
    },
    /** By the lock screen, a call or another app. */
    paused() {
      if (wasHeard && (state === 'playing' || state === 'buffering')) turn('paused');
    },
    ended() {
      if (!tracks[place]) return;
      listeners.emit({ type: 'finishing' });
      place += 1;
      if (tracks[place]) {
        activate();
        player.play();
      } else {
        turn('stopped');
        listeners.emit({ type: 'ended' });
      }
    },
    failed(message: string) {
      if (!tracks[place] || hasFailed) return;
      hasFailed = true;
      const isUnheard = state === 'buffering' && !wasHeard;
      turn('paused');
      listeners.emit({ type: 'error', message, isUnheard });
    },
    remoteStop() {
      if (!tracks[place]) return;
      const wasPlaying = state === 'playing' || state === 'buffering';
      if (wasPlaying) listeners.emit({ type: 'remoteStop' });
      deck.pause();
      deck.seekTo(0);
      turn('stopped');
    },
  };

  return { player, hear };
}
