import type { PlayerWithStats } from '@/store/records/players';
import type { PlayerFilters } from '@/store/records/requests';
import type { ProbableLineups, SeasonTeam } from '@/store/records/seasons';
import type { Strategy } from '@/store/records/strategies';
import { brivoloOpt } from '@/store/slices/season';
import { playersInAfrica } from '../file/playersInAfrica';
import { buildColumns } from '../table/buildColumns';
import { roleAccessor } from '../table/ruleSetFields';
import type { PlayerTable } from '../table/TableColumn';
import { auctionAverages } from './auctionAverages';
import { creatorEntry, type DeployabilitySource, deployabilityReader } from './deployability';
import { getPlayerProbabili } from './probableStatus';
import { selectionTest } from './selectionTest';

/** The registered players of a season that pass the filters and the search, in the season's order. */
export function buildListPlayers(
  players: readonly PlayerWithStats[],
  isMantra: boolean,
  seasonTeams: readonly SeasonTeam[] | null | undefined,
  selectedFilters: PlayerFilters,
  search: string,
  deployability: DeployabilitySource['deployability'],
  sourceId: string,
  deployableValues: DeployabilitySource['deployableValues'],
  isCreator: boolean,
  lineups: ProbableLineups | undefined,
  deployabilityVarno: DeployabilitySource['deployabilityVarno'],
  statKeys: readonly string[],
  strategy: Strategy | null | undefined,
  calculateDeployability: DeployabilitySource['calculateDeployability'],
): PlayerTable {
  const isSelected = selectionTest(selectedFilters, isMantra, seasonTeams);
  // Keyboards end a word that they complete in a blank.
  const searched = search.trim().toLowerCase();
  const isListed = (player: PlayerWithStats) =>
    player.active &&
    (player.presenze ?? 0) >= selectedFilters.minMatchPlayed &&
    player.name.toLowerCase().includes(searched) &&
    isSelected(player);

  const averagesOf = auctionAverages(strategy);
  const deployabilityOf = deployabilityReader({
    sourceId,
    isCreator,
    deployability,
    deployableValues,
    deployabilityVarno,
    calculateDeployability,
  });

  return {
    columns: buildColumns(isMantra, [roleAccessor(isMantra), 'name_next_match', 'deployability'], statKeys),
    rows: players.filter(isListed).map((player) => {
      const { injured, disqualified } = getPlayerProbabili(player, lineups);
      const entry = creatorEntry(deployability, player.player_id);
      return {
        ...player,
        ...averagesOf(player),
        ...deployabilityOf(player.player_id),
        isCreatorValue: sourceId !== brivoloOpt.id,
        isInjured: injured,
        isDisqualified: disqualified,
        isAfrica: playersInAfrica.includes(player.player_id),
        advise: entry?.advise,
        deployability_id: entry?.deployability_id,
      };
    }),
  };
}
