import { unwrap } from '@/api/rows';
import type { PlayerWithStats } from '@/store/records/players';
import type { NextMatch, ProbableLineups, SeasonTeam } from '@/store/records/seasons';
import type { Strategy } from '@/store/records/strategies';
import { mapTeams } from '@/store/records/teams';
import { brivoloOpt } from '@/store/slices/season';
import { buildColumns } from '../table/buildColumns';
import type { PlayerTableRow } from '../table/PlayerTableRow';
import { roleAccessor } from '../table/ruleSetFields';
import type { PlayerTable } from '../table/TableColumn';
import { auctionAverages } from './auctionAverages';
import { creatorEntry, type DeployabilitySource, deployabilityReader } from './deployability';
import { inRosterOrder } from './inRosterOrder';
import { probableFields } from './probableStatus';

type Matches = readonly Pick<NextMatch, 'home_team' | 'away_team'>[];

/** The roster of a league's team, from goalkeepers to forwards and by name. */
export function buildMySeasonTeam(
  seasonTeam: SeasonTeam,
  players: readonly PlayerWithStats[],
  lineups: ProbableLineups | undefined,
  nextMatches: Matches | undefined,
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
  const isCreatorValue = sourceId !== brivoloOpt.id;
  const isLoading = isCreatorValue && !deployability;
  const averagesOf = auctionAverages(strategy);
  const deployabilityOf = deployabilityReader({
    sourceId,
    isCreator,
    deployability,
    deployableValues,
    deployabilityVarno,
    calculateDeployability,
  });

  const rowOf = (player: PlayerWithStats): PlayerTableRow => {
    const { player_id } = player;
    return {
      ...player,
      ...averagesOf(player),
      ...deployabilityOf(player_id),
      ...(isLoading && { deployability: 'loading' }),
      ...nextMatchOf(player, nextMatches),
      ...probableFields(player, lineups),
      isCreatorValue,
      deployability_id: creatorEntry(deployability, player_id)?.deployability_id,
    };
  };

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

function nextMatchOf(
  { team_name_short }: PlayerWithStats,
  matches: Matches = [],
): Pick<PlayerTableRow, 'myTeam' | 'opponent'> {
  const club = mapTeams[team_name_short];
  const match = matches.find(({ home_team, away_team }) => home_team === club || away_team === club);
  if (!match) return {};
  return match.home_team === club
    ? { myTeam: match.home_team, opponent: match.away_team }
    : { myTeam: match.away_team, opponent: match.home_team };
}
