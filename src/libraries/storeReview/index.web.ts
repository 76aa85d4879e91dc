import { standInSetting } from '../standIn';
import type * as Phone from './index';

export const requestStoreReview: typeof Phone.requestStoreReview = async () =>
  standInSetting<{ isAvailable?: boolean }>('storeReview')?.isAvailable ?? false;
