import { settings } from '@/settings';

/** Addresses that others have written may be of another kind, which would start an app or run as code. */
export const isWebAddress = (url: string) => /^https?:\/\//i.test(url);

/** Released apps load nothing from http addresses. Their servers nearly always answer to https, too. */
export const loadableAddress = (url: string) =>
  settings.mainApiUrl.startsWith('https:') ? url.replace(/^http:/i, 'https:') : url;
