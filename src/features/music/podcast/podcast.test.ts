import { startTestBackend, type TestBackend } from '@test/backend';
import { setPodcastAudioPlaylist, type PodcastTrack } from '@/store/slices/podcast';
import { store } from '@/store/store';
import { ok } from '../../../../sandbox/kit';
import { songNotifyRequest } from '../musicService';
import { getPodcastAlbumlist, getPodcastAudioList, getPodcastAudioStream, getTopPodcast } from './actions';
import { transformPodcastPlaylist } from './records';

const { dispatch } = store;
const podcast = () => store.getState().podcast;
const ask = { headers: { apikey: '' }, params: { playlistId: '0', userId: '', L_UID: '', bitrate: '', songId: '' } };

let backend: TestBackend;
beforeEach(async () => {
  backend = await startTestBackend();
  await backend.signIn();
});

test('albums come from the backend, and for guests from the content service', async () => {
  await dispatch(getPodcastAlbumlist({ params: { top4: 0 } }));
  await dispatch(getTopPodcast({ params: { top4: 1 }, isGuestMode: true }));
  expect([podcast().albumList[0], podcast().topPodcast[0]]).toMatchObject([{ type: 'M04' }, { type: 'M03' }]);
  expect(backend.requests('getPodcastsStrapi')).toEqual([]);

  backend.becomeGuest();
  const before = podcast().albumList;
  await dispatch(getPodcastAlbumlist({ params: { top4: 0 }, isGuestMode: true }));
  expect(podcast().albumList).toHaveLength(before.length);
  await expect(dispatch(getPodcastAlbumlist({ params: { id: '999' }, isGuestMode: true }))).rejects.toEqual([]);
  expect(podcast().albumList).toHaveLength(before.length);
});

test('a playlist or a stream without content is a failure, and replaces nothing', async () => {
  dispatch(setPodcastAudioPlaylist([{ songId: '1' } as PodcastTrack]));
  await expect(dispatch(getPodcastAudioList(ask))).rejects.toMatchObject({ status: 0 });
  await expect(dispatch(getPodcastAudioStream(ask))).rejects.toThrow('Song id not found');
  expect(podcast()).toMatchObject({ podcastAudioPlaylist: [{ songId: '1' }], podcastAudioStream: null });
});

test('what a server leaves out has a default, and an episode without a picture leaves the others theirs', async () => {
  const pictures = [{ url: null }, null, { url: 'third' }];
  const album = { id: 3, playlist_id: 123, add_image_for_share_new: pictures };
  backend.failOnce('getPodcasts', { body: ok([null, album]) });
  expect(await dispatch(getPodcastAlbumlist())).toEqual([
    expect.objectContaining({
      playlistId: '123',
      missionStatus: 0,
      isGuestModeContent: false,
      addImageForShare: [{ url: '' }, { url: '' }, { url: 'third' }],
    }),
  ]);
  const episode = { songId: '1', songName: 'Senja', artistName: 'Naya' };
  const times = ['59', 65, 3600].map(playtime => transformPodcastPlaylist({ ...episode, playtime }, 0).time);
  expect(times).toEqual(['00:59', '01:05', '01:00:00']);
});

test.each([
  [10, 40, undefined],
  [10.5, 40, 26],
  [30, 0, undefined],
])('%s s of %s count as %s percent heard', (position, duration, rate) => {
  const stream = { songId: '1', streamingUrl: '', notifyUrl: 'n', sessionId: 's' };
  const request = songNotifyRequest(store.getState().mixtape.setting, stream, { position, duration });
  expect(request?.params.listeningRate).toBe(rate);
});
