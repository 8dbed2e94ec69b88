/** Of a value from 0 to 100, to the nearest half star; halves go up. */
export const starsOf = (val = 0): number => Math.round((2 * val) / 20) / 2;

/** Of a squad's value in stars; absent while none of its roles is rated. */
export const overallStars = (value: number | undefined): number | undefined =>
  value === undefined || Number.isNaN(value) ? undefined : Math.max(0.5, Math.round(2 * value) / 2);
