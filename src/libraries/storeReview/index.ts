import * as StoreReview from 'expo-store-review';

/** Whether the store's own rating dialog could be asked for. */
export async function requestStoreReview() {
  if (!(await StoreReview.isAvailableAsync())) return false;
  await StoreReview.requestReview();
  return true;
}
