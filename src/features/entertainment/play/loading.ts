import { getMixTapeSetting, getMixTapeSettingGuest } from '@/features/music/mixtape/actions';
import { loadStamps } from '@/features/stamps/loadStamps';
import { getMiniGame, getMiniGameGuest } from '@/features/web/gamesPortal';
import type { Thunk } from '@/store/types';
import { playLoads } from '../hub/loading';
import { loadParts, type Part } from '../loadParts';

export const loadPlay = (isGuest: boolean): Thunk<Part[]> =>
  loadParts({
    ...playLoads(isGuest),
    games: isGuest ? getMiniGameGuest() : getMiniGame(),
    mixtape: isGuest ? getMixTapeSettingGuest() : getMixTapeSetting(),
    stamps: loadStamps(isGuest),
  });
