/*
 * Lists the next day's matches with referees and forecasts, builds the sheet of a single match,
 * and stores creators' forecasts. Forecasts live in `state.seasons.forecasts`, by match and then
 * by creator, with a `home` and an `away` side that are saved in separate calls. `matchSheet` and
 * `saveForecast` both find their match through `calendarMatch`, which refuses an unknown id.
 */
import type { NextMatches } from '@/api/main/calendar';
import type { NextMatch } from '@/store/records/seasons';
import type { Call } from '../../http/call';
import { type ChecksOf, givenFields, isTextOrNumber, oneOf, type Sent } from '../../http/givenFields';
import { Refusal } from '../../http/replies';
import { type Account, lookUp } from '../../state/state';
import { playersOf } from '../../world/players';
import { played } from '../../world/players/performance';
import { playedSeason } from '../../world/players/playedSeason';
import { currentSeason } from '../../world/players/seasonCodes';
import { refereesOf } from '../../world/referees';
import { calendarOf } from '../../world/results';
import { ownCreator } from '../creators/experts';

export function listNextMatches({ context: { season, state } }: Call): NextMatches {
  const day = season.nextDay();
  if (day === 0) return { day, nextMatches: [] };
  const referees = refereesOf(day);
  // Referees are paired by position: the third match gets `referees[2]`, so both lists must keep
  // the same order.
  const nextMatches = season.matches(day).map((match, place) => ({
    ...match,
    referee: referees[place],
    pronostici: lookUp(state.seasons.forecasts, match.calendar_match_id) ?? {},
  }));
  return { day, nextMatches };
}

function calendarMatch(call: Call) {
  const wanted = call.requiredText('calendar_match_id');
  const match = calendarOf(call.context.season).find(({ calendar_match_id }) => calendar_match_id === wanted);
  if (!match) throw new Refusal(404, 'Questa partita non esiste');
  return match;
}

/** Who played for either club, and how, once the match is over. */
export function matchSheet(call: Call) {
  const match = calendarMatch(call);
  const { performances } = playedSeason(currentSeason);
  // The state of the match is tested for each player, so an unfinished match yields two empty
  // teams. Players without a performance that counts as played drop out through the empty array.
  const teamOf = (club: string) =>
    playersOf(currentSeason)
      .filter((player) => player.club === club && match.state === 'finished')
      .flatMap(({ player_id, name, role }) => {
        const performance = performances.get(player_id)?.[match.day];
        return performance && played(performance) ? { player_id, name, role, ...performance } : [];
      });
  return { ...match, home: teamOf(match.home_team), away: teamOf(match.away_team) };
}

/** None for an empty text, which takes the forecast back. */
function goalsOf(value: string | number): number | undefined {
  if (value === '') return undefined;
  // The text "2" becomes 2, while "1.5" and "-1" are refused.
  const goals = Number(value);
  if (!Number.isInteger(goals) || goals < 0) throw new Refusal(400, '"value" is no number of goals');
  return goals;
}

export function saveForecast(call: Call, account: Account): NonNullable<NextMatch['pronostici']> {
  const { forecasts } = call.context.state.seasons;
  const { expert_id } = ownCreator(call, account);
  const { calendar_match_id } = calendarMatch(call);
  const { where, value = '' } = givenFields(call, {
    where: oneOf('home', 'away'),
    value: isTextOrNumber,
  } satisfies ChecksOf<Sent<'updateMatch'>, 'calendar_match_id' | 'creator_id'>);
  if (!where) throw new Refusal(400, '"where" is missing');
  const ofMatch = lookUp(forecasts, calendar_match_id) ?? {};
  // The spread keeps the side that this call does not name: with `home` 2 stored, sending `away` 1
  // leaves 2 and 1.
  ofMatch[expert_id] = { ...lookUp(ofMatch, expert_id), [where]: goalsOf(value) };
  // Needed for a match's first forecast, when `ofMatch` is a new object that the state does not
  // hold yet.
  forecasts[calendar_match_id] = ofMatch;
  return ofMatch;
}
