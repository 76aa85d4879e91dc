/*
 * Checks how comics are loaded, liked, rated and read, through the real store and a test backend
 * that can fail, hold back or cut off its answers. The first group starts that backend and signs
 * in before each test; the tests after it call plain helpers or a hook without it. The store is
 * one object for the whole file, so tests that depend on an open comic or chapter set it first.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { startTestBackend, type TestBackend } from '@test/backend';
import { setSelectComic } from '@/store/slices/comic';
import { setDefaultPopup } from '@/store/slices/popup';
import { store } from '@/store/store';
import { getComicDetailsByID, getDetailChapter, getListChapter, postLikeComic, postRatingComic } from './actions';
import { ok, refuse } from '../../../../sandbox/kit';
import { ALL_GENRES, loadComics } from './listing';
import { loadComic, orLeave } from './preview/steps';
import { isMissionDue, neighboursOf } from './reader/steps';
import { useLayout } from './reader/useLayout';
import { transformerComicData } from './records';

const { dispatch } = store;
const comic = () => store.getState().comic;
const everything = { sort: 'populer', genre: { id: ALL_GENRES, label: '' } } as const;

let backend: TestBackend;

describe('against the backend', () => {
  beforeEach(async () => {
    backend = await startTestBackend();
    await backend.signIn();
  });

  it('lists every comic once, and re-reads as many as are listed', async () => {
    // `true` means that there may be more. Ten of the twelve comics come first; the second page is
    // not full, so it answers `false`.
    expect(await dispatch(loadComics(everything, 'first', false))).toBe(true);
    expect(await dispatch(loadComics(everything, 'next', false))).toBe(false);
    const ids = comic().list_filtered.map(({ id }) => id);
    expect(new Set(ids).size).toBe(12);

    await dispatch(loadComics(everything, 'again', false));
    expect(comic().list_filtered.map(({ id }) => id)).toEqual(ids);
    // After ten entries the next page is asked for with `_start` 11. Reading again asks from 0 for
    // 12, the number listed, so the list does not shrink to its first page.
    const asked = backend.requests('getComicV3').map(({ query }) => [query._start, query._limit]);
    expect(asked).toEqual([
      ['0', '10'],
      ['11', '10'],
      ['0', '12'],
    ]);
  });

  it('goes on after a full page with an entry that cannot be read', async () => {
    // One null and nine comics make ten entries, which counts as a full page though nine are
    // listed. The null among the tags drops out as well.
    backend.failOnce('getComicV3', {
      body: ok([null, ...Array.from({ length: 9 }, (_, id) => ({ id, tags: [null] }))]),
    });
    expect(await dispatch(loadComics(everything, 'first', false))).toBe(true);
    expect(comic().list_filtered).toMatchObject(Array.from({ length: 9 }, (_, id) => ({ id, tags: [] })));
  });

  it("keeps a comic's own chapters over a fresh record, but never another comic's", async () => {
    await dispatch(getComicDetailsByID(1));
    await dispatch(getListChapter({ path: 1 }));
    await dispatch(getComicDetailsByID(1));
    expect(comic().selected.chapters).toHaveLength(3);
    await dispatch(getComicDetailsByID(2));
    expect(comic().selected.chapters).toBeUndefined();
    // An unknown id answers `false` and leaves comic 2 selected.
    expect(await dispatch(getComicDetailsByID(999))).toBe(false);
    expect(comic().selected.id).toBe(2);
  });

  // Each row gives the failure, whether the page already has content, and the popup expected.
  // `leads` is true when the popup's left button is the `leave` handler, which takes a refusal in
  // the API's own form. A 503 shows a popup that does not lead back, or none if content is on
  // show.
  it.each([
    ['refused', { body: refuse('gone') }, false, { isShow: true, leads: true }],
    ['lost behind a gateway', { body: { message: 'Bad gateway' } }, false, { isShow: false, leads: false }],
    ['lost by a broken server', { httpStatus: 503 }, false, { isShow: true, leads: false }],
    ['lost while its page shows it', { httpStatus: 503 }, true, { isShow: false, leads: false }],
  ])('only a refused comic leads back, here one that is %s', async (_, failure, hasContent, expected) => {
    const leave = jest.fn();
    // The popup of the case before is still in the store and would spoil the check of `isShow`.
    dispatch(setDefaultPopup(false));
    backend.fail('getComic', failure);
    // The load rejects in all four cases, with or without a popup.
    await expect(dispatch(orLeave(loadComic(1), { hasContent, leave }))).rejects.toBeDefined();
    const { isShow, onPressLeft } = store.getState().popup;
    expect({ isShow, leads: onPressLeft === leave }).toEqual(expected);
  });

  it('likes the chapter that was asked about, though another has opened meanwhile', async () => {
    dispatch(setSelectComic({ id: 1 }));
    await dispatch(getDetailChapter({ path: 1, params: { chapter_id: 101 } }));
    // `hold` keeps the answer back until `answer()` is called, so chapter 102 opens while the like
    // of 101 is under way. The mark of 102 must then stay 0.
    const answer = backend.hold('postLikeComic');
    const like = dispatch(postLikeComic({ body: { comic_id: 1, chapter_id: 101 } }));
    await dispatch(getDetailChapter({ path: 1, params: { chapter_id: 102 } }));
    answer();
    await like;
    expect(comic().chapter.is_like).toBe(0);
  });

  it('finds a like whose answer was lost, in place of taking it back', async () => {
    dispatch(setSelectComic({ id: 1 }));
    await dispatch(getDetailChapter({ path: 1, params: { chapter_id: 101 } }));
    const likes = Number(comic().chapter.total_like);
    const like = () => dispatch(postLikeComic({ body: { comic_id: 1, chapter_id: 101 } }));
    // The server carries out the like, but its answer is cut off.
    const release = backend.hold('postLikeComic', { acts: true, cutOff: 'after' });
    const first = like();
    // The like must have reached the backend before everything is cut off; otherwise it would not
    // have taken effect at all.
    await waitFor(() => expect(backend.requests('postLikeComic')).toHaveLength(1));
    const restore = backend.failAll({ cutOff: 'before' });
    release();
    // The look at the server fails too, so nobody knows whether the like has counted. The thunk
    // rejects, and the store keeps its old mark and total.
    await expect(first).rejects.toBe('unsettled');
    expect(comic().chapter).toMatchObject({ is_like: 0, total_like: likes });

    restore();
    // The second press looks first, finds the like and sends nothing, so there is still one
    // request while the store catches up. The third press is a real unlike and makes it two.
    expect(await like()).toBe('trigger_submit_mission');
    expect(backend.requests('postLikeComic')).toHaveLength(1);
    expect(comic().chapter).toMatchObject({ is_like: true, total_like: likes + 1 });
    await like();
    expect(backend.requests('postLikeComic')).toHaveLength(2);
    expect(comic().chapter).toMatchObject({ is_like: false, total_like: likes });
  });

  // The selection changes while the rating of comic 1 is held back. With comic 2 open, its record
  // gets no rating; with comic 1 still open, the rating of 4 appears and chapter 101 stays open.
  it.each([
    ['another comic', 2, 201],
    ['a chapter of the same comic', 1, 101],
  ])('a rating that ends late leaves %s open', async (_, id, chapterId) => {
    dispatch(setSelectComic({ id: 1 }));
    const answer = backend.hold('postRatingComic');
    const rating = dispatch(postRatingComic({ body: { comic_id: 1, rating: 4 } }));
    dispatch(setSelectComic({ id }));
    await dispatch(getDetailChapter({ path: id, params: { chapter_id: chapterId } }));
    answer();
    await rating;
    expect(comic()).toMatchObject({ selected: { id }, chapter: { chapter: { id: chapterId } } });
    expect(comic().selected.user_rating).toBe(id === 1 ? 4 : undefined);
  });
});

// The empty record brings out the defaults. In the full one `latest_chapter` becomes the last tag,
// after the server's own, and a `mission_status` may be text or a number: '1' reads as `true`, 0
// as `false`.
test('a comic is read with its defaults, its newest chapter and its earned missions', () => {
  const [bare, full] = transformerComicData([
    {},
    {
      latest_chapter: 'Eps 3',
      is_rating: 1,
      tags: [{ title: 'Komedi', color: 'red' }],
      kstamp_mission_flag: [
        { app_code: 'C01', mission_status: '1' },
        { app_code: 'C02', mission_status: 0 },
      ],
    },
  ]);
  expect(bare).toMatchObject({ tags: [], rating: 0, is_rating: false, isGuestModeContent: false });
  expect(full.tags.map(({ title }) => title)).toEqual(['Komedi', 'Eps 3']);
  expect(full).toMatchObject({ is_rating: true, isHasSubmitMission: { C01: true, C02: false } });
});

/**
 * Newest first: the older neighbour is the entry after a chapter, the newer one the entry before
 * it.
 */
const chapters = [3, 2, 1].map(id => ({ id, name: `Eps ${id}` }));

// The text '2' still finds chapter 2. An id that is not in the list gets the newest chapter, 3, as
// its older neighbour and no newer one.
test.each([
  ['the newest', 3, 2, undefined],
  ['one in the middle', '2', 1, 3],
  ['the oldest', 1, undefined, 2],
  ['a chapter of another list', 9, 3, undefined],
])('%s has its neighbours', (_, id, older, newer) => {
  const found = neighboursOf(chapters, id);
  expect([found.older?.id, found.newer?.id]).toEqual([older, newer]);
});

// The mission is due only where marks exist and its own is not earned. Missing or empty marks
// count as not due, and an earned `C03` does not settle `C02`.
test.each([
  ['without marks', undefined, false],
  ['with no mark at all', {}, false],
  ['not earned yet', { C02: false, C03: true }, true],
  ['earned', { C02: true }, false],
])('a chapter %s: the reading mission is due: %s', (_, isHasSubmitMission, isDue) => {
  expect(isMissionDue('C02', { isHasSubmitMission })).toBe(isDue);
});

it('draws pages that arrive in the moment in which the area comes back', async () => {
  jest.useFakeTimers();
  const { result, rerender } = await renderHook((pages: string[]) => useLayout(pages, () => {}), { initialProps: [] });
  // The pages arrive 100 ms in, before the later timers have run.
  await act(async () => {
    jest.advanceTimersByTime(100);
    void rerender(['1.png']);
  });
  // The clock moves in three steps, each in its own `act`, so that state set by one timer is
  // rendered and can start the next before time goes on.
  for (let step = 0; step < 3; step++) await act(async () => jest.advanceTimersByTime(200));
  expect(result.current.phase).toBe('pictures');
  jest.useRealTimers();
});
