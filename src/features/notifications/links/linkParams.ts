import { getParamsFromLinking } from '@/utils/links';

/**
 * What pages hand each other: records, functions, and the words that the user is about to share. A link would put its
 * writer's text in their place.
 */
const BETWEEN_PAGES = new Set([
  'addressFromNavigate',
  'isChangeProfileAddress',
  'lboPackage',
  'message',
  'onForumClosed',
  'onSaveAddress',
  'params',
  'podcastData',
  'previousSelectedCategory',
  'selectedHistoryGifting',
  'selectedPickupBooth',
  'submitOrder',
]);

export function paramsOfLink(link: string) {
  const params = getParamsFromLinking(link);
  return params && Object.fromEntries(Object.entries(params).filter(([name]) => !BETWEEN_PAGES.has(name)));
}
