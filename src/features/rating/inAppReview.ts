import { requestStoreReview } from '@/libraries';

/** Whether the store's own sheet could be asked for. */
export const isSuccessInAppReview = (): Promise<boolean> => requestStoreReview().catch(() => false);
