import type { PodcastAlbum, PodcastTrack } from '@/store/slices/podcast';
import { convertSecondToDurationTime } from '@/utils/durations';

type Sent<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

export type ServerAlbum = Sent<
  Record<'album_title' | 'podcast_artist' | 'name_provider' | 'createdAt' | 'album_covernew', string> & {
    playlist_id: string | number;
    mission_status: number | string;
    is_guest_mode_content: boolean;
    add_image_for_share_new: ({ url?: string | null } | null)[];
  }
> & { id: string | number };

export type ServerEpisode = Pick<PodcastTrack, 'songId' | 'songName' | 'artistName' | 'playtime'>;

export const transformPodcastAlbumList = (album: ServerAlbum, type = ''): PodcastAlbum => ({
  id: album.id,
  albumTitle: album.album_title ?? '',
  podcastArtist: album.podcast_artist ?? '',
  nameProvider: album.name_provider ?? '',
  ctaProvider: album.name_provider ?? '',
  publishedAt: album.createdAt ?? '',
  isGuestModeContent: album.is_guest_mode_content ?? false,
  playlistId: String(album.playlist_id ?? ''),
  albumCover: album.album_covernew ?? '',
  addImageForShare: (album.add_image_for_share_new ?? []).map(picture => ({ ...picture, url: picture?.url ?? '' })),
  type,
  missionStatus: album.mission_status ?? 0,
});

export const transformPodcastPlaylist = (episode: ServerEpisode, index: number): PodcastTrack => ({
  ...episode,
  index,
  title: episode.songName,
  time: convertSecondToDurationTime(episode.playtime),
});
