import { useEffect, useRef } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { logFailure, showFailure, showPopup, useBackKey, useBlur, useScreenCalls } from '@/components';
import { navigateToJoinKelvo } from '@/features/account/guestModeHelper';
import { useStampMissions } from '@/features/stamps/useStampMissions';
import { openOutside } from '@/features/web/outsideLinks';
import { AppRouteReset } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { setSelectedIDNews, type ContentId, type DiscoverArticle } from '@/store/slices/news';
import type { Thunk } from '@/store/types';
import { APP_CODE_ARTICLE_READ } from '@/utils/constants';
import { getCounterReadingView } from '../articles/actions';
import { shareArticle } from '../articles/sharing';
import { useArticle } from '../articles/useArticle';
import { earnByDeed, useMission, useUncounted } from '../missions';
import { useGuestMode } from '../useGuestMode';
import { DiscoverDetailPage } from '../views/DiscoverDetailPage';

declare module '@/navigation/routes' {
  interface RouteParams {
    DISCOVERDETAIL: { article_id?: ContentId; isGuestMode?: boolean; isResetBackNavigation?: boolean | string };
  }
}

export function DiscoverDetail({ navigation, route: { params } }: ScreenProps<'DISCOVERDETAIL'>) {
  const dispatch = useAppDispatch();
  const lang = useLanguage();
  const source = useAppSelector(state => state.news.selectedNews.source);
  const { amount, isCompleted } = useMission(APP_CODE_ARTICLE_READ);
  const tellUncounted = useUncounted(APP_CODE_ARTICLE_READ);
  const { ask, send } = useScreenCalls();
  const isGuest = useGuestMode(params);
  /** Forgotten when the server could not count it, so that it counts when its end is reached once more. */
  const counted = useRef<ContentId>(undefined);

  function goBack() {
    if (params?.isResetBackNavigation) AppRouteReset({ routes: [{ name: 'DASHBOARD' }] });
    else if (navigation.isFocused()) navigation.goBack();
  }

  const { article, section, related, isLoading, lostId, reload, markEarned } = useArticle({
    linkedId: params?.article_id,
    isGuest,
    onFail: isOpen => dispatch(isOpen ? showFailure('article') : showPopup({ cause: 'article', onPressLeft: goBack })),
  });
  const reportOf = (read?: DiscoverArticle) => ({
    id: read?.id ?? '',
    title: read?.title[lang] ?? '',
    author: read?.author ?? '',
  });

  useEffect(() => void Analytic.onLoadArticle(), []);
  // A link that names the same article once more must count as a new one.
  const hasLink = params?.article_id !== undefined;
  useEffect(() => {
    if (hasLink) navigation.setParams({ article_id: undefined });
  }, [hasLink, navigation]);
  useBackKey(goBack);
  useBlur(() => dispatch(setSelectedIDNews({})));
  useStampMissions(isGuest);

  // Ends at once, so that the next article need not wait for this one's stamps.
  const countReading =
    (read: DiscoverArticle): Thunk =>
    async dispatch => {
      const { id, type } = read;
      const isDue = !read.isHasSubmitMission[APP_CODE_ARTICLE_READ];
      const deed = earnByDeed({
        count: getCounterReadingView({ path: id, type }),
        appCode: APP_CODE_ARTICLE_READ,
        contentId: id,
        isDue,
      });
      dispatch(deed)
        .then(hasEarned => hasEarned && markEarned(id))
        .catch(failure => {
          logFailure(failure);
          if (counted.current === id) counted.current = undefined;
          return dispatch(tellUncounted(id, isDue, failure));
        });
    };

  function finishReading(read: DiscoverArticle) {
    if (isGuest || counted.current === read.id) return;
    counted.current = read.id;
    insider.onReadCompleteArticle(reportOf(read));
    Analytic.onReadCompleteArticle(reportOf(read));
    send(countReading(read));
  }

  function openRelated({ id, type, categoryId, isGuestModeContent }: DiscoverArticle) {
    if (!navigation.isFocused()) return;
    if (isGuest && !isGuestModeContent) {
      navigation.pop();
      navigateToJoinKelvo();
      return;
    }
    if (id === lostId) reload();
    else dispatch(setSelectedIDNews({ id, type, categoryId, source }));
  }

  return (
    <DiscoverDetailPage
      lang={lang}
      kStamp={amount}
      article={article}
      newsList={related}
      isLoading={isLoading}
      onRetry={lostId === undefined ? undefined : reload}
      isCompletedMission={isCompleted}
      onPressBack={goBack}
      onPressLink={openOutside}
      onPressNews={openRelated}
      onPressShare={() => article && ask(shareArticle(article, section, lang))}
      onPressScrollToTop={() => Analytic.onPressScrollToTopArticle(reportOf(article))}
      onCounterReadingView={finishReading}
    />
  );
}
