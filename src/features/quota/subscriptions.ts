import { underCover } from '@/api/underCover';
import { showPopup, type TitledPopup } from '@/components';
import type { RootState, Thunk } from '@/store/types';
import { CALLED_OFF } from '@/utils/constants';
import { NETFLIX, YOUTUBE_PREMIUM } from '@/utils/constants/orders';
import { ownEntry } from '@/utils/values';
import { getPlanRemaining } from './actions';

const look = { variant: 2, withIconClose: true, imageStyle: { width: 152, height: 152, marginTop: 24 } } as const;

/** Bought once, also while the categories that say so are lost. */
const heldPopups: Record<string, TitledPopup> = {
  [NETFLIX]: {
    ...look,
    imageType: 'img-popup-netflix',
    title: 'popup.title.hasNetflixSubscription',
    desc: 'popup.desc.hasNetflixSubscription',
  },
  [YOUTUBE_PREMIUM]: {
    ...look,
    type: 'youtubePremium',
    title: 'popup.title.youtubePremium',
    desc: 'popup.desc.youtubePremium',
  },
};

const isHeld = ({ planRemaining }: RootState, name: string) =>
  !!planRemaining.detailQuota?.addon?.some(held => held.addonCategory?.toLowerCase() === name);

/** Nobody is to pay for a second one because the quota has not heard of the first. */
export const isSubscriptionBlocked =
  (name: string): Thunk<boolean> =>
  async (dispatch, getState) => {
    const category = ownEntry(getState().products.toppingCategory, name);
    if (!(category?.isSinglePurchase ?? Object.hasOwn(heldPopups, name))) return false;
    if (isHeld(getState(), name)) return true;
    await dispatch(underCover(getPlanRemaining()));
    return isHeld(getState(), name);
  };

/** Tells a user who still has this subscription, and answers whether that is so. */
export const refuseSubscription =
  (name: string): Thunk<boolean> =>
  async (dispatch, _, visit) => {
    const popup = ownEntry(heldPopups, name);
    const isRefused = popup !== undefined && (await dispatch(isSubscriptionBlocked(name)));
    // Whoever has left meanwhile may have begun another order.
    if (!visit.isHere()) throw CALLED_OFF;
    if (isRefused) dispatch(showPopup(popup));
    return isRefused;
  };
