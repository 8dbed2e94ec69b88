/*
 * Tests the live parts of a match day together: the running minute, the timeline a viewer keeps,
 * the grouping by status and the standings. The clock is faked, so minutes come out exactly. The
 * timeline test goes through the app's real store, whose state lasts from one dispatch to the
 * next.
 */
import { act, render, renderHook, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type { MatchTimeline } from '@/store/records/matches';
import { updateDayMatchData } from '@/store/slices/matches';
import { store } from '@/store/store';
import { createStandings } from './createStandings';
import { groupMatches } from './groupMatches';
import { LiveMatchCounter } from './LiveMatchCounter';
import { useTimeline } from './useTimeline';

/**
 * Without a zone this is local time, which does no harm: the kick-offs below are offsets from it.
 */
const now = Date.parse('2025-02-02T15:00');
const MINUTE = 60_000;
/**
 * `times` is spread last, so a case can add the start of either half; without it the match has no
 * start times.
 */
const live = (status: number, times: Partial<MatchTimeline> = {}): MatchTimeline => ({
  teamHome: 'Roma',
  teamAway: 'Como',
  goalHome: 0,
  goalAway: 0,
  events: [],
  status,
  ...times,
});

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

// Setting `now` fixes the current date as well as the timers.
beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

// Ten minutes and five seconds into a half is its 11th minute, hence 11' and, after the break, 45
// + 11 = 56'. A kick-off still ahead reads 1', and a second half without a start time reads 46'.
test.each([
  [live(1, { fhDate: now - 10 * MINUTE - 5000 }), "11'"],
  [live(1, { fhDate: now + 3 * MINUTE }), "1'"],
  [live(2, { fhDate: now - 50 * MINUTE }), 'Intervallo'],
  [live(3, { fhDate: now - 75 * MINUTE, shDate: now - 10 * MINUTE - 5000 }), "56'"],
  [live(3), "46'"],
])('%j reads %s', (match, text) => {
  render(<LiveMatchCounter currentMatch={match} />);
  screen.getByText(text);
});

test('the minute runs on while a half is played, and only then', () => {
  const { rerender } = render(<LiveMatchCounter currentMatch={live(1, { fhDate: now })} />);
  act(() => jest.advanceTimersByTime(2 * MINUTE));
  screen.getByText("3'");
  rerender(<LiveMatchCounter currentMatch={live(4, { fhDate: now })} />);
  expect(screen.toJSON()).toBeNull();
  // Once the match is over no timer may be left behind, or it would go on ticking for a counter
  // that shows nothing.
  expect(jest.getTimerCount()).toBe(0);
});

test('a match that somebody is looking at stays as it ended when the next match day begins', () => {
  const match = { home_team: 'Roma', away_team: 'Como' };
  const hear = (matchTimeline: Record<string, MatchTimeline>) =>
    act(() => store.dispatch(updateDayMatchData({ matchTimeline })));
  // Each call mounts a new viewer. The first stays mounted through what follows; the one opened at
  // the end has no memory of the match.
  const open = () => renderHook(() => useTimeline(match), { wrapper });
  const { result } = open();
  expect(result.current).toBeUndefined();
  hear({ Roma_Como: live(3) });
  hear({ Roma_Como: live(4) });
  // The next match day: the store no longer has the match, so what the first viewer still shows
  // comes from its own state.
  hear({});
  expect(result.current).toMatchObject({ status: 4 });
  expect(open().result.current).toBeUndefined();
});

test('a match stands among those to play unless it is in progress or over', () => {
  const clubs = ['0', '1', '2', '3', '4', '5', '6', 'unheard'];
  // Each home club is named after the status its match will get, which lets the expected groups be
  // read as lists of statuses.
  const matches = clubs.map((home_team) => ({
    calendar_match_id: home_team,
    home_team,
    away_team: 'Como',
    match_date: '',
  }));
  // The first seven get a timeline; 'unheard' is left without one and must land among those to
  // play.
  const timelines = Object.fromEntries(
    clubs.slice(0, 7).map((status) => [`${status}_Como`, live(Number(status))]),
  );
  const { live: inProgress, finished, toPlay } = groupMatches(matches, timelines);
  const names = [inProgress, finished, toPlay].map((group) =>
    group.map(({ home_team }) => home_team).join(' '),
  );
  expect(names).toEqual(['1 2 3', '4', '0 5 6 unheard']);
});

test('the standings keep their order and tell the goal difference', () => {
  const figures = { points: 3, matches: 2, wins: 1, draws: 0, losses: 1 };
  const club = (name: string, position: number, scores_for: number, scores_against: number) => ({
    ...figures,
    standing_id: name,
    name,
    position,
    scores_for,
    scores_against,
  });
  // Lecce is second but given first, which shows that the rows are not sorted by position.
  const { rows, columns } = createStandings([club('Lecce', 2, 1, 8), club('Roma', 1, 4, 2)]);
  expect(rows.map(({ team, scores_plus_minus }) => [team, scores_plus_minus])).toEqual([
    ['Lecce', -7],
    ['Roma', 2],
  ]);
  expect(columns).toHaveLength(11);
  // With no clubs the columns are still complete.
  expect(createStandings([])).toMatchObject({ rows: [], columns });
});
