import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { showFailure, useClosing, useLoad, useScreenCalls } from '@/components';
import { earnStamps } from '@/features/stamps/earnStamps';
import { trackPlayer, usePlaybackState, type PlayerEvent } from '@/libraries';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setPodcastRunning, type PodcastAlbum, type PodcastTrack } from '@/store/slices/podcast';
import { APP_CODE_PODCAST_SELECTION, APP_CODE_PODCAST_TOP } from '@/utils/constants';
import { systemClock } from '../clock';
import { createHeard, percentOf } from '../heard';
import { hasEarnedOn } from './albums';
import { podcastReports } from './reports';
import { loadAlbum, notifyHeard, playEpisode } from './steps';

const SKIP = 10;
const FINISHED_PERCENT = 99.5;

const appCodeOf = ({ type }: PodcastAlbum) =>
  ([APP_CODE_PODCAST_SELECTION, APP_CODE_PODCAST_TOP] as const).find(code => code === type);

/** Plays an album's episodes one after the other, for as long as its page is open. */
export function usePodcast(album: PodcastAlbum, isGuest: boolean) {
  const dispatch = useAppDispatch();
  const calls = useScreenCalls();
  const stamps = useScreenCalls();
  const state = usePlaybackState();
  const userId = useAppSelector(store => store.profile.id);
  const episodes = useAppSelector(store => store.podcast.podcastAudioPlaylist);
  const stream = useAppSelector(store => store.podcast.podcastAudioStream);
  const current = episodes.find(({ songId }) => String(songId) === String(stream?.songId));
  const [heard] = useState(() => createHeard(trackPlayer, systemClock));
  const isOpen = useRef(false);
  /** The stamps go with the button's first press that starts the sound. */
  const mission = useRef<'unasked' | 'due' | 'done'>('unasked');
  /** Its address may have run out, so it is asked for anew, and goes on from there. */
  const brokeOffAt = useRef<number>(undefined);

  // Before the load, so that the mixtape has left the player by then.
  useEffect(() => {
    isOpen.current = true;
    dispatch(setPodcastRunning(true));
  }, [dispatch]);
  useClosing(() => {
    // A page that slides out closes twice, and the player may be the mixtape's again.
    if (!isOpen.current) return;
    isOpen.current = false;
    heard.follow(false);
    trackPlayer.reset();
    dispatch(setPodcastRunning(false));
  });

  const { hasFailed, reload } = useLoad(loadAlbum(album), { key: album.id });
  useEffect(() => {
    if (hasFailed) dispatch(showFailure('episodes of a podcast'));
  }, [hasFailed, dispatch]);

  function earn() {
    mission.current = 'done';
    const appCode = appCodeOf(album);
    if (appCode && !isGuest) stamps.send(earnStamps({ appCode, contentId: album.id, isDue: !hasEarnedOn(album) }));
  }

  function skip(by: 1 | -1, isFollowing = false) {
    if (!current) return;
    const next = episodes.find(({ index }) => index === current.index + by);
    if (next) {
      podcastReports.onSkip(next);
      calls.ask(playEpisode(album, next, { isFollowing }));
    } else if (by > 0) {
      trackPlayer.reset();
    }
  }

  function seekBy(seconds: number) {
    if (current && brokeOffAt.current !== undefined) {
      return calls.ask(playEpisode(album, current, { from: brokeOffAt.current + seconds }));
    }
    trackPlayer.seekTo(trackPlayer.getProgress().position + seconds);
    trackPlayer.play();
  }

  const hear = useEffectEvent((event: PlayerEvent) => {
    if (event.type === 'state') {
      heard.follow(event.state === 'playing');
      if (event.state === 'none') heard.rewind();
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
    current,
    heard,
    isPlaying: state === 'playing',
    isBuffering: state === 'buffering',

    togglePlay() {
      if (!current) return reload();
      if (state === 'playing' || state === 'buffering') {
        if (!isGuest) podcastReports.onPause(current);
        return trackPlayer.pause();
      }
      if (mission.current === 'unasked') mission.current = 'due';
      if (!isGuest) podcastReports.onPlay(current, userId);
      if (!trackPlayer.getActiveTrack() || brokeOffAt.current !== undefined) {
        return calls.ask(playEpisode(album, current, { from: brokeOffAt.current }));
      }
      const { position, duration } = trackPlayer.getProgress();
      if (position && Math.round(position) === Math.round(duration)) trackPlayer.seekTo(0);
      trackPlayer.play();
    },

    pick(episode: PodcastTrack) {
      podcastReports.onPick(episode, userId);
      calls.ask(playEpisode(album, episode));
    },

    next: () => skip(1),
    previous: () => skip(-1),
    forward: () => seekBy(SKIP),
    backward: () => seekBy(-SKIP),
  };
}
