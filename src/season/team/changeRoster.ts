import { cachedReply, readAgain } from '@/api/cachedReply';
import type { ArgumentOf } from '@/api/endpoint';
import { generalApi } from '@/api/main/generalApi';
import type { methodsMap } from '@/api/main/methodsMap';
import { editOptimistically } from '@/api/optimisticEdit';
import { savedEdits } from '@/api/savedEdits';
import { updateDraft } from '@/api/updateDraft';
import { playerRefusalText } from '@/players/refusalText';
import type { SeasonTeam } from '@/store/records/seasons';

type Request = ArgumentOf<(typeof methodsMap)['updateSeasonTeamPlayer']>;

interface RosterChange extends Request {
  type: 'create' | 'delete';
  /** The team's league. */
  season_id: string;
}

const { getSeasonTeam, updateSeasonTeamPlayer } = generalApi.endpoints;

const rosterIn = (teams: readonly SeasonTeam[] | undefined, { seasonTeamPlayer }: RosterChange) =>
  teams?.find(({ season_team_id }) => season_team_id === seasonTeamPlayer.season_team_id)
    ?.season_team_players;

const isCarriedOut = (teams: readonly SeasonTeam[] | undefined, change: RosterChange) => {
  const { player_id } = change.seasonTeamPlayer;
  const isThere = Boolean(rosterIn(teams, change)?.some((place) => place.player_id === player_id));
  return isThere === (change.type === 'create');
};

/** The league's teams with the change. */
function withChange(teams: readonly SeasonTeam[], change: RosterChange): readonly SeasonTeam[] {
  if (isCarriedOut(teams, change)) return teams;
  const { type, seasonTeamPlayer } = change;
  const patch = { type: type === 'create' ? 'add' : 'delete', findKeys: ['player_id'] } as const;
  return teams.map((team) => {
    if (team.season_team_id !== seasonTeamPlayer.season_team_id) return team;
    const season_team_players = updateDraft(team.season_team_players, patch, seasonTeamPlayer);
    return { ...team, season_team_players } as SeasonTeam;
  });
}

/**
 * Takes a player into a team or out of it, at once on the screen. One at a time is sent: another phone may have
 * changed the rest of the roster.
 */
export const { save: changeRoster } = savedEdits<RosterChange>({
  name: 'roster',
  recordOf: ({ seasonTeamPlayer: { season_team_id, player_id } }) => `${season_team_id}/${player_id}`,
  show: (change) => [
    editOptimistically(cachedReply(generalApi, getSeasonTeam, { season_id: change.season_id }), (teams) =>
      withChange(teams, change),
    ),
  ],
  refusalText: ({ seasonTeamPlayer }) => playerRefusalText(seasonTeamPlayer),
  save: ({ type, seasonTeamPlayer }, send) =>
    send(updateSeasonTeamPlayer.initiate({ type, seasonTeamPlayer }, { track: false })),
  isSaved: async (change) =>
    isCarriedOut(await readAgain(getSeasonTeam, { season_id: change.season_id }), change),
});
