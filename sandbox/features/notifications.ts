/*
 * Serves a subscriber's inbox and the list of orders that wait for payment, both in pages. An
 * inbox is an array kept for the account, newest first; notify puts new messages at its front and
 * notificationRead marks one in place, so both depend on inboxOf handing back the same array each
 * time. Texts stay in two languages until a request comes, and the caller's language is chosen
 * then. The pending list has no store of its own: it is worked out from the account's orders on
 * each call.
 */
import { demoNumbers, keptFor, ok, pathOf, serverTime, type Account, type Call, type Feature } from '../kit';
import type { Words } from './catalogue/products';
import { greetingsOf } from './loyalty';
import { amountDue, ordersOf } from './orders/state';

/**
 * In milliseconds, like the times from Date.now().
 */
const HOUR = 3_600_000;

export interface InboxMessage {
  id: number;
  /** What follows "?type=" in its link. */
  link: string;
  title: Words;
  content: Words;
  /** A file of `media`, in place of the megaphone. */
  picture?: string;
  isRead: boolean;
  sentAt: number;
  /**
   * Decides whether the answer's is_get_birthday is null, for an ordinary message, or 0 or 1, by
   * whether the message's id is among the greetings taken.
   */
  isBirthday?: boolean;
}

/**
 * A function rather than a constant, because isRead is later changed in place and the ages count
 * from the moment of the call. Shared objects would carry one inbox's read marks into another.
 */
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

/**
 * These follow the demo messages, so their ages have to start beyond 170 hours: the first is 200
 * hours old, the next 260, and the ninth 680. Their ids run from 100 down to 92, clear of 1 to 3.
 * A link may bring further query parameters after its type, already encoded, since it is put into
 * the address as it stands.
 */
const olderMessages = (): InboxMessage[] =>
  (
    [
      [
        'reward&voucherTitle=Kopi%20susu%20Seduh%20Sore&voucherDate=2027-03-31',
        ['Ada kopi buat kamu', "There's a coffee for you"],
        ['Makasih udah bareng Kelvo setahun ini!', 'Thank you for a year with Kelvo!'],
        'brand-logo-seduh-sore.png',
      ],
      [
        'voucher&voucherCode=SETIA15&partnerUrl=',
        ['Voucher 15% buat kamu', 'A 15% voucher for you'],
        ['Pakai di pembelian paket berikutnya.', 'Use it with your next package.'],
      ],
      [
        'podcast',
        ['Episode baru udah tayang', 'A new episode is out'],
        ['Cerita perjalanan naik kereta malam.', 'A story about a night on the train.'],
      ],
      [
        'comic',
        ['Bab baru buat dibaca', 'A new chapter to read'],
        ['Lanjutin komik favoritmu, dapat kStamp juga.', 'Go on with your comic, and earn a kStamp.'],
        'comic-kucing-pak-rt-round.webp',
      ],
      [
        'kstamp',
        ['Misi harian udah dibuka', 'Your daily missions are open'],
        ['Baca, dengar, main: semuanya dapat kStamp.', 'Read, listen, play: it all earns kStamps.'],
      ],
      [
        'toppingCategoryPromo',
        ['Topping lagi hemat', 'Toppings for less'],
        ['Kuota video dan game, mulai Rp\u00a05.000.', 'Video and game data from Rp\u00a05.000.'],
      ],
      [
        'discover',
        ['Bacaan akhir pekan', 'Weekend reading'],
        ['Lima tempat ngopi yang sinyalnya kencang.', 'Five cafés with a strong signal.'],
      ],
      [
        'navigate&page=faq',
        ['Butuh bantuan?', 'Need a hand?'],
        ['Jawaban buat pertanyaan yang paling sering muncul.', 'Answers to what people ask most.'],
      ],
      [
        'navigate&page=profile',
        ['Kenalan dulu, yuk', "Let's get to know you"],
        ['Lengkapi profil kamu biar promonya lebih pas.', 'Complete your profile for offers that fit.'],
      ],
    ] as [string, Words, Words, string?][]
  ).map(([link, title, content, picture], at) => ({
    id: 100 - at,
    link,
    title,
    content,
    picture,
    isRead: at !== 0,
    sentAt: Date.now() - (200 + 60 * at) * HOUR,
  }));

/** Newest first. */
export const inboxOf = keptFor((account: Account) =>
  account.phone === demoNumbers.active ? [...demoMessages(), ...olderMessages()] : [],
);

/** Something has happened that the subscriber wants to know. */
export function notify(account: Account, message: Pick<InboxMessage, 'link' | 'title' | 'content'>) {
  const inbox = inboxOf(account);
  // The floor of 1000 also covers an empty inbox, so the first id is 1001 and the next 1002.
  // Taking the highest id, not the length, keeps ids unique whatever numbers the earlier messages
  // have.
  const id = Math.max(1000, ...inbox.map(({ id }) => id)) + 1;
  // The id, the unread mark and the time come after the spread, so the message cannot replace
  // them. Adding at the front keeps the newest-first order that the pages rely on.
  inbox.unshift({ ...message, id, isRead: false, sentAt: Date.now() });
}

function paged<Entry>({ query }: Call, entries: Entry[]) {
  // A missing, zero or unreadable value falls back to 10 entries and page 1. With 12 entries, page
  // 2 holds the last two and last_page is 2. A page past the end has empty data, and an empty list
  // still has last_page 1.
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

    // Messages are translated and given full addresses before the paging, so the whole inbox is
    // mapped even when one page is asked for. `hasRead` goes out as 0 or 1, not as a boolean.
    notificationInbox: call =>
      paged(
        call,
        inboxOf(call.account).map(message => ({
          id: message.id,
          url: `${call.origin}${pathOf('URL_WEBSITE')}/deeplink?type=${message.link}`,
          image: message.picture ? `${call.origin}/media/${message.picture}` : null,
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

    notificationRead: ({ account, body }) => {
      // Both ids are compared as text, so the body may send a number or a string. An unknown id
      // changes nothing and is still answered with ok.
      const message = inboxOf(account).find(({ id }) => String(id) === String(body.notif_id));
      if (message) message.isRead = true;
      return ok({});
    },

    // An expired order is listed only if a payment was begun for it. The filter makes a new array,
    // so reverse puts the latest order first without disturbing the account's own list. An expired
    // order reports its creation time as its expiry, which is sure to be past.
    notifPendingTrx: call =>
      paged(
        call,
        ordersOf(call.account)
          .filter(({ state, payments }) => state === 'pending' || (state === 'expired' && payments.length > 0))
          .reverse()
          .map(order => {
            // Indonesian grouping puts dots between thousands: 50000 becomes 50.000. The no-break
            // space keeps the currency and the amount on one line.
            const amount = `Rp\u00a0${amountDue(order).toLocaleString('id-ID')}`;
            return {
              id: order.id,
              trx_id: order.id,
              order_id: order.orderId,
              title: call.inLanguage('Menunggu pembayaran', 'Waiting for payment'),
              content: call.inLanguage(`Selesaikan pembayaran ${amount}.`, `Complete your payment of ${amount}.`),
              image: null,
              created_at: serverTime(order.createdAt),
              expiration_time: serverTime(order.state === 'expired' ? order.createdAt : order.expiresAt),
            };
          }),
      ),
  },
};
