/** Addresses that others have written may be of another kind, which would start an app or run as code. */
export const isWebAddress = (url: string) => /^https?:\/\//i.test(url);
