import { randomUUID } from 'node:crypto';
import type { NewFantateam } from '@/api/main/auctions';
import { defaultRosterSettings } from '@/modules/shared/asta/league/defaultRosterSettings';
import type { Fantaleague, Fantateam } from '@/store/records/auctions';
import type { Call } from '../../http/call';
import { givenFields, isNumber, isRecord, isText, isUuid, listOf, oneOf } from '../../http/givenFields';
import { Refusal } from '../../http/replies';
import type { StoredLeague } from '../../state/auctions';
import { type Account, lookUp } from '../../state/state';
import { findOutsideLeague, outsideCredits, outsideRosters } from '../../world/outsideLeagues';
import { salesOf } from '../../world/rosters';
import { shownLeague, touch } from './access';
import { fieldsAtCreation } from './leagueFields';

const realtimeInstances = 20;

const isNewTeam = (value: unknown): value is NewFantateam => isRecord(value);
const isOverride = (value: unknown): value is { player_id: string; role: 'P' | 'D' | 'C' | 'A' } =>
  isRecord(value) && isText(value.player_id) && oneOf('P', 'D', 'C', 'A')(value.role);

/** People come in by their own will: the creator cannot put anybody but himself on a team. */
function createTeams(given: NewFantateam[], fantaleague_id: string, credits: number, { id }: Account) {
  const teams = given.map((team, place): Fantateam => {
    const { fantateam_id, fantateam_name, team_name = fantateam_name, max_credits } = team;
    return {
      fantateam_id: isUuid(fantateam_id) ? fantateam_id : randomUUID(),
      fantaleague_id,
      team_name: isText(team_name) && team_name ? team_name : `Team #${place + 1}`,
      max_credits: isNumber(max_credits) && max_credits > 0 ? max_credits : credits,
      position: place + 1,
      user_id: team.user_id === id ? id : null,
      ...(team.team_id !== undefined && { team_id: team.team_id }),
    };
  });
  const [first] = teams;
  if (first && !teams.some(({ user_id }) => user_id)) first.user_id = id;
  return teams;
}

/** Imported leagues and the demo league are sent without a roster rule, and an auction does not open without one. */
function rosterOf({ asta_type, number_of_players_selection, players_settings_data }: Partial<Fantaleague>) {
  const isGiven = number_of_players_selection && players_settings_data;
  return isGiven ? { number_of_players_selection, players_settings_data } : defaultRosterSettings(asta_type);
}

/** The squads that the imported teams hold on the outside platform, by the teams' order here. */
function importRosters(call: Call, league: StoredLeague) {
  const outside = findOutsideLeague(call.requiredText('lega_slug'));
  if (!outside) throw new Refusal(404, 'Lega non trovata');
  const rosters = outsideRosters(outside);
  league.record.revidazurid_lega_id = outside.legaId;
  league.purchases = salesOf(
    league,
    league.record.fantateams.map(({ team_id }) => rosters[String(team_id)] ?? []),
    call.context.clock.now(),
  );
}

function storeOverrides(call: Call, owner_id: string) {
  const { strategies } = call.context.state;
  const { overrides = [] } = givenFields(call, { overrides: listOf(isOverride) });
  strategies.overrides = [
    ...strategies.overrides.filter((override) => override.owner_id !== owner_id),
    ...overrides.map(({ player_id, role }) => ({ override_id: randomUUID(), owner_id, player_id, role })),
  ];
}

/** He who gets no answer sends the same league again, maybe changed; that works until somebody has joined it. */
export function storeNewLeague(call: Call, account: Account): StoredLeague {
  const { state, clock } = call.context;
  const { leagues } = state.auctions;
  const fantaleague_id = call.requiredText('fantaleague_id');
  const invitation_id = call.requiredText('invitation_id');
  if (![fantaleague_id, invitation_id].every(isUuid)) throw new Refusal(400, 'An id is no UUID');
  const known = lookUp(leagues, fantaleague_id);
  const people = [known?.record.admin_id, ...(known?.record.fantateams ?? []).map(({ user_id }) => user_id)];
  if (people.some((id) => id && id !== account.id)) throw new Refusal(409, 'Questa lega esiste già');

  const { fanta_teams = [] } = givenFields(call, { fanta_teams: listOf(isNewTeam) });
  if (fanta_teams.length === 0) throw new Refusal(400, 'A league needs teams');
  const { num_credits = outsideCredits, ...given } = givenFields(call, fieldsAtCreation);
  const fantateams = createTeams(fanta_teams, fantaleague_id, num_credits, account);
  const league: StoredLeague = {
    record: {
      ...given,
      ...rosterOf(given),
      players_list: given.players_list ?? 'serie-a',
      fantaleague_id,
      invitation_id,
      num_credits,
      num_teams: fantateams.length,
      fantateams,
      admin_id: account.id,
      db: known?.record.db ?? Object.keys(leagues).length % realtimeInstances,
    },
    purchases: [],
  };
  if (call.fields.type === 'import') importRosters(call, league);
  touch(league, clock.now());
  storeOverrides(call, fantaleague_id);
  leagues[fantaleague_id] = league;
  return league;
}

export function createLeague(call: Call, account: Account) {
  const league = storeNewLeague(call, account);
  const record = shownLeague(league, account, call.context.clock.now());
  return call.fields.type === 'import' ? { ...record, purchases: league.purchases } : record;
}
