import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { showingFailure, useClosing, useHasFocus, useLoad, useScreenCalls } from '@/components';
import { earnStamps } from '@/features/stamps/earnStamps';
import { trackPlayer, usePlaybackState, type PlayerEvent } from '@/libraries';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setPodcastRunning, type PodcastAlbum, type PodcastTrack } from '@/store/slices/podcast';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { APP_CODE_PODCAST_SELECTION, APP_CODE_PODCAST_TOP } from '@/utils/constants';
import { systemClock } from '../clock';
import { createHeard, percentOf } from '../heard';
import { showUnplayable } from '../queueing';
import { hasEarnedOn } from './albums';
import { podcastReports } from './reports';
import { firstEpisode, listEpisodes, loadAlbum, notifyHeard, playEpisode } from './steps';

const SKIP = 10;
const FINISHED_PERCENT = 99.5;

const appCodeOf = ({ type }: PodcastAlbum) =>
  ([APP_CODE_PODCAST_SELECTION, APP_CODE_PODCAST_TOP] as const).find(code => code === type);

/** The mixtape takes the player when one of its sides starts above this page. */
const hasPlayer = () => store.getState().podcast.podcastRunning;

/** Counts the openings that ask for another episode than the one that is on. */
function useOpening(album: PodcastAlbum, current?: PodcastTrack) {
  const [opening, setOpening] = useState({ album, turn: 0 });
  if (opening.album !== album) {
    const wanted = album.autoPlaySongId;
    const isOn = current && (!wanted || String(current.songId) === String(wanted));
    setOpening({ album, turn: isOn ? opening.turn : opening.turn + 1 });
  }
  return opening.turn;
}

/** Plays an album's episodes one after the other, for as long as its page is open. */
export function usePodcast(album: PodcastAlbum, isGuest: boolean) {
  const dispatch = useAppDispatch();
  const calls = useScreenCalls();
  const stamps = useScreenCalls();
  const state = usePlaybackState();
  const hasFocus = useHasFocus();
  const userId = useAppSelector(({ profile }) => profile.id);
  const {
    podcastAudioPlaylist: episodes,
    podcastAudioStream: stream,
    podcastRunning: isOwner,
  } = useAppSelector(({ podcast }) => podcast);
  const current = stream
    ? episodes.find(({ songId }) => String(songId) === String(stream.songId))
    : firstEpisode(album, episodes);
  const opening = useOpening(album, current);
  const [heard] = useState(() => createHeard(trackPlayer, systemClock));
  const isOpen = useRef(false);
  /** The stamps go with the button's first press that starts the sound. */
  const mission = useRef<'unasked' | 'due' | 'done'>('unasked');
  /** The player has let go of the current episode there. Its address is asked for anew, and it goes on from there. */
  const brokeOffAt = useRef<number>(undefined);
  const [isFollowing, setFollowing] = useState(false);

  // Before the load, so that the mixtape has left the player by then.
  useEffect(() => {
    isOpen.current = true;
    dispatch(setPodcastRunning(true));
  }, [dispatch, opening]);
  useEffect(() => {
    brokeOffAt.current = undefined;
    heard.rewind();
  }, [heard, current?.songId]);
  useClosing(() => {
    // A page that slides out closes twice, and the player may be the mixtape's again.
    if (!isOpen.current) return;
    isOpen.current = false;
    heard.follow(false);
    if (!hasPlayer()) return;
    trackPlayer.reset();
    dispatch(setPodcastRunning(false));
  });
  const giveUpPlayer = useEffectEvent(() => {
    heard.follow(false);
    calls.callOff();
  });
  useEffect(() => {
    if (!isOwner) giveUpPlayer();
  }, [isOwner]);

  const load = useLoad(showingFailure('episodes of a podcast', loadAlbum(album)), {
    key: [album.id, opening],
    hasContent: episodes.length > 0,
    // Another load would stop the sound.
    renews: false,
  });
  useLoad(listEpisodes(album), { key: album.id, isGiven: true, enabled: episodes.length > 0 });
  function reload() {
    dispatch(setPodcastRunning(true));
    load.reload();
  }

  function earn() {
    mission.current = 'done';
    const appCode = appCodeOf(album);
    if (appCode && !isGuest) stamps.send(earnStamps({ appCode, contentId: album.id, isDue: !hasEarnedOn(album) }));
  }

  /** Where the current episode has to be loaded again: it broke off there, or the mixtape has played since. */
  const placeLeft = () => brokeOffAt.current ?? (hasPlayer() ? undefined : heard.get().position);

  function play(episode: PodcastTrack, from?: number) {
    // A step that was called off settles only with its request.
    setFollowing(false);
    // Until the new address has come the current episode stays the one to go on with.
    brokeOffAt.current = from ?? placeLeft() ?? trackPlayer.getProgress().position;
    dispatch(setPodcastRunning(true));
    calls.ask(playEpisode(album, episode, { from }));
  }

  const follow =
    (episode: PodcastTrack): Thunk =>
    dispatch => {
      setFollowing(true);
      return dispatch(playEpisode(album, episode, { isFollowing: true })).finally(() => setFollowing(false));
    };

  function skip(by: 1 | -1, hasEnded = false) {
    if (!current) return;
    const next = episodes.find(({ index }) => index === current.index + by);
    if (next) {
      podcastReports.onSkip(next);
      if (hasEnded) return calls.ask(follow(next));
      calls.callOff();
      play(next);
    } else if (by > 0 && hasPlayer()) {
      trackPlayer.reset();
    }
  }

  function seekBy(seconds: number) {
    if (!current) return;
    const from = placeLeft();
    if (from !== undefined) return play(current, from + seconds);
    trackPlayer.seekTo(trackPlayer.getProgress().position + seconds);
    trackPlayer.play();
  }

  const hear = useEffectEvent((event: PlayerEvent) => {
    if (!hasPlayer()) {
      heard.follow(false);
    } else if (event.type === 'state') {
      heard.follow(event.state === 'playing');
      if (event.state === 'none' && brokeOffAt.current === undefined) heard.rewind();
      if (event.state === 'playing' && mission.current === 'due') earn();
    } else if (event.type === 'track') {
      brokeOffAt.current = undefined;
      heard.rewind();
    } else if (event.type === 'ended') {
      if (current) podcastReports.onFinish(current);
      skip(1, true);
    } else if (event.type === 'remoteStop') {
      heard.measure();
      void dispatch(notifyHeard(heard.get()));
    } else if (event.type === 'error') {
      // A phone that was locked has not followed the progress, and a track that has failed may no longer tell it.
      brokeOffAt.current = Math.max(heard.get().position, trackPlayer.getProgress().position);
      console.log('The episode stopped', event.message);
      if (event.isUnheard && hasFocus) dispatch(showUnplayable(event.message));
    }
  });
  const reportEnd = useEffectEvent(() => {
    if (current && percentOf(heard.get()) > FINISHED_PERCENT) podcastReports.onFinish(current);
  });
  useEffect(() => {
    const listener = trackPlayer.listen(event => hear(event));
    const stop = heard.subscribe(() => reportEnd());
    return () => {
      listener.remove();
      stop();
    };
  }, [heard]);

  return {
    episodes,
    isLost: load.isLost,
    reload,
    current,
    heard,
    isPlaying: isOwner && state === 'playing',
    isBuffering: isOwner && (state === 'buffering' || isFollowing),

    togglePlay() {
      if (!current) return reload();
      if (hasPlayer() && (state === 'playing' || state === 'buffering')) {
        if (!isGuest) podcastReports.onPause(current);
        return trackPlayer.pause();
      }
      if (mission.current === 'unasked') mission.current = 'due';
      if (!isGuest) podcastReports.onPlay(current, userId);
      const from = placeLeft();
      if (!trackPlayer.getActiveTrack() || from !== undefined) return play(current, from);
      const { position, duration } = trackPlayer.getProgress();
      if (position && Math.round(position) === Math.round(duration)) trackPlayer.seekTo(0);
      trackPlayer.play();
    },

    pick(episode: PodcastTrack) {
      podcastReports.onPick(episode, userId);
      calls.callOff();
      play(episode);
    },

    next: () => skip(1),
    previous: () => skip(-1),
    forward: () => seekBy(SKIP),
    backward: () => seekBy(-SKIP),
  };
}
