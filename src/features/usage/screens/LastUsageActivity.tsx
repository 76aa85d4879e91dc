import { Analytic } from '@/analytics/Analytic';
import { useFocus, usePaging } from '@/components';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { loadUsagePage } from '../log/actions';
import { LastUsageActivityPage } from '../log/LastUsageActivityPage';

export function LastUsageActivity() {
  const language = useLanguage();
  const listLastUsage = useAppSelector(state => state.lastusage.listLastUsage);
  const askedAt = useAppSelector(state => state.lastusage.askedAt);
  const log = usePaging(loadUsagePage, {
    isLast: page => page.isLast,
    hasContent: listLastUsage.length > 0,
  });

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
