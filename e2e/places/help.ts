import { simRequestOf, Status } from '../../sandbox/features/simRequest/state';
import { demoNumbers } from '../../sandbox/demoAccounts';
import type { AppPlace, Fixtures, Places } from '../support/places';

const answer = (alias: string): AppPlace => ({
  route: 'FAQDETAIL',
  params: { alias },
  shows: 'AnswerBody',
  isLong: true,
});

const selectCategory =
  (place: number) =>
  async ({ app }: Fixtures) => {
    await app.dispatch('faqGetCategory');
    const { faq } = await app.state();
    await app.dispatch('changeSelectedCategory', faq.category[place]);
  };

const search = (searchKeywordParam: string, searchTypeParam = 'search'): AppPlace => ({
  route: 'SEARCHRESULT',
  params: { searchKeywordParam, searchTypeParam },
  shows: 'FaqList',
  isLong: true,
  excuse: 'a refused search has found nothing',
});

export const places: Places = {
  home: { route: 'FAQ', shows: 'HelpTransactions', isLong: true },
  suspended: {
    route: 'FAQ',
    shows: 'CategoryGrid',
    async before({ app, backend }) {
      await app.go('PROFILE');
      simRequestOf(backend.accounts.get(demoNumbers.active)).status = Status.approved;
      await app.dispatch('getStatusReqSimCard');
    },
  },
  suggestions: {
    route: 'FAQ',
    before: ({ app }) => app.go('FAQ'),
    open: ({ page }) => page.getByTestId('SearchInputId').fill('kuota'),
    shows: 'Suggestions',
  },
  topics: { route: 'TOPIC', shows: 'ID-hiburan' },
  popular: { route: 'POPULARFAQ', shows: 'FaqList', isLong: true },
  category: { route: 'CATEGORYDETAIL', before: selectCategory(4), shows: 'FaqList', isLong: true },
  results: search('kuota'),
  correction: search('kouta'),
  tag: search('panduan', 'tag'),
  nothingFound: { ...search('xyzzy'), shows: ({ page }) => page.getByText('"xyzzy"') },
  answer: answer('cara-aktivasi-sim'),
  shortAnswer: answer('batas-waktu-bayar'),
  reasons: {
    ...answer('internet-lambat'),
    async before({ app, page }) {
      await app.go('FAQDETAIL', { alias: 'internet-lambat' });
      await page.getByTestId('NotHelpfulBtn').waitFor();
    },
    open: ({ page }) => page.getByTestId('NotHelpfulBtn').click(),
    shows: 'RatingReasons',
    excuse: 'a question beneath asks why there is no signal',
    isLong: false,
  },
  cards: { gallery: 'helpCards' },
  chat: { route: 'LIVECHAT', shows: ({ page }) => page.frameLocator('[data-testid=Chat]').locator('#handed') },
};
