import { useScreenCalls } from '@/components';
import { navigateToJoinKelvo } from '@/features/account/guestModeHelper';
import { openSite } from '@/features/web/outsideLinks';
import type { Movie } from '@/store/slices/movie';
import type { Thunk } from '@/store/types';
import { setMovieStatus } from '@/utils/storage';
import { openPlayer } from '../openContent';

const watch =
  ({ streamUrl }: Movie): Thunk =>
  async dispatch => {
    await setMovieStatus('opened');
    await dispatch(openPlayer(streamUrl));
  };

/** A guest watches what is open to guests, without the popups. */
export function useGuestCinema() {
  const { ask } = useScreenCalls();
  return {
    onPressNowPlayingMovie: (movie: Movie) => (movie.isGuestModeContent ? ask(watch(movie)) : navigateToJoinKelvo()),
    onPressComingSoon: navigateToJoinKelvo,
    onPressCompany: (movie: Movie) => ask(openSite(movie.companyUrl)),
  };
}
