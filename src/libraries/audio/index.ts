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

/** The player's own word, not the report's: a report may be older than the last command. */
function hearStatus(source: AudioPlayer, { error, didJustFinish, isLoaded }: AudioStatus) {
  if (source !== player) return;
  if (error) hear.failed(error);
  else if (didJustFinish) hear.ended();
  else if (source.isBuffering) hear.waiting();
  else if (source.playing) hear.playing();
  else if (isLoaded) hear.paused();
}

function openPlayer() {
  // The session outlives a track, else a locked iPhone would stop between two songs.
  const opened = createAudioPlayer(null, { updateInterval: 1000, keepAudioSessionActive: true });
  opened.addListener('playbackStatusUpdate', status => hearStatus(opened, status));
  return opened;
}

const describe = (track?: Track) => ({
  title: track?.title ?? '',
  artist: track?.artist ?? '',
  albumTitle: track?.album ?? '',
  artworkUrl: track?.artwork,
});

const deck: Deck = {
  isSetUp: () => player !== undefined,
  load(track) {
    loaded = track;
    player?.replace(track.url);
    if (isOnLockScreen) player?.updateLockScreenMetadata(describe(track));
  },
  empty() {
    loaded = undefined;
    player?.pause();
    if (isIos) {
      // Each time the lock screen's controls are switched on, iOS hears a headset's button once more.
      player?.replace({});
      if (isOnLockScreen) player?.updateLockScreenMetadata(describe());
      return;
    }
    // Android cannot take a source away, only exchange it.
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
  seekTo: seconds => void player?.seekTo(seconds).catch(() => {}),
  getProgress: () => ({
    position: player?.currentTime ?? 0,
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
