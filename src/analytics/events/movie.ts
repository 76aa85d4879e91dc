/*
 * Declares the movie events for the play tab, the KTainment tab, the movie page and its popup.
 * Apart from the provider press, which builds its own payload, the rows are fixed by the
 * factories.
 */
import { inProduction } from '../guards';
import type { Fields } from '../params';
import { event, eventWith, send } from './rows';

type Movie = 'movie_id' | 'movie_title' | 'movie_provider';
/**
 * Used where the release date is reported too, four keys in all; onPressNowPlaying keeps to the
 * plain Movie keys.
 */
type DatedMovie = Movie | 'movie_releaseDate';

/**
 * onPressProviderOnKTainment picks out provider before sending, so a caller can pass a whole movie
 * object without its other fields reaching the event.
 */
export const analyticMovie = {
  onLoadBioskopPage: eventWith<'movie_provider', 'movie_id' | 'movie_title' | 'timestamp'>('MoviePlay_load', 'Movie'),
  onLoadBioskopSection: event('KTPlay_Movie_load', 'KT_TabPlay'),
  onPressNowPlaying: eventWith<Movie, 'timestamp'>('KTPlay_MovieTdy_click', 'KT_TabPlay'),
  onPressComingSoon: eventWith<DatedMovie>('KTPlay_MovieCS_click', 'KT_TabPlay'),
  onPressNowPlayingAuthor: eventWith<DatedMovie>('KTPlay_MovieTdyProvider_click', 'KT_TabPlay'),
  onPressComingSoonAuthor: eventWith<DatedMovie>('KTPlay_MovieCSProvider_click', 'KT_TabPlay'),
  onLoadPopUpKelvoskop: event('Movie_Popup_open', 'Movie_Popup'),
  onPressCancelPopUpKelvoskop: event('Movie_Popup_cancel', 'Movie_Popup'),
  onPressBuyQuotaFirst: event('Movie_Popup_click', 'Movie_Popup'),
  onClosePopUpKelvoskop: event('Movie_Popup_close', 'Movie_Popup'),
  onPressProviderOnKTainment: inProduction(({ provider }: Fields<'provider'>) =>
    send('KT_MovieProvider_click', 'DS_TabKtainment', { provider }),
  ),
  onPressCardMovieOnKTainment: event('KT_MoviePlay_click', 'DS_TabKtainment'),
  onPressSeeScheduleOnKTainment: event('KT_Movie_seeAll', 'DS_TabKtainment'),
};
