/** What binary fractions lose on the way: 11 of 500 credits are 2.2 %, never 2.1. */
const TOLERANCE = 1e-9;

/** The highest price that a player can be given. */
export const highestPrice = (credits: number) => Math.max(1000, credits);

export function percentageOf(price: number, credits: number): number {
  return credits ? (price * 100) / credits : 0;
}

/** In whole credits. */
export function amountOf(percentage: number, credits: number): number {
  return Math.floor((percentage * credits) / 100 + 0.5 + TOLERANCE) || 0;
}

/** With one decimal, never rounded up. */
export function shownPercentage(percentage: number): number {
  return Math.floor(percentage * 10 + TOLERANCE) / 10;
}

/** What a plan gives for a player, in whole credits: those of the plan, or of the auction in which it is used. */
export function plannedPrice(entry: { perc_price?: number } | undefined, credits: number): number {
  return amountOf(entry?.perc_price ?? 0, credits);
}
