import { CONST } from '@/config/CONST';
import type { Movie, MoviePlaylist, MovieSectionSetting } from '@/store/slices/movie';
import { dayjs, formatTime } from '@/utils/time';

type ServerPictures = Record<'movie_cover' | 'movie_cover_first' | 'company_icon', string>;

export type ServerMovie = Pick<Movie, 'id' | 'title' | 'start' | 'genre' | 'summary' | 'duration'> &
  ServerPictures &
  Record<'show_date' | 'company_url' | 'company_name', string> & {
    stream_url?: string | null;
    is_guest_mode_content?: boolean;
  };

export type ServerMovieSection = Partial<
  Record<'title' | 'subtitle' | 'now_playing_text' | 'coming_soon_text', string>
>;

const ANNOUNCED = 3;

export const transformMovieSection = (section: ServerMovieSection): Partial<MovieSectionSetting> => ({
  title: section.title,
  subTitle: section.subtitle,
  nowPlayingText: section.now_playing_text,
  comingSoonText: section.coming_soon_text,
});

function toMovie(movie: ServerMovie): Movie {
  const pictureAt = (path: string) => CONST.strapiCMS.url + path;
  const showDate = (pattern: string) => formatTime(movie.show_date, pattern, dayjs.locale());
  return {
    id: movie.id,
    title: movie.title,
    start: movie.start,
    genre: movie.genre,
    summary: movie.summary,
    duration: movie.duration,
    showDate: showDate('DD-MM-YYYY'),
    showDateDay: showDate('DD'),
    showDateMonth: showDate('MMMM').slice(0, 3),
    streamUrl: movie.stream_url ?? '',
    movieCover: pictureAt(movie.movie_cover),
    movieCoverFirst: pictureAt(movie.movie_cover_first),
    companyUrl: movie.company_url,
    companyName: movie.company_name,
    companyIcon: pictureAt(movie.company_icon),
    isGuestModeContent: movie.is_guest_mode_content ?? false,
  };
}

/** The list comes earliest first: what plays now, then what is announced. */
export function transformMoviePlaylist(records: ServerMovie[]): MoviePlaylist {
  const [nowPlayingData = [] as [], ...announced] = records.map(toMovie);
  return { nowPlayingData, comingSoonData: announced.slice(0, ANNOUNCED) };
}

/** Whether something plays now: an empty play list leaves an empty list in the movie's place. */
export const isMovie = (movie?: MoviePlaylist['nowPlayingData']): movie is Movie =>
  Boolean(movie && 'id' in movie && movie.id);

/** Whether something plays now or soon. */
export const hasFilms = ({ nowPlayingData, comingSoonData = [] }: Partial<MoviePlaylist>) =>
  isMovie(nowPlayingData) || comingSoonData.length > 0;
