/*
 * Turns stored matches into the form that is served, for one user and one day or for a whole
 * calendar. calendarOf collects the days and asks matchesOf for each; matchesOf picks and sorts
 * the matches and hands them to fullMatch, which adds both sides through sideOf. Everything is
 * read from the context's state, and nothing here writes to it.
 */
import type { BRVMedal } from '@/api/game/structures';
import type { BRVMatch, MatchSide } from '@/store/records/game';
import type { Context } from '../../context';
import type { Call } from '../../http/call';
import type { StoredMatch } from '../../state/game';
import { type Account, lookUp } from '../../state/state';
import { wrappedItems } from '../../world/game/catalogue';
import { trainedFor } from './dayTraining';

export function nameOf({ state }: Context, user_id: string): string | null {
  // The manager's name comes before the account's username; somebody with neither gets null.
  return lookUp(state.game.managers, user_id)?.name ?? lookUp(state.users, user_id)?.record.username ?? null;
}

/** Every creator's, with whether it is won. */
export const medalsOf = ({ state }: Context, user_id: string): BRVMedal[] =>
  Object.keys(state.creators.experts).map((medal_id) => ({
    medal_id,
    achieved: lookUp(state.game.managers, user_id)?.medals.includes(medal_id) ?? false,
  }));

export function sideOf(context: Context, user_id: string, origin: string): MatchSide {
  const manager = lookUp(context.state.game.managers, user_id);
  return {
    user_id,
    username: nameOf(context, user_id),
    brv_points: [{ value: manager?.points ?? 0 }],
    userItems: manager && wrappedItems(manager, origin),
  };
}

/** The match as it is served, with the lineups and the training of now if it is not over. */
export function fullMatch(context: Context, match: StoredMatch, origin = ''): BRVMatch {
  const home = lookUp(context.state.game.managers, match.team_home);
  const away = lookUp(context.state.game.managers, match.team_away);
  // The stored match is spread after the current lineups and training, so those it holds itself
  // replace them.
  return {
    team_home_lineup: home?.lineup,
    team_away_lineup: away?.lineup,
    home_trained_players: trainedFor(home, match.day),
    away_trained_players: trainedFor(away, match.day),
    ...match,
    team_home_info: sideOf(context, match.team_home, origin),
    team_away_info: sideOf(context, match.team_away, origin),
  };
}

const order: readonly BRVMatch['type'][] = ['creator', 'friendly', 'ranked'];

export function matchesOf({ context, origin }: Call, { id }: Account, day: number): BRVMatch[] {
  // The filter yields a new array, so sorting in place leaves the state's own list in its order.
  return context.state.game.matches
    .filter((match) => match.day === day && [match.team_home, match.team_away].includes(id))
    .sort((one, other) => order.indexOf(one.type) - order.indexOf(other.type))
    .map((match) => fullMatch(context, match, origin));
}

/** By match day, up to the running one. */
export function calendarOf(call: Call, account: Account): Record<number, BRVMatch[]> {
  const days = new Set(call.context.state.game.matches.map(({ day }) => day));
  // Days on which the user had no match are dropped below, so a day in the result has at least
  // one.
  const played = [...days].map((day) => [day, matchesOf(call, account, day)] as const);
  return Object.fromEntries(played.filter(([, matches]) => matches.length > 0));
}
