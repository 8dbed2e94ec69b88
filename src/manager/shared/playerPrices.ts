import type { BRVUserItem } from '@/store/records/game';

const YOUTH_DISCOUNT = 2;
const LOWEST_PRICE = 1;
const USUAL_YOUTH_AGE = 18;

/** Players below it come cheaper. */
export const youthAge = (items: readonly BRVUserItem[] = []) =>
  items.find(({ category }) => category?.type === 'youth')?.category?.bonus_value || USUAL_YOUTH_AGE;

export const isYoung = (age: number | undefined, limit: number) => age !== undefined && age < limit;

/** Nothing without a list price: such a player cannot be bought. */
export function buyPrice(price: number | undefined, hasDiscount: boolean): number | undefined {
  return price ? Math.max(LOWEST_PRICE, price - (hasDiscount ? YOUTH_DISCOUNT : 0)) : undefined;
}

/** What his manager gets back for a player. The discount that he was bought with stays with him. */
export function releasePrice(price: number | undefined, discount = 0): number | undefined {
  return price ? Math.max(LOWEST_PRICE, price - discount) : undefined;
}
