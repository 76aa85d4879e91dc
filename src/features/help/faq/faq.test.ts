import { startTestBackend } from '@test/backend';
import { store } from '@/store/store';
import type { FaqCategory } from '@/store/slices/faq';
import { faqGetCategory, faqGetConfig, faqGetSuggestionList, faqSearchQuery, getFaqRatingReason } from './actions';
import { isLongEnough, menuTiles, readableDescription, tileRows, topicTiles } from './rules';

const categories = (count: number) =>
  Array.from({ length: count }, (_, index): FaqCategory => ({ category_alias: String(index + 1) }));

const drawn = (tiles: Parameters<typeof tileRows>[0]) =>
  tileRows(tiles).map(row => row.map(tile => tile?.category_alias ?? '-').join(''));

test.each([
  [0, ['---'], []],
  [1, ['---'], ['1-']],
  [2, ['12--'], ['12--']],
  [5, ['1234', '5---'], ['1234', '5-']],
  [8, ['1234', '5678'], ['1234', '5678']],
])('%d categories on the home page and on the page of all topics', (count, onHome, onTopics) => {
  expect([drawn(menuTiles(categories(count))), drawn(topicTiles(categories(count)))]).toEqual([onHome, onTopics]);
});

test.each([
  ['', undefined, false],
  ['a', undefined, false],
  ['ab', undefined, true],
  ['ab', '3', false],
  ['abcdefghij', '10', true],
])('%j against a least length of %j', (text, length, expected) => expect(isLongEnough(text, length)).toBe(expected));

test('each escaped tag of a description goes once', () => {
  const category_desc = '&lt;p&gt;Isi &lt;b&gt;pulsa&lt;/b&gt; &amp; &lt;b&gt;kuota&lt;/p&gt;';
  expect(readableDescription({ category_desc })).toBe('Isi pulsa &amp; &lt;b&gt;kuota');
});

test('what the server leaves out changes nothing, and what it garbles fails', async () => {
  const backend = await startTestBackend();
  await backend.signIn();
  const state = () => store.getState().faq;

  await store.dispatch(faqGetConfig());
  expect(state().config.min_length).toBe('3');
  backend.failOnce('getConfig', { body: { status: 0 } });
  await store.dispatch(faqGetConfig());
  expect(state().config.min_length).toBe('3');

  await store.dispatch(faqGetCategory());
  backend.failOnce('faqCategory', { body: { status: 1 } });
  await store.dispatch(faqGetCategory());
  expect([state().category.length, state().categoryMenu.length]).toEqual([11, 8]);

  const found = (status: unknown) => {
    const data = Array.from({ length: 20 }, (_, index) => ({ title: `${index}`, alias: `a${index}` }));
    backend.failOnce('faqSearchKeywordRecommendation', { body: { status, data } });
    return store.dispatch(faqSearchQuery({ params: { q: 'x' } }));
  };
  expect((await found('1')).data).toHaveLength(15);
  expect((await found(0)).data).toEqual([]);
  expect(store.getState().popup.isShow).toBe(false);

  backend.failOnce('getFaqRatingReason', { body: { status: 1, data: {} } });
  await expect(store.dispatch(getFaqRatingReason())).rejects.toBeTruthy();
  expect([store.getState().popup.isShow, store.getState().modal.isShow]).toEqual([true, false]);
});

test('a correction that comes late is not taken for that of the next search', async () => {
  const backend = await startTestBackend();
  await backend.signIn();
  const correct = (q: string) => store.dispatch(faqGetSuggestionList({ params: { q } }));
  const release = backend.hold('faqSuggestionList');
  const late = correct('kouta');
  await correct('roaming');
  release();
  expect(await late).toMatchObject({ data: [{ suggestion: 'kuota' }] });
  expect(store.getState().faq.selectedKeywordSuggestion).toBe('');
});
