import { albums } from '../../sandbox/features/music/podcasts';
import type { Places } from '../support/places';

const [album] = albums.filter(({ isTop }) => !isTop);

export const places: Places = {
  podcast: {
    route: 'PODCAST',
    params: { podcastId: album.id },
    shows: 'PodcastEpisode',
    isLong: true,
  },
  podcastWithoutEpisodes: {
    route: 'PODCAST',
    params: { podcastId: album.id },
    prepare: ({ backend }) => backend.fail('songList', { body: { status: 0 } }),
    shows: ({ text, page }) => page.getByText(text('popup.title.default')),
  },
  podcasts: {
    route: 'PODCASTSELECTION',
    before: ({ app }) => app.dispatch('getKstampConfiguration'),
    shows: `PilihPodcastPilihan${album.id}`,
  },
  podcastsFailed: {
    route: 'PODCASTSELECTION',
    prepare: ({ backend }) => backend.fail('getPodcasts', { body: { status: 0 } }),
    shows: 'LoadLost',
  },
  podcastPage: {
    route: 'PODCASTDETAIL',
    params: ({ app }) => ({ uri: `${app.origin}/site/id/roaming`, title: album.title[0] }),
    shows: ({ page }) => page.frameLocator('iframe').getByRole('heading'),
  },
};
