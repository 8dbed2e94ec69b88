import type { AuctionPriceParameters } from '@/store/records/auctions';
import type { MedianName, PurchaseShareName } from '@/store/records/playerFile';
import type { LeagueSize, PriceModifier, RuleSet } from '@/store/records/players';
import type { Strategy } from '@/store/records/strategies';

/** The auctions that a strategy compares itself with. */
export type PriceParameters = Partial<Pick<Strategy, 'participants' | 'period' | 'strategy_type' | 'mod'>>;

/** The size of league with whose auctions a league compares its prices. */
export function leagueSize(participants: number): LeagueSize {
  if (participants <= 8) return '8';
  return participants >= 12 ? '12' : '10';
}

function auctionKind(participants: number, rules?: RuleSet, mod?: PriceModifier | false | null) {
  const size = leagueSize(participants);
  if (rules === 'mantra') return `mantra_${size}` as const;
  return `classic_${size}_${mod === 'mod_classic' ? 'mod' : 'no_mod'}` as const;
}

/** An open auction's own rules and size win over those of the strategy. */
function comparedKind(params: PriceParameters = {}, auction: AuctionPriceParameters = {}) {
  return Object.keys(auction).length > 0
    ? auctionKind(auction.participants ?? 10, auction.type, auction.mod)
    : auctionKind(Number(params.participants ?? 10), params.strategy_type, params.mod);
}

/** The figure of a player's record that holds his average price in such auctions. */
export function getPrezzoMedioAcessor(
  params?: PriceParameters,
  auction?: AuctionPriceParameters,
): MedianName {
  const period = params?.period;
  const median = `${comparedKind(params, auction)}_median` as const;
  return period && period !== 'all' ? `${median}_${period}` : median;
}

/** The figure of a player's record that holds in how many such auctions he was bought. */
export function getPercPurchaseAccessor(
  params?: PriceParameters,
  auction?: AuctionPriceParameters,
): PurchaseShareName {
  return `perc_${comparedKind(params, auction)}`;
}

export function getMedian(
  player: Partial<Record<MedianName, number | null>>,
  rules: RuleSet,
  mod?: PriceParameters['mod'],
  participants?: PriceParameters['participants'],
  period?: PriceParameters['period'],
) {
  return player[getPrezzoMedioAcessor({ strategy_type: rules, mod, participants, period })];
}
