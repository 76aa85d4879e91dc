/*
 * Reports that the in-app rating popup was opened.
 */
import { event } from './rows';

export const analyticRating = {
  onRatingPopupOpen: event('inApp_rating_load', 'In-App Rating'),
};
