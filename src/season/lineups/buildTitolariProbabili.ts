import { calculateDeployability } from '@/lineup/deployability/calculateDeployability';
import type { ProbableTables } from '@/lineup/matchDay/getTitolariData';
import {
  creatorEntry,
  type DeployabilitySource,
  deployabilityReader,
  hasScores,
} from '@/players/list/deployability';
import { verdictsOf } from '@/players/list/probableStatus';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import type { PlayerWithStats } from '@/store/records/players';
import type { ProbableLineup, ProbableLineups } from '@/store/records/seasons';
import { mapTeams } from '@/store/records/teams';
import { getTitolaritaPerc } from '@/store/records/titolarita';
import { buildColumns } from './buildColumns';

/** What a table adds to the player's record. */
type ProbabiliRow = Pick<
  PlayerTableRow,
  | 'player_id'
  | 'titolarita'
  | 'titolaritaPercentage'
  | 'deployability'
  | 'deployabilitySub'
  | 'deployability_id'
  | 'advise'
  | 'isCreatorValue'
  | 'myTeam'
  | 'opponent'
>;

export interface ProbabiliSource extends Omit<DeployabilitySource, 'calculateDeployability'> {
  lineups: ProbableLineups;
  /** By `player_id`; whoever is not among them is left out. */
  playersMap: Readonly<Record<string, PlayerWithStats | undefined>>;
  /** The table with the advice: that of the shown index, or a signed-in creator's own, who may change it. */
  advices: DeployabilitySource['deployability'];
  /** Whether the tables show the index. */
  showIS: boolean;
  /** The values are those of a creator whom the person follows. */
  isCreatorDeployability: boolean;
}

/** The probable starters and reserves of both clubs of a match, in the order of the lineups' source. */
export function buildTitolariProbabili(
  source: ProbabiliSource,
  { home_team, away_team }: { home_team: string; away_team: string },
): ProbableTables {
  const { lineups, playersMap, advices, isCreator, showIS, isCreatorDeployability } = source;
  const isReading = isCreatorDeployability && !source.deployability;
  // Before his own table is there a creator would overwrite advice that he cannot see.
  const canAdvise = isCreator && Boolean(advices);
  const hasIndex = showIS && (isReading || hasScores(source));
  const deployabilityOf = deployabilityReader({ ...source, calculateDeployability });

  function rowsOf(entries: ProbableLineup['starters']): ProbabiliRow[] {
    return entries.flatMap((entry) => {
      const player = entry && playersMap[entry.player_id];
      if (!player) return [];
      const { player_id, team_name_short } = player;
      const titolarita = verdictsOf(entry);
      const advice = creatorEntry(advices, player_id);
      const isAtHome = mapTeams[team_name_short] === home_team;
      return {
        player_id,
        titolarita,
        titolaritaPercentage: getTitolaritaPerc(titolarita),
        ...deployabilityOf(player_id),
        ...(isReading && { deployability: 'loading' }),
        deployability_id: advice?.deployability_id,
        advise: advice?.advise,
        isCreatorValue: isCreatorDeployability,
        myTeam: isAtHome ? home_team : away_team,
        opponent: isAtHome ? away_team : home_team,
      };
    });
  }

  const tableOf = (entries: ProbableLineup['starters'] = []) => ({
    columns: buildColumns(canAdvise, hasIndex),
    rows: rowsOf(entries),
  });
  const sideOf = (club: string) => ({
    titolari: tableOf(lineups[club]?.starters),
    riserve: tableOf(lineups[club]?.substitutes),
  });
  return { casa: sideOf(home_team), fuori: sideOf(away_team) };
}
