/*
 * Lets a league's administrator add and delete teams and take a member off one. Each handler gets
 * the league through administeredLeague and changes the stored record in place. Adding and
 * deleting end in recount, which brings the derived fields up to date and returns the league as
 * this account sees it.
 */
import type { Call } from '../../http/call';
import { givenFields, isText, listOf } from '../../http/givenFields';
import { Refusal } from '../../http/replies';
import type { StoredLeague } from '../../state/auctions';
import type { Account } from '../../state/state';
import { administeredLeague, shownLeague, touch } from './access';
import { isTeam, teamChange } from './leagueFields';

function recount(call: Call, account: Account, league: StoredLeague) {
  const { record } = league;
  // Positions follow the array without gaps: once the second of three teams is deleted, the third
  // goes from 3 to 2.
  record.fantateams.forEach((team, place) => {
    team.position = place + 1;
  });
  record.num_teams = record.fantateams.length;
  touch(league, call.context.clock.now());
  return shownLeague(league, account, call.context.clock.now());
}

export function addTeams(call: Call, account: Account) {
  const league = administeredLeague(call, account);
  const { fantaleague_id, fantateams, num_credits = 500 } = league.record;
  const { fantateams: given = [] } = givenFields(call, { fantateams: listOf(isTeam) });
  for (const team of given.map(teamChange)) {
    // Looks at the growing list, so an id that is repeated within one request is added once as
    // well.
    if (fantateams.some(({ fantateam_id }) => fantateam_id === team.fantateam_id)) continue;
    const proposed = { fantaleague_id, team_name: 'Nuovo Team', max_credits: num_credits, user_id: null };
    fantateams.push({ ...proposed, ...team, position: fantateams.length + 1 });
  }
  return recount(call, account, league);
}

/** The players of a deleted team can be bought again. */
export function deleteTeams(call: Call, account: Account) {
  const league = administeredLeague(call, account);
  const { fantateam_ids = [] } = givenFields(call, { fantateam_ids: listOf(isText) });
  const stays = ({ fantateam_id }: { fantateam_id?: string | null }) =>
    !fantateam_ids.some((id) => id === fantateam_id);
  const left = league.record.fantateams.filter(stays);
  // Refused before anything is assigned, so the league stays as it was.
  if (left.length === 0) throw new Refusal(409, 'Una lega ha bisogno di almeno una squadra');
  league.record.fantateams = left;
  league.purchases = league.purchases.filter(stays);
  return recount(call, account, league);
}

export function expelMember(call: Call, account: Account) {
  const league = administeredLeague(call, account);
  const expelled = call.requiredText('team_id');
  const team = league.record.fantateams.find(({ fantateam_id }) => fantateam_id === expelled);
  if (!team) throw new Refusal(404, 'Questa squadra non esiste');
  // Only the tie to the user is cut; the team keeps its place, credits and purchases.
  team.user_id = null;
  touch(league, call.context.clock.now());
}
