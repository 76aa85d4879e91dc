import { underCover } from '@/api/underCover';
import { trackPlayer } from '@/libraries';
import {
  setPodcastAudioPlaylist,
  setPodcastAudioStream,
  setPodcastSelectedAlbum,
  type PodcastAlbum,
  type PodcastTrack,
} from '@/store/slices/podcast';
import type { Thunk } from '@/store/types';
import { mixtapeInitPlayer } from '@/utils/mixtapePlayerHelper';
import type { Heard } from '../heard';
import { songListRequest, songNotifyRequest, songStreamRequest } from '../musicService';
import { queueAnyhow } from '../queueing';
import { ensureSetting } from '../setting';
import { findPodcastAlbum, getPodcastAudioList, getPodcastAudioStream, sendPodcastNotify } from './actions';

/** Resolves with null where the server has no such album. */
export const fetchAlbum =
  (id: string | number, isGuestMode: boolean): Thunk<PodcastAlbum | null> =>
  async dispatch => {
    const album = await dispatch(underCover(findPodcastAlbum(id, isGuestMode)));
    // Its link may be followed again while the page is open.
    if (album) dispatch(setPodcastSelectedAlbum(album));
    return album ?? null;
  };

/** The current one until another is played: a link may name it. */
export const firstEpisode = ({ autoPlaySongId: wanted }: PodcastAlbum, episodes: PodcastTrack[]) =>
  wanted ? episodes.find(({ songId }) => String(songId) === String(wanted)) : episodes.at(0);

/** Leaves what plays as it is. */
export const listEpisodes =
  ({ playlistId }: PodcastAlbum): Thunk<PodcastTrack[]> =>
  async dispatch =>
    dispatch(getPodcastAudioList(songListRequest(await dispatch(ensureSetting()), playlistId)));

/** Plays nothing, so no episode's address is needed yet. */
export const loadAlbum = (album: PodcastAlbum): Thunk =>
  underCover(async dispatch => {
    trackPlayer.reset();
    // The album before must neither show nor play.
    dispatch(setPodcastAudioPlaylist([]));
    dispatch(setPodcastAudioStream(null));
    const episodes = await dispatch(listEpisodes(album));
    if (!firstEpisode(album, episodes)) throw new Error('audio not found');
  });

/**
 * Plays an episode, from its beginning unless told otherwise. One that follows by itself raises no cover, and leaves the
 * player as it is: a locked phone would not let the app take it up again.
 */
export function playEpisode(album: PodcastAlbum, episode: PodcastTrack, { isFollowing = false, from = 0 } = {}) {
  const play: Thunk = async (dispatch, getState) => {
    if (!isFollowing) trackPlayer.reset();
    const request = songStreamRequest(getState().mixtape.setting, episode.songId);
    const stream = await dispatch(getPodcastAudioStream(request));
    if (!stream) throw new Error('The episode has no stream');
    const track = {
      id: stream.songId,
      url: stream.streamingUrl,
      title: episode.songName,
      artist: episode.artistName,
      artwork: album.albumCover,
    };
    await queueAnyhow(trackPlayer, track, { setUpPlayer: mixtapeInitPlayer, dispatch });
    if (from > 0) trackPlayer.seekTo(from);
    trackPlayer.play();
  };
  return isFollowing ? play : underCover(play);
}

/** Tells the music service how much of the current episode was heard. */
export const notifyHeard =
  (heard: Heard): Thunk =>
  async (dispatch, getState) => {
    const { mixtape, podcast } = getState();
    const request = songNotifyRequest(mixtape.setting, podcast.podcastAudioStream, heard);
    if (request) await dispatch(sendPodcastNotify(request));
  };
