import { isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import { markSession } from '@/api/staleRequests';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { showFailure } from '@/components';
import { greetOnBirthday } from '@/features/loyalty/greetings';
import type { PlainAction } from '@/store/createSlice';
import {
  setHasUnreadNotification,
  setNotificationData,
  setNotificationTransaction,
  type InboxItem,
  type PendingTransactionNotification,
} from '@/store/slices/notification';
import type { Thunk } from '@/store/types';
import { keepingUp } from '@/store/upToDate';
import { DL_REWARD } from '@/utils/constants';
import { getParamsFromLinking } from '@/utils/links';
import { parseTime } from '@/utils/time';

type ServerInboxItem = {
  id: number | string;
  url: string;
  type?: string | null;
  image?: string | null;
  title: string;
  content: string;
  hasRead?: number;
  timestamp?: string | null;
  created_at: string;
  is_get_monthversary?: number | null;
  is_get_birthday?: number | null;
};

type ServerPage<Entry> = { last_page?: number; current_page?: number; data?: Entry[] | null };
type InboxAnswer = ApiResponseBody<ServerPage<ServerInboxItem>>;
type PendingEntry = Omit<PendingTransactionNotification, 'isExpired'>;
type PendingAnswer = ApiResponseBody<ServerPage<PendingEntry>>;

/** `notificationList` holds the entries of the earlier pages. */
type ListRequest<Entry> = RequestPayload & { notificationList?: Entry[] };

const FIRST_PAGE = { params: { per_page: 10 } };

function toInboxItem(entry: ServerInboxItem): InboxItem {
  const link = getParamsFromLinking(entry.url) || undefined;
  const type = entry.type || link?.type;
  const voucher = type === DL_REWARD ? link : undefined;
  return {
    id: entry.id,
    notifId: entry.id,
    isIcon: true,
    url: entry.url,
    type,
    voucher: { title: voucher?.voucherTitle ?? '', date: voucher?.voucherDate ?? '' },
    image: entry.image && entry.image !== 'null' ? { uri: entry.image } : 'kv-notif-update',
    title: entry.title,
    desc: entry.content,
    hasRead: entry.hasRead,
    date: entry.timestamp || entry.created_at,
    isGetMonthversary: entry.is_get_monthversary,
    isGetBirthday: entry.is_get_birthday,
  };
}

const pagingOf = (page: ServerPage<unknown>) => ({
  lastPage: page.last_page ?? 0,
  currentPage: page.current_page ?? 0,
});

type Entry = { id: number | string; hasRead?: number };

/** While a list was on its way, entries may have been read, or have arrived and pushed others onto its page once more. */
function caughtUp<Item extends Entry>(loaded: Item[], held: Item[], { notificationList = [] }: ListRequest<Item>) {
  const read = new Set(held.filter(({ hasRead }) => hasRead === 1).map(({ id }) => id));
  const entries = notificationList.length > 0 ? [...held, ...loaded] : loaded;
  return [...new Map(entries.map(entry => [entry.id, entry])).values()].map(entry =>
    read.has(entry.id) ? { ...entry, hasRead: 1 } : entry,
  );
}

const withCount = (data: InboxItem[]) => ({
  data,
  totalUnreadNotification: data.filter(item => item.hasRead === 0).length,
});

export function transformInbox({ notificationList = [] }: ListRequest<InboxItem>, page: ServerPage<ServerInboxItem>) {
  const data = [...notificationList, ...(page.data ?? []).map(toInboxItem)];
  return { ...pagingOf(page), ...withCount(data) };
}

const loadingList =
  <Answer>(
    mark: (state: { isLoading: boolean; isError: boolean }) => PlainAction,
    load: Thunk<Answer>,
  ): Thunk<Answer> =>
  async dispatch => {
    const hasSessionEnded = markSession();
    dispatch(mark({ isLoading: true, isError: false }));
    try {
      const answer = await dispatch(load);
      dispatch(mark({ isLoading: false, isError: false }));
      return answer;
    } catch (failure) {
      if (!hasSessionEnded()) {
        dispatch(showFailure('inbox', failure));
        dispatch(mark({ isLoading: false, isError: true }));
      }
      throw failure;
    } finally {
      dispatch(setHasUnreadNotification());
    }
  };

export const getNotificationInbox = (options: ListRequest<InboxItem> & { withBirthdayReward?: boolean } = {}) =>
  loadingList<InboxAnswer>(
    setNotificationData,
    keepingUp('messages', async (dispatch, getState) => {
      const { notificationList, withBirthdayReward, ...payload } = options;
      const answer = await API.notificationInbox<InboxAnswer>({ ...FIRST_PAGE, ...payload });
      if (!isSuccess(answer)) return answer;

      const inbox = transformInbox({ notificationList }, answer.data);
      const data = caughtUp(inbox.data, getState().notification.notificationData.data, options);
      const birthday = withBirthdayReward && data.find(item => item.isGetBirthday === 0 && !item.hasRead);
      if (birthday && getParamsFromLinking(birthday.url) && getState().profile.isActivated) {
        void dispatch(greetOnBirthday(birthday.id));
      }
      dispatch(setNotificationData({ ...inbox, ...withCount(data) }));
      return answer;
    }),
  );

export const getNotifPendingTrx = (request: ListRequest<PendingTransactionNotification> = FIRST_PAGE) =>
  loadingList<PendingAnswer>(
    setNotificationTransaction,
    keepingUp('pendingPayments', async (dispatch, getState) => {
      const { notificationList = [], ...payload } = request;
      const answer = await API.notifPendingTrx<PendingAnswer>(payload);
      if (!isSuccess(answer)) return answer;

      const now = Date.now();
      const added = answer.data.data ?? [];
      const held = getState().notification.notificationTransaction.data;
      const data = caughtUp<PendingEntry>([...notificationList, ...added], held, request).map(entry => ({
        ...entry,
        isExpired: parseTime(entry.expiration_time).valueOf() <= now,
      }));
      const totalUnreadNotification = added.length > 0 ? data.filter(entry => !entry.isExpired).length : 0;
      dispatch(setNotificationTransaction({ ...pagingOf(answer.data), data, totalUnreadNotification }));
      return answer;
    }),
  );

type ReadRequest = { body: { notif_id?: number | string }; notificationType?: 'transaction' };

const markRead = <Item extends Entry>(entries: Item[], id: unknown) =>
  entries.map(entry => (entry.id === id ? { ...entry, hasRead: 1 } : entry));

/** Never rejects: a failure is what it resolves with. A pending payment counts until it lapses, read or not. */
export const readNotification =
  ({ notificationType, ...payload }: ReadRequest): Thunk<unknown> =>
  async (dispatch, getState) => {
    try {
      const answer = await API.notificationRead({ isShowDefaultErrorPopup: false, ...payload });
      const { notificationData, notificationTransaction } = getState().notification;
      const { notif_id: id } = payload.body;
      if (notificationType === 'transaction') {
        dispatch(setNotificationTransaction({ data: markRead(notificationTransaction.data, id) }));
      } else {
        dispatch(setNotificationData(withCount(markRead(notificationData.data, id))));
        dispatch(setHasUnreadNotification());
      }
      return answer;
    } catch (failure) {
      return failure;
    }
  };
