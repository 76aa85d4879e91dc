import { CONST } from '@/config/CONST';
import { openLink } from '@/libraries/links';
import { requestStoreReview } from '@/libraries/storeReview';
import { handleAsync } from './values';

export async function rateApps() {
  const [isAsked] = await handleAsync(requestStoreReview());
  if (isAsked) return true;
  const [, failure] = await handleAsync(openLink(CONST.url.store));
  return !failure;
}
