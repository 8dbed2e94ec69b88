import { countryCodes } from './countryCodes';

/** Services write apostrophes in three ways. */
const comparable = (name: string) => name.toLowerCase().replace(/[’"]/g, "'");

const codes = new Map(
  Object.entries(countryCodes).map(([name, code]) => [comparable(name), code.toLowerCase()]),
);

/** The key in `flags` of a country's English name; none for a name that is absent or unknown. */
export function countryCode(name: string | null | undefined): string | undefined {
  return name ? codes.get(comparable(name)) : undefined;
}

/** As `countryCode`, but Italy's where there is none. */
export function convertCountryISO(name: string | null | undefined): string {
  return countryCode(name) ?? 'it';
}
