import { CONST } from '@/config/CONST';
import { pausePlayer, resetPlayer, setUpPlayer } from '@/libraries';
import { handleAsync } from './values';

export const mixtapeInitPlayer = () => setUpPlayer({ playsInBackground: CONST.featureVisible.tunevo });

/** Never rejects, and does not wait for the player: a logout must not hang on it. */
export async function mixtapeDistroy() {
  if (!CONST.featureVisible.tunevo) return;
  void handleAsync(pausePlayer());
  void handleAsync(resetPlayer());
}
