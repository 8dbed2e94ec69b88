/** Whole years between two dates that start with "YYYY-MM-DD". */
export function calculateAge(birthDate: string, referenceDate: string): number {
  const years = Number(referenceDate.slice(0, 4)) - Number(birthDate.slice(0, 4));
  const monthAndDay = (date: string) => date.slice(5, 10);
  return monthAndDay(referenceDate) < monthAndDay(birthDate) ? years - 1 : years;
}
