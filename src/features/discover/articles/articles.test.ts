import { startTestBackend, type TestBackend } from '@test/backend';
import { CONST } from '@/config/CONST';
import { getArticleDetail, getArticleDetailGuest } from '@/spare/discover/actions';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { withVisit } from '@/store/visits';
import { ok } from '../../../../sandbox/kit';
import {
  getArticleQuestraFiltered,
  getArticleV3Filtered,
  getCounterReadingView,
  getDiscoverSection,
  getDiscoverSectionGuest,
} from './actions';
import { transformerArticles, transformerArticlesQuestra, transformerSectionDiscover } from './records';
import { excerptOf } from './wording';

const { dispatch } = store;
const news = () => store.getState().news;
const inOrder = { params: { _sort: 'order_discover:ASC' } };

let backend: TestBackend;

beforeEach(async () => {
  backend = await startTestBackend();
});

const members = { load: getDiscoverSection, open: getArticleDetail, enter: () => backend.signIn() };
const guests = { load: getDiscoverSectionGuest, open: getArticleDetailGuest, enter: () => backend.becomeGuest() };

test.each([
  ['member', members],
  ['guest', guests],
])('a %s gets every section with its articles, and each article with its section', async (_, { load, open, enter }) => {
  await enter();
  await dispatch(load(inOrder));

  const { discoverSection, newsHighlight, listNews, discoverSectionFilter } = news();
  const [trending, comics, ...others] = discoverSection;
  expect(newsHighlight.length).toBeGreaterThan(1);
  expect(newsHighlight.every(({ isHighlight }) => isHighlight)).toBe(true);
  expect(trending.listArticles.some(({ isHighlight }) => isHighlight)).toBe(false);
  expect(listNews.slice(0, newsHighlight.length)).toEqual(newsHighlight);
  expect(comics).toMatchObject({ discoverType: 'comic', listArticles: [] });
  expect(others.filter(({ listArticles }) => listArticles.length === 0)).toEqual([]);
  expect(discoverSectionFilter.map(({ label }) => label)).not.toContain(comics.sectionName.id);

  const portal = others.find(({ type }) => type === 'questra');
  for (const article of [trending.listArticles[0], portal!.listArticles[0]]) {
    const { discover, related, ...detail } = await dispatch(open(article.id));
    expect(detail.article).toEqual(article);
    expect(discover?.id).toBe(article.categoryId);
    expect(related).toContainEqual(article);
  }
});

test('one failed feed leaves its section empty and the others whole', async () => {
  await backend.signIn();
  backend.failOnce('getDiscoverArticleQuestraV3', { notJson: true });
  const sections = await dispatch(getDiscoverSection(inOrder));
  expect(sections.filter(({ listArticles }) => listArticles.length === 0).map(({ type }) => type)).toEqual([
    'comic',
    'questra',
  ]);
  expect(sections.filter(({ isLost }) => isLost).map(({ type }) => type)).toEqual(['questra']);
});

test('a feed that hangs holds up no other section', async () => {
  await backend.signIn();
  const release = backend.hold('getDiscoverArticleQuestraV3');
  const loading = dispatch(getDiscoverSection(inOrder));
  const awaited = () => news().discoverSection.filter(({ isAwaited }) => isAwaited);
  while (awaited().length !== 1) await new Promise(resolve => setTimeout(resolve, 10));
  expect(awaited()[0].type).toBe('questra');
  expect(news().discoverSection.filter(({ listArticles }) => listArticles.length > 0)).not.toEqual([]);
  expect(news().newsHighlight).not.toEqual([]);
  release();
  expect((await loading).filter(({ isAwaited }) => isAwaited)).toEqual([]);
});

test('feeds that fail later keep the articles that are held', async () => {
  await backend.signIn();
  const before = await dispatch(getDiscoverSection(inOrder));
  const { newsHighlight } = news();
  backend.fail('getDiscoverArticleV3', { httpStatus: 404, body: { status: 404 } });
  expect(await dispatch(getDiscoverSection(inOrder))).toEqual(before);
  expect(news().newsHighlight).toEqual(newsHighlight);
});

test.each<[string, () => Thunk<unknown>]>([
  ['list', () => getDiscoverSection(inOrder)],
  ['article', () => getArticleDetail('404')],
])('a portal that fails tells nothing to somebody who has left the %s', async (_, open) => {
  await backend.signIn();
  backend.fail('getDiscoverArticleQuestraV3', { httpStatus: 500 });
  await dispatch(withVisit({ isHere: () => false }, open())).catch(() => {});
  expect(backend.requests('getDiscoverArticleQuestraV3')).toHaveLength(1);
  expect(store.getState().popup.isShow).toBe(false);
});

test('a full page with an entry that cannot be read is not the last', async () => {
  const pageOf = (length: number) => ({ body: ok([null, ...Array.from({ length: length - 1 }, (_, id) => ({ id }))]) });
  for (const [length, isLast] of [
    [20, false],
    [19, true],
  ] as const) {
    backend.failOnce('getDiscoverArticle', pageOf(length));
    const url = `${CONST.strapiCMS.url}/articles`;
    expect(await dispatch(getArticleV3Filtered({ payload: { url }, isLoadMore: true }))).toBe(isLast);
  }
});

test('an article that nobody has is told apart from a refusal', async () => {
  await backend.signIn();
  await expect(dispatch(getArticleDetail('404'))).rejects.toBe('ARTICLE_NOT_FOUND');
  backend.failOnce('discoverSectionV3', { body: { status: 0 } });
  await expect(dispatch(getArticleDetail('1101'))).resolves.toMatchObject({ article: null });
});

test.each([
  ['content service', 'getDiscoverArticleV3', getArticleV3Filtered, 'listNewsFiltered'],
  ['games portal', 'getDiscoverArticleQuestraV3', getArticleQuestraFiltered, 'listQuestraFiltered'],
] as const)(
  'the list of the %s grows by pages, and a failed page leaves it alone',
  async (_, operation, load, field) => {
    await backend.signIn();
    const url = `${CONST.strapiCMS.url}/strapi-article${field === 'listQuestraFiltered' ? '-questra' : ''}-list-v3`;
    const page = (length: number) => ({ body: ok(Array.from({ length }, (__, id) => ({ id }))) });
    const answerWith = (length: number) => backend.failOnce(operation, page(length));

    answerWith(5);
    expect(await dispatch(load({ payload: { url } }))).toBe(false);
    answerWith(20);
    expect(await dispatch(load({ payload: { url }, isLoadMore: true }))).toBe(false);
    answerWith(19);
    expect(await dispatch(load({ payload: { url }, isLoadMore: true }))).toBe(true);
    expect(news()[field]).toHaveLength(44);

    backend.failOnce(operation, { body: { status: 0 } });
    await expect(dispatch(load({ payload: { url }, isForceClear: true }))).rejects.toMatchObject({ status: 0 });
    expect(news()[field]).toHaveLength(44);
  },
);

test.each([
  ['Kelvo', 'getCounterReadingView', '1101'],
  ['Questra', 'getCounterReadingViewQuestra', '1601'],
] as const)('reading an article of %s counts where it came from', async (type, operation, path) => {
  await backend.signIn();
  expect(await dispatch(getCounterReadingView({ path, type }))).toBe('trigger_submit_mission');
  expect(backend.requests(operation)).toHaveLength(1);

  await expect(dispatch(getCounterReadingView({ path: 'gone', type }))).rejects.toMatchObject({ status: 0 });
  expect(store.getState().popup.isShow).toBe(false);
});

test("a server's gaps become defaults, and the first readable date counts", () => {
  const [article] = transformerArticles([
    {
      id: 7,
      published_at: 'soon',
      published_date: '2025-03-07 08:00:00',
      reading_minute_en: 0,
      kstamp_mission_flag: null,
    },
  ]);
  expect(article).toMatchObject({
    published_date: '2025-03-07 08:00:00',
    reading_time: { id: '1', en: '0' },
    views: '0',
    image: '',
    isHasSubmitMission: {},
  });
  const [section] = transformerSectionDiscover([{ partner_name: 'comic', section_image: null }]);
  expect(section).toMatchObject({ discoverType: 'comic', cardingType: 'small_carding', sectionImage: '' });
  const [portal] = transformerArticlesQuestra([{ title: 'Satu' }], { type: 'Questra', partnerLogo: '/a.png' });
  expect(portal).toMatchObject({
    type: 'questra',
    title: { id: 'Satu', en: 'Satu' },
    logo: expect.stringMatching(/\/a\.png$/),
  });
});

test('the excerpt of a body keeps its words apart', () => {
  const body = '&nbsp;<h2>Bahan</h2><ul><li>2 si<b>ung</b></li><li>Nasi&nbsp;putih</li></ul>Aduk.<br/>Sajikan.';
  expect(excerptOf(body)).toBe('Bahan 2 siung Nasi putih Aduk. Sajikan.');
});
