/** The goals that somebody typed, or an empty text to take his forecast back; nothing for anything else. */
export function forecastOf(text: string): string | undefined {
  const typed = text.trim();
  if (typed === '') return '';
  return /^\d{1,2}$/.test(typed) ? String(Number(typed)) : undefined;
}
