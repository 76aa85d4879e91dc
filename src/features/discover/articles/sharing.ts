import { CONST } from '@/config/CONST';
import type { Language } from '@/languages/types';
import type { DiscoverArticle, DiscoverSection } from '@/store/slices/news';
import { setLoading } from '@/store/slices/modal';
import type { Thunk } from '@/store/types';
import { shareImgFromUrl } from '@/utils/pictureSharing';

const INVITATION = '. Daripada gabut, kuy baca beragam artikel buat nambah wawasan kamu di Kelvo Discover ';

export const shareArticle =
  (article: DiscoverArticle, section: DiscoverSection | null, language: Language): Thunk =>
  async dispatch => {
    const link = `${CONST.url.website}/deeplink?type=article_detail&id=${article.id}`;
    dispatch(setLoading(true));
    await shareImgFromUrl(section?.contentSharing, article.title[language] + INVITATION + link);
  };
