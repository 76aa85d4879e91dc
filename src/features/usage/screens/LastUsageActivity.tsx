/*
 * Connects the stored usage log to its page view and loads it page by page. Rows and their time
 * come from the store, while `usePaging` holds the paging state and asks `loadUsagePage` for more.
 */
import { Analytic } from '@/analytics/Analytic';
import { useFocus, usePaging } from '@/components';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { inSilence } from '@/store/visits';
import { loadUsagePage } from '../log/actions';
import { LastUsageActivityPage } from '../log/LastUsageActivityPage';

export function LastUsageActivity() {
  const language = useLanguage();
  const listLastUsage = useAppSelector(state => state.lastusage.listLastUsage);
  const askedAt = useAppSelector(state => state.lastusage.askedAt);
  // Rows that are only not renewed stand under their own time.
  const log = usePaging(page => (page === 1 ? inSilence(loadUsagePage(page)) : loadUsagePage(page)), {
    // The pager learns from each answer whether it was the last, and from the store whether rows
    // are already there to show.
    isLast: page => page.isLast,
    hasContent: listLastUsage.length > 0,
  });

  // Reports the visit at focus, apart from the loading. Further down, the "more" button turns into
  // a refresh as long as the first page is missing, because there is nothing to continue from.
  useFocus(() => Analytic.onLoadLastUsage());

  return (
    <LastUsageActivityPage
      language={language}
      listLastUsage={listLastUsage}
      lastUpdate={askedAt}
      paging={log}
      onPressMore={log.hasFirstPage ? log.pressMore : log.refresh}
    />
  );
}
