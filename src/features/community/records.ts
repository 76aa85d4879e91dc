import type {
  ForumBadge,
  ForumProfile,
  ForumThread,
  LeaderboardEntry,
  SpaceBanner,
  SpaceInfo,
  SpaceLeaderboard,
  ThreadAuthor,
} from '@/store/slices/kelvospace';
import { getImagesFromHtmlString } from '@/utils/html';

type Sent<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

export type ServerSpaceInfo = Partial<
  Record<`${'title' | 'desc'}_${'id' | 'en'}` | 'image' | 'type' | 'url', string | null>
>;

export type ServerForumProfile = Partial<{
  name: string;
  rank: Partial<ForumProfile['rank']> | null;
  badge: Partial<ForumBadge>[] | null;
  points: number;
  photoUrl: string;
  url: string;
}>;

export type ServerThread = Sent<
  Omit<ForumThread, 'author' | 'urlImage' | 'categoryName' | 'appCode' | 'missionStatus'> & {
    insertUser: Sent<ThreadAuthor>;
    category: Sent<{ name: string }>;
    app_code: string;
    mission_status: number | string;
  }
>;

export type ServerBanner = Sent<
  Record<'bg_color' | 'prefix' | 'font_color' | 'image' | 'title_en' | 'title_id' | 'url', string>
>;

type ServerLeader = Sent<Omit<LeaderboardEntry, 'profileUrl'> & { url: string }>;

export type ServerLeaderboard = Sent<Omit<SpaceLeaderboard, 'list'> & { list: ServerLeader[] }>;

export const transformKelvoSpaceInfo = (info: ServerSpaceInfo = {}): SpaceInfo => ({
  desc: { id: info.desc_id ?? '', en: info.desc_en ?? '' },
  title: { id: info.title_id ?? '', en: info.title_en ?? '' },
  image: info.image ?? '',
  type: info.type ?? '',
  url: info.url ?? '',
});

const toBadge = (badge: Partial<ForumBadge>): ForumBadge => ({
  badgeID: badge.badgeID ?? '',
  type: badge.type ?? '',
  key: badge.key ?? '',
  name: badge.name ?? '',
  body: badge.body ?? '',
  photoUrl: badge.photoUrl ?? '',
  points: badge.points ?? '',
});

export const transformProfileVanilla = ({ rank, ...account }: ServerForumProfile = {}): ForumProfile => ({
  name: account.name ?? '',
  rank: { rankID: rank?.rankID ?? '', name: rank?.name ?? '', userTitle: rank?.userTitle ?? '' },
  badges: (account.badge ?? []).map(toBadge),
  kStamp: account.points ?? '',
  photoUrl: account.photoUrl ?? '',
  urlProfile: account.url ?? '',
});

const toAuthor = (user: Sent<ThreadAuthor>): ThreadAuthor => ({
  dateLastActive: user.dateLastActive ?? '',
  label: user.label ?? '',
  name: user.name ?? '',
  photoUrl: user.photoUrl ?? '',
  url: user.url ?? '',
  userID: user.userID ?? '',
});

export const transformThread = (thread: ServerThread = {}): ForumThread => ({
  url: thread.url ?? '',
  type: thread.type ?? '',
  name: thread.name ?? '',
  body: thread.body ?? '',
  sink: thread.sink ?? '',
  score: thread.score ?? '',
  unread: thread.unread ?? '',
  format: thread.format ?? '',
  closed: thread.closed ?? '',
  pinned: thread.pinned ?? '',
  author: thread.insertUser ? toAuthor(thread.insertUser) : null,
  urlImage: getImagesFromHtmlString(thread.body),
  bookmarked: thread.bookmarked ?? '',
  attributes: thread.attributes ?? '',
  countViews: thread.countViews ?? '',
  categoryID: thread.categoryID ?? '',
  lastUserID: thread.lastUserID ?? '',
  dateUpdated: thread.dateUpdated ?? '',
  pinLocation: thread.pinLocation ?? '',
  insertUserID: thread.insertUserID ?? '',
  dateInserted: thread.dateInserted ?? '',
  updateUserID: thread.updateUserID ?? '',
  discussionID: thread.discussionID ?? '',
  canonicalUrl: thread.canonicalUrl ?? '',
  categoryName: thread.category?.name ?? '',
  countComments: thread.countComments ?? '',
  dateLastComment: thread.dateLastComment ?? '',
  appCode: thread.app_code ?? '',
  missionStatus: thread.mission_status ?? 0,
});

export const transformBannerSpace = (banner: ServerBanner = {}): SpaceBanner => ({
  bgColor: banner.bg_color ?? '',
  prefix: banner.prefix ?? '',
  fontColor: banner.font_color ?? '',
  image: banner.image ?? '',
  title: { en: banner.title_en ?? '', id: banner.title_id ?? '' },
  url: banner.url ?? '',
});

const toLeader = (row: ServerLeader): LeaderboardEntry => ({
  id: row.id ?? '',
  name: row.name ?? '',
  title: row.title ?? '',
  count: row.count ?? '',
  position: row.position ?? '',
  profileUrl: row.url ?? '',
});

export const transformLeaderBoard = (board: ServerLeaderboard = {}): SpaceLeaderboard => ({
  year: board.year ?? '',
  month: board.month ?? '',
  list: (board.list ?? []).map(toLeader),
});
