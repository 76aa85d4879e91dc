import { useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { slashedStamp } from '@/analytics/stamps';
import { useScreenCalls, useTimer } from '@/components';
import { openSite } from '@/features/web/outsideLinks';
import { AppRouteNavigate } from '@/navigation/reference';
import type { Movie } from '@/store/slices/movie';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { getMovieStatus, setMovieStatus } from '@/utils/storage';
import { dayjs } from '@/utils/time';
import { openPlayer } from '../openContent';

const CLOSING_TIME = 500;

function reportWatching({ id, title, companyName }: Movie) {
  const report = { movie_title: title, movie_id: id, movie_provider: companyName, timestamp: slashedStamp() };
  insider.onLoadBioskopPage(report);
  Analytic.onLoadBioskopPage(report);
}

/** The first film that is ever opened comes with a word about the data that it takes. */
const markFirstFilm: Thunk<boolean> = async () => {
  const isFirst = (await getMovieStatus()) !== 'opened';
  if (isFirst) await setMovieStatus('opened');
  return isFirst;
};

function reportComingSoon(movie: Movie) {
  Analytic.onPressComingSoon({
    movie_id: String(movie.id),
    movie_title: movie.companyName,
    movie_provider: movie.companyUrl,
    movie_releaseDate: movie.showDate,
  });
}

function reportCompany({ id, title, companyName, showDate }: Movie) {
  const isToday = showDate === dayjs().format('DD-MM-YYYY');
  const report = isToday ? Analytic.onPressNowPlayingAuthor : Analytic.onPressComingSoonAuthor;
  report({ movie_id: String(id), movie_title: title, movie_provider: companyName, movie_releaseDate: showDate });
}

/** The cinema section's state and handlers, under the names of its view. */
export function useCinema() {
  const { ask } = useScreenCalls();
  const [selectedMovie, setSelectedMovie] = useState<Movie>();
  const [shown, setShown] = useState<'summary' | 'welcome'>();
  const close = () => setShown(undefined);

  function watch(movie?: Movie) {
    if (!movie) return;
    reportWatching(movie);
    ask(openPlayer(movie.streamUrl));
  }
  const watchLater = useTimer(() => watch(selectedMovie));

  function show(popup: 'summary' | 'welcome', movie: Movie) {
    setSelectedMovie(movie);
    setShown(popup);
  }

  return {
    selectedMovie,
    showMovieSummary: shown === 'summary',
    showWelcomeMovie: shown === 'welcome',

    onPressNowPlayingMovie(movie: Movie) {
      const { id, title, companyUrl } = movie;
      Analytic.onPressNowPlaying({ movie_id: String(id), movie_title: title, movie_provider: companyUrl });
      insider.onClickAiringToday({ userId: store.getState().profile.id, movieId: id });
      ask(markFirstFilm, {
        onDone(isFirst) {
          if (!isFirst) return watch(movie);
          Analytic.onLoadPopUpKelvoskop();
          show('welcome', movie);
        },
      });
    },
    onPressComingSoon(movie: Movie) {
      reportComingSoon(movie);
      show('summary', movie);
    },
    onPressCompany(movie: Movie) {
      reportCompany(movie);
      ask(openSite(movie.companyUrl));
    },
    onPressCloseMovieSummary: close,
    onPressCloseWelcomeMovie() {
      Analytic.onClosePopUpKelvoskop();
      close();
    },
    onPressWatchMovie() {
      Analytic.onPressCancelPopUpKelvoskop();
      close();
      watchLater.start(CLOSING_TIME);
    },
    navigateToDataPackage() {
      close();
      Analytic.onPressBuyQuotaFirst();
      AppRouteNavigate('TOPUPPAGE', { screen: 'VODAZOPACKAGE' });
    },
  };
}
