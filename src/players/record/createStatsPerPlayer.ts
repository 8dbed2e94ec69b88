import type { ConvertedPlayer } from '@/store/records/playerFile';
import type { AuctionFigures, PlayerSet, PlayerWithStats, SeasonCode } from '@/store/records/players';
import { fillInAuctionFigures, noAuctionFigures } from './auctionFigures';
import type { Built } from './Built';
import { eventTotals } from './eventTotals';
import { identity } from './identity';
import { lastFive } from './lastFive';
import { matchRatios } from './matchRatios';
import { matchShares } from './matchShares';
import { playerSeasonData } from './PlayerSeasonData';
import { percentages } from './percentages';
import { priceChanges, prices } from './prices';
import { seasonTotals } from './seasonTotals';

/**
 * A whole record that each new one begins as a copy of: writing over its fields takes a hundredth of the time
 * of adding 160 fields to an empty one.
 */
let pattern: Partial<PlayerWithStats> = noAuctionFigures;

/**
 * One player's figures in one season, as far as his file knows them: the store adds those of the selected league,
 * of the manager game and of the matches. Nothing for a record without an id or mantra roles.
 */
export function createStatsPerPlayer(
  record: ConvertedPlayer,
  season: SeasonCode,
  playerSet?: PlayerSet,
): PlayerWithStats | undefined {
  if (!record.player_id || !record.mantra_roles) return undefined;
  const data = playerSeasonData(record, season);
  const player = {
    ...pattern,
    ...identity(data, record.mantra_roles),
    stats: record.stats,
    gamestats: data.rows,
    giornate: data.giornate,
    ...prices(data, playerSet),
    ...priceChanges(data),
    ...seasonTotals(data),
    ...eventTotals(data),
    ...lastFive(data),
    ...matchRatios(data),
    ...percentages(data),
    ...matchShares(data),
    next_match: undefined,
    next_match_full: undefined,
    next_match_home_team: undefined,
    next_match_away_team: undefined,
    next_match_postponed: undefined,
    fmv_home: undefined,
    fmv_away: undefined,
    fmv_subin: undefined,
  } satisfies Built<Omit<PlayerWithStats, keyof AuctionFigures | 'season'>>;
  fillInAuctionFigures(player, record);
  if (pattern === noAuctionFigures) pattern = { ...player };
  return player;
}
