/*
 * Asks for the store's own review sheet, falls back to the store link, and answers whether either
 * worked.
 */
import { CONST } from '@/config/CONST';
import { openLink, requestStoreReview } from '@/libraries';
import { handleAsync } from '@/utils/values';

export async function rateApps() {
  const [isAsked] = await handleAsync(requestStoreReview());
  if (isAsked) return true;
  const [, failure] = await handleAsync(openLink(CONST.url.store));
  return !failure;
}
