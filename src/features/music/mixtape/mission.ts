import { earnStamps } from '@/features/stamps/earnStamps';
import type { Thunk } from '@/store/types';
import { getIsTrue, handleAsync } from '@/utils/values';
import { getMixTapeSetting } from './actions';
import { missionOfSide, sideNamed } from './side';

/** Loads the setting anew after a success, since that says what has been earned. */
export const earnSide =
  (name: string): Thunk =>
  async (dispatch, getState) => {
    const side = sideNamed(getState().mixtape.setting, name);
    const appCode = missionOfSide(name);
    if (!side?.id || !appCode) return;
    const isDue = !getIsTrue(side.missionStatus);
    const hasEarned = await dispatch(earnStamps({ appCode, contentId: side.id, isDue }));
    if (hasEarned) await handleAsync(dispatch(getMixTapeSetting()));
  };
