/** A browser has no store that the app came from, and so no sheet to show. */
export async function requestReview(): Promise<void> {}
