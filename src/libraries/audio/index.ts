import {
  createAudioPlayer,
  setAudioModeAsync,
  setIsAudioActiveAsync,
  type AudioMode,
  type AudioPlayer,
  type AudioStatus,
} from 'expo-audio';
import { isIos } from '../platform';
import { createQueue } from './queue';
import type { Deck, Track } from './types';

let player: AudioPlayer | undefined;
let playerMode: Partial<AudioMode> | undefined;
let isOnLockScreen = false;
let loaded: Track | undefined;
/** Where the track is to begin once it has loaded. */
let startsAt: number | undefined;
let isUnloading = false;
let mayTalkOver = false;

/**
 * At every gap, a pause or a seek too, Android hands the sound to other apps. It takes it back only for a `play` from
 * here, so without this one a song that the lock screen resumes would talk over them, and over a call.
 */
function takeSound(source: AudioPlayer) {
  if (mayTalkOver) source.play();
  mayTalkOver = false;
}

/** The player's own word, not the report's: a report may be older than the last command. */
function hearStatus(source: AudioPlayer, { error, didJustFinish, isLoaded, isBuffering, playing }: AudioStatus) {
  if (source !== player) return;
  if (isUnloading) unload();
  if (!isIos && (isBuffering || !playing)) mayTalkOver = true;
  if (startsAt !== undefined && source.isLoaded) deck.seekTo(startsAt);

  if (error) hear.failed(error);
  else if (didJustFinish) hear.ended();
  // On iOS a player that a call has paused over an empty buffer counts as buffering too.
  else if (source.isBuffering && !(isIos && source.paused)) hear.waiting();
  else if (source.playing) {
    takeSound(source);
    hear.playing();
  } else if (isLoaded) hear.paused();
}

function openPlayer() {
  // The session outlives a track, else a locked iPhone would stop between two songs.
  const opened = createAudioPlayer(null, { updateInterval: 1000, keepAudioSessionActive: true });
  opened.addListener('playbackStatusUpdate', status => hearStatus(opened, status));
  return opened;
}

/** iOS counts a paused player as playing for a moment, and would then start the next track by itself. */
function unload() {
  player?.pause();
  isUnloading = player?.playing ?? false;
  if (!isUnloading) player?.replace({});
}

const describe = (track?: Track) => ({
  title: track?.title ?? '',
  artist: track?.artist ?? '',
  albumTitle: track?.album ?? '',
  // Android refuses the whole call over an address that is none.
  artworkUrl: /^https?:\/\//i.test(track?.artwork ?? '') ? track?.artwork : undefined,
});

const deck: Deck = {
  isSetUp: () => player !== undefined,
  load(track) {
    loaded = track;
    startsAt = undefined;
    isUnloading = false;
    player?.replace(track.url);
    if (isOnLockScreen) player?.updateLockScreenMetadata(describe(track));
  },
  empty() {
    loaded = undefined;
    startsAt = undefined;
    if (isIos) {
      // Each time the lock screen's controls are switched on, iOS hears a headset's button once more.
      unload();
      if (isOnLockScreen) player?.updateLockScreenMetadata(describe());
      return;
    }
    // Android cannot take a source away, only exchange it.
    player?.pause();
    player?.clearLockScreenControls();
    isOnLockScreen = false;
    player?.remove();
    player?.release();
    player = openPlayer();
  },
  play() {
    if (!isOnLockScreen && playerMode?.shouldPlayInBackground) {
      player?.setActiveForLockScreen(true, describe(loaded));
      isOnLockScreen = true;
    }
    player?.play();
  },
  pause: () => player?.pause(),
  seekTo(seconds) {
    // A seek in a track that has not loaded ends the app on iOS.
    startsAt = isIos && !player?.isLoaded ? seconds : undefined;
    if (startsAt === undefined) void player?.seekTo(seconds).catch(() => {});
  },
  getProgress: () => ({
    position: startsAt ?? player?.currentTime ?? 0,
    duration: player?.duration ?? 0,
    // The package does not tell.
    buffered: player?.currentTime ?? 0,
  }),
};

const { player: trackPlayer, hear } = createQueue(deck);
export { trackPlayer };

/** The phone itself then answers the lock screen's controls, and pauses for a call or another app's sound. */
export async function setUpPlayer({ playsInBackground }: { playsInBackground: boolean }) {
  playerMode = { playsInSilentMode: true, shouldPlayInBackground: playsInBackground, interruptionMode: 'doNotMix' };
  await setAudioModeAsync(playerMode);
  player ??= openPlayer();
}

async function stopMixing() {
  if (!playerMode) return;
  // An open session that stops mixing silences the other apps. On Android the same call would switch our sound off.
  if (isIos && !player?.playing) await setIsAudioActiveAsync(false).catch(() => {});
  await setAudioModeAsync(playerMode);
}

/** The mode is the whole app's, so it stays as it is under our own music. Answers the function that puts it back. */
export async function mixWithOtherApps() {
  if (player?.playing) return undefined;
  await setAudioModeAsync({ ...playerMode, playsInSilentMode: true, interruptionMode: 'mixWithOthers' });
  return () => void stopMixing().catch(() => {});
}

export const pausePlayer = async () => trackPlayer.pause();

/** Leaves the player set up and empty. */
export const resetPlayer = async () => trackPlayer.reset();
