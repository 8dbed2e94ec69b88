/*
 * Turns an entry of the statistics catalogue and a player's season record into the props of a
 * tile. recordField picks the field first; a ranking then takes the player's place among the
 * peers, anything else the value with its unit and the bounds of the role. The caller runs peersOf
 * beforehand and hands the result over in the context.
 */
import { getPositionAndTotalForStat } from '@/players/bounds/getPositionAndTotalForStat';
import type { StatisticEntry } from '@/players/catalogue/advancedStats';
import { getAppendForStat, getPreappendForStat } from '@/players/catalogue/units';
import { getPercPurchaseAccessor, getPrezzoMedioAcessor } from '@/players/file/auctionFigureNames';
import { statisticField } from '@/players/table/ruleSetFields';
import type { AuctionPriceParameters } from '@/store/records/auctions';
import { isRegular } from '@/store/records/playerBounds';
import type { PlayerWithStats, StatisticBounds } from '@/store/records/players';
import type { Strategy } from '@/store/records/strategies';
import type { SingleStatProps } from './tileLook';

/** "allStats" shows values, "ranking" the player's place in his role. */
export type GridType = 'allStats' | 'ranking';

export interface GridContext {
  player: PlayerWithStats;
  type: GridType;
  /** Of the player's role. */
  minMax: StatisticBounds | undefined;
  /** With whom he is ranked. */
  peers: readonly PlayerWithStats[];
  isMantra: boolean;
  strategy: Strategy | null | undefined;
  /** Of the open auction. */
  auction: AuctionPriceParameters;
}

/** The regular players of the player's role, and himself however little he has played. */
export function peersOf(
  { player_id, role }: PlayerWithStats,
  players: readonly PlayerWithStats[],
): PlayerWithStats[] {
  return players.filter(
    (player) => player.role === role && (isRegular(player) || player.player_id === player_id),
  );
}

export function statisticTile({ id, name, title }: StatisticEntry, context: GridContext): SingleStatProps {
  const { player, type, minMax, peers } = context;
  const field = recordField(id, context);
  // Bounds would tint a goalkeeper's goals and assists like those of anybody else, so his tile is
  // told to skip the colour.
  const isGoalkeepersRarity = player.role === 'P' && (id === 'gol_fatti' || id === 'assist');
  const tile = { id: field, name, title, type, skipColor: isGoalkeepersRarity };

  if (type === 'ranking') {
    const { position, total } = getPositionAndTotalForStat(peers, player, field);
    // The bounds run backwards, so that first place is the good end of the colours: third of four
    // gives value 3, min 4, max 1. A total of 1 makes min and max equal, which statisticText shows
    // as a dash.
    return { ...tile, value: position, append: 'º', min: total, max: 1 };
  }
  const value = shownValue(player[field]);
  return {
    ...tile,
    value,
    append: getAppendForStat(id),
    preappend: typeof value === 'number' ? getPreappendForStat(field, value) : '',
    min: boundOf(minMax?.min, field),
    max: boundOf(minMax?.max, field),
  };
}

/** The member of a season's record that holds a statistic: the prices' depends on the rules that are played by. */
export function recordField(
  id: StatisticEntry['id'],
  { isMantra, strategy, auction }: Pick<GridContext, 'isMantra' | 'strategy' | 'auction'>,
): keyof PlayerWithStats {
  // Without a strategy or an auction the tests read classic_10_no_mod_median here, and
  // mantra_8_median for a mantra auction with eight participants.
  if (id === 'pmal') return getPrezzoMedioAcessor(strategy ?? undefined, auction);
  if (id === 'perc_purchased') return getPercPurchaseAccessor(strategy ?? undefined, auction);
  return statisticField(id, isMantra) as keyof PlayerWithStats;
}

/**
 * Some members of a record are lists, such as mantra_roles. They become undefined, which a named
 * tile shows as a dash.
 */
function shownValue(value: PlayerWithStats[keyof PlayerWithStats]) {
  return typeof value === 'number' || typeof value === 'string' ? value : undefined;
}

/**
 * A role without bounds counts as an empty record: the bound is undefined and the tile stays
 * untinted.
 */
const boundOf = (bounds: Readonly<Record<string, number>> = {}, field: string) => bounds[field];
