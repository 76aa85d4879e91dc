import { demoNumbers, keptFor, ok, pathOf, serverTime, type Account, type Call, type Feature } from '../kit';
import type { Words } from './catalogue/products';
import { greetingsOf } from './loyalty';
import { amountDue, ordersOf } from './orders/state';

const HOUR = 3_600_000;

export interface InboxMessage {
  id: number;
  /** What follows "?type=" in its link. */
  link: string;
  title: Words;
  content: Words;
  isRead: boolean;
  sentAt: number;
  isBirthday?: boolean;
}

const demoMessages = (): InboxMessage[] => [
  {
    id: 3,
    link: 'flashsale',
    title: ['Flash Sale sudah dimulai', 'The flash sale has begun'],
    content: ['Hemat sampai 75%, selama stoknya masih ada.', 'Save up to 75% while stocks last.'],
    isRead: false,
    sentAt: Date.now() - HOUR,
  },
  {
    id: 2,
    link: 'shareReferral',
    title: ['Ajak teman, dapat 5 GB', 'Invite a friend, get 5 GB'],
    content: ['Bonusnya masuk begitu SIM temanmu aktif.', "The bonus arrives once your friend's SIM is active."],
    isRead: true,
    sentAt: Date.now() - 50 * HOUR,
  },
  {
    id: 1,
    link: 'loyalty',
    title: ['kCoin kamu bisa ditukar', 'Your kCoins are ready to spend'],
    content: ['Tukar dengan kuota, topping, atau voucher.', 'Swap them for data, toppings or vouchers.'],
    isRead: true,
    sentAt: Date.now() - 170 * HOUR,
  },
];

/** Newest first. */
export const inboxOf = keptFor((account: Account) => (account.phone === demoNumbers.active ? demoMessages() : []));

function paged<Entry>({ query }: Call, entries: Entry[]) {
  const size = Number(query.per_page) || 10;
  const page = Number(query.page) || 1;
  return ok({
    current_page: page,
    last_page: Math.max(1, Math.ceil(entries.length / size)),
    data: entries.slice((page - 1) * size, page * size),
  });
}

export const notifications: Feature = {
  signedIn: {
    notificationSubscribe: () => ok({}),

    notificationInbox: call =>
      paged(
        call,
        inboxOf(call.account).map(message => ({
          id: message.id,
          url: `${call.origin}${pathOf('URL_WEBSITE')}/deeplink?type=${message.link}`,
          image: null,
          title: call.inLanguage(...message.title),
          content: call.inLanguage(...message.content),
          hasRead: Number(message.isRead),
          created_at: serverTime(message.sentAt),
          is_get_monthversary: null,
          is_get_birthday: message.isBirthday
            ? Number(greetingsOf(call.account).taken.includes(String(message.id)))
            : null,
        })),
      ),

    notifPendingTrx: call =>
      paged(
        call,
        ordersOf(call.account)
          .filter(({ state, payments }) => state === 'pending' || (state === 'expired' && payments.length > 0))
          .reverse()
          .map(order => {
            const amount = `Rp ${amountDue(order).toLocaleString('id-ID')}`;
            return {
              id: order.id,
              trx_id: order.id,
              order_id: order.orderId,
              title: call.inLanguage('Menunggu pembayaran', 'Waiting for payment'),
              content: call.inLanguage(`Selesaikan pembayaran ${amount}.`, `Complete your payment of ${amount}.`),
              image: null,
              created_at: serverTime(order.createdAt),
              expiration_time: serverTime(order.expiresAt),
            };
          }),
      ),
  },
};
