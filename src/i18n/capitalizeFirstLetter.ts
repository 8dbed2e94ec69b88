/** Puts the first letter of every word, also after a hyphen, in upper case; the others stay as they are. */
export function capitalizeFirstLetter(text: string): string {
  return text.replace(
    /(^|[ -])([^ -])/gu,
    (_, before: string, first: string) => before + first.toUpperCase(),
  );
}
