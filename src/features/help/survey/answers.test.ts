/*
 * Follows a survey from the server's questions to the pairs that are sent, through the same
 * functions the form uses. Each case folds a list of given answers over the defaults and then
 * compares the outgoing pairs, written as id=value, with one line of text.
 */
import { transformNetPromotorScore } from '@/features/settings/records';
import type { ServerSurveyQuestion } from '@/features/settings/types';
import { answersToSend, defaultAnswers, maySend, withAnswer, type GivenAnswer } from './answers';

const options = (...values: (string | number)[]) => values.map(value => ({ value }));
/**
 * The scale includes 0 because a falsy rating must still pass as an answer to a mandatory
 * question.
 */
const rating = { id: 7, type: 'rating_scale', is_mandatory: true, answers: options(0, 9) };
const reason = { id: 8, type: 'multiple_choice', answers: options('a', 'b', 'c') };
const words = { id: 10, type: 'free_text' };

const option = (value: string | number) => ({ value, text: { id: '', en: '' } });
const rate = (value: number): GivenAnswer => ['rating_scale', option(value)];
const pick = (value: string): GivenAnswer => ['multiple_choice', option(value)];

// The last column is false where the survey may not be sent. In '8_2=c', 8 is the question and 2
// the zero-based position of 'c' among the choices.
test.each<[string, ServerSurveyQuestion[], GivenAnswer[], string | false]>([
  ['in the order given', [rating, reason, words], [rate(9), pick('c'), ['free_text', 'ok']], '7=9 8_2=c 10=ok'],
  ['another reason replaces the first', [rating, reason], [rate(9), pick('a'), pick('b')], '7=9 8_1=b'],
  ['the same reason twice is none', [rating, reason], [rate(9), pick('a'), pick('a')], '7=9'],
  ['a rating of 0', [rating], [rate(0)], '7=0'],
  ['a default rating', [{ ...rating, default_answer: '9' }, words], [], '7=9'],
  ['without a rating question', [words], [['free_text', 'ok']], '10=ok'],
  ['not without the mandatory rating', [rating, words], [['free_text', 'ok']], false],
  ['not with an empty mandatory text', [{ ...words, is_mandatory: 1 }], [['free_text', '']], false],
])('a survey is sent: %s', (_, asked, given, expected) => {
  const { questions } = transformNetPromotorScore({ id_trx: '1', questions: asked });
  const answers = given.reduce((known, answer) => withAnswer(known, ...answer), defaultAnswers(questions));
  const sent = answersToSend(questions, answers).map(({ id, value }) => `${id}=${value}`);
  // When maySend refuses, the expression is false itself, so one comparison covers both the
  // permission and the content.
  expect(maySend(questions, answers) && sent.join(' ')).toBe(expected);
});
