import type { Places, Visit } from '../support/places';

const playerShows = ({ page }: Visit) => page.frameLocator('iframe').getByRole('button');

export const places: Places = {
  list: { route: 'VIDEO', shows: 'VideoBanner', isLong: true },
  player: { route: 'VIDEODETAIL', before: ({ app }) => selectFirstVideo(app), shows: playerShows },
  cinema: { route: 'BIOSKOPDETAIL', before: ({ app }) => app.dispatch('getMoviePlayList'), shows: playerShows },
  subscription: { route: 'SUBSCRIPTIONSWEBVIEW', shows: 'SubscriptionClose' },
};

async function selectFirstVideo(app: Visit['app']) {
  await app.dispatch('getListVideo');
  await app.dispatch('setSelectedVideo', (await app.state()).video.highlight[0]);
}
