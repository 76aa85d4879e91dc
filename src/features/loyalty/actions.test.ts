/*
 * Runs the loyalty and greeting thunks through the app's store against a backend started anew for
 * each test. Many cases queue a single answer with failOnce, which serves successful bodies as
 * well as refusals, then dispatch a thunk and check both its outcome and the stored state. The
 * order of dispatches inside a test matters, because later pages, related rewards and greetings
 * build on what an earlier dispatch has stored.
 */
import { demoNumbers, startTestBackend, type TestBackend } from '@test/backend';
import { getProfile } from '@/features/account/actions';
import { store } from '@/store/store';
import { provision } from '../../../sandbox/features/line/provision';
import { ok } from '../../../sandbox/kit';
import * as loyalty from './actions';
import { getRatingContent, greetOnBirthday } from './greetings';
import { countOf, loadHistoryPage } from './history/listing';

const { dispatch } = store;
const stored = () => store.getState().loyalty;
const refusal = { status: 0, status_code: 'RWERR001', httpCode: 503 };

let backend: TestBackend;

beforeEach(async () => {
  backend = await startTestBackend();
});

test("a guest's samples go at the login", async () => {
  await backend.becomeGuest();
  await dispatch(loyalty.getProfileLoyaltyGuest());
  await dispatch(loyalty.getListTierDummy());
  await dispatch(loyalty.getRewardListGuest());
  // An expected object with a length checks just the size of a list: five tiers and one group of
  // rewards.
  expect(stored()).toMatchObject({ profile: { level: 0 }, listTier: { length: 5 }, reward: { length: 1 } });

  const token = backend.accounts.issueToken(backend.accounts.get(demoNumbers.registered));
  // Fetching the account profile with a member's token is what has to clear the three samples.
  await dispatch(getProfile({ headers: { Authorization: `Bearer ${token}` } }));
  expect(stored()).toMatchObject({ profile: null, listTier: [], reward: [] });
});

describe('a member', () => {
  beforeEach(() => backend.signIn());

  // The level comes once as text and once as a number. Level '2' takes its title, colour and start
  // from the table, although the answer says 'Juara' and '#fff'. Level 6 has no row, so the
  // answer's own title and colour stand and startCoin is undefined.
  test.each([
    ['2', { title: { id: 'Temen tapi Demen' }, progressBarColor: 'rgba(27,94,9, 1)', startCoin: 201 }],
    [6, { title: { id: 'Juara' }, progressBarColor: '#fff', startCoin: undefined }],
  ])('of level %p looks as the level table says, where it has a row', async (level, profile) => {
    backend.failOnce('getLoyaltyProfile', { body: ok({ level, title: { id: 'Juara' }, progress_bar_color: '#fff' }) });
    expect(await dispatch(loyalty.getProfileLoyalty())).toMatchObject(profile);
  });

  test('keeps the stored level when its request is refused, and is told', async () => {
    // Fills the store first, so that the level 4 checked at the end is one the refused request
    // could have overwritten.
    await dispatch(loyalty.getProfileLoyalty());
    backend.failOnce('getLoyaltyProfile', { body: refusal });
    await expect(dispatch(loyalty.getProfileLoyalty())).rejects.toMatchObject(refusal);
    expect(store.getState().popup).toMatchObject({ isShow: true, httpErrorCode: 503 });
    expect(stored().profile?.level).toBe(4);
  });

  test.each([
    ['gopay', 700_500, { kcoin: 1180, level: 5 }],
    ['pulsa', 60_000, { kcoin: 480, level: 4 }],
  ])('pays by %s', async (method, total, profile) => {
    const item = { id: '1', planType: 'package', title: { id: 'Kuota', en: 'Data' }, price: total, allowances: [] };
    // Books the order directly on the account. The next profile request must then bring the
    // resulting balance: 1180 coins and level 5 for the gopay order, 480 and level 4 for the pulsa
    // one.
    provision(backend.accounts.get(demoNumbers.active), {
      orderId: '1',
      orderType: 'vodazo',
      method,
      total,
      items: [item],
    });
    expect(await dispatch(loyalty.getProfileLoyalty())).toMatchObject(profile);
  });

  test('gets the catalogue in its order, and keeps it when a group is broken', async () => {
    // The groups arrive as 3, 1, 2 behind a null. The null has to be dropped and the rest sorted
    // to 1, 2, 3.
    const groups = [3, 1, 2].map(order => ({ category_id: order, category_order: order, category_name: { id: 'A' } }));
    backend.failOnce('getListReward', { body: ok([null, ...groups]) });
    await dispatch(loyalty.getRewardList());
    // A group with nothing but an id cannot be transformed, so the thunk rejects before it
    // dispatches and the earlier three groups stay.
    backend.failOnce('getListReward', { body: ok([{ category_id: 9 }]) });
    await expect(dispatch(loyalty.getRewardList())).rejects.toBe('failed');
    expect(stored().reward.map(group => group.categoryId)).toEqual([1, 2, 3]);
  });

  test('finds a reward asked by slug under the selected one, and never among its own relatives', async () => {
    backend.failOnce('getDetailReward', { body: ok({ package_id: 7 }) });
    await dispatch(loyalty.getRewardDetail({ slug: 'kopi' }));
    // The status is the text '1' here, which this thunk has to accept like the number.
    backend.failOnce('getRelatedReward', { body: { status: '1', data: [{ package_id: 7 }, { package_id: 8 }] } });
    // Asked with the text '7' while the answer holds the number 7. The ids are compared as text,
    // so 7 drops out and 8 remains.
    await dispatch(loyalty.getRelatedReward({ category_id: 1, package_id: '7' }));
    expect(stored()).toMatchObject({ selectedReward: { packageId: 7 }, relatedReward: [{ packageId: 8 }] });
    expect(stored().voucher).toBeUndefined();
  });

  test.each([
    [refusal, false],
    [{ status: 1 }, true],
  ])('redeems and is answered %j', async (body, staysCovered) => {
    backend.failOnce('redeemReward', { body });
    expect(await dispatch(loyalty.redeemReward({ body: { package_id: 7 } }))).toMatchObject(body);
    // Nothing in this test lowers the cover, so after { status: 1 } it is still up, while the
    // refusal has already brought it down.
    expect(store.getState().modal.isShow).toBe(staysCovered);
  });

  test('gathers pages of vouchers, past one that is refused', async () => {
    const ask = (page: number, body: object) => {
      backend.failOnce('getListVoucher', { body });
      return dispatch(loyalty.getAllVoucherList({ params: { page } }));
    };
    await ask(1, ok({ last_page: 2, data: [{ slug: 'a' }] }));
    // Page 2 is asked twice. The refused try leaves page 1 in the store, so the second try can
    // still add 'b' after 'a'.
    expect(await ask(2, refusal)).toBeUndefined();
    expect(await ask(2, ok({ last_page: 2, data: [{ slug: 'b' }] }))).toMatchObject({
      data: [{ slug: 'a' }, { slug: 'b' }],
    });
    // Asking for page 1 starts the list over, and an answer without last_page counts as having one
    // page.
    expect(await ask(1, ok({ data: [] }))).toEqual({ lastPage: 1, data: [] });
  });

  test('gets history pages joined month by month, until one brings nothing', async () => {
    const ask = (page: number, data: Record<string, object[]>) => {
      backend.failOnce('getLoyaltyHistory', { body: ok({ key: Object.keys(data), data }, { totalTrx: 2 }) });
      return dispatch(loadHistoryPage(page, 'all'));
    };
    // December 2026 is split across both pages, so its entries must end up under one key: [1], [2,
    // 3], [4].
    await ask(1, { '01-2027': [{ points: 1 }], '12-2026': [{ points: 2 }] });
    const { months, isLast } = await ask(2, { '12-2026': [{ points: 3 }], '11-2026': [{ points: 4 }] });

    // Keys such as '12-2026' are not integer-like, so Object.values gives the months in the order
    // they were added.
    expect(Object.values(months).map(entries => entries.map(entry => entry.points))).toEqual([[1], [2, 3], [4]]);
    expect(stored().history).toMatchObject({ key: ['01-2027', '12-2026', '11-2026'], total: 4 });
    // The empty third page is the one that reports isLast. Page 1, asked again below, must forget
    // the joined months and count a single entry.
    expect([isLast, (await ask(3, {})).isLast]).toEqual([false, true]);
    expect(countOf((await ask(1, { '01-2027': [{}] })).months)).toBe(1);
  });
});

test.each([
  [demoNumbers.active, true],
  [demoNumbers.paid, false],
])('the birthday greeting of %s', async (number, isShown) => {
  await backend.signIn(number);
  // The greeting is looked up in the stored content, so this has to come before greetOnBirthday.
  await dispatch(getRatingContent());
  await dispatch(greetOnBirthday(41));
  // Loading the content once more must leave the opened popup as it is.
  await dispatch(getRatingContent());

  expect(store.getState().rating.popupBirthday).toMatchObject({
    visible: isShown,
    button: isShown ? 'Makasih!' : null,
  });
  // Where no greeting is shown, the server must not be told that the inbox entry was used.
  expect(backend.requests('notifUpdateBirthdayReward').map(({ body }) => body)).toEqual(
    isShown ? [{ notif_id: 41 }] : [],
  );
});
