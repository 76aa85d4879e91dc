import { quietly } from '@/analytics/guards';
import { CONST } from '@/config/CONST';
import { pausePlayer, resetPlayer, setUpPlayer } from '@/libraries';

export const mixtapeInitPlayer = () => setUpPlayer({ playsInBackground: CONST.featureVisible.tunevo });

/** Never rejects, and does not wait for the player: a logout must not hang on it. */
export async function mixtapeDistroy() {
  if (!CONST.featureVisible.tunevo) return;
  void quietly(() => pausePlayer(), 'Pausing the player failed');
  void quietly(() => resetPlayer(), 'Emptying the player failed');
}
