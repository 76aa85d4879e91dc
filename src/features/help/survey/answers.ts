/*
 * Holds the rules for survey answers, apart from the components that draw them. The answers start
 * from the defaults, each new one yields a fresh object, and at the end they are matched by kind
 * with the questions to form id and value pairs. A kind is at once a question type and a key of
 * the answers, which is what links the two.
 */
import type { NetPromotorScoreSurvey } from '@/features/settings/records';
import { TNPS_FREE_TEXT, TNPS_MULTIPLE_CHOICE, TNPS_RATING_SCALE } from '@/utils/constants/content';

export type Question = NetPromotorScoreSurvey['questions'][number];
export type Option = Question['answers'][number];

/** The keys stand in the order in which they were first answered, and are sent so. */
export type Answers = {
  rating_scale?: Option['value'];
  text_rating_scale?: Option['text'];
  multiple_choice?: Option['value'][];
  free_text?: string;
};

export type GivenAnswer =
  | [type: typeof TNPS_RATING_SCALE | typeof TNPS_MULTIPLE_CHOICE, option: Option]
  | [type: typeof TNPS_FREE_TEXT, text: string];

export function defaultAnswers(questions: Question[]) {
  const answers: Answers = {};
  for (const { type, defaultAnswer, answers: options } of questions) {
    // Compared as text, so a default of '9' finds the option 9, and the option's own value with
    // its own type is stored.
    const value = options.find(option => String(option.value) === String(defaultAnswer))?.value;
    if (value === undefined) continue;
    // Only the value is set here; the text of a rating appears once the user picks one.
    if (type === TNPS_RATING_SCALE) answers.rating_scale = value;
    if (type === TNPS_MULTIPLE_CHOICE) answers.multiple_choice = [...(answers.multiple_choice ?? []), value];
  }
  return answers;
}

export function withAnswer(answers: Answers, ...[type, given]: GivenAnswer): Answers {
  // Spreading first keeps a key that already exists in its place, so editing an answer does not
  // change the sending order.
  if (type === TNPS_FREE_TEXT) return { ...answers, free_text: given };
  if (type === TNPS_RATING_SCALE) return { ...answers, rating_scale: given.value, text_rating_scale: given.text };
  // Holds at most one choice after a press: with ['a'], pressing 'b' gives ['b'], and pressing 'b'
  // again gives an empty list.
  return { ...answers, multiple_choice: answers.multiple_choice?.includes(given.value) ? [] : [given.value] };
}

/** Only the first question can hold the survey back. A rating of 0 is an answer. */
export function maySend([first]: Question[], answers: Answers) {
  if (!first?.isMandatory) return true;
  if (first.type === TNPS_RATING_SCALE) return answers.rating_scale !== undefined;
  if (first.type === TNPS_MULTIPLE_CHOICE) return Boolean(answers.multiple_choice?.length);
  return first.type === TNPS_FREE_TEXT && Boolean(answers.free_text);
}

export function answersToSend(questions: Question[], answers: Answers) {
  // The choices of all multiple choice questions in one list, so positions run on from one
  // question to the next.
  const choices = questions
    .filter(({ type }) => type === TNPS_MULTIPLE_CHOICE)
    .flatMap(question => question.answers.map(({ value }) => value));

  return Object.keys(answers).flatMap<{ id: Question['id']; value?: Option['value'] }>(kind => {
    const id = questions.find(({ type }) => type === kind)?.id;
    // Skips keys that are no question type, such as text_rating_scale, which serves only the
    // display.
    if (id === undefined) return [];
    if (kind === TNPS_RATING_SCALE) return [{ id, value: answers.rating_scale }];
    if (kind === TNPS_FREE_TEXT) return [{ id, value: answers.free_text }];
    // For question 8 with the options a, b and c, the choice 'c' is sent under the id 8_2.
    return (answers.multiple_choice ?? []).map(value => ({ id: `${id}_${choices.indexOf(value)}`, value }));
  });
}
