import type { Bilingual } from '@/store/shapes';
import type { VideoItem, VideoSectionItem, VideoTag } from '@/store/slices/video';
import { YOUTUBE_EMBED_URL } from '@/utils/constants';
import { getYoutubeVideoId } from '@/utils/videoLinks';

type InBoth<Name extends string> = Record<`${Name}_${'id' | 'en'}`, string>;

export type ServerVideoTag = Omit<VideoTag, 'title'> & InBoth<'title'>;

export type ServerVideo = Omit<VideoItem, 'title' | 'description' | 'section' | 'url' | 'tags'> &
  InBoth<'title' | 'description'> & { url?: string | null; tags?: ServerVideoTag[] | null };

export type ServerVideoSection = Omit<VideoSectionItem, 'title' | 'videos' | 'isGuestModeContent'> &
  InBoth<'title'> & { is_guest_mode_content?: boolean; videos?: ServerVideo[] | null };

const SHOWN_AT_ONCE = 5;

const titleOf = ({ title_id: id, title_en: en }: InBoth<'title'>): Bilingual => ({ id, en });

/** An editor may have left the address empty. */
const isPlayable = (video: ServerVideo): video is ServerVideo & { url: string } =>
  typeof video.url === 'string' && video.url !== '';

function playableAddress(address: string) {
  const youtubeId = getYoutubeVideoId(address);
  return youtubeId ? `${YOUTUBE_EMBED_URL}/${youtubeId}` : address;
}

const toVideo =
  (section: Bilingual) =>
  ({ url, tags, ...video }: ServerVideo & { url: string }): VideoItem => ({
    id: video.id,
    title: titleOf(video),
    description: { id: video.description_id, en: video.description_en },
    section,
    isGuestModeContent: video.isGuestModeContent,
    image: video.image,
    url: playableAddress(url),
    authorName: video.authorName,
    authorImage: video.authorImage,
    authorUrl: video.authorUrl,
    duration: video.duration,
    slug: video.slug,
    tags: (tags ?? []).map(tag => ({
      name: tag.name,
      title: titleOf(tag),
      fontColor: tag.fontColor,
      bgColor: tag.bgColor,
    })),
  });

const toSection = ({ videos, ...section }: ServerVideoSection): VideoSectionItem => ({
  id: section.id,
  name: section.name,
  order: section.order,
  isBanner: section.isBanner,
  isHighlight: section.isHighlight,
  isGuestModeContent: section.is_guest_mode_content ?? false,
  title: titleOf(section),
  videos: (videos ?? []).filter(isPlayable).map(toVideo(titleOf(section))),
});

/** All sections, the highlighted videos, the banner videos, and the sections that are no banner. */
export function transformVideoSection(
  records: ServerVideoSection[] = [],
): [VideoSectionItem[], VideoItem[], VideoItem[], VideoSectionItem[]] {
  const sections = records.map(toSection);
  const firstVideos = (isWanted: (section: VideoSectionItem) => boolean) =>
    sections.find(section => isWanted(section) && section.videos.length > 0)?.videos.slice(0, SHOWN_AT_ONCE) ?? [];
  return [
    sections,
    firstVideos(section => section.isHighlight),
    firstVideos(section => section.isBanner),
    sections.filter(section => section.isBanner === false),
  ];
}
