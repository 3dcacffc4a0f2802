import * as StoreReview from 'expo-store-review';

/** The system decides whether it shows its rating prompt, and doesn't tell. */
export async function requestStoreReview(): Promise<void> {
  if (await StoreReview.hasAction()) await StoreReview.requestReview();
}
