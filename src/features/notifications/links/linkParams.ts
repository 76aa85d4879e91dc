import { getParamsFromLinking } from '@/utils/links';

/**
 * What pages hand each other: records, functions, the words that the user is about to share, and what has just happened
 * or is to begin at once. A link would put its writer's word in their place.
 */
const BETWEEN_PAGES = new Set([
  'accountExpired',
  'addressFromNavigate',
  'isChangeProfileAddress',
  'isReportedPaid',
  'isRequestNewSimFree',
  'isRewardGranted',
  'lboPackage',
  'message',
  'onForumClosed',
  'onSaveAddress',
  'params',
  'podcastData',
  'previousSelectedCategory',
  'requestSocmedBindingProvider',
  'selectedHistoryGifting',
  'selectedPickupBooth',
  'submitOrder',
]);

export function paramsOfLink(link: string) {
  const params = getParamsFromLinking(link);
  return params && Object.fromEntries(Object.entries(params).filter(([name]) => !BETWEEN_PAGES.has(name)));
}
