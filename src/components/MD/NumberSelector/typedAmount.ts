import { clamp } from '../colors/shades';

export interface Bounds {
  min?: number;
  max?: number;
}

export const withinBounds = (amount: number, { min = -Infinity, max = Infinity }: Bounds) =>
  clamp(amount, min, max);

/** The number at the start of a text, with decimals after a point or a comma; undefined when there is none. */
export function readAmount(text: string): number | undefined {
  const amount = Number.parseFloat(text.replace(',', '.'));
  return Number.isNaN(amount) ? undefined : amount;
}
