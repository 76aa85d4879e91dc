import { isServersOwn } from '@/api/failures';
import { getProfileLoyaltyGuest, loadBalance } from '@/features/loyalty/actions';
import { isSwitchOn } from '@/features/settings/switches';
import type { Thunk } from '@/store/types';

/** The profile may have come without it. Who is refused one has none, and no rewards. */
export const loadMissingMembership =
  (isGuest: boolean): Thunk =>
  async (dispatch, getState) => {
    const { setting, loyalty } = getState();
    if (!isSwitchOn(setting.featureStatus, 'KELVO_LOYALTY') || loyalty.profile) return;
    try {
      await dispatch(isGuest ? getProfileLoyaltyGuest() : loadBalance());
    } catch (failure) {
      if (!isServersOwn(failure)) throw failure;
    }
  };
