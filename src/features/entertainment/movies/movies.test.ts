import { startTestBackend } from '@test/backend';
import { CONST } from '@/config/CONST';
import { store } from '@/store/store';
import { getMoviePlayList, getMovieSection } from './actions';
import { isMovie, transformMoviePlaylist, type ServerMovie } from './records';

test('what plays now comes first, and three more are announced', async () => {
  const backend = await startTestBackend();
  await backend.signIn();
  await store.dispatch(getMoviePlayList({ params: { _sort: 'show_date:ASC' } }));
  await store.dispatch(getMovieSection());
  const { nowPlayingData, comingSoonData, title } = store.getState().movie;
  expect(title).toBe('Nonton Kelvoskop');
  expect(isMovie(nowPlayingData) && nowPlayingData.title).toBe('Pulang Sebelum Subuh');
  expect(comingSoonData).toHaveLength(3);
  expect(comingSoonData[0].movieCover).toBe(`${CONST.strapiCMS.url}/media/movie-ombak.webp`);
});

test('a show date is read by its parts, and an empty list leaves nothing to play', () => {
  const dated = transformMoviePlaylist([{ id: 1, show_date: '2023-12-15' } as ServerMovie]).nowPlayingData;
  expect(dated).toMatchObject({ showDate: '15-12-2023', showDateDay: '15' });
  const empty = transformMoviePlaylist([]);
  expect(empty).toEqual({ nowPlayingData: [], comingSoonData: [] });
  expect(isMovie(empty.nowPlayingData)).toBe(false);
});
