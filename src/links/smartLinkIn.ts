import { settings } from '@/settings';

/** The id of the first invitation link in a text that somebody has pasted, whatever stands around it. */
export function smartLinkIn(text: string): string | undefined {
  const [, ...afterAddress] = text.split(`${settings.appSiteUrl}/app/`);
  return afterAddress.map((rest) => rest.match(/^[0-9a-f-]+/)?.[0]).find(Boolean);
}
