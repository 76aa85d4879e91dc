import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import type { Language } from '@/languages/types';
import type { VideoItem } from '@/store/slices/video';

export const videoReport = (video: VideoItem, lang: Language) => ({
  video_id: video.id,
  video_name: video.title[lang],
  video_author: video.authorName,
  video_category: video.section[lang],
});

export function reportVideoPress(video: VideoItem, lang: Language) {
  const report = videoReport(video, lang);
  Analytic.onClickVideoCard(report);
  insider.onLoadVidio(report);
  Analytic.onLoadVidio(report);
}
