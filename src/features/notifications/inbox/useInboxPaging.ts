import { isSuccess } from '@/api/answers';
import type { ApiResponseBody } from '@/api/types';
import { usePaging } from '@/components';
import type { Thunk } from '@/store/types';

const PAGE_SIZE = 10;

interface PageRequest<Entry> {
  params: { page?: number; per_page: number };
  notificationList: Entry[];
}

type Page = { last_page?: number; current_page?: number };

/** The store gathers the entries, so that they are there at the next visit. */
export function useInboxPaging<Entry>(
  load: (request: PageRequest<Entry>) => Thunk<ApiResponseBody<Page>>,
  entries: Entry[],
) {
  const request =
    (page: number): Thunk<Page> =>
    async dispatch => {
      const isFirst = page === 1;
      const params = isFirst ? { per_page: PAGE_SIZE } : { page, per_page: PAGE_SIZE };
      const answer = await dispatch(load({ params, notificationList: isFirst ? [] : entries }));
      if (!isSuccess(answer)) throw answer;
      return answer.data;
    };
  return usePaging(request, {
    isLast: ({ current_page: current = 0, last_page: last = 0 }) => current >= last,
    hasContent: entries.length > 0,
  });
}
