import { matchesReducer, updateDayMatchData, updateMatchData } from './matches';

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
  expect(matchesReducer(state, updateDayMatchData({ events: {} })).dayMatches).toBeUndefined();
});
