/*
 * Asks for a rating in two stages: the store's own sheet is tried first, and a popup with two
 * buttons follows if that answers false. The chosen button comes back as a boolean, and true opens
 * the store link.
 */
import { Analytic } from '@/analytics/Analytic';
import { showPopup } from '@/components';
import { CONST } from '@/config/CONST';
import { openLink } from '@/libraries';
import type { Thunk } from '@/store/types';
import { handleAsync } from '@/utils/values';
import { isSuccessInAppReview } from './inAppReview';

async function popUpRatingHandler(wantsToRate: boolean) {
  Analytic.onRatingPopupOpen();
  // `handleAsync` turns a link that fails to open into a value, so the button press does not end
  // in a rejection.
  if (wantsToRate) await handleAsync(openLink(CONST.url.store));
}

export const ratingPopup = (onAnswer: (wantsToRate: boolean) => unknown) =>
  showPopup({
    type: 'rating',
    title: 'popup.title.rating',
    desc: 'popup.desc.rating',
    leftButtonTitle: 'button.rate',
    rightButtonTitle: 'button.later2',
    onPressLeft: () => onAnswer(true),
    onPressRight: () => onAnswer(false),
  });

/** By the store's own sheet, or else by a popup that leads to the store. */
export const askForRating = (): Thunk => async dispatch => {
  if (await isSuccessInAppReview()) return;
  dispatch(ratingPopup(popUpRatingHandler));
};
