import { unwrap } from '@/plain/rows';
import type { PlayerWithStats } from '@/store/records/players';
import type { ProbableLineups, SeasonTeam } from '@/store/records/seasons';
import type { Strategy } from '@/store/records/strategies';
import { buildColumns } from '../table/buildColumns';
import type { PlayerTableRow } from '../table/PlayerTableRow';
import { roleAccessor } from '../table/ruleSetFields';
import type { PlayerTable } from '../table/TableColumn';
import { auctionAverages } from './auctionAverages';
import type { DeployabilitySource } from './deployability';
import { inRosterOrder } from './inRosterOrder';
import { type ClubMatches, matchDayReader } from './matchDayReader';
import { unlistedTest } from './probableStatus';

/** The roster of a league's team, from goalkeepers to forwards and by name. */
export function buildMySeasonTeam(
  seasonTeam: SeasonTeam,
  players: readonly PlayerWithStats[],
  lineups: ProbableLineups | undefined,
  nextMatches: ClubMatches | undefined,
  isMantra: boolean,
  deployability: DeployabilitySource['deployability'],
  sourceId: string,
  deployableValues: DeployabilitySource['deployableValues'],
  isCreator: boolean,
  deployabilityVarno: DeployabilitySource['deployabilityVarno'],
  statKeys: readonly string[],
  strategy: Strategy | null | undefined,
  calculateDeployability: DeployabilitySource['calculateDeployability'],
): PlayerTable {
  const averagesOf = auctionAverages(strategy);
  const matchDayOf = matchDayReader(
    { sourceId, isCreator, deployability, deployableValues, deployabilityVarno, calculateDeployability },
    lineups,
    nextMatches,
  );
  const isUnlisted = unlistedTest(lineups);
  const rowOf = (player: PlayerWithStats): PlayerTableRow => ({
    ...player,
    ...averagesOf(player),
    ...matchDayOf(player),
    isUnlisted: isUnlisted(player),
  });

  const playersById = unwrap(players, 'player_id');
  const roster = seasonTeam.season_team_players.flatMap(({ player_id }) => playersById[player_id] ?? []);
  return {
    columns: buildColumns(
      isMantra,
      [roleAccessor(isMantra), 'name_next_match', 'titolarita', 'deployability'],
      statKeys,
      ['delete'],
    ),
    rows: inRosterOrder(roster, isMantra).map(rowOf),
  };
}
