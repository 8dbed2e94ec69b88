import type { ConvertedPlayer, GamestatsRow, PlayerSeasonStats } from '@/store/records/playerFile';
import type { SeasonCode } from '@/store/records/players';
import { getNumberOfVoteInLastN } from '../score/matchDayCounts';
import { getNumGiornate } from '../score/seasons';

/** What a player's figures in one season are taken from. */
export interface PlayerSeasonData {
  record: ConvertedPlayer;
  season: SeasonCode;
  /** Empty without totals. */
  stats: PlayerSeasonStats;
  /** Rated matches by the season's totals; 0 for whoever has none. */
  presenze: number;
  /** In the order of the match days. */
  rows: GamestatsRow[];
  giornate?: number;
  /** Over the whole season; absent without match days. */
  votes?: { numberOfVotes: number; available: number };
}

type Totals = Pick<ConvertedPlayer, 'stats'>;

export function totalsOf({ stats }: Totals, season: SeasonCode): PlayerSeasonStats | undefined {
  return Array.isArray(stats) ? stats.find((entry) => entry.season === season) : stats;
}

export function playerSeasonData(record: ConvertedPlayer, season: SeasonCode): PlayerSeasonData {
  const stats = totalsOf(record, season) ?? {};
  const rows = record.gamestats
    .filter((row) => row.season === season)
    .sort((one, other) => one.day - other.day);
  const giornate = getNumGiornate(rows, season);
  return {
    record,
    season,
    stats,
    presenze: stats.presenze ?? 0,
    rows,
    giornate,
    votes: getNumberOfVoteInLastN(rows),
  };
}
