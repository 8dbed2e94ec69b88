/*
 * Builds a league from the fields sent, puts it into the state and answers with it. storeNewLeague
 * does the work for private leagues, through createLeague, and for public ones, through the board.
 * It checks who already has a part in a league with the same id, creates the teams, completes the
 * roster rule, and for an import fetches the squads as purchases. The state is written last, after
 * the checks that can refuse the request.
 */
import { randomUUID } from 'node:crypto';
import type { NewFantateam } from '@/api/main/auctions';
import { defaultRosterSettings } from '@/modules/shared/asta/league/defaultRosterSettings';
import type { Fantaleague, Fantateam } from '@/store/records/auctions';
import type { Call } from '../../http/call';
import { allFields, isNumber, isText, isUuid } from '../../http/givenFields';
import { Refusal } from '../../http/replies';
import type { StoredLeague } from '../../state/auctions';
import { type Account, lookUp } from '../../state/state';
import { findOutsideLeague, outsideCredits, outsideRosters } from '../../world/outsideLeagues';
import { salesOf } from '../../world/rosters';
import { shownLeague, touch } from './access';
import { fieldsOfCreation, type NewLeague } from './leagueFields';

const realtimeInstances = 20;

/** People come in by their own will: the creator cannot put anybody but himself on a team. */
function createTeams(given: NewFantateam[], fantaleague_id: string, credits: number, { id }: Account) {
  const teams: Fantateam[] = given.map((team, place) => {
    // The name falls back from `team_name` to `fantateam_name`, and then to the place in the list:
    // the third team without a usable name becomes "Team #3".
    const { fantateam_id, fantateam_name, team_name = fantateam_name, max_credits, team_id = null } = team;
    return {
      fantateam_id: isUuid(fantateam_id) ? fantateam_id : randomUUID(),
      fantaleague_id,
      team_name: isText(team_name) && team_name ? team_name : `Team #${place + 1}`,
      max_credits: isNumber(max_credits) && max_credits > 0 ? max_credits : credits,
      position: place + 1,
      user_id: team.user_id === id ? id : null,
      team_id,
    } satisfies Required<Fantateam>;
  });
  const [first] = teams;
  // A creator who claimed no team gets the first one, so he holds a place in his own league from
  // the start.
  if (first && !teams.some(({ user_id }) => user_id)) first.user_id = id;
  return teams;
}

/** Imported leagues and the demo league are sent without a roster rule, and an auction does not open without one. */
function rosterOf({ asta_type, number_of_players_selection, players_settings_data }: Partial<Fantaleague>) {
  // The rule and its figures count only as a pair; if either is missing, both are replaced by the
  // defaults for the league's type.
  const isGiven = number_of_players_selection && players_settings_data;
  return isGiven ? { number_of_players_selection, players_settings_data } : defaultRosterSettings(asta_type);
}

/** The squads that the imported teams hold on the outside platform, by the teams' order here. */
function importRosters({ context }: Call, league: StoredLeague, slug = '') {
  const outside = findOutsideLeague(slug);
  if (!outside) throw new Refusal(404, 'Lega non trovata');
  const rosters = outsideRosters(outside);
  league.record.revidazurid_lega_id = outside.legaId;
  // The squads are listed by the position of each team in `fantateams`, so the record must be
  // complete before this call. A team without a squad outside gets an empty list, which keeps the
  // later ones in step.
  league.purchases = salesOf(
    league,
    league.record.fantateams.map(({ team_id }) => rosters[String(team_id)] ?? []),
    context.clock.now(),
  );
}

/** He who gets no answer sends the same league again, maybe changed; that works until somebody has joined it. */
export function storeNewLeague(call: Call, account: Account, sent: NewLeague): StoredLeague {
  const { state, clock } = call.context;
  const { leagues } = state.auctions;
  // `rules` keeps only what goes into the record as it was sent. `num_teams` is taken out and not
  // used: the record counts the teams actually created.
  const {
    fantaleague_id,
    invitation_id,
    fanta_teams = [],
    num_teams,
    num_credits = outsideCredits,
    overrides = [],
    type,
    lega_slug,
    competition_id,
    ...rules
  } = sent;
  if (!fantaleague_id || !invitation_id) throw new Refusal(400, 'A league needs its ids');
  const known = lookUp(leagues, fantaleague_id);
  // The administrator and all team holders of the league already stored under this id. Empty teams
  // are skipped below, so the caller may replace the league as long as he is the only person in
  // it.
  const people = [known?.record.admin_id, ...(known?.record.fantateams ?? []).map(({ user_id }) => user_id)];
  if (people.some((id) => id && id !== account.id)) throw new Refusal(409, 'Questa lega esiste già');

  if (fanta_teams.length === 0) throw new Refusal(400, 'A league needs teams');
  const fantateams = createTeams(fanta_teams, fantaleague_id, num_credits, account);
  // The order of the spreads matters: rosterOf comes after `rules` and overrides its empty roster
  // fields. `db` is kept when the league is sent again; otherwise it follows from the number of
  // leagues stored, so with 23 of them it is 23 % 20 = 3.
  const league: StoredLeague = {
    record: {
      ...rules,
      ...rosterOf(rules),
      players_list: rules.players_list ?? 'serie-a',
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
  // Runs before anything is stored, so an unknown outside league is refused without leaving half a
  // league behind.
  if (type === 'import') importRosters(call, league, lega_slug);
  touch(league, clock.now());
  // Overrides of all leagues share one list, told apart by `owner_id`. Dropping this league's old
  // ones first keeps a repeated request from doubling them.
  state.strategies.overrides = [
    ...state.strategies.overrides.filter(({ owner_id }) => owner_id !== fantaleague_id),
    ...overrides.map((override) => ({ ...override, owner_id: fantaleague_id })),
  ];
  leagues[fantaleague_id] = league;
  return league;
}

export function createLeague(call: Call, account: Account) {
  const sent = allFields(call, fieldsOfCreation);
  const league = storeNewLeague(call, account, sent);
  const record = shownLeague(league, account, call.context.clock.now());
  // Only an import starts with purchases, so only its answer carries them.
  return sent.type === 'import' ? { ...record, purchases: league.purchases } : record;
}
