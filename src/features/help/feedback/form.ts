import { CONST } from '@/config/CONST';
import type { FeedbackCategory } from '@/store/slices/feedback';
import { dayjs } from '@/utils/time';

const MIN_LENGTH = 5;

const word = '[^<>()[\\]\\\\.,;:@"\\s]+';
const localPart = `(${word}(\\.${word})*|".+")`;
const domain = '(\\[\\d{1,3}(\\.\\d{1,3}){3}\\]|([a-z\\d-]+\\.)+[a-z]{2,})';
const EMAIL = new RegExp(`^${localPart}@${domain}$`, 'i');

export const isEmailAddress = (text: string) => EMAIL.test(text);

export const maySend = ({ email, feedback }: Record<'email' | 'feedback', string>) =>
  email !== '' && feedback.length >= MIN_LENGTH;

interface Given {
  email: string;
  feedback: string;
  phone?: string;
  category: FeedbackCategory;
}

type Feedback = ReturnType<typeof feedbackToSend>;

/** A repeat carries the time of its first try, by which the server can tell that the two are one. */
export const orEarlierTry = (feedback: Feedback, earlier?: Feedback) =>
  earlier && JSON.stringify({ ...feedback, feed_created_at: earlier.feed_created_at }) === JSON.stringify(earlier)
    ? earlier
    : feedback;

export const feedbackToSend = ({ email, feedback, phone, category }: Given) => ({
  title: category.title,
  feed_email: email,
  feed_msisdn: phone,
  feed_message: feedback,
  feed_category: { target_id: category.nid },
  feed_created_at: dayjs().format('YYYY-MM-DD HH:mm:ss'),
  feed_versioncode: CONST.appVersion,
  feed_versionname: CONST.applicationName,
});
