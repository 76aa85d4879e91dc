import type { MixtapeSetting } from '@/store/slices/mixtape';
import type { Thunk } from '@/store/types';
import { getStatusGuestMode } from '@/utils/orderStatus';
import { getMixTapeSetting, getMixTapeSettingGuest } from './mixtape/actions';

/** By it the music service knows its listeners, those of podcasts too. Loaded once. */
export const ensureSetting = (): Thunk<MixtapeSetting> => async (dispatch, getState) => {
  const { mixtape, profile } = getState();
  if (mixtape.setting.baseUserId) return mixtape.setting;
  const load = getStatusGuestMode(profile) ? getMixTapeSettingGuest : getMixTapeSetting;
  return dispatch(load({ headers: { 'Cache-Control': 'no-cache' } }));
};
