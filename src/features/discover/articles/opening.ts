import { navigateToJoinKelvo } from '@/features/account/guestModeHelper';
import { AppRouteNavigate } from '@/navigation/reference';
import { setSelectedIDNews, type DiscoverArticle, type SelectedNews } from '@/store/slices/news';
import { store } from '@/store/store';

type Opening = Pick<SelectedNews, 'source'> & { isGuest?: boolean };

/** Guests read only what is marked for them. Answers whether the article opens. */
export function openArticle({ id, type, categoryId, isGuestModeContent }: DiscoverArticle, opening: Opening) {
  const { source, isGuest } = opening;
  if (isGuest && !isGuestModeContent) {
    navigateToJoinKelvo();
    return false;
  }
  store.dispatch(setSelectedIDNews({ id, categoryId, type, source }));
  AppRouteNavigate('DISCOVERDETAIL', isGuest ? { isGuestMode: true } : {});
  return true;
}

export const articleReport = ({ id, title, author }: DiscoverArticle) => ({
  article_id: id,
  article_title: title.id,
  article_author: author.toLowerCase(),
});
