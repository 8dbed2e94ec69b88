import * as StoreReview from 'expo-store-review';

/** Asks the system for its review sheet; the system decides whether it shows one. */
export function requestReview(): Promise<void> {
  return StoreReview.requestReview();
}
