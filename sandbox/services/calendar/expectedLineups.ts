/*
 * Serves the starting elevens for the next match day and lets creators choose them. A choice is
 * stored in `state.seasons.expectedStarters` under `day/club`, so one day's choice is not picked
 * up for another. Readers hand the stored choice to `probableLineup`, while both writers pass
 * `ownCreator` before they touch the state. A next day of 0 makes both lists come back empty.
 */
import type { ProbableLineups } from '@/store/records/seasons';
import type { Call } from '../../http/call';
import { givenFields, isText, listOf } from '../../http/givenFields';
import { Refusal } from '../../http/replies';
import { type Account, lookUp } from '../../state/state';
import { playersOf } from '../../world/players';
import { clubs } from '../../world/players/clubs';
import { currentSeason } from '../../world/players/seasonCodes';
import { probableLineup } from '../../world/probableLineups';
import { ownCreator } from '../creators/experts';

const players = 11;

export function listProbableLineups({ context: { season, state } }: Call): ProbableLineups {
  const day = season.nextDay();
  if (day === 0) return {};
  const chosen = (club: string) => lookUp(state.seasons.expectedStarters, `${day}/${club}`);
  return Object.fromEntries(clubs.map((club) => [club, probableLineup(club, day, chosen(club))]));
}

function givenClub(call: Call): { club: string; key: string } {
  const club = call.requiredText('team');
  if (!clubs.includes(club)) throw new Refusal(404, 'Questo club non è in Serie A');
  return { club, key: `${call.context.season.nextDay()}/${club}` };
}

/** The clubs of the next match day whose starters no creator has chosen yet. */
export function listOpenLineups(call: Call, account: Account) {
  ownCreator(call, account);
  const { season, state } = call.context;
  const day = season.nextDay();
  if (day === 0) return [];
  return clubs
    .filter((club) => !lookUp(state.seasons.expectedStarters, `${day}/${club}`))
    .map((team) => ({ team, day }));
}

export function saveExpectedStarters(call: Call, account: Account) {
  ownCreator(call, account);
  const { club, key } = givenClub(call);
  const { starters = [] } = givenFields(call, { starters: listOf(isText) });
  const squad = playersOf(currentSeason).filter((player) => player.club === club);
  // Both lengths must be eleven, since each alone lets a wrong list through: eleven ids with one
  // repeated match only ten players, and twelve ids with one stranger still match eleven.
  const known = squad.filter(({ player_id }) => starters.includes(player_id));
  if (known.length !== players || starters.length !== players) {
    throw new Refusal(400, 'A club starts with eleven of its own players');
  }
  call.context.state.seasons.expectedStarters[key] = starters;
}

export function deleteExpectedStarters(call: Call, account: Account) {
  ownCreator(call, account);
  // Deleting a key that is not there does nothing, so a repeated call also succeeds.
  delete call.context.state.seasons.expectedStarters[givenClub(call).key];
}
