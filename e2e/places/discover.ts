import { cities } from '../../sandbox/features/locationOffers/campaigns';
import type { AppPlace, Fixtures, Places } from '../support/places';

const tab = { route: 'DISCOVER', host: 'KTAINMENTDETAIL' } as const;
const list = { route: 'DISCOVERALLNEWS', host: 'DISCOVERALL' } as const;
const article = { route: 'DISCOVERDETAIL', params: { article_id: '1101' } } as const;

const listSheet = (button: string): Omit<AppPlace, 'shows'> => ({
  ...list,
  async before({ app, page }: Fixtures) {
    await app.go('DISCOVERALL');
    await page.getByTestId('Article-1601').or(page.getByTestId('Article-1101')).first().waitFor();
  },
  open: ({ page }) => page.getByTestId(button).click(),
});

const inYogyakarta = {
  setup: { permissions: { location: 'granted' }, position: cities.Yogyakarta },
  before: ({ page }: Fixtures) => page.getByTestId('UpdatesInsights').locator('img[src*="home-nearby"]').waitFor(),
};

export const places: Places = {
  feed: { ...tab, shows: 'Discovernews-2-0', isLong: true },
  loading: {
    ...tab,
    prepare: ({ backend }) => void backend.hold('discoverSectionV3'),
    shows: 'DiscoverLoading',
    silence: 'its sections are still on the way',
    overnight: 'they are lost by then',
  },
  failed: {
    ...tab,
    prepare: ({ backend }) => void backend.fail('discoverSectionV3', { body: { status: 0 } }),
    shows: 'LoadLost',
  },
  guest: { route: 'DISCOVERGUEST', host: 'KTAINMENTDETAILGUEST', as: 'guest', shows: 'Discovernews-2-0' },
  all: { ...list, shows: 'Article-1101', isLong: true },
  sort: { ...listSheet('ArticleSort'), shows: 'txtTerbaruFilterArtikel-0' },
  categories: { ...listSheet('ArticleCategory'), shows: 'ALL-0' },
  article: { ...article, shows: 'ArticleRelated', isLong: true },
  video: { ...article, params: { article_id: '1301' }, shows: 'YoutubePlayer', isLong: true },
  articleLoading: {
    ...article,
    before: ({ backend }) => void backend.hold('getDiscoverArticleV3'),
    shows: 'ArticleLoading',
    silence: 'the article is still on the way',
    overnight: 'it is lost by then',
  },
  campaigns: { route: 'CAMPAIGNLIST', shows: 'Campaign-Kuota_Keluarga' },
  campaign: { route: 'CAMPAIGNLIST', params: { campaignType: 'Kuota_Keluarga' }, shows: 'CampaignContinue' },
  nearby: { route: 'LOCATIONBASEDPROMOTION', ...inYogyakarta, shows: 'LbpPromotions-0', isLong: true },
};
