import { useRef } from 'react';
import { isSuccess } from '@/api/answers';
import type { ApiResponseBody } from '@/api/types';
import { usePaging, useUpToDate } from '@/components';
import type { PaymentChange } from '@/store/slices/paymentChanges';
import type { Thunk } from '@/store/types';

const PAGE_SIZE = 10;

interface PageRequest<Entry> {
  params: { page?: number; per_page: number };
  notificationList: Entry[];
}

type Page = { last_page?: number; current_page?: number };

/** The store gathers the entries, so that they are there at the next visit. */
export function useInboxPaging<Entry>(
  change: PaymentChange,
  load: (request: PageRequest<Entry>) => Thunk<ApiResponseBody<Page>>,
  entries: Entry[],
) {
  const pagesHeld = Math.ceil(entries.length / PAGE_SIZE) || 1;
  const lastPage = useRef(0);
  const request =
    (page: number): Thunk<Page> =>
    async dispatch => {
      const isFirst = page === 1;
      const last = isFirst ? pagesHeld : lastPage.current + 1;
      const params = isFirst ? { per_page: last * PAGE_SIZE } : { page: last, per_page: PAGE_SIZE };
      const answer = await dispatch(load({ params, notificationList: isFirst ? [] : entries }));
      if (!isSuccess(answer)) throw answer;
      lastPage.current = last;
      return answer.data;
    };
  const paging = usePaging(request, {
    isLast: ({ current_page: current = 0, last_page: last = 0 }) => current >= last,
    hasContent: entries.length > 0,
    readsAllAgain: true,
  });
  // Below a whole list no button brings what new entries have pushed off its last page.
  const pages = pagesHeld + Number(paging.hasEnded);
  useUpToDate(change, load({ params: { per_page: pages * PAGE_SIZE }, notificationList: [] }), {
    enabled: paging.hasFirstPage && !paging.isRunning,
    hasContent: true,
  });
  return paging;
}
