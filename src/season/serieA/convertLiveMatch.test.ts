/*
 * Sends raw feed values through `readLiveMatch` and then `convertLiveMatch`, so the two are tested
 * as the pair they form in use. `convert` supplies the match around the players and pulls out the
 * timeline, which the cases compare directly.
 */
import { convertLiveMatch } from './convertLiveMatch';
import { readLiveMatch } from './readLiveMatch';

/**
 * Ids 1 to 5 are known to the app. A player with another id, such as 9 below, stands for one the
 * app cannot match.
 */
const ids = new Map(['1', '2', '3', '4', '5'].map((id) => [id, `p${id}`]));
const player = (id: number, index: number, vote?: number, events?: unknown, eventsMinutes?: unknown) => ({
  id,
  name: `N${id}`,
  index,
  vote,
  events,
  eventsMinutes,
});

function convert(sides: { playersHome?: unknown; playersAway?: unknown }) {
  const record = readLiveMatch({ teamHome: 'Roma', teamAway: 'Como', status: 3, goalHome: 1, ...sides });
  if (!record) throw new Error('The match could not be read');
  const converted = convertLiveMatch(record, ids);
  return { ...converted, timeline: converted.matchTimeline.Roma_Como?.events ?? [] };
}

test('who starts, who comes on and who has no rating', () => {
  const { lineups, substitution, events } = convert({
    playersHome: [player(3, 3, 56), player(1, 11, 6.5), player(2, 12, 6)],
    playersAway: [player(4, 1, 52), player(5, 2), { ...player(1, 30, 6, [1]), position: 'ALL' }],
  });
  // Index 11 still starts and 12 comes from the bench. Player 4's vote of 52 means no rating but
  // does count as having played; player 3's 56 does not, and player 5 has no vote at all.
  expect({ lineups, substitution }).toEqual({ lineups: ['p1', 'p4'], substitution: ['p2'] });
  const votes = ['p1', 'p2', 'p3', 'p4', 'p5'].map((id) => events[id]?.vote);
  expect(votes).toEqual([6.5, 6, 'SV', 'SV', undefined]);
  // The away side also has an entry with id 1, a yellow card and the position 'ALL'. Had it not
  // been left out, it would have overwritten p1 with a bonus of -0.5.
  expect(events.p1?.bonus).toBe(0);
});

test('events become bonuses and one timeline for both sides, the latest first in each half', () => {
  const { events, timeline } = convert({
    playersHome: [player(1, 1, 7, [3, 5, 21], [20, 30, -34]), player(9, 2, 6, [1], [-10])],
    playersAway: [player(2, 1, 6, [18, 5], [3, 4]), player(3, 2, 5, [1, 4], [20, 80])],
  });
  // For p1 the codes 3 and 21 give 3 + 1 = 4. Code 5 is unknown and takes its minute 30 along, so
  // 20 and -34 stay with their own events. For p3, -0.5 and -1 add up to -1.5.
  expect(events).toMatchObject({
    p1: { bonusList: ['gol_fatto', 'assist'], bonus: 4, eventsTime: [20, -34] },
    p2: { bonusList: [], bonus: 0 },
    p3: { bonus: -1.5 },
  });
  // Player 9 has no `player_id` and so no entry here, yet his yellow card is in the timeline
  // below.
  expect(Object.keys(events)).toEqual(['p1', 'p2', 'p3']);

  const shown = timeline.map(({ time, homeEvents, awayEvents }) => [
    time,
    homeEvents.map(({ player_name, type }) => `${player_name} ${type}`),
    awayEvents.map(({ player_name, type }) => `${player_name} ${type}`),
  ]);
  // Negative minutes come first, then 80 before 20. Both sides have an event at 20, and they share
  // one entry.
  expect(shown).toEqual([
    [-34, ['N1 assist'], []],
    [-10, ['N9 yellow'], []],
    [80, [], ['N3 goal_conceived']],
    [20, ['N1 goal_done'], ['N3 yellow']],
  ]);
});

test('a record with gaps and missing parts is read as far as it goes', () => {
  // Null, a bare string and a match without its away club are no matches.
  expect([null, 'x', { teamHome: 'Roma' }].map(readLiveMatch)).toEqual([undefined, undefined, undefined]);
  const { events, timeline } = convert({
    // The database gives lists with gaps as records.
    playersHome: { 4: player(1, 1, 6, { 2: 3 }, { 2: 50 }), 7: null, 9: 'x' },
    playersAway: [player(2, 1, 6, [3])],
  });
  // The gaps before place 2 are filled with 0, which is no known code, so the goal keeps its
  // minute 50.
  expect(events.p1).toMatchObject({ bonus: 3, eventsTime: [50] });
  expect(events.p2).toMatchObject({ bonus: 3, eventsTime: [undefined] });
  // One entry for minute 50 and one for the goal whose minute is missing.
  expect(timeline).toHaveLength(2);
});
