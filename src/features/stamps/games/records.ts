import { CONST } from '@/config/CONST';
import { transformMissionFlag, type ServerMissionFlag } from '../missions';
import type { MiniGameItem } from '@/store/slices/game';

type GameText = 'title' | 'game_url' | 'description' | 'published_at' | 'cover_img' | 'thumbnail_img';
type GameCount = 'is_liked' | 'is_rating' | 'liked' | 'played' | 'rating';

export type ServerGame = Partial<Record<GameText, string | null> & Record<GameCount, number | null>> & {
  id?: string | number;
  tag?: { title?: string | null } | null;
  icon?: { title?: string | null } | null;
  description_img?: string[] | null;
  user_rating?: string | number | null;
  kstamp_mission_flag?: ServerMissionFlag[] | ServerMissionFlag | null;
};

export const formatListMiniGames = (games?: ServerGame[] | null): MiniGameItem[] =>
  (games ?? []).map(game => ({
    id: game.id ?? '',
    title: game.title ?? '',
    gameUrl: `${CONST.minigames.url}${game.game_url ?? ''}`,
    description: game.description ?? '',
    publishedAt: game.published_at ?? '',
    tag: { title: game.tag?.title ?? '', icon: game.icon?.title ?? '' },
    coverImg: game.cover_img ?? '',
    thumbnailImg: game.thumbnail_img ?? '',
    descriptionImg: game.description_img ?? [],
    isLike: game.is_liked ?? 0,
    isRating: game.is_rating ?? 0,
    userRating: game.user_rating ?? '',
    totalLiked: game.liked ?? 0,
    totalPlayed: game.played ?? 0,
    totalRating: game.rating ?? 0,
    isHasSubmitMission: transformMissionFlag(game.kstamp_mission_flag),
  }));
