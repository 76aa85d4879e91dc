/*
 * Keeps two inboxes of the same shape, general messages and pending transactions, next to the push
 * token, the last push message and the selected transaction. The inboxes are merged, so a change
 * of the loading flag need not repeat the entries. The overall unread flag is not derived on its
 * own: setHasUnreadNotification computes it from both inboxes and has to be dispatched after they
 * change. Logout empties everything but the token.
 */
import { createSlice } from '../createSlice';
import type { LoadState } from '../shapes';
import type { OrderDetail } from './order';

export type InboxItem = {
  id: number | string;
  notifId: number | string;
  isIcon: true;
  url: string;
  type: string | undefined;
  voucher: { title: string; date: string };
  /**
   * Either a remote picture or the fixed text, so check which of them it is before reading uri.
   */
  image: { uri: string } | 'kv-notif-update';
  title: string;
  desc: string;
  /** 0 unread, 1 read. */
  hasRead: number | undefined;
  date: string;
  isGetMonthversary: number | null | undefined;
  /** 0 while the entry's birthday reward is still to be claimed. */
  isGetBirthday: number | null | undefined;
};

export type PendingTransactionNotification = {
  id: number | string;
  trx_id: number | string;
  order_id: string;
  title: string;
  content: string;
  image: string | null;
  created_at: string;
  expiration_time: string;
  isExpired: boolean;
  hasRead?: number;
  url?: string;
  date?: string;
  desc?: string;
};

/** `type` tells how the message reached the user. */
export type PushRecord = { type?: string; deepLink?: string; url?: string };

export type InboxList<Entry> = LoadState<Entry[]> & {
  lastPage: number;
  currentPage: number;
  /**
   * Belongs to one inbox. The overall flag is worked out from totalUnreadNotification and does not
   * look at this one.
   */
  isUnreadNotification: boolean;
  totalUnreadNotification?: number | string;
};

type NotificationState = {
  token: string;
  notificationData: InboxList<InboxItem>;
  notificationTransaction: InboxList<PendingTransactionNotification>;
  selectedNotificationTransaction: OrderDetail | null;
  pushNotificationData: PushRecord | null;
  isUnreadNotification: boolean;
};

/**
 * Typed with never so that one constant fits both entry types. Both inboxes start as this same
 * object, so changing it in place would alter both.
 */
const emptyInbox: InboxList<never> = {
  isError: false,
  isLoading: false,
  data: [],
  lastPage: 0,
  currentPage: 0,
  isUnreadNotification: false,
  totalUnreadNotification: 0,
};

const initial: NotificationState = {
  token: '',
  notificationData: emptyInbox,
  notificationTransaction: emptyInbox,
  selectedNotificationTransaction: null,
  pushNotificationData: null,
  isUnreadNotification: false,
};

/**
 * The total may be a number, text or absent. "3" gives 3 and true, 0 gives false, and undefined
 * becomes NaN, which is not above 0 and so gives false too.
 */
const hasUnread = (inbox: InboxList<unknown>) => parseInt(String(inbox.totalUnreadNotification), 10) > 0;

/**
 * The token is carried over, so it need not be stored again before the next login.
 */
const slice = createSlice(initial, { onLogout: ({ token }) => ({ ...initial, token }) });
export default slice;

export const setNotificationToken = slice.set('SET_NOTIFICATION_TOKEN', 'token');
export const setNotificationData = slice.merge('SET_NOTIFICATION_DATA', 'notificationData');
export const setNotificationTransaction = slice.merge('SET_NOTIFICATION_TRANSACTION', 'notificationTransaction');
export const clearNotificationTransaction = slice.clear('CLEAR_NOTIFICATION_TRANSACTION', 'notificationTransaction');
export const setSelectedNotificationTransaction = slice.set(
  'SET_SELECTED_NOTIFICATION_TRANSACTION',
  'selectedNotificationTransaction',
);
export const clearSelectedNotificationTransaction = slice.clear(
  'CLEAR_SELECTED_NOTIFICATION_TRANSACTION',
  'selectedNotificationTransaction',
);
/**
 * Reads the totals as they are at this moment. With 0 messages and "2" transactions the flag
 * becomes true, and it stays so until this is dispatched again.
 */
export const setHasUnreadNotification = slice.onSignal('SET_HAS_UNREAD_NOTIFICATION', state => ({
  ...state,
  isUnreadNotification: hasUnread(state.notificationData) || hasUnread(state.notificationTransaction),
}));
export const setPushNotificationData = slice.set('SET_PUSH_NOTIFICATION_DATA', 'pushNotificationData');
export const clearPushNotificationData = slice.clear('CLEAR_PUSH_NOTIFICATION_DATA', 'pushNotificationData');
