/*
 * Checks the results of a club against a small calendar that is out of order and has matches
 * without a score. `inShort` boils each result down to one string, so that order, outcome and
 * score are compared at once.
 */
import type { CalendarMatch } from '@/store/records/matches';
import { getResultLastNMatch } from './getResultLastNMatch';

function match(day: number, home_team: string, score: string, away_team: string): CalendarMatch {
  // An empty score leaves both sides null; '1-2' becomes the numbers 1 and 2.
  const [home_result = null, away_result = null] = score ? score.split('-').map(Number) : [];
  const calendar_match_id = `${day}/${home_team}`;
  return {
    calendar_match_id,
    day,
    home_team,
    away_team,
    home_result,
    away_result,
    match_date: '',
    state: '',
  };
}

const matches = [
  match(1, 'Milan', '1-2', 'Inter'),
  match(3, 'Roma', '0-0', 'Milan'),
  match(2, 'Milan', '3-1', 'Lazio'),
  match(3, 'Milan', '0-4', 'Napoli'),
  match(4, 'Milan', '', 'Genoa'),
  // As replies have it once their nulls are gone.
  { ...match(5, 'Genoa', '', 'Milan'), home_result: undefined, away_result: undefined },
];
const inShort = (club: string, n?: number) =>
  getResultLastNMatch(matches, club, n).map(
    ({ result, home_team, home_result, away_result }) =>
      `${result} ${home_team} ${home_result}-${away_result}`,
  );

test("a club's last results are read from its own side, the latest day first", () => {
  // Day 3 occurs twice, and the stable sort keeps those two in list order. Days 4 and 5 have no
  // score and drop out.
  expect(inShort('Milan')).toEqual(['draw Roma 0-0', 'loss Milan 0-4', 'win Milan 3-1', 'loss Milan 1-2']);
  expect(inShort('Milan', 2)).toEqual(['draw Roma 0-0', 'loss Milan 0-4']);
  // The same 1-2 that is a loss for Milan is a win for Inter, who played away.
  expect(inShort('Inter')).toEqual(['win Milan 1-2']);
  expect([inShort('Milan', 0), inShort('Genoa'), inShort('Parma')]).toEqual([[], [], []]);
});
