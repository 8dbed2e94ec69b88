import type { SeasonCode } from '@/store/records/players';

/** Players have the age of the season's start; the manager game counts from the same day. */
export const ageDay = (season: SeasonCode) => `20${season.slice(2, 4)}-08-17`;

/** Whole years between two dates that start with "YYYY-MM-DD". */
export function calculateAge(birthDate: string, referenceDate: string): number {
  const years = Number(referenceDate.slice(0, 4)) - Number(birthDate.slice(0, 4));
  const monthAndDay = (date: string) => date.slice(5, 10);
  return monthAndDay(referenceDate) < monthAndDay(birthDate) ? years - 1 : years;
}
