import { formatDistance } from 'date-fns/formatDistance';
import { it } from 'date-fns/locale/it';
import { translation } from './index';

/** How long before `now` that was, in words; nothing for a date that cannot be read. */
export function timeAgo(time: number | string, now = Date.now()): string {
  const date = new Date(time);
  if (Number.isNaN(date.getTime())) return '';
  return formatDistance(date, now, {
    addSuffix: true,
    locale: translation.language === 'it' ? it : undefined,
  });
}
