import { format } from 'date-fns/format';
import { it } from 'date-fns/locale/it';
import { translation } from '@/i18n';

/** When a match begins, in the phone's own time. */
export function matchDate(match_date: string, pattern: 'EEE, dd MMM, HH:mm' | 'dd/MM/yy - HH:mm'): string {
  const kickOff = Date.parse(match_date);
  if (Number.isNaN(kickOff)) return '-';
  return format(kickOff, pattern, translation.language === 'en' ? {} : { locale: it });
}
