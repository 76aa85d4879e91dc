import {
  createAudioPlayer,
  setAudioModeAsync,
  setIsAudioActiveAsync,
  type AudioMode,
  type AudioPlayer,
} from 'expo-audio';
import { isIos } from '../platform';

let player: AudioPlayer | undefined;
let playerMode: Partial<AudioMode> | undefined;

/** The phone itself then answers the lock screen's controls, and pauses for a call or another app's sound. */
export async function setUpPlayer({ playsInBackground }: { playsInBackground: boolean }) {
  playerMode = { playsInSilentMode: true, shouldPlayInBackground: playsInBackground, interruptionMode: 'doNotMix' };
  await setAudioModeAsync(playerMode);
  player ??= createAudioPlayer();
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

export async function pausePlayer() {
  player?.pause();
}

/** Leaves the player set up and empty. */
export async function resetPlayer() {
  if (!player) return;
  // The package cannot take a source away, only exchange it.
  player.clearLockScreenControls();
  player.remove();
  player.release();
  player = createAudioPlayer();
}
