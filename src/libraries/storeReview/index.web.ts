import { isAndroid } from '../platform';
import { standInSetting } from '../standIn';
import type * as Phone from './index';

/** Where this dialog is missing, the app takes an Android user to the store's page, which a browser opens in front. */
export const requestStoreReview: typeof Phone.requestStoreReview = async () =>
  standInSetting<{ isAvailable?: boolean }>('storeReview')?.isAvailable ?? isAndroid;
