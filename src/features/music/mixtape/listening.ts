import { Analytic } from '@/analytics/Analytic';
import type { Track, TrackPlayer } from '@/libraries';
import { setSongDetail } from '@/store/slices/mixtape';
import type { AppStore } from '@/store/types';
import { getStatusGuestMode } from '@/utils/orderStatus';
import type { Clock } from '../clock';
import { createHeard } from '../heard';
import { songNotifyRequest } from '../musicService';
import { sendTNXNotify } from './actions';
import { rememberSong, streamOf, type Supply } from './supply';

interface Parts {
  player: TrackPlayer;
  clock: Clock;
  store: AppStore;
  isFull: boolean;
}

/** So that a title stands still while songs are skipped. */
const TITLE_WAIT = 1000;

/** Follows what is heard: the progress, the title, and what the music service and the next visit are told. */
export function createListening({ player, clock, store, isFull }: Parts) {
  const heard = createHeard(player, clock);
  let stopTitle: (() => void) | undefined;

  function dropTitle() {
    stopTitle?.();
    stopTitle = undefined;
  }

  function notify(track: Track | undefined) {
    const request = songNotifyRequest(store.getState().mixtape.setting, streamOf(track), heard.get());
    if (request) void store.dispatch(sendTNXNotify(request));
  }

  return {
    heard,
    notify,

    /** Only the full player has ticks, so the card tells the music service nothing. */
    follow: (isPlaying: boolean) => heard.follow(isPlaying && isFull),

    measure: () => isFull && heard.measure(),

    finish(ended: Track | undefined, { name, side }: Supply) {
      if (!getStatusGuestMode(store.getState().profile)) {
        Analytic.TNXDuration({ duration: heard.get().duration || undefined });
        Analytic.TNXSongTitle({ title: ended?.title ?? '', playlistId: side.playlistId });
      }
      notify(ended);
      if (ended) void rememberSong(name, ended.id);
      heard.rewind();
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
      heard.follow(false);
      dropTitle();
    },
  };
}
