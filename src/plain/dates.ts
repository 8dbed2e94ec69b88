const YEAR_FIRST =
  /^(\d{4}-\d\d-\d\d)[T ](\d\d:\d\d(?::\d\d(?:\.\d{1,3})?)?)\d*\s*(?:(Z)|([+-]\d\d):?(\d\d)?)?$/i;
const DAY_FIRST = /^(\d\d)\/(\d\d)\/(\d{4})(?:,? (\d\d:\d\d(?::\d\d)?))?$/;
/** As mails and many servers' headers have it: "Thu, 24 Dec 2026 19:30:00 GMT". */
const MAIL =
  /^(?:[a-z]{3}, )?(\d{1,2}) ([a-z]{3}) (\d{4}) (\d\d:\d\d(?::\d\d)?) (?:GMT|UTC?|Z|([+-]\d\d):?(\d\d))$/i;
const months = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec'];

function isoOfMail(text: string): string | undefined {
  const [, day = '', name = '', year, time, hours, minutes] = MAIL.exec(text) ?? [];
  const month = months.indexOf(name.toLowerCase()) + 1;
  if (month === 0) return undefined;
  const twoDigits = (value: string | number) => `${value}`.padStart(2, '0');
  return `${year}-${twoDigits(month)}-${twoDigits(day)}T${time}${hours ? `${hours}:${minutes}` : 'Z'}`;
}

/**
 * A date and time as phones read it, who know the ISO form alone: "2025-03-09 10:00:00+00" and "09/03/2025" are
 * dates in browsers only. One without a zone stays without. Any other text stays as it is.
 */
export function isoDate(text: string): string {
  const dayFirst = DAY_FIRST.exec(text);
  if (dayFirst) {
    const [, day, month, year, time = '00:00'] = dayFirst;
    return `${year}-${month}-${day}T${time}`;
  }
  const yearFirst = YEAR_FIRST.exec(text);
  if (!yearFirst) return isoOfMail(text) ?? text;
  const [, day, time, utc, hours, minutes = '00'] = yearFirst;
  return `${day}T${time}${utc ? 'Z' : hours ? `${hours}:${minutes}` : ''}`;
}
