import { Analytic } from '@/analytics/Analytic';
import type { Track, TrackPlayer } from '@/libraries';
import { setSongDetail } from '@/store/slices/mixtape';
import type { AppStore } from '@/store/types';
import { getStatusGuestMode } from '@/utils/orderStatus';
import { songNotifyRequest } from '../musicService';
import { sendTNXNotify } from './actions';
import type { Clock } from './clock';
import { rememberSong, streamOf, type Supply } from './supply';
import { createWatched } from './watched';

interface Parts {
  player: TrackPlayer;
  clock: Clock;
  store: AppStore;
  isFull: boolean;
}

const TICK = 1000;
/** So that a title stands still while songs are skipped. */
const TITLE_WAIT = 1000;

/** Follows what is heard: the progress, the title, and what the music service and the next visit are told. */
export function createListening({ player, clock, store, isFull }: Parts) {
  /** The share of the song that has played, from 0 to 1. */
  const progress = createWatched(0);
  let heard = { position: 0, duration: 0 };
  let stopTicking: (() => void) | undefined;
  let stopTitle: (() => void) | undefined;

  function tick() {
    const { position, duration } = player.getProgress();
    heard = { position, duration };
    progress.set(position && duration ? position / duration : 0);
  }

  function rewind() {
    heard = { position: 0, duration: 0 };
    progress.set(0);
  }

  /** Only the full player has ticks, so the card tells the music service nothing. */
  function follow(isPlaying: boolean) {
    if (isPlaying && isFull) stopTicking ??= clock.every(TICK, tick);
    if (isPlaying) return;
    stopTicking?.();
    stopTicking = undefined;
  }

  function dropTitle() {
    stopTitle?.();
    stopTitle = undefined;
  }

  function notify(track: Track | undefined) {
    const request = songNotifyRequest(store.getState().mixtape.setting, streamOf(track), heard);
    if (request) void store.dispatch(sendTNXNotify(request));
  }

  return {
    progress,
    follow,
    rewind,
    notify,

    finish(ended: Track | undefined, { name, side }: Supply) {
      if (!getStatusGuestMode(store.getState().profile)) {
        Analytic.TNXDuration({ duration: heard.duration || undefined });
        Analytic.TNXSongTitle({ title: ended?.title ?? '', playlistId: side.playlistId });
      }
      notify(ended);
      if (ended) void rememberSong(name, ended.id);
      rewind();
    },

    announce(side: string) {
      stopTitle ??= clock.after(TITLE_WAIT, () => {
        stopTitle = undefined;
        const track = player.getActiveTrack();
        const shown = store.getState().mixtape.songDetail;
        if (!track || shown?.songId === track.id) return;
        const sides = { songIdSideA: shown?.songIdSideA ?? 0, songIdSideB: shown?.songIdSideB ?? 0 };
        sides[side === 'A' ? 'songIdSideA' : 'songIdSideB'] = track.id;
        store.dispatch(setSongDetail({ artist: track.artist, songId: track.id, songTitle: track.title, ...sides }));
      });
    },

    /** Another side: its first title has yet to come. */
    forgetTitle() {
      dropTitle();
      const shown = store.getState().mixtape.songDetail;
      if (shown) store.dispatch(setSongDetail({ ...shown, artist: '', songId: '', songTitle: '' }));
    },

    stop() {
      follow(false);
      dropTitle();
    },
  };
}
