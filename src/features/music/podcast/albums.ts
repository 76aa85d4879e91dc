import type { PodcastAlbum } from '@/store/slices/podcast';
import { getIsTrue } from '@/utils/values';

/** What a card takes from an album. */
export const toCard = (album: PodcastAlbum) => ({
  id: album.id,
  title: album.albumTitle,
  artist: album.podcastArtist,
  coverImage: album.albumCover,
});

/** Empty records, which the cards draw as placeholders, until there are albums. */
export const orPlaceholders = (albums: readonly PodcastAlbum[] | undefined, count: number) =>
  albums?.[0] ? albums : Array.from({ length: count }, () => undefined);

export const hasEarnedOn = (album?: PodcastAlbum) => getIsTrue(album?.missionStatus);

export const pictureOfEpisode = (album: PodcastAlbum, index = 0) =>
  album.addImageForShare?.[index]?.url || album.albumCover;
