/*
 * Builds one predicate out of the chosen filters, to be run on player after player. Filters are
 * examined once, while it is built; one that is not in force becomes a test that passes everyone.
 */
import type { PlayerWithStats } from '@/store/records/players';
import type { PlayerFilters } from '@/store/records/requests';
import type { SeasonTeam } from '@/store/records/seasons';

type Test = (player: PlayerWithStats) => boolean;

const everyone: Test = () => true;

/** Whether a player is of the chosen clubs and roles and, if that is asked, still free in the league. */
export function selectionTest(
  { teamsSelection, roleSelection, playerSelection }: PlayerFilters,
  isMantra: boolean,
  seasonTeams: readonly SeasonTeam[] | null | undefined,
): Test {
  const ofClub: Test = teamsSelection.includes('tutte')
    ? everyone
    : ({ team_name_short }) => teamsSelection.includes(team_name_short);
  // One shared role is enough: with `isMantra`, ['C', 'W'] passes a selection of ['W'].
  const ofRole: Test = roleSelection.includes('tutti')
    ? everyone
    : ({ role, mantra_roles }) =>
        (isMantra ? mantra_roles : [role]).some((held) => roleSelection.includes(held));
  // Without the season's teams nobody's owner is known, so 'svincolati' then filters nobody out.
  const isFree: Test = playerSelection === 'svincolati' && seasonTeams ? notOwnedBy(seasonTeams) : everyone;
  return (player) => ofClub(player) && ofRole(player) && isFree(player);
}

function notOwnedBy(teams: readonly SeasonTeam[]): Test {
  const owned = new Set(teams.flatMap((team) => team.season_team_players.map(({ player_id }) => player_id)));
  return ({ player_id }) => !owned.has(player_id);
}
