/*
 * Offers the feedback categories and stores what an account sends. A message is checked field by
 * field, then compared with the account's earlier tries, and only then kept and logged.
 */
import { keptFor, ok, refuse, type Account, type Feature } from '../kit';
import type { Words } from './catalogue/types';

/** Newest last. */
export const feedbackOf = keptFor<Account, { category: string; message: string; email: string }[]>(() => []);

/** The time and the words of each, by which a repeat shows. */
const triesOf = keptFor<Account, Set<string>>(() => new Set());

const categories: [nid: number, title: Words][] = [
  [41, ['Aplikasi', 'The app']],
  [42, ['Paket & Harga', 'Packages & prices']],
  [43, ['Jaringan', 'The network']],
  [44, ['Reward & kCoin', 'Rewards & kCoins']],
  [45, ['Lainnya', 'Something else']],
];

/**
 * Checks the shape and the hour: 23:59:59 passes, 24:00:00 does not.
 */
const clock = /^\d{4}-\d\d-\d\d ([01]\d|2[0-3]):\d\d:\d\d$/;

export const feedback: Feature = {
  signedIn: {
    feedbackCategory: ({ inLanguage }) =>
      ok(categories.map(([nid, title]) => ({ nid: String(nid), title: inLanguage(...title) }))),

    feedbackSave({ world, account, body }) {
      const id = (body.feed_category as { target_id?: string } | undefined)?.target_id;
      const category = categories.find(([nid]) => String(nid) === id);
      const message = String(body.feed_message ?? '');
      if (!category) return refuse('no such category');
      if (body.feed_msisdn !== account.phone) return refuse("feed_msisdn is not the account's");
      if (!clock.test(String(body.feed_created_at))) return refuse('feed_created_at is no time');
      if (message.trim().length === 0) return refuse('feed_message is empty');
      // Comes after the checks, so a refused message can be corrected and sent again with the same
      // time.
      const tries = triesOf(account);
      const thisTry = `${body.feed_created_at} ${message}`;
      // A repeat is answered as a success but not stored twice, so the app can resend after a lost
      // reply.
      if (tries.has(thisTry)) return ok();
      tries.add(thisTry);
      // Stores the English title, whatever language the account uses.
      feedbackOf(account).push({ category: category[1][1], message, email: String(body.feed_email) });
      world.log(`Feedback from ${account.name} on ${category[1][1]}: ${message}`);
      return ok();
    },
  },
};
