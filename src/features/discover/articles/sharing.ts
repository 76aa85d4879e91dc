import { underCover } from '@/api/underCover';
import { CONST } from '@/config/CONST';
import type { Language } from '@/languages/types';
import type { DiscoverArticle, DiscoverSection } from '@/store/slices/news';
import { shareImgFromUrl } from '@/utils/pictureSharing';

const INVITATION = '. Daripada gabut, kuy baca beragam artikel buat nambah wawasan kamu di Kelvo Discover ';

export function shareArticle(article: DiscoverArticle, section: DiscoverSection | null, language: Language) {
  const link = `${CONST.url.website}/deeplink?type=article_detail&id=${article.id}`;
  return underCover(() => shareImgFromUrl(section?.contentSharing, article.title[language] + INVITATION + link));
}
