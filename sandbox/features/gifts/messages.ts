/*
 * Tells the other party of a gift what has happened: paid for, asked for or declined. Each
 * announcement looks up both accounts from the order, names one of them in the text and notifies
 * the other. Titles and texts are pairs, Indonesian first, then English.
 */
import { nameOf, type Account, type World } from '../../kit';
import type { Words } from '../catalogue/products';
import { notify } from '../notifications';
import type { Order } from '../orders/state';

/**
 * Does nothing if the account was not found, so a gift to a number without an account here passes
 * silently.
 */
const tell = (account: Account | undefined, link: string, title: Words, content: Words) =>
  account && notify(account, { link, title, content });

const requestLink = ({ orderId }: Order) => `request_gift&request_id=${orderId}`;

/**
 * The a_party is the payer in gifts and requests alike, whoever started it.
 */
const parties = (world: World, { gift }: Order) => ({
  payer: world.accounts.find(gift?.a_party_msisdn ?? ''),
  recipient: world.accounts.find(gift?.b_party_msisdn ?? ''),
});

/** Somebody has paid for it. */
export function announceGift(world: World, order: Order) {
  const { payer, recipient } = parties(world, order);
  // A paid request keeps the link it had when it was asked for. A plain gift is linked by
  // bssOrderId, the other id that the order detail can be found by.
  const link = order.kind === 'giftRequest' ? requestLink(order) : `gifting&orderId=${order.bssOrderId}`;
  const name = payer ? nameOf(payer) : '';
  tell(
    recipient,
    link,
    ['Kamu dapat hadiah!', 'You got a gift!'],
    [`Dari ${name}. Buka, yuk!`, `From ${name}. Take a look!`],
  );
}

export function announceRequest(world: World, order: Order) {
  const { payer, recipient } = parties(world, order);
  const name = recipient ? nameOf(recipient) : '';
  tell(
    payer,
    requestLink(order),
    ['Ada rikues hadiah', 'A gift request for you'],
    [`${name} minta hadiah. Jawab dalam 24 jam, ya.`, `${name} is asking for a gift. You have 24 hours to answer.`],
  );
}

export function announceRejection(world: World, order: Order) {
  const { payer, recipient } = parties(world, order);
  const name = payer ? nameOf(payer) : '';
  tell(
    recipient,
    requestLink(order),
    ['Rikues hadiahmu ditolak', 'Your gift request was declined'],
    [`${name} belum bisa kirim hadiah kali ini.`, `${name} can't send a gift this time.`],
  );
}
