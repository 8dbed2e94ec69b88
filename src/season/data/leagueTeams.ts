import type { Season, SeasonTeam } from '@/store/records/seasons';

/** The person's own team, or the first one where nobody has said whose is whose. */
export function ownTeam(teams: readonly SeasonTeam[]): SeasonTeam | undefined {
  return teams.find(({ user_id }) => user_id) ?? teams[0];
}

/** By `player_id`, what a player cost and whose he is. One who stands in two rosters belongs to the later team. */
export function ownersOf(teams: readonly SeasonTeam[]): Record<string, { price: number; owner: string }> {
  return Object.fromEntries(
    teams.flatMap(({ name, season_team_players }) =>
      season_team_players.map(({ player_id, price }) => [player_id, { price, owner: name }]),
    ),
  );
}

/** By whom the league's choices of roles are filed. */
export const rolesOwner = ({ season_id, revidazurid_lega_id }: Season) => ({
  owner_id: season_id,
  lega: revidazurid_lega_id ?? undefined,
});
