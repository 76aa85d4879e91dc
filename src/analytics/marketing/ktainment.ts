/*
 * Reports presses and loads in the entertainment section, mapping the callers' field names to the
 * parameter names of the events.
 */
import { helperGetEventName } from '@/utils/texts';
import { inProduction } from '../guards';
import type { Fields } from '../params';
import { tag, taggedFields, taggedFrom, taggedValue } from './rows';

/**
 * Shared by the article events that differ only in name, so their parameters stay the same.
 */
const articleClick = (name: string) => taggedFrom(name, { user_id: 'userId', article_id: 'articleId' });

/**
 * A side other than exactly 'A' counts as side B. The discover event takes its name from the
 * pressed section, so its reporter is built at press time and called at once with the same record.
 */
export const insiderKTainment = {
  onClickMusic: inProduction(({ side, userId }: Fields<'userId', 'side'>) =>
    tag(side === 'A' ? 'side_a_music_click' : 'side_b_music_click', { user_id: userId }),
  ),
  onClickArticle: taggedFrom('ktainment_article_click', { article_id: 'id', user_id: 'userId' }),
  onClickIdeaBox: taggedValue('kelvospace_ideabox_click', 'user_id'),
  onLoadMinigames: taggedValue('minigames_load', 'user_id'),
  onClickAiringToday: taggedFrom('airing_today_movie_click', { user_id: 'userId', movie_id: 'movieId' }),
  onClickPlayPodcast: taggedFrom('podcast_play_click', { podcast_id: 'podcastId', user_id: 'userId' }),
  onClickAllAboutGame: articleClick('allaboutgames_click'),
  onClickThreadKelvoSpace: taggedFields('kelvospace_thread_click', 'user_id', 'article_id'),
  onClickDiscoverSection: inProduction((click: Fields<'userId' | 'articleId'> & { name?: string | null }) =>
    articleClick(`${helperGetEventName(click.name)}_click`)(click),
  ),
  onClickPentingGapenting: articleClick('pentinggakpenting_click'),
};
