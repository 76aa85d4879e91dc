/*
 * Serves a survey about a paid order and stores the answers. Both calls go through
 * `unratedOrderId`, which yields the order's id or throws a refusal, so an order can be rated
 * once. The answers are kept per account under that id, and their presence there is what marks the
 * order as rated.
 */
import { keptFor, ok, Refusal, refuse, type Account, type Feature, type SignedInCall } from '../kit';
import type { Words } from './catalogue/types';
import { ordersOf } from './orders/state';

/** What was answered, by the order's `id`. */
export const surveyAnswersOf = keptFor<Account, Record<string, { id: unknown; value: unknown }[]>>(() => ({}));

const option = (value: string, [text_id, text_en]: Words) => ({ value, text_id, text_en });

/**
 * Scores of 9 and 10 give 'Love', 7 and 8 'Like', and 0 to 6 'Dislike'.
 */
function feelingOf(score: number): Words {
  if (score >= 9) return ['Suka Banget', 'Love'];
  return score >= 7 ? ['Suka', 'Like'] : ['Kurang Suka', 'Dislike'];
}

/**
 * The submit call looks for the rating by id 1, so that id is fixed. `{rating_answer_text}` is
 * sent as it stands, for the receiver to fill in.
 */
const questions = [
  {
    id: 1,
    type: 'rating_scale',
    is_mandatory: true,
    default_answer: null,
    title_id: 'Seberapa mungkin kamu merekomendasikan Kelvo ke teman?',
    title_en: 'How likely are you to recommend Kelvo to a friend?',
    min_scale_text_id: 'Gak mungkin',
    min_scale_text_en: 'Not likely',
    max_scale_text_id: 'Pasti',
    max_scale_text_en: 'Very likely',
    answers: Array.from({ length: 11 }, (_, score) => option(String(score), feelingOf(score))),
  },
  {
    id: 2,
    type: 'multiple_choice',
    is_mandatory: false,
    title_id: 'Apa yang bikin kamu {rating_answer_text} sama Kelvo?',
    title_en: 'What makes you {rating_answer_text} Kelvo?',
    answers: [
      option('price', ['Harga paket', 'Prices']),
      option('network', ['Kualitas sinyal', 'Network quality']),
      option('payment', ['Cara bayar', 'Ways to pay']),
      option('app', ['Aplikasinya', 'The app']),
      option('rewards', ['Promo dan reward', 'Deals and rewards']),
    ],
  },
  {
    id: 3,
    type: 'free_text',
    is_mandatory: false,
    title_id: 'Apa yang bisa kami perbaiki?',
    title_en: 'What could we do better?',
  },
];

function unratedOrderId({ account, body }: SignedInCall) {
  const id = String(body.order_id);
  // Both sides are compared as text, so the id may arrive as a number or a string.
  const order = ordersOf(account).find(each => String(each.id) === id);
  // An unknown order ends here too, since its state is undefined. Throwing lets the callers use
  // the result as a plain id.
  if (order?.state !== 'paid') throw new Refusal(refuse('no paid order'));
  if (id in surveyAnswersOf(account)) throw new Refusal(refuse('the order has been rated'));
  return id;
}

export const survey: Feature = {
  signedIn: {
    postNetPromotorScore: call => ok({ id_trx: unratedOrderId(call), questions }),

    postNetPromotorScoreSubmit(call) {
      // Checked again, since the order may have been rated after the questions were sent.
      const id = unratedOrderId(call);
      const { answers } = call.body;
      // The id must be the number 1; the string '1' doesn't count. The other two questions may be
      // left out.
      if (!Array.isArray(answers) || !answers.some(answer => answer?.id === 1)) return refuse('the rating is missing');
      surveyAnswersOf(call.account)[id] = answers;
      return ok();
    },
  },
};
