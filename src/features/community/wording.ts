import type { ForumThread, SpaceLeaderboard } from '@/store/slices/kelvospace';
import { dayjs, parseTime } from '@/utils/time';

const NAME_LENGTH = 15;

export const shortName = (name: string) => (name.length < NAME_LENGTH ? name : `${name.slice(0, NAME_LENGTH)}...`);

export function postedLine({ author, dateLastComment }: Partial<ForumThread>, language: string) {
  const time = parseTime(dateLastComment);
  // By a slow clock a new comment would be yet to come.
  const past = time.isAfter() ? dayjs() : time;
  const [locale, word] = language === 'id' ? ['id', 'diposting'] : ['en', 'posted'];
  const posted = time.isValid() && `${word} ${past.locale(locale).fromNow()}`;
  return [author?.name, posted].filter(Boolean).join(' ');
}

export function monthLabel({ month, year }: Pick<SpaceLeaderboard, 'month' | 'year'>, language: string) {
  const index = Number(month) - 1;
  const name = index >= 0 && index < 12 ? dayjs(new Date(2000, index)).locale(language).format('MMMM') : '';
  return `${name} ${year}`.trim();
}
