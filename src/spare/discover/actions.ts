/*
 * Loads the dashboard's campaign banner into the store and gathers article details for signed-in
 * and guest readers. The banner thunk reports failure through its return value, while the article
 * thunks return what they found.
 */
import { isRecord, isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import { findArticle, findRelated, type FoundArticle } from '@/features/discover/articles/actions';
import { RESPONSE_NOT_FOUND } from '@/features/discover/campaigns/actions';
import { formatCampaignBanner, type ServerCampaignBanner } from '@/features/discover/campaigns/records';
import { setCampaignBanner } from '@/store/slices/campaign';
import type { ContentId, DiscoverArticle } from '@/store/slices/news';
import type { Thunk } from '@/store/types';

export const getCampaignBannerDashboard = (): Thunk<typeof RESPONSE_NOT_FOUND | undefined> => async dispatch => {
  const answer = await API.getCampaignBannerDashboard();
  // Only the first banner is used. An empty list or an answer that is not a list gives undefined,
  // which isRecord turns away below before anything is dispatched, so the stored banner stays as
  // it was.
  const banner = Array.isArray(answer.data) ? answer.data[0] : undefined;
  if (!isSuccess(answer) || !isRecord(banner)) return RESPONSE_NOT_FOUND;
  dispatch(setCampaignBanner(formatCampaignBanner(banner as ServerCampaignBanner)));
  return undefined;
};

export type ArticleDetailResult = FoundArticle & { related: DiscoverArticle[] };

const loadDetail =
  (id: ContentId, isGuest: boolean): Thunk<ArticleDetailResult> =>
  async dispatch => {
    // The two steps can't run side by side, because the related search starts from the article
    // found here.
    const found = await dispatch(findArticle(id, isGuest));
    return { ...found, related: await dispatch(findRelated(found.discover, isGuest)) };
  };

export const getArticleDetail = (id: ContentId) => loadDetail(id, false);
export const getArticleDetailGuest = (id: ContentId) => loadDetail(id, true);
