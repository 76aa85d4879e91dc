import { sideBySide } from '@/components';
import { getMixTapeSetting, getMixTapeSettingGuest } from '@/features/music/mixtape/actions';
import type { Thunk } from '@/store/types';
import { loadStamps } from '../detail/loadStamps';
import { getMiniGame, getMiniGameGuest } from '../games/actions';
import { playLoads } from '../hub/loading';

export const loadPlay = (isGuest: boolean): Thunk<unknown> =>
  sideBySide([
    ...playLoads(isGuest),
    isGuest ? getMiniGameGuest() : getMiniGame(),
    isGuest ? getMixTapeSettingGuest() : getMixTapeSetting(),
    loadStamps(isGuest),
  ]);
