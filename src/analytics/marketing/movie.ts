/*
 * Reports the load of the movie page with the movie's fields and the caller's timestamp.
 */
import { taggedFields } from './rows';

export const insiderMovie = {
  onLoadBioskopPage: taggedFields('movieplay_load', 'movie_title', 'movie_id', 'movie_provider', 'timestamp'),
};
