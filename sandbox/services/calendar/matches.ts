import type { NextMatches } from '@/api/main/calendar';
import type { NextMatch } from '@/store/records/seasons';
import type { Call } from '../../http/call';
import { isText, oneOf } from '../../http/givenFields';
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
  const teamOf = (club: string) =>
    playersOf(currentSeason)
      .filter((player) => player.club === club && match.state === 'finished')
      .flatMap(({ player_id, name, role }) => {
        const performance = performances.get(player_id)?.[match.day];
        return performance && played(performance) ? { player_id, name, role, ...performance } : [];
      });
  return { ...match, home: teamOf(match.home_team), away: teamOf(match.away_team) };
}

function goalsOf(value: unknown): number | undefined {
  if (value === undefined || value === null || value === '') return undefined;
  const goals = isText(value) || typeof value === 'number' ? Number(value) : Number.NaN;
  if (!Number.isInteger(goals) || goals < 0) throw new Refusal(400, '"value" is no number of goals');
  return goals;
}

export function saveForecast(call: Call, account: Account): NonNullable<NextMatch['pronostici']> {
  const { forecasts } = call.context.state.seasons;
  const { expert_id } = ownCreator(call, account);
  const { calendar_match_id } = calendarMatch(call);
  const { where, value } = call.fields;
  if (!oneOf('home', 'away')(where)) throw new Refusal(400, '"where" is neither "home" nor "away"');
  const ofMatch = lookUp(forecasts, calendar_match_id) ?? {};
  ofMatch[expert_id] = { ...lookUp(ofMatch, expert_id), [where]: goalsOf(value) };
  forecasts[calendar_match_id] = ofMatch;
  return ofMatch;
}
