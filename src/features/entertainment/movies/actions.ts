import { isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody, Operation, RequestPayload } from '@/api/types';
import { setMoviePlaylist, setMovieSection, type MoviePlaylist, type MovieSectionSetting } from '@/store/slices/movie';
import type { Thunk } from '@/store/types';
import { transformMoviePlaylist, transformMovieSection, type ServerMovie, type ServerMovieSection } from './records';

const playlistLoader =
  (operation: Operation) =>
  (payload?: RequestPayload): Thunk<MoviePlaylist> =>
  async dispatch => {
    const answer = await operation<ApiResponseBody<ServerMovie[]>>(payload);
    if (!isSuccess(answer)) throw undefined;
    const playlist = transformMoviePlaylist(answer.data);
    dispatch(setMoviePlaylist(playlist));
    return playlist;
  };

const sectionLoader = (operation: Operation) => (): Thunk<Partial<MovieSectionSetting>> => async dispatch => {
  const answer = await operation<ApiResponseBody<ServerMovieSection>>();
  if (!isSuccess(answer)) throw undefined;
  const section = transformMovieSection(answer.data);
  dispatch(setMovieSection(section));
  return section;
};

export const getMoviePlayList = playlistLoader(API.moviePlayList);
export const getMoviePlayListGuest = playlistLoader(API.moviePlayListGuestMode);
export const getMovieSection = sectionLoader(API.movieSection);
export const getMovieSectionGuest = sectionLoader(API.movieSectionGuestMode);
