import type { AppPlace, Fixtures, Places } from '../support/places';

const playerShows = ({ page }: Fixtures) => page.frameLocator('iframe').getByRole('button');

const filmSheet = (button: string, close: string): Omit<AppPlace, 'shows'> => ({
  route: 'ENTERTAINMENT',
  host: 'KTAINMENTDETAIL',
  before: async ({ app, page }) => {
    await app.go('KTAINMENTDETAIL', { screen: 'ENTERTAINMENT' });
    await page.getByTestId('MovieNowPlaying').waitFor();
  },
  open: ({ page }) => page.getByTestId(button).first().click(),
  leave: ({ page }) => page.getByTestId(close).click(),
});

export const places: Places = {
  list: { route: 'VIDEO', shows: 'VideoBanner', isLong: true },
  player: { route: 'VIDEODETAIL', before: ({ app }) => selectFirstVideo(app), shows: playerShows },
  cinema: { route: 'BIOSKOPDETAIL', before: ({ app }) => app.dispatch('getMoviePlayList'), shows: playerShows },
  welcome: { ...filmSheet('MovieNowPlaying', 'MovieWelcomeClose'), shows: 'MovieWelcomeClose' },
  summary: {
    ...filmSheet('CardKelvoskop', 'MovieSummaryClose'),
    open: ({ page }) => page.getByTestId('CardKelvoskop').getByTestId('CardItemVideo').first().click(),
    shows: 'MovieSummaryClose',
  },
  subscription: { route: 'SUBSCRIPTIONSWEBVIEW', shows: 'SubscriptionClose' },
};

async function selectFirstVideo(app: Fixtures['app']) {
  await app.dispatch('getListVideo');
  await app.dispatch('setSelectedVideo', (await app.state()).video.highlight[0]);
}
