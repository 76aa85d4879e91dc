import type { ForumThread, SpaceLeaderboard } from '@/store/slices/kelvospace';
import { timeAgo } from '@/utils/dates';
import { dayjs } from '@/utils/time';

const NAME_LENGTH = 15;

export const shortName = (name: string) => (name.length < NAME_LENGTH ? name : `${name.slice(0, NAME_LENGTH)}...`);

export function postedLine({ author, dateLastComment }: Partial<ForumThread>, language: string, now: number) {
  const [locale, word] = language === 'id' ? ['id', 'diposting'] : ['en', 'posted'];
  const time = timeAgo(dateLastComment, locale, now);
  const posted = time && `${word} ${time}`;
  return [author?.name, posted].filter(Boolean).join(' ');
}

export function monthLabel({ month, year }: Pick<SpaceLeaderboard, 'month' | 'year'>, language: string) {
  const index = Number(month) - 1;
  const name = index >= 0 && index < 12 ? dayjs(new Date(2000, index)).locale(language).format('MMMM') : '';
  return `${name} ${year}`.trim();
}
