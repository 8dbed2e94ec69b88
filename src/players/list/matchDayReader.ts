import type { PlayerWithStats } from '@/store/records/players';
import type { NextMatch, ProbableLineups } from '@/store/records/seasons';
import { mapTeams } from '@/store/records/teams';
import { brivoloOpt } from '@/store/slices/season';
import type { PlayerTableRow } from '../table/PlayerTableRow';
import { creatorEntry, type DeployabilitySource, deployabilityReader } from './deployability';
import { probableFields } from './probableStatus';

export type ClubMatches = readonly Pick<NextMatch, 'home_team' | 'away_team'>[];

/** Reads what speaks for and against fielding a player on the next match day. */
export function matchDayReader(
  source: DeployabilitySource,
  lineups: ProbableLineups | undefined,
  nextMatches: ClubMatches | undefined,
) {
  const isCreatorValue = source.sourceId !== brivoloOpt.id;
  const isLoading = isCreatorValue && !source.deployability;
  const deployabilityOf = deployabilityReader(source);

  return (player: PlayerWithStats): Partial<PlayerTableRow> => {
    const { player_id } = player;
    return {
      ...deployabilityOf(player_id),
      ...(isLoading && { deployability: 'loading' }),
      ...nextMatchOf(player, nextMatches),
      ...probableFields(player, lineups),
      isCreatorValue,
      deployability_id: creatorEntry(source.deployability, player_id)?.deployability_id,
    };
  };
}

function nextMatchOf(
  { team_name_short }: PlayerWithStats,
  matches: ClubMatches = [],
): Pick<PlayerTableRow, 'myTeam' | 'opponent'> {
  const club = mapTeams[team_name_short];
  const match = matches.find(({ home_team, away_team }) => home_team === club || away_team === club);
  if (!match) return {};
  return match.home_team === club
    ? { myTeam: match.home_team, opponent: match.away_team }
    : { myTeam: match.away_team, opponent: match.home_team };
}
