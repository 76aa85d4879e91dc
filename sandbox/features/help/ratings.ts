/*
 * Lets a reader rate a help article once as helpful or not, with reasons when it was not. Reading
 * and giving a rating both go through `ratedArticle`, which checks the article and the user and
 * makes the key under which the rating is stored in the map of the call's world. The reasons that
 * the app offers and the ids it sends back rest on the same list.
 */
import { keptFor, ok, refuse, type Call, type Feature, type World } from '../../kit';
import { mediaPicture } from '../media';
import type { Words } from '../catalogue/types';
import { allArticles } from './articles';

/** By user and article: 1 helpful, 0 not helpful. */
export const articleRatingsOf = keptFor((_: World) => new Map<string, { action_type: 0 | 1; reasons: string[] }>());

/**
 * The app sends a reason back as its position counted from 1, so a change of order changes what an
 * id means.
 */
const reasons: Words[] = [
  ['Jawabannya kurang jelas', 'The answer is not clear'],
  ['Langkahnya gak cocok sama aplikasiku', "The steps don't match my app"],
  ['Bukan ini yang aku cari', "It isn't what I was looking for"],
  ['Masalahku belum selesai', 'My problem is still there'],
];

/**
 * Returns the key of the rating, or false when the article is unknown or the request names another
 * user. Account 12 rating article 501 gives `12/501`; a guest must send user `0`, and the key
 * starts with the device id instead.
 */
function ratedArticle({ account, headers, query }: Call) {
  const user = account ? String(account.id) : '0';
  const isKnown = allArticles.some(({ id }) => String(id) === query.article_id);
  // Guests share their number, but not their phone.
  return isKnown && query.user_id === user && `${account ? user : headers.device_id}/${query.article_id}`;
}

export const ratings: Feature['guests'] = {
  getFaqRatingReason: call =>
    ok({
      description: call.inLanguage('Apa yang kurang?', 'What went wrong?'),
      reason_note: call.inLanguage('Boleh pilih lebih dari satu.', 'You can choose more than one.'),
      reason_image: mediaPicture(call, 'help-reasons'),
      select_list: reasons.map((reason, index) => ({ reason_id: index + 1, reason_text: call.inLanguage(...reason) })),
    }),

  faqDetailGetRating(call) {
    const subject = ratedArticle(call);
    if (!subject) return refuse('no such article of this user');
    // Null means not rated yet, which the app must be able to tell from 0, not helpful.
    return ok({ action_type: articleRatingsOf(call.world).get(subject)?.action_type ?? null });
  },

  faqDetailRating(call) {
    const subject = ratedArticle(call);
    if (!subject) return refuse('no such article of this user');
    const { action_type, reason_id = '' } = call.query;
    // Splitting an empty string gives one empty entry, and the filter removes it. Otherwise a
    // request without reasons would seem to have one.
    const given = reason_id.split(',').filter(Boolean);
    // The rating comes both in the body and in the query, and the two must agree. The body is
    // turned into a string first, since a number there would never equal the query's text.
    if (String(call.body.action_type) !== action_type || !/^[01]$/.test(action_type)) return refuse('no such rating');
    // Not helpful needs at least one reason, and each must exist: `1,3` passes, while `5` looks up
    // position 4 of a list that ends at 3 and is refused. Helpful needs none.
    if (action_type === '0' && !(given.length > 0 && given.every(id => reasons[Number(id) - 1]))) {
      return refuse('a reason is missing');
    }
    const all = articleRatingsOf(call.world);
    // The first rating stands. This check has to come before `set`, which would overwrite it.
    if (all.has(subject)) return refuse('the article has been rated');
    all.set(subject, { action_type: action_type === '1' ? 1 : 0, reasons: given });
    return ok();
  },
};
