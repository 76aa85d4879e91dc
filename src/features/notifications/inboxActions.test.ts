import { startTestBackend } from '@test/backend';
import { store } from '@/store/store';
import { inboxOf, notify } from '../../../sandbox/features/notifications';
import { getNotificationInbox, readNotification } from './inboxActions';

const inbox = () => store.getState().notification.notificationData;

test.each([
  ['a later page', 2],
  ['the first page', 1],
])('a message that is read while %s is on its way stays read, and stands there once', async (_, page) => {
  const backend = await startTestBackend();
  const { account } = await backend.signIn();
  await store.dispatch(getNotificationInbox());
  const { id } = inbox().data.find(({ hasRead }) => hasRead === 0)!;
  const unread = inbox().totalUnreadNotification;

  const release = backend.hold('notificationInbox');
  // Pushes the last message of the first page onto the second.
  notify(account, { link: 'comic', title: ['Baru', 'New'], content: ['', ''] });
  const notificationList = page > 1 ? inbox().data : [];
  const loading = store.dispatch(getNotificationInbox({ params: { page, per_page: 10 }, notificationList }));
  while (backend.requests('notificationInbox').length < 2) await new Promise(resolve => setTimeout(resolve, 10));
  const before = inboxOf(account).map(message => ({ ...message }));
  await store.dispatch(readNotification({ body: { notif_id: id } }));
  inboxOf(account).forEach((message, at) => Object.assign(message, before[at]));
  release();
  await loading;

  const ids = inbox().data.map(entry => entry.id);
  expect(new Set(ids).size).toBe(ids.length);
  expect(inbox().data.find(entry => entry.id === id)?.hasRead).toBe(1);
  expect(inbox().totalUnreadNotification).toBe(Number(unread) - 1 + (page === 1 ? 1 : 0));
});
