/*
 * Names the auction figures of a player and copies them from his file record, scaled and rounded
 * for display. The lists of names drive both the zero defaults and the copying, so the two cover
 * the same fields.
 */
import { roundTo } from '@/plain/numbers';
import type { ConvertedPlayer } from '@/store/records/playerFile';
import type { AuctionFigures } from '@/store/records/players';

const kinds = [
  'classic_8_mod',
  'classic_10_mod',
  'classic_12_mod',
  'classic_8_no_mod',
  'classic_10_no_mod',
  'classic_12_no_mod',
  'mantra_8',
  'mantra_10',
  'mantra_12',
] as const;
const periods = ['', '_pre', '_post', '_1_set'] as const;

/**
 * Four periods by nine kinds give 36 names, such as 'mantra_8_median_pre'.
 */
const medianNames = periods.flatMap((period) => kinds.map((kind) => `${kind}_median${period}` as const));
const purchaseShareNames = kinds.map((kind) => `perc_${kind}` as const);

export const noAuctionFigures: AuctionFigures = Object.fromEntries(
  [...medianNames, ...purchaseShareNames].map((name) => [name, 0]),
);

/** Prices in percent of the credits, where the file has fractions; 0 for what it lacks. */
export function fillInAuctionFigures(player: AuctionFigures, record: ConvertedPlayer): void {
  for (const name of medianNames) player[name] = roundTo((record[name] || 0) * 100, 1);
  // These are percentages already and are only rounded: 12.35 becomes 12.4.
  for (const name of purchaseShareNames) player[name] = Math.round((record[name] || 0) * 10) / 10;
}
