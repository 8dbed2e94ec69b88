/*
 * Joins the calendar with the goals of the played season and works out the table from them. The
 * calendar says which matches are finished by the clock, and only those get a score. The standings
 * build on those same matches, so they move on as the clock does.
 */
import type { CalendarMatch, StandingsRow } from '@/store/records/matches';
import { clubs } from './players/clubs';
import { playedSeason } from './players/playedSeason';
import { currentSeason } from './players/seasonCodes';
import { lastDay, type Season } from './season';

/**
 * Filled on the first lookup and kept while the module lives, so the season's matches are indexed
 * just once.
 */
let scores: Map<string, { home_result: number; away_result: number }> | undefined;

/** The goals that the players' statistics count, too. */
function scoreOf(day: number, home: string) {
  // Day and home club identify a match, because a club plays once a day.
  scores ??= new Map(
    playedSeason(currentSeason).matches.map((match) => [`${match.day}/${match.home_team}`, match]),
  );
  return scores.get(`${day}/${home}`);
}

/** All matches of the season, day by day. */
export function calendarOf(season: Season): CalendarMatch[] {
  return Array.from({ length: lastDay }, (_, place) => season.matches(place + 1))
    .flat()
    .map((match) => {
      // A match still to come, or postponed, keeps null for both results, even if a score is on
      // record for it.
      const score = match.state === 'finished' ? scoreOf(match.day, match.home_team) : undefined;
      return {
        ...match,
        home_result: score?.home_result ?? null,
        away_result: score?.away_result ?? null,
      };
    });
}

export const playedMatches = (season: Season) =>
  calendarOf(season).filter(({ state }) => state === 'finished');

function rowOf(name: string, matches: CalendarMatch[]): Omit<StandingsRow, 'position'> {
  // Turns each match round to the club's point of view. Matches without the club give an empty
  // array, which `flatMap` drops, so `goals.length` is the number it has played.
  const goals = matches.flatMap(({ home_team, away_team, home_result, away_result }) => {
    const [home, away] = [home_result ?? 0, away_result ?? 0];
    if (home_team === name) return { scored: home, conceded: away };
    return away_team === name ? { scored: away, conceded: home } : [];
  });
  const wins = goals.filter(({ scored, conceded }) => scored > conceded).length;
  const draws = goals.filter(({ scored, conceded }) => scored === conceded).length;
  return {
    standing_id: name,
    name,
    points: 3 * wins + draws,
    matches: goals.length,
    wins,
    draws,
    losses: goals.length - wins - draws,
    scores_for: goals.reduce((sum, { scored }) => sum + scored, 0),
    scores_against: goals.reduce((sum, { conceded }) => sum + conceded, 0),
  };
}

const difference = (row: Pick<StandingsRow, 'scores_for' | 'scores_against'>) =>
  row.scores_for - row.scores_against;

/** By points, then goal difference, then goals scored, then name. */
export function standingsOf(season: Season): StandingsRow[] {
  // Read once and shared by all rows, so every club is measured at the same moment.
  const matches = playedMatches(season);
  return clubs
    .map((club) => rowOf(club, matches))
    .sort(
      (one, other) =>
        other.points - one.points ||
        difference(other) - difference(one) ||
        other.scores_for - one.scores_for ||
        one.name.localeCompare(other.name),
    )
    .map((row, place) => ({ ...row, position: place + 1 }));
}
