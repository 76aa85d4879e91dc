import { getMixTapeSetting, getMixTapeSettingGuest } from '@/features/music/mixtape/actions';
import { loadStamps } from '@/features/stamps/loadStamps';
import { getMiniGame, getMiniGameGuest } from '@/features/web/gamesPortal';
import { playLoads } from '../hub/loading';
import type { PartLoads } from '../loadParts';

export const playTabLoads = (isGuest: boolean): PartLoads => ({
  ...playLoads(isGuest),
  games: isGuest ? getMiniGameGuest() : getMiniGame(),
  mixtape: isGuest ? getMixTapeSettingGuest() : getMixTapeSetting(),
  stamps: loadStamps(isGuest),
});
