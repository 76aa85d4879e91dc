import { isAndroid, requestStoreReview } from '@/libraries';
import { rateApps } from './storeRating';

/** Whether the user was led to a rating. Only Android falls back to the store's page. */
export const isSuccessInAppReview = (): Promise<boolean> =>
  (isAndroid ? rateApps() : requestStoreReview()).catch(() => false);
