import type { ClassicRole } from '@/store/records/players';
import { bonusOf, type Performance } from './performance';
import type { WorldPlayer } from './squad';

/** Credits that the best player of a role costs on the official list, and what he is worth out of 1000. */
const dearest: Record<ClassicRole, { listed: number; value: number }> = {
  P: { listed: 19, value: 95 },
  D: { listed: 19, value: 90 },
  C: { listed: 28, value: 230 },
  A: { listed: 40, value: 430 },
};

/** What a player costs before the season's first match day. */
export function firstPrices(role: ClassicRole, quality: number, random: () => number) {
  const { listed, value } = dearest[role];
  const price = Math.round(1 + (listed - 1) * quality ** 2.6);
  const worth = Math.max(1, Math.round(value * quality ** 5));
  return {
    quotazione_start: price,
    quotazione_mantra_start: Math.max(1, price + Math.floor(3 * random()) - 1),
    fvm: worth,
    fvm_mantra: Math.max(1, Math.round(worth * (0.85 + 0.3 * random()))),
  };
}

/** What the weakest player of a role scores on a day with a rating. */
const usualScores: Record<ClassicRole, number> = { P: 3.9, D: 5.3, C: 5.6, A: 5.9 };

/** With goals, cards and all, on an average day with a rating. */
export const expectedScore = ({ role, quality }: WorldPlayer) => usualScores[role] + 1.2 * quality;

/**
 * The prices before each of the days given, and last the present ones: good days raise them, idle ones wear them
 * down.
 */
export function pricesByDay(player: WorldPlayer, days: readonly Performance[]) {
  const expected = expectedScore(player);
  let gain = 0;
  const gains = days.map((day) => {
    const surprise = day.vote === null ? -0.3 : day.vote + bonusOf(day) - expected;
    gain += 0.12 * Math.min(Math.max(surprise, -3), 5);
    return gain;
  });
  return [0, ...gains].map((change) => ({
    quotazione: Math.max(1, Math.round(player.quotazione_start + change)),
    quotazione_mantra: Math.max(1, Math.round(player.quotazione_mantra_start + 0.9 * change)),
  }));
}

/** By kind of auction: classic with the defence modifier, classic without, mantra; each for 8, 10 and 12 teams. */
const leagueSizes = [
  { price: 0.92, buysFrom: 0.63 },
  { price: 1, buysFrom: 0.58 },
  { price: 1.07, buysFrom: 0.52 },
];
/** The whole season, before its start, after it, and later on. */
const periods = [1, 1.04, 0.98, 0.94];
/** In the last period classic auctions without the modifier have one figure for 10 and 12 teams. */
const missingPlace = 3 * 9 + 5;

/** 35 average auction prices as fractions of the credits, then 9 purchase percentages. */
export function auctionFigures({ role, fvm, fvm_mantra, quality }: WorldPlayer): number[] {
  const modifier = role === 'P' || role === 'D' ? 1.2 : 0.97;
  const worths = [fvm * modifier, fvm, fvm_mantra];
  const prices = periods.flatMap((period) =>
    worths.flatMap((worth) => leagueSizes.map(({ price }) => (worth * price * period) / 1000)),
  );
  const bought = worths.flatMap(() =>
    leagueSizes.map(({ buysFrom }) => 100 / (1 + Math.exp(-18 * (quality - buysFrom)))),
  );
  return [
    ...prices
      .filter((_, place) => place !== missingPlace)
      .map((price) => Math.round(10_000 * price) / 10_000),
    ...bought.map((share) => Math.round(100 * share) / 100),
  ];
}
