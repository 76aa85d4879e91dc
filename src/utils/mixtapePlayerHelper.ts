import { CONST } from '@/config/CONST';
import { pausePlayer, resetPlayer, setUpPlayer } from '@/libraries/audio';

export const mixtapeInitPlayer = () => setUpPlayer({ playsInBackground: CONST.featureVisible.tunevo });

const logFailure = (error: unknown) => console.log('[mixtapeDistroy] error', error);

/** Never rejects, and does not wait for the player: a logout must not hang on it. */
export async function mixtapeDistroy() {
  if (!CONST.featureVisible.tunevo) return;
  pausePlayer().catch(logFailure);
  resetPlayer().catch(logFailure);
}
