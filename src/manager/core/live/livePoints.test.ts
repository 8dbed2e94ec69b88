/*
 * Plays invented match days through both steps of live scoring and checks one match. First
 * playingTeams decides who is fielded, then livePoints counts what those teams are worth; both get
 * the same matches, players and calendar. By default the away side has a full lineup and the home
 * side none, so a case states only what it changes.
 */
import type { Records } from '@/lineup/matchDay/scoringEleven';
import type { BRVMatch, OwnedItem } from '@/store/records/game';
import type { LiveMatchRecord, LivePlayerEvents } from '@/store/records/matches';
import type { NextMatch } from '@/store/records/seasons';
import { livePoints } from './livePoints';
import { playingTeams } from './playingTeams';

/**
 * The first letter of an id is the player's role, which squad reads from it.
 */
const eleven = ['P1', 'D1', 'D2', 'D3', 'D4', 'C1', 'C2', 'C3', 'A1', 'A2', 'A3'];
const bench = ['P2', 'D5', 'C4', 'A4'];

/** Everybody plays for Inter but those whom a case moves. */
const squad = (clubs: Record<string, string> = {}): Records =>
  Object.fromEntries(
    [...eleven, ...bench].map((id) => [id, { role: id[0] as 'P', team_name_short: clubs[id] ?? 'INT' }]),
  );

const calendar = [{ home_team: 'Inter', away_team: 'Milan', state: 'scheduled' }] as NextMatch[];
const interMilan = (status: number) => ({ teamHome: 'Inter', teamAway: 'Milan', status }) as LiveMatchRecord;
const lineup = (ids: readonly string[], formation = '4-3-3') => ({
  formation,
  players: ids.map((player_id, position) => ({ player_id, position })),
});

interface Day {
  live?: LiveMatchRecord[];
  calendar?: NextMatch[];
  onSheet?: readonly string[];
  events?: Record<string, Partial<LivePlayerEvents>>;
  players?: Records;
}

function play(match: Partial<BRVMatch>, day: Day = {}) {
  const players = day.players ?? squad();
  const known = { live: day.live ?? [], calendar: day.calendar ?? calendar };
  // The case is spread last, so its fields replace the defaults.
  const matches = [{ type: 'ranked', team_away_lineup: lineup([...eleven, ...bench]), ...match } as BRVMatch];
  const teams = playingTeams(matches, players, { ...known, starters: day.onSheet ?? [], substitutes: [] });
  const events = (day.events ?? {}) as Record<string, LivePlayerEvents>;
  // Both steps answer with one entry per match; the two entries of the only match are joined, so a
  // case can check team and points together.
  return { ...teams[0], ...livePoints(matches, teams, players, { ...known, events })[0] };
}

const votes = (ids: readonly string[], vote: number) => Object.fromEntries(ids.map((id) => [id, { vote }]));
const item = (level: number, fields: Partial<OwnedItem['item']>): OwnedItem[] => [
  { item_id: 'i', level, item: { item_id: 'i', ...fields } },
];

// Eleven times 6 is 66, and the goalkeeper adds 0.5. The four defenders of 4-3-3 bring 1 more,
// 67.5 in all, while the three of 3-4-3 bring nothing, which leaves 66.5.
test.each([
  ['4-3-3', eleven, 67.5, 1],
  ['3-4-3', ['P1', 'D1', 'D2', 'D3', 'C1', 'C2', 'C3', 'C4', 'A1', 'A2', 'A3'], 66.5, 1],
])('before the first whistle everybody counts 6: %s', (formation, ids, awayPoints, awayScore) => {
  const expected = { awayPoints, awayScore, awayGoalkeeper: 0.5 };
  expect(play({ team_away_lineup: lineup(ids, formation) })).toMatchObject(expected);
  // The match is recorded, but nobody is on its sheet yet.
  expect(play({ team_away_lineup: lineup(ids, formation) }, { live: [interMilan(0)] })).toMatchObject(
    expected,
  );
});

test('once his match has begun a player counts with his vote, or not at all', () => {
  const onSheet = eleven;
  const live = [interMilan(1)];
  // C1 has no vote yet and C2 is 'SV': both add nothing, yet they stay in the team because they
  // are on the sheet.
  const rated = { ...votes(eleven, 6), A1: { vote: 7, bonus: 3 }, C1: {}, C2: { vote: 'SV' as const } };
  const played = play({}, { live, onSheet, events: rated });
  // Eight votes of 6, one of 7 with a goal, the defence and the clean sheet.
  expect(played).toMatchObject({ awayTeam: eleven, awayPoints: 48 + 10 + 1 + 0.5, awayScore: 0 });
});

test('who is not on the sheet is replaced, and where nobody is left an official reserve plays', () => {
  const live = [interMilan(1)];
  // C4 comes in for C1 and is listed after C3. Neither goalkeeper is on the sheet, so 'riserva'
  // takes the goal.
  const onSheet = [...eleven, ...bench].filter((id) => id !== 'C1' && id !== 'P1' && id !== 'P2');
  const { awayTeam, awayPoints } = play({}, { live, onSheet, events: votes(onSheet, 6) });
  expect(awayTeam).toEqual(['riserva', 'D1', 'D2', 'D3', 'D4', 'C2', 'C3', 'C4', 'A1', 'A2', 'A3']);
  // The reserve counts 3 and the ten others 6 each; neither defence nor clean sheet adds anything
  // here.
  expect(awayPoints).toBe(3 + 60);
});

test.each([
  ['calendar', { calendar: [{ ...calendar[0], state: 'postponed' } as NextMatch] }],
  ['match itself', { live: [interMilan(6)] }],
])('a postponed match counts 6 without a clean sheet, as the %s says', (_, day) => {
  // Eleven times 6 and 1 for the defence make 67; the 0.5 of the goalkeeper is missing.
  expect(play({}, day)).toMatchObject({ awayTeam: eleven, awayPoints: 67, awayGoalkeeper: 0 });
});

test('training, stadium and badge add to the points; a side without a lineup has only its stadium', () => {
  // A1 is fielded and A4 sits on the bench, so of the two training values only the 0.5 counts.
  const match: Partial<BRVMatch> = {
    away_trained_players: { A1: { value: 0.5 }, A4: { value: 2 } },
    team_home_info: {
      user_id: 'c',
      userItems: item(3, { category: { type: 'stadium', level: 3, name: '', bonus_value: 1.5 } }),
    },
    team_away_info: { user_id: 'u', userItems: item(4, { item_type: 'badge' }) },
  };
  const expected = { homeTeam: [], homePoints: 1.5, homeScore: 0, homeBonus: 1.5, awayTrainingBonus: 0.5 };
  // The usual 67.5 and 0.5 for training make 68, so the badge adds nothing in a ranked match.
  expect(play(match)).toMatchObject({ ...expected, awayPoints: 68 });
  // In a creator match the same badge of level 4 brings 2 more, hence 70.
  expect(play({ ...match, type: 'creator' })).toMatchObject({ ...expected, awayPoints: 70 });
});
