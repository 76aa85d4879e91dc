import type { ForumBadge, ForumProfile, SpaceInfo } from '@/store/slices/kelvospace';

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
