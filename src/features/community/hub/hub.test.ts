import { demoNumbers, startTestBackend, type TestBackend } from '@test/backend';
import { getProfile } from '@/features/account/actions';
import { getKstampConfiguration } from '@/features/stamps/actions';
import { setFeatureStatus } from '@/store/slices/setting';
import { store } from '@/store/store';
import { waitFor } from '@testing-library/react-native';
import { stampsOf } from '../../../../sandbox/features/stamps/ledger';
import { AppRoutePush } from '@/navigation/reference';
import { getHighlightThread } from '../actions';
import type { HubItem, ItemKind } from './items';
import { guestOperations, loadHub, loadMissingTexts, memberOperations } from './loading';
import { sendSubmitMission, visitForum } from './visit';

jest.mock('@/navigation/reference', () => ({
  ...jest.requireActual('@/navigation/reference'),
  AppRoutePush: jest.fn(),
}));
jest.mock('@/utils/webPages', () => ({ openInAppBrowser: () => Promise.reject() }));

const { dispatch } = store;
const stored = () => store.getState().kelvospace;

let backend: TestBackend;

beforeEach(async () => {
  backend = await startTestBackend();
});

test("a guest's sample goes at the login", async () => {
  const empty = stored();
  backend.becomeGuest();
  await dispatch(loadHub(guestOperations));
  await dispatch(loadMissingTexts(guestOperations));
  expect(stored().leaderboard.list.map(row => row.position)).toEqual([1, 2, 3, 3, 5]);
  expect(store.getState().profile.isJoinVanilla).toBe(true);

  const token = backend.accounts.issueToken(backend.accounts.get(demoNumbers.active));
  await dispatch(getProfile({ headers: { Authorization: `Bearer ${token}` } }));
  expect(stored()).toEqual(empty);
  expect(store.getState().profile.isJoinVanilla).toBe(false);
});

describe('a member', () => {
  const counts = () =>
    (['getBannerSpace', 'getTopThread', 'getDataLeaderboard', 'getHighlightThread'] as const).map(
      operation => backend.requests(operation).length,
    );

  beforeEach(() => backend.signIn());

  test('gets banners and leaderboard once, and again with all that is old', async () => {
    await dispatch(loadHub(memberOperations));
    await dispatch(loadHub(memberOperations));
    expect(counts()).toEqual([1, 2, 1, 2]);
    await dispatch(loadHub(memberOperations, { renewsAll: true }));
    expect(counts()).toEqual([2, 3, 2, 3]);
  });

  test('gets nothing without the forum profile, and keeps the rest when one list fails', async () => {
    backend.failOnce('getProfileVanilla', { body: { status: 0 } });
    await expect(dispatch(loadHub(memberOperations))).rejects.toMatchObject({ status: 0 });
    expect(counts()).toEqual([0, 0, 0, 0]);
    expect(store.getState()).toMatchObject({ popup: { isShow: true }, profile: { isJoinVanilla: false } });

    backend.failOnce('getTopThread', { body: { status: 0 } });
    await expect(dispatch(loadHub(memberOperations))).rejects.toMatchObject({ status: 0 });
    expect(stored().thread).toMatchObject({ populer: [], highlight: { length: 4 } });
  });

  test('cannot accept terms that came empty, and gets them at the next try', async () => {
    const load = () => dispatch(loadMissingTexts(memberOperations, { withTerms: true }));
    backend.failOnce('getTnCKelvoSpace', { body: { status: 1, data: [] } });
    await expect(load()).rejects.toBeTruthy();
    await load();
    expect(stored().info.tnc).toHaveProperty('detail-page');
  });

  test('keeps the trending threads apart from the highlights', async () => {
    await dispatch(memberOperations.profile());
    await dispatch(getHighlightThread(true));
    expect(stored().thread.highlight).toEqual([]);
    expect(stored().threadTrending.map(thread => thread.urlImage.length)).toEqual([1, 1, 1, 0]);
  });

  test('reads a thread on a page of the app where no browser opens inside apps', async () => {
    dispatch(setFeatureStatus({ KSTAMP_MISSION: { android: true, ios: true } }));
    await dispatch(memberOperations.profile());
    await dispatch(getKstampConfiguration());
    const visit = dispatch(
      visitForum('https://kelvo.example/forum', { discussionID: 101, missionStatus: 0 }, 'thread'),
    );
    await waitFor(() => expect(AppRoutePush).toHaveBeenCalled());
    const [route, { onForumClosed }] = (AppRoutePush as jest.Mock).mock.calls[0];
    expect([route, backend.requests('submitMission')]).toEqual(['KELVOSPACEDETAIL', []]);

    onForumClosed();
    await visit;
    await waitFor(() => expect(backend.requests('getTopThread')).toHaveLength(1));
    expect(backend.requests('submitMission')).toHaveLength(1);
  });

  test.each<[ItemKind, HubItem, string[]]>([
    ['highlight', { discussionID: 101, missionStatus: 0 }, ['S02']],
    ['thread', { discussionID: 101, missionStatus: 0 }, ['S01']],
    ['thread', { discussionID: 101, missionStatus: 1 }, []],
    ['deeplink', { discussionID: 101 }, []],
    ['seeAll', {}, []],
  ])('who closes "%s" %j earns %j', async (kind, item, codes) => {
    const entries = stampsOf(backend.accounts.get(demoNumbers.active));
    entries.length = 0;
    dispatch(setFeatureStatus({ KSTAMP_MISSION: { android: true, ios: true } }));
    await dispatch(memberOperations.profile());
    await dispatch(getKstampConfiguration());

    await dispatch(sendSubmitMission(item, kind));
    expect(entries.map(entry => entry.code)).toEqual(codes);
    expect(backend.requests('submitMission')).toHaveLength(codes.length);
    expect(backend.requests('getTopThread')).toHaveLength(codes.length);
  });
});
