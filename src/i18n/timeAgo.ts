import { formatDistance } from 'date-fns/formatDistance';
import { it } from 'date-fns/locale/it';
import { translation } from './index';

/** How long before `now` that was, in words; nothing for a date that cannot be read. */
export function timeAgo(time: number | string, now = Date.now()): string {
  const moment = new Date(time).getTime();
  if (Number.isNaN(moment)) return '';
  // Clocks differ a little, and nothing was in the future.
  return formatDistance(Math.min(moment, now), now, {
    addSuffix: true,
    // All other languages read the Italian texts.
    locale: translation.language === 'en' ? undefined : it,
  });
}
