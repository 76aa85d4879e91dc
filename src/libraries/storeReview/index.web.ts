import { isAndroid } from '../platform';
import { standInSetting } from '../standIn';
import type * as Phone from './index';

/** A browser has no such dialog. It passes for shown on Android, and the app's own question comes on iOS. */
export const requestStoreReview: typeof Phone.requestStoreReview = async () =>
  standInSetting<{ isAvailable?: boolean }>('storeReview')?.isAvailable ?? isAndroid;
