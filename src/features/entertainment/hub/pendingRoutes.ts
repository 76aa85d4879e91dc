import type { PodcastAlbum } from '@/store/slices/podcast';

declare module '@/navigation/routes' {
  interface RouteParams {
    PODCAST: { podcastData?: PodcastAlbum; isGuestMode?: boolean; podcastId?: string };
    DISCOVERALL: TabParams<'COMICLIST' | 'DISCOVERALLNEWS'>;
  }
}
