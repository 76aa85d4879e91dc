/*
 * Serves a signed-in subscriber's usage history page by page. One demo account gets a fixed table
 * of calls and texts, turned into dated and priced rows; any other account gets an empty log. The
 * rows are built from the account's plans on request, and the page is cut from the finished log,
 * with each title put into the caller's language last.
 */
import { demoNumbers, keptFor, ok, refuse, type Account, type SignedInCall } from '../../kit';
import { DAY, lineOf } from './state';

const PAID_FROM_CREDIT = 10009;
const PRICES = { minute: 350, text: 250 };
const JAKARTA = 7 * 3_600_000;

const [mother, friend, office, courier] = [
  '+6281277340915',
  `+${demoNumbers.friend}`,
  '+62215550142',
  '+6285719208846',
];

/** Newest first. Without seconds it is a text message. */
const demoUsage: [daysAgo: number, clock: string, to: string, seconds?: number][] = [
  [1, '20:14', mother, 754],
  [1, '12:31', courier, 48],
  [1, '12:05', courier],
  [2, '19:02', friend, 532],
  [2, '09:47', office, 271],
  [4, '21:20', mother, 1135],
  [4, '07:55', friend],
  [5, '16:38', office, 203],
  [6, '18:12', friend, 419],
  [7, '11:26', courier, 35],
  [7, '11:10', courier],
  [8, '20:41', mother, 867],
  [9, '08:19', office],
  [10, '14:03', office, 158],
  [11, '17:50', friend, 176],
  [13, '19:33', mother, 612],
  [14, '10:08', office, 94],
  [15, '22:15', friend],
  [17, '13:44', courier, 27],
  [18, '20:02', mother, 3725],
  [20, '09:12', office],
  [22, '15:29', friend, 245],
  [24, '06:48', mother],
  [26, '19:57', mother, 538],
];

function demoLog(account: Account) {
  // Shifts to Jakarta time before rounding down to a day, then shifts back. At 20:00 UTC it is
  // already 03:00 in Jakarta, so midnight is 17:00 UTC of that same UTC day.
  const midnight = Math.floor((Date.now() + JAKARTA) / DAY) * DAY - JAKARTA;
  return demoUsage.map(([daysAgo, clock, to, seconds = 0]) => {
    const [hour, minute] = clock.split(':').map(Number);
    const at = midnight - daysAgo * DAY + (hour * 60 + minute) * 60_000;
    const minutes = Math.ceil(seconds / 60);
    // A text has 0 seconds, so it never finds a plan and is charged.
    const plan = lineOf(account).plans.findLast(held => seconds && held.kind === 'voice' && held.startsAt < at);
    // 754 seconds round up to 13 minutes: 13 × 350 = 4550 without a plan. A text has 0 minutes, so
    // both fallbacks apply: usage 1, charge 250.
    return {
      type: seconds ? 'call' : 'sms',
      start_time: at / 1000,
      usage: minutes || 1,
      duration: seconds,
      destination_number: to,
      offer_id: plan ? Number(plan.id) : PAID_FROM_CREDIT,
      charge: plan ? 0 : minutes * PRICES.minute || PRICES.text,
      title: plan?.title ?? { id: '', en: '' },
    };
  });
}

export const usageLogOf = keptFor((account: Account) => (account.phone === demoNumbers.active ? demoLog(account) : []));

export function usagePage({ account, query, inLanguage }: SignedInCall) {
  const [page, size] = [Number(query.page), Number(query.per_page)];
  // Written as a negation so that NaN, from a missing or non-numeric value, is refused too.
  if (!(page >= 1 && size >= 1)) return refuse('page and per_page are required');
  const log = usageLogOf(account);
  return ok({
    last_page: Math.max(Math.ceil(log.length / size), 1),
    data: log
      .slice((page - 1) * size, page * size)
      .map(({ title, ...row }) => ({ ...row, package: inLanguage(title.id, title.en) })),
  });
}
