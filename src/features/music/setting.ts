import type { MixtapeSetting } from '@/store/slices/mixtape';
import type { Thunk } from '@/store/types';
import { getStatusGuestMode } from '@/utils/orderStatus';
import { getMixTapeSetting, getMixTapeSettingGuest } from './mixtape/actions';

/** Names the listener to the music service, for podcasts too. Loaded once. */
export const ensureSetting = (): Thunk<MixtapeSetting> => async (dispatch, getState) => {
  const { mixtape, profile } = getState();
  if (mixtape.setting.baseUserId) return mixtape.setting;
  const load = getStatusGuestMode(profile) ? getMixTapeSettingGuest : getMixTapeSetting;
  return dispatch(load({ headers: { 'Cache-Control': 'no-cache' } })).catch((failure: unknown) => {
    // The page may have loaded it meanwhile.
    const { setting } = getState().mixtape;
    if (!setting.baseUserId) throw failure;
    return setting;
  });
};
