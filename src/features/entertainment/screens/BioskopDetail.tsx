import { useAppSelector } from '@/store/hooks';
import { isMovie } from '../movies/records';
import { PlayerPage } from '../video/PlayerPage';

export function BioskopDetail() {
  const playing = useAppSelector(state => state.movie.nowPlayingData);
  const movie = isMovie(playing) ? playing : undefined;
  return <PlayerPage testID="screen-BioskopDetail" address={movie?.streamUrl} provider={movie?.companyName} />;
}
