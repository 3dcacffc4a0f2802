/** No store, no rating prompt: as on a phone whose system chooses not to show it. */
export async function requestStoreReview(): Promise<void> {}
