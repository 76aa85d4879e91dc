import { createAudioPlayer, setAudioModeAsync, type AudioPlayer } from 'expo-audio';

let player: AudioPlayer | undefined;

/** The phone itself then answers the lock screen's controls, and pauses for a call or another app's sound. */
export async function setUpPlayer({ playsInBackground }: { playsInBackground: boolean }) {
  await setAudioModeAsync({
    playsInSilentMode: true,
    shouldPlayInBackground: playsInBackground,
    interruptionMode: 'doNotMix',
  });
  player ??= createAudioPlayer();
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
