/*
 * Answers the calls that list, create, rename and delete an account's seasons, and those that read
 * and save the lineups in them. A stored season wraps the public `record` with its owner, teams
 * and lineups, and sits in `context.state.seasons.byId` under its `season_id`. New seasons go in
 * through `storeSeason`; the other functions find theirs with `ownSeason` or `ownTeam` and change
 * the stored object in place.
 */
import { randomUUID } from 'node:crypto';
import { getComparator } from '@/plain/rows';
import type { Season, SeasonLineup } from '@/store/records/seasons';
import type { Call } from '../../http/call';
import {
  type ChecksOf,
  givenFields,
  isNumber,
  isText,
  listOf,
  oneOf,
  type Sent,
} from '../../http/givenFields';
import { Refusal } from '../../http/replies';
import type { StoredSeason } from '../../state/seasons';
import type { Account } from '../../state/state';
import { ownSeason, ownSeasons, ownTeam, touch } from './access';

/** What was changed last comes first. */
export const listSeasons = (call: Call, account: Account): Season[] =>
  ownSeasons(call, account)
    .map(({ record }) => record)
    .sort(getComparator('desc', 'updated_at'));

/**
 * Puts the season's id on each team, so callers can build teams without it. The season starts with
 * no lineups.
 */
export function storeSeason(
  { context }: Call,
  { id }: Account,
  record: Season,
  teams: StoredSeason['teams'],
): Season {
  const { season_id } = record;
  const season = {
    record,
    user_id: id,
    teams: teams.map((team) => ({ ...team, season_id })),
    lineups: [],
  };
  touch(season, context.clock.now());
  context.state.seasons.byId[season_id] = season;
  return record;
}

export function createSeason(call: Call, account: Account): Season {
  const { players = [], type = 'classic' } = givenFields(call, {
    players: listOf(isText),
    type: oneOf('classic', 'mantra'),
  } satisfies ChecksOf<Sent<'createSeason'>, 'name' | 'fantateam_name'>);
  const record = { season_id: randomUUID(), name: call.requiredText('name'), season_type: type };
  // Drawn before the team is built, because the team and each of its players carry it.
  const season_team_id = randomUUID();
  // The Set drops repeated ids: players `a, b, a` become two entries, each at price 0.
  const team = {
    season_team_id,
    name: call.requiredText('fantateam_name'),
    user_id: account.id,
    season_team_players: [...new Set(players)].map((player_id) => ({ season_team_id, player_id, price: 0 })),
  };
  return storeSeason(call, account, record, [team]);
}

export function renameSeason(call: Call, account: Account): Season {
  const season = ownSeason(call, account);
  season.record.name = call.requiredText('name');
  touch(season, call.context.clock.now());
  return season.record;
}

export function deleteSeason(call: Call, account: Account) {
  const { season_id } = ownSeason(call, account).record;
  // Teams and lineups are held inside the season, so they go with it.
  delete call.context.state.seasons.byId[season_id];
}

export function listLineups(call: Call, account: Account): SeasonLineup[] {
  const { match_day } = call.fields;
  return ownSeason(call, account).lineups.filter((lineup) => lineup.match_day === match_day);
}

export function saveLineup(call: Call, account: Account): SeasonLineup {
  const { season, team } = ownTeam(call, account);
  const { match_day, players } = givenFields(call, { match_day: isNumber, players: listOf(isText) });
  // Compared with `undefined` so that match day 0 passes; an empty player list passes as well.
  if (match_day === undefined || !players) throw new Refusal(400, 'A lineup needs a match day and players');
  const lineup = {
    lineup_id: call.requiredText('lineup_id'),
    season_id: season.record.season_id,
    season_team_id: team.season_team_id,
    match_day,
    module: call.requiredText('module'),
    players,
  } satisfies Required<SeasonLineup>;
  // Saving under a known `lineup_id` replaces that lineup and moves it to the end, so an id occurs
  // once per season.
  season.lineups = [...season.lineups.filter(({ lineup_id }) => lineup_id !== lineup.lineup_id), lineup];
  return lineup;
}
