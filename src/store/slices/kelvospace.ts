import { createSlice } from '../createSlice';
import type { Bilingual } from '../shapes';

/** "|" separates the paragraphs of `desc`. */
export type SpaceInfo = { desc: Bilingual; title: Bilingual; image: string; type: string; url: string };

export type ForumBadge = Record<'type' | 'key' | 'name' | 'body' | 'photoUrl', string> &
  Record<'badgeID' | 'points', number | ''>;

export type ForumProfile = {
  name: string;
  rank: { rankID: number | ''; name: string; userTitle: string };
  badges: ForumBadge[];
  kStamp: number | '';
  photoUrl: string;
  urlProfile: string;
};

export type ThreadAuthor = Record<'dateLastActive' | 'label' | 'name' | 'photoUrl' | 'url', string> & {
  userID: number | '';
};

export type ForumThread = Record<
  'url' | 'type' | 'name' | 'body' | 'format' | 'pinLocation' | 'canonicalUrl' | 'categoryName' | 'appCode',
  string
> &
  Record<'dateUpdated' | 'dateInserted' | 'dateLastComment', string> &
  Record<'sink' | 'unread' | 'closed' | 'pinned' | 'bookmarked', boolean | ''> &
  Record<'discussionID' | 'categoryID' | 'lastUserID' | 'insertUserID' | 'updateUserID', number | ''> &
  Record<'score' | 'countViews' | 'countComments', number | ''> & {
    author: ThreadAuthor | null;
    urlImage: string[];
    attributes: object | '';
    /** 1 once this thread has earned the user its stamps. */
    missionStatus: number | string;
  };

export type SpaceBanner = Record<'bgColor' | 'prefix' | 'fontColor' | 'image' | 'url', string> & { title: Bilingual };

/** By the hub's section that they fill: "banner", "idea-banner". */
export type SpaceBanners = Partial<Record<string, SpaceBanner>>;

export type LeaderboardEntry = Record<'name' | 'title' | 'profileUrl', string> &
  Record<'id' | 'count' | 'position', number | ''>;

export type SpaceLeaderboard = { year: number | string; month: number | string; list: LeaderboardEntry[] };

export type SpaceInfoSet = {
  badges: Partial<SpaceInfo>;
  kstamp: Partial<SpaceInfo>;
  /** By the place where the terms are shown: "detail-page", "entry-point". */
  tnc: Partial<Record<string, SpaceInfo>>;
};

type KelvospaceState = {
  banner: SpaceBanners;
  profile: Partial<ForumProfile>;
  highlight: ForumThread[];
  leaderboard: SpaceLeaderboard;
  thread: { populer: ForumThread[]; highlight: ForumThread[] };
  threadTrending: ForumThread[];
  info: SpaceInfoSet;
  selectedUrl: string;
};

const initial: KelvospaceState = {
  banner: {},
  profile: {},
  highlight: [],
  leaderboard: { year: '', month: '', list: [] },
  thread: { populer: [], highlight: [] },
  threadTrending: [],
  info: { badges: {}, kstamp: {}, tnc: {} },
  selectedUrl: '',
};

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setBannerKelvoSpace = slice.set('SET_BANNER_KELVO_SPACE', 'banner');
export const setProfileVanilla = slice.set('SET_PROFILE_VANILLA', 'profile');
export const setHighlightKelvoSpace = slice.set('SET_HIGHLIGHT', 'highlight');
export const setDataLeaderboard = slice.set('SET_DATA_LEADERBOARD', 'leaderboard');
export const setPopulerThread = slice.setEntry('SET_POPULER_THREAD', 'thread', 'populer');
export const setHighlightThread = slice.setEntry('SET_HIGHLIGHT_THREAD', 'thread', 'highlight');
export const setTrendinngThreadDashboard = slice.set('SET_TRENDING_THREAD_DASHBOARD', 'threadTrending');
export const setBadgesInfo = slice.setEntry('SET_BADGES_INFO', 'info', 'badges');
export const setKstampInfo = slice.setEntry('SET_KSTAMP_INFO', 'info', 'kstamp');
export const setContentTnCKelvoSpace = slice.setEntry('SET_TNC_KELVO_SPACE', 'info', 'tnc');
export const setSelectedUrl = slice.set('SET_SELECTED_URL', 'selectedUrl');
export const clearGuestCommunity = slice.reset('CLEAR_GUEST_COMMUNITY');
