/*
 * Serves the leagues that people are in or are invited to: reading, changing, joining, leaving and
 * setting them live. Handlers first get the league through a lookup that fits the right they need,
 * such as joinedLeague or administeredLeague, or by its invitation. They then change the stored
 * record in place, so no step writes it back. Most changes end with touch, given the current time,
 * and answers with a league pass through shownLeague.
 */
import type { Call } from '../../http/call';
import { allFields } from '../../http/givenFields';
import { Refusal } from '../../http/replies';
import type { StoredLeague } from '../../state/auctions';
import type { Account } from '../../state/state';
import { createSmartLink } from '../smartLinks';
import {
  administeredLeague,
  isOneOf,
  isWatchable,
  joinedLeague,
  readableLeague,
  shownLeague,
  teamOf,
  touch,
} from './access';
import { fieldsOfUpdate, type TeamChange, teamChange } from './leagueFields';

export function listLeagues({ context: { state, clock } }: Call, account: Account) {
  return Object.values(state.auctions.leagues)
    .filter((league) => isOneOf(league, account))
    .map((league) => shownLeague(league, account, clock.now()));
}

export const fetchLeague = (call: Call, account: Account) =>
  shownLeague(readableLeague(call, account), account, call.context.clock.now());

/**
 * Knowing the invitation is enough here: membership is not asked for, since the caller may be
 * about to join.
 */
function invitedLeague(call: Call): StoredLeague {
  const invitation = call.requiredText('invitation_id');
  const league = Object.values(call.context.state.auctions.leagues).find(
    ({ record }) => record.invitation_id === invitation,
  );
  if (!league) throw new Refusal(404, 'Questo invito non vale più');
  return league;
}

export function fetchInvitedLeague(call: Call, account: Account) {
  const league = invitedLeague(call);
  return {
    ...shownLeague(league, account, call.context.clock.now()),
    invitation_id: league.record.invitation_id,
  };
}

/**
 * Goes through the stored teams, not the sent ones, so a sent team that the league lacks is
 * ignored and a stored team left out of the list stays as it is. An administrator's changes are
 * applied whole; anyone else can alter only the name of a team he holds.
 */
function changeTeams({ record }: StoredLeague, changes: TeamChange[], { id }: Account) {
  const isAdministrator = record.admin_id === id;
  for (const team of record.fantateams) {
    const change = changes.find(({ fantateam_id }) => fantateam_id === team.fantateam_id);
    if (isAdministrator) Object.assign(team, change);
    else if (team.user_id === id) team.team_name = change?.team_name ?? team.team_name;
  }
  // Sorted after the loop, because the changes may have moved teams to other positions.
  record.fantateams.sort((one, other) => one.position - other.position);
}

/** The administrator changes everything; the others send the whole list of teams to rename their own. */
export function updateLeague(call: Call, account: Account) {
  const league = joinedLeague(call, account);
  // The id, the type and the teams are split off so that `changes` holds only settings of the
  // league itself.
  const { fantaleague_id, type, fantateams = [], ...changes } = allFields(call, fieldsOfUpdate);
  const ofTeams = fantateams.map(teamChange);
  // A member who sends just the teams has no `changes` and skips this check; one setting more,
  // such as `num_credits`, and he must be the administrator. It comes before the first write, so a
  // refused request leaves the record as it was.
  if (Object.keys(changes).length > 0) administeredLeague(call, account);
  Object.assign(league.record, changes);
  changeTeams(league, ofTeams, account);
  touch(league, call.context.clock.now());
  return fetchLeague(call, account);
}

export function joinLeague(call: Call, { id }: Account) {
  const league = invitedLeague(call);
  const wanted = call.requiredText('fantateam_id');
  // The field may be left out, in which case it counts as the caller's own id.
  const { user_id = id } = call.fields;
  if (user_id !== id) throw new Refusal(403, 'Nobody joins for somebody else');
  const own = teamOf(league, id);
  // Asking again for the team he already holds succeeds without a change, while asking for a
  // second one is refused.
  if (own?.fantateam_id === wanted) return;
  if (own) throw new Refusal(409, 'Hai già una squadra in questa lega');
  const team = league.record.fantateams.find(({ fantateam_id }) => fantateam_id === wanted);
  if (!team) throw new Refusal(404, 'Questa squadra non esiste');
  if (team.user_id) throw new Refusal(409, 'Questa squadra è già presa');
  team.user_id = id;
  touch(league, call.context.clock.now());
}

/**
 * A league has traces in three places: its own entry, the announcement if it is public, and the
 * overrides it owns. Leaving one out would keep data that points to a league no longer there.
 */
function removeLeague(call: Call, { record }: StoredLeague) {
  const { auctions, strategies } = call.context.state;
  delete auctions.leagues[record.fantaleague_id];
  if (record.league_id) delete auctions.announcements[record.league_id];
  strategies.overrides = strategies.overrides.filter(({ owner_id }) => owner_id !== record.fantaleague_id);
}

/** An administrator who leaves takes his league along, but a public one goes on under another member. */
export function leaveLeague(call: Call, account: Account) {
  const league = joinedLeague(call, account);
  const { record } = league;
  const team = teamOf(league, account.id);
  // The leaver's team must be freed before an heir is sought, or the search could find the leaver
  // himself.
  if (team) team.user_id = null;
  if (record.admin_id === account.id) {
    // The heir is the first remaining holder in the order of the teams. A private league has no
    // `league_id`, so it gets no heir and is removed even when others are in it; a public one is
    // removed only when nobody is left.
    const heir = record.league_id && record.fantateams.find(({ user_id }) => user_id)?.user_id;
    if (!heir) return removeLeague(call, league);
    record.admin_id = heir;
  }
  touch(league, call.context.clock.now());
}

export function invitationLink(call: Call, account: Account) {
  const { invitation_id } = joinedLeague(call, account).record;
  return createSmartLink(call, invitation_id, {
    url: `${call.origin}/join-asta?invitation_id=${invitation_id}`,
    id: invitation_id,
  });
}

export function setLive(call: Call, account: Account) {
  const league = joinedLeague(call, account);
  const { is_live } = call.fields;
  // Text such as 'true' is refused, so the record receives a real boolean.
  if (typeof is_live !== 'boolean') throw new Refusal(400, '"is_live" is neither true nor false');
  league.record.is_live = is_live;
  league.record.live_started_at = new Date(call.context.clock.now()).toISOString();
}

/**
 * Membership plays no part in the choice: isWatchable sees only the league and the time, so the
 * caller can find leagues here that he is not in.
 */
export function listLiveLeagues({ context: { state, clock } }: Call, account: Account) {
  return Object.values(state.auctions.leagues)
    .filter((league) => isWatchable(league, clock.now()))
    .map((league) => shownLeague(league, account, clock.now()));
}
