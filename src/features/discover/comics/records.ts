import { Color } from '@/components';
import { transformMissionFlag, type ServerMissionFlag } from '@/features/stamps/missions';
import type { Comic, ComicChapter, ComicLabel, ComicTag } from '@/store/slices/comic';

export type ComicId = Comic['id'];

/** A link's ids are texts. */
export const isSameId = (one?: ComicId, other?: ComicId) => String(one ?? '') === String(other ?? '');

type Sent<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };
type ServerMissionFlags = { kstamp_mission_flag: ServerMissionFlag[] | ServerMissionFlag };

export type ServerComic = Sent<
  Omit<Comic, 'isGuestModeContent' | 'is_rating' | 'company' | 'isHasSubmitMission'> &
    Record<'latest_chapter' | `company_${'icon' | 'name' | 'url'}`, string> &
    ServerMissionFlags & { is_guest_mode_content: boolean; is_rating: number }
>;

export type ServerComicChapter = Sent<
  Pick<ComicChapter, 'pages' | 'is_like' | 'total_like'> &
    ServerMissionFlags & { chapter_id: string | number; chapter_name: string }
>;

export type ServerComicTag = Sent<{ id: string | number; title: string }>;

const latestChapterLabel = ({ latest_chapter: title }: ServerComic): ComicLabel[] =>
  title ? [{ title, color: Color.freshOrange100 }] : [];

export const transformerComicData = (comics: ServerComic[]): Comic[] =>
  comics.map(comic => ({
    id: comic.id ?? '',
    title: comic.title ?? '',
    image: comic.image ?? '',
    thumbnail: comic.thumbnail ?? '',
    desc: comic.desc ?? '',
    tags: [...(comic.tags ?? []), ...latestChapterLabel(comic)],
    rating: comic.rating ?? 0,
    total_rating: comic.total_rating ?? 0,
    total_view: comic.total_view ?? 0,
    total_like: comic.total_like ?? 0,
    user_rating: comic.user_rating ?? 0,
    is_rating: comic.is_rating === 1,
    published_date: comic.published_date ?? '',
    isGuestModeContent: comic.is_guest_mode_content ?? false,
    company: { icon: comic.company_icon ?? '', name: comic.company_name ?? '', url: comic.company_url ?? '' },
    isHasSubmitMission: transformMissionFlag(comic.kstamp_mission_flag),
  }));

export const transformComicChapter = (chapter: ServerComicChapter): ComicChapter => ({
  chapter: { id: chapter.chapter_id ?? '', name: chapter.chapter_name ?? '' },
  pages: chapter.pages || [],
  is_like: chapter.is_like ?? 0,
  total_like: chapter.total_like ?? 0,
  isHasSubmitMission: transformMissionFlag(chapter.kstamp_mission_flag),
});

export const transformerDataListTags = (tags: ServerComicTag[]): ComicTag[] =>
  tags.map(({ id, title }) => ({ id: id ?? '', label: title ?? '' }));
