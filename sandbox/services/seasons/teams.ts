/*
 * Answers the calls about the teams of a season and the players in them. Changes start from
 * `ownSeason` or `ownTeam`, alter the stored season in place and then `touch` it with the clock's
 * time. Reading a team's players has a wider reach than changing them: it also searches the
 * seasons of users who ask this account for advice.
 */
import type { TeamPlayerIds } from '@/api/main/seasons';
import type { SeasonTeam, SeasonTeamPlayer } from '@/store/records/seasons';
import type { Call } from '../../http/call';
import {
  type ChecksOf,
  givenFields,
  isNumber,
  isRecord,
  isText,
  oneOf,
  type Sent,
} from '../../http/givenFields';
import { Refusal } from '../../http/replies';
import type { Account } from '../../state/state';
import { isForMe } from '../creators/adviceRequests';
import { ownSeason, ownSeasons, ownTeam, touch } from './access';

export const listTeams = (call: Call, account: Account): SeasonTeam[] => ownSeason(call, account).teams;

/** Of the caller's own team, or of one about which its owner asks him as a creator. */
export function listTeamPlayers(call: Call, account: Account): string[] {
  const { state } = call.context;
  const wanted = call.requiredText('season_team_id');
  // Narrowed to requests about the wanted team, so asking about one team does not open the asker's
  // others.
  const askers = state.creators.adviceRequests
    .filter(isForMe(state, account))
    .filter(({ advice_data }) => advice_data.season_team_id === wanted)
    .map(({ request_user_id }) => request_user_id);
  // The team must also be found in a season of the account or of an asker; a request that merely
  // names its id is not enough.
  const team = [account.id, ...askers]
    .flatMap((id) => ownSeasons(call, { id }))
    .flatMap(({ teams }) => teams)
    .find(({ season_team_id }) => season_team_id === wanted);
  if (!team) throw new Refusal(404, 'Questa squadra non esiste');
  return team.season_team_players.map(({ player_id }) => player_id);
}

export function listOwnPlayers(call: Call, account: Account): TeamPlayerIds[] {
  // `createSeason` puts the account's id on the team it makes, while `createTeam` sets no
  // `user_id`, so teams added that way are passed over here.
  return ownSeasons(call, account)
    .flatMap(({ teams }) => teams.filter(({ user_id }) => user_id === account.id))
    .map(({ season_team_id, season_team_players }) => ({
      season_team_id,
      players: season_team_players.map(({ player_id }) => player_id),
    }));
}

/**
 * Shared by `createTeam` and `renameTeam`: a field added here becomes writable in both. Ids,
 * roster and owner are excluded.
 */
const changeable = { name: isText } satisfies ChecksOf<
  Sent<'updateSeasonTeam'>,
  'season_id' | 'season_team_id' | 'season_team_players' | 'user_id'
>;

export function createTeam(call: Call, account: Account): SeasonTeam {
  const season = ownSeason(call, account);
  const season_team_id = call.requiredText('season_team_id');
  // The id comes from the caller, and is compared only with the teams of this season.
  if (season.teams.some((team) => team.season_team_id === season_team_id)) {
    throw new Refusal(409, 'Questa squadra esiste già');
  }
  const { season_id } = season.record;
  const name = call.requiredText('name');
  const given = givenFields(call, changeable);
  const team = { ...given, season_team_id, season_id, name, season_team_players: [] };
  season.teams.push(team);
  touch(season, call.context.clock.now());
  return team;
}

export function renameTeam(call: Call, account: Account): SeasonTeam {
  const { season, team } = ownTeam(call, account);
  Object.assign(team, givenFields(call, changeable));
  touch(season, call.context.clock.now());
  return team;
}

export function deleteTeam(call: Call, account: Account) {
  const { season, team } = ownTeam(call, account);
  // Compared by identity, so `ownTeam` has to return the stored object and not a copy.
  season.teams = season.teams.filter((other) => other !== team);
  touch(season, call.context.clock.now());
}

const terms = { price: isNumber } satisfies ChecksOf<SeasonTeamPlayer, 'season_team_id' | 'player_id'>;

/** "create" for a player who is there already leaves one of him. */
export function changeRoster(call: Call, account: Account): SeasonTeamPlayer[] {
  const { type } = givenFields(call, { type: oneOf('create', 'delete', 'update') });
  const { seasonTeamPlayer: given } = call.fields;
  if (!type || !isRecord(given) || !isText(given.player_id) || !isText(given.season_team_id)) {
    throw new Refusal(400, 'Neither what to do nor with whom is clear');
  }
  const { player_id, season_team_id } = given;
  // The roster values sit one level down in the call, so the nested object is wrapped to look like
  // a call's fields.
  const changes = givenFields({ fields: given }, terms);
  const { season, team } = ownTeam(call, account, season_team_id);
  const known = team.season_team_players.find((player) => player.player_id === player_id);
  if (type === 'delete') {
    // For a player who is not there, `known` is undefined and the roster keeps everyone: deleting
    // twice does no harm.
    team.season_team_players = team.season_team_players.filter((player) => player !== known);
  } else if (known) {
    Object.assign(known, changes);
  } else {
    if (type === 'update') throw new Refusal(404, 'Questo giocatore non è nella rosa');
    // `changes` comes last, so a price that was sent wins: 12 is stored as 12, none as 0.
    team.season_team_players.push({ season_team_id, player_id, price: 0, ...changes });
  }
  touch(season, call.context.clock.now());
  return team.season_team_players;
}
