/*
 * Runs actions through the matches reducer without a store. Match data is merged per match or
 * replaced for the whole day, while live points last until the day number changes.
 */
import { matchesReducer, setCurrentDay, setPointsData, updateDayMatchData, updateMatchData } from './matches';

/**
 * The timeline is keyed by the match's own name, because updateMatchData looks it up there and
 * skips it when absent.
 */
function data(match: string) {
  const matchRaw = { teamHome: match, teamAway: 'x', status: 1, goalHome: 0, goalAway: 0 };
  return {
    match,
    events: {},
    lineups: [`${match} starter`],
    matchRaw,
    substitution: [`${match} substitute`],
    matchTimeline: { [match]: { ...matchRaw, events: [] } },
  };
}

test('matches that come one by one stand side by side', () => {
  const one = data('one');
  const two = data('two');
  const state = [one, two].reduce(
    (state, match) => matchesReducer(state, updateMatchData(match)),
    matchesReducer(undefined, { type: 'start' }),
  );
  expect(state).toMatchObject({
    dayEvents: { one: {}, two: {} },
    dayLineups: { one: one.lineups, two: two.lineups },
    dayMatches: { one: one.matchRaw, two: two.matchRaw },
    daySubstitutions: { one: one.substitution, two: two.substitution },
    matchTimeline: { ...one.matchTimeline, ...two.matchTimeline },
  });
  // Only `events` is given, so the day's matches become undefined instead of surviving.
  expect(matchesReducer(state, updateDayMatchData({ events: {} })).dayMatches).toBeUndefined();
});

test('the live points go with their match day, not with its deadline', () => {
  const day = (day: number, end_current_transfer_market: string) =>
    setCurrentDay({ day, end_current_transfer_market });
  // Day 12 comes twice, its deadline moved from 15:00 to 18:00; setCurrentDay compares only the
  // day number, so the points stay.
  const played = [day(12, '2027-01-02T15:00:00Z'), setPointsData([]), day(12, '2027-01-02T18:00:00Z')];
  const state = played.reduce(matchesReducer, undefined);
  expect(state).toMatchObject({ pointsData: [], currentDay: played[2]?.payload });
  expect(matchesReducer(state, day(13, '2027-01-09T15:00:00Z')).pointsData).toBeUndefined();
});
