import { getMixTapeSetting, getMixTapeSettingGuest } from '@/features/music/mixtape/actions';
import type { Thunk } from '@/store/types';
import { loadStamps } from '../detail/loadStamps';
import { getMiniGame, getMiniGameGuest } from '../games/actions';
import { playLoads } from '../hub/loading';
import { loadParts, type Part } from '../loadParts';

export const loadPlay = (isGuest: boolean): Thunk<Part[]> =>
  loadParts({
    ...playLoads(isGuest),
    games: isGuest ? getMiniGameGuest() : getMiniGame(),
    mixtape: isGuest ? getMixTapeSettingGuest() : getMixTapeSetting(),
    stamps: loadStamps(isGuest),
  });
