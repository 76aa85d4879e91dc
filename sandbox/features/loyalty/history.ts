/*
 * Answers the coin history: it takes the account's movements, keeps those within reach and of the
 * wanted type, cuts out one page and groups it by month.
 */
import { ok, refuse, serverTime, type SignedInCall } from '../../kit';
import { DAY } from '../line/state';
import { mediaPicture } from '../media';
import { movementsOf } from './members';

const REACH = 92 * DAY;

const typeOf = (points: number) => (points < 0 ? 'spent' : 'earned');

const written = (at: number, locale: string) =>
  `${new Date(at).toLocaleDateString(locale, { day: 'numeric', month: 'short', year: 'numeric', timeZone: 'Asia/Jakarta' })}, ${serverTime(at).slice(11, 16)}`;

export function historyAnswer(call: SignedInCall) {
  const { type, page = '1', per_page = '10' } = call.query;
  if (call.headers['api-version'] !== '2') return refuse('this version is no longer served');
  if (type !== undefined && type !== 'earned' && type !== 'spent') return refuse('unknown type');
  const [number, size] = [Number(page), Number(per_page)];
  if (!(number >= 1 && size >= 1)) return refuse('no such page');

  // Filtering comes before paging, so page numbers count only matching movements.
  const all = movementsOf(call.account).filter(
    ({ at, points }) => at > Date.now() - REACH && (!type || typeOf(points) === type),
  );
  const shown = all.slice((number - 1) * size, number * size);
  // Keys such as "05-2030" aren't integer-like, so the object keeps them in order of insertion,
  // newest month first. A month split by a page break appears on both pages.
  const data: Record<string, object[]> = {};
  for (const { at, points, activity, picture } of shown) {
    const [year, month] = serverTime(at).split('-');
    (data[`${month}-${year}`] ??= []).push({
      activity_id: activity[0],
      activity_en: activity[1],
      type: typeOf(points),
      points,
      date_id: written(at, 'id-ID'),
      date_en: written(at, 'en-GB'),
      image: mediaPicture(call, picture),
    });
  }
  // totalTrx counts this page's rows, while lastPage comes from all matches: 17 at 10 per page
  // give 2 pages, the second with 7.
  return ok({ key: Object.keys(data), data }, { totalTrx: shown.length, lastPage: Math.ceil(all.length / size) || 1 });
}
