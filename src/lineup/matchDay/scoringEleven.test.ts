/*
 * Runs short squad strings through the scoring of a finished day and of a running one, and
 * compares the formation and the eleven that result. The big table holds squads on which both must
 * agree, and a separate test shows where they part after five substitutions. The remaining tests
 * cover how each decides that a player counts: by his stats row on a past day, by live matches and
 * the lists of those who played on a running one.
 */
import appConfig from '@/config';
import type { LiveMatchRecord } from '@/store/records/matches';
import type { GamestatsRow } from '@/store/records/playerFile';
import type { ClassicRole } from '@/store/records/players';
import { getElevenPlaying } from './getElevenPlaying';
import { getLiveElevenPlaying } from './getLiveElevenPlaying';

const day = 7;

/** Such as "P1 D1 D2 (C1)": who is in brackets did not play. */
function squadOf(lineup: string) {
  // The id's first letter is the role, and the position in the string is the place: the first
  // eleven start, the others are the bench in the order in which they come on.
  const players = lineup.split(' ').map((entry) => {
    const player_id = entry.replace(/[()]/g, '');
    const played = !entry.startsWith('(');
    const row = { player_id, player_name: '', season: appConfig.currentSeason, day, vote: played ? 6 : null };
    const role = player_id.charAt(0) as ClassicRole;
    return { player_id, played, role, team_name_short: 'PIS', gamestats: [row as GamestatsRow] };
  });
  return {
    lineup: players.map(({ player_id }) => player_id),
    playersById: Object.fromEntries(players.map((player) => [player.player_id, player])),
    played: players.filter(({ played }) => played).map(({ player_id }) => player_id),
  };
}

/**
 * With a record for Pisa the match has begun, so on the running day whoever is in brackets is
 * missing. Without one he would still count.
 */
const live = { Pisa: { teamHome: 'Pisa', teamAway: 'Como' } as LiveMatchRecord };

function scoring(formation: string, squad: string) {
  const { lineup, playersById, played } = squadOf(squad);
  const past = getElevenPlaying(formation, [], lineup, playersById, `${day}`, [0]);
  // Bench players who played are passed among the starters too. That changes nothing, as both
  // lists are merged into one set.
  const running = getLiveElevenPlaying(formation, [], lineup, playersById, played, [], live, {}, {}, [0]);
  return [past, running].map((eleven) => `${eleven.formation}: ${eleven.playingPlayers.join(' ')}`);
}

const starters = 'P1 D1 D2 D3 D4 C1 C2 C3 C4 A1 A2';

// In the case of the second role, A2 is missing from a 3-5-2 and C6 waits first. He would make it
// 3-6-1, which no squad can line up in, so D4 comes on and makes it 4-5-1. With six to replace, A3
// would be the sixth substitute, and both days end with a reserve because no other role is
// waiting.
test.each([
  ['everybody played', '4-4-2', `${starters} P2 D5`, '4-4-2: P1 D1 D2 D3 D4 C1 C2 C3 C4 A1 A2'],
  [
    'a goalkeeper for the goalkeeper',
    '4-4-2',
    '(P1) D1 D2 D3 D4 C1 C2 C3 C4 A1 A2 C5 (P2) P3',
    '4-4-2: P3 D1 D2 D3 D4 C1 C2 C3 C4 A1 A2',
  ],
  [
    'nobody else for the goalkeeper',
    '4-4-2',
    '(P1) D1 D2 D3 D4 C1 C2 C3 C4 A1 A2 D5 C5',
    '4-4-2: riserva D1 D2 D3 D4 C1 C2 C3 C4 A1 A2',
  ],
  [
    'a defender too many, and a midfielder too few',
    '4-4-2',
    'P1 D1 D2 D3 D4 D5 C1 C2 C3 A1 A2 C4',
    '4-4-2: P1 D1 D2 D3 D4 C1 C2 C3 C4 A1 A2',
  ],
  [
    'a midfielder for a defender',
    '4-4-2',
    'P1 (D1) D2 D3 D4 C1 C2 C3 C4 A1 A2 P2 (D5) C5 A3',
    '3-5-2: P1 D2 D3 D4 C1 C2 C3 C4 C5 A1 A2',
  ],
  [
    'a forward, who is the first on the bench',
    '4-4-2',
    'P1 (D1) D2 D3 D4 C1 C2 C3 C4 A1 A2 A3 C5',
    '3-4-3: P1 D2 D3 D4 C1 C2 C3 C4 A1 A2 A3',
  ],
  [
    'the second role, as the first makes no formation',
    '3-5-2',
    'P1 D1 D2 D3 C1 C2 C3 C4 C5 A1 (A2) C6 D4',
    '4-5-1: P1 D1 D2 D3 D4 C1 C2 C3 C4 C5 A1',
  ],
  [
    'no formation for a short midfield',
    '4-3-3',
    'P1 D1 D2 D3 D4 (C1) C2 C3 A1 A2 A3 D5 A4',
    '4-3-3: P1 D1 D2 D3 D4 C2 C3 riserva A1 A2 A3',
  ],
  [
    'no formation for the midfield, but for the attack',
    '4-3-3',
    'P1 D1 D2 D3 D4 (C1) C2 C3 A1 A2 (A3) D5',
    '5-3-2: P1 D1 D2 D3 D4 D5 C2 C3 riserva A1 A2',
  ],
  [
    'six to replace',
    '4-4-2',
    '(P1) (D1) (D2) D3 D4 (C1) (C2) C3 C4 (A1) A2 P2 D5 D6 C5 C6 A3',
    '4-4-2: P2 D3 D4 D5 D6 C3 C4 C5 C6 A2 riserva',
  ],
])('who scores: %s', (_, formation, squad, expected) => {
  expect(scoring(formation, squad)).toEqual([expected, expected]);
});

test('after five substitutions only the running day changes the formation', () => {
  // P2, D5, D6, C5 and C6 use up the five substitutions. The past day then settles the place of A3
  // as a reserve. The running day finds the attack short and goes to 5-4-1 for D7, then to 5-3-2
  // as the midfield lacks one. From there the next step would lead back to 5-4-1, which it has
  // left, so it stops.
  const squad = '(P1) (D1) (D2) D3 D4 (C1) (C2) C3 C4 (A1) A2 P2 D5 D6 D7 C5 C6 C7 A3';
  expect(scoring('4-4-2', squad)).toEqual([
    '4-4-2: P2 D3 D4 D5 D6 C3 C4 C5 C6 A2 riserva',
    '5-3-2: P2 D3 D4 D5 D6 D7 C3 C4 C5 A2 riserva',
  ]);
});

test('a past day without ratings leaves reserves alone, and a postponed match counts', () => {
  const { lineup, playersById } = squadOf(starters);
  const onDay = (own: number | undefined) => getElevenPlaying('4-4-2', [], lineup, playersById, own, [0]);
  // Nobody has a row for day 8, so every line is short, but no bench player waits who could change
  // the formation.
  expect(new Set(onDay(8).playingPlayers)).toEqual(new Set(['riserva']));
  expect(onDay(undefined).formation).toBe('4-4-2');

  const [row] = playersById.D1?.gamestats ?? [];
  // The row is changed in place, so later calls see it. Here politico alone makes D1 count; below
  // it has to be null again, or he would count in spite of no_vote.
  Object.assign(row ?? {}, { vote: null, politico: 1 });
  expect(onDay(day).playingPlayers).toContain('D1');
  Object.assign(row ?? {}, { vote: 6, politico: null, no_vote: 1 });
  expect(onDay(day).playingPlayers).not.toContain('D1');
});

test.each([
  ['has no live record yet', { home: {} }, true],
  ['runs without him at home', {}, false],
  ['runs without him away', { home: {}, away: live }, false],
  ['saw him come on', { substitutes: ['D1'] }, true],
  ['is postponed', { states: { Pisa: 'postponed' } }, true],
  ['cannot be known without a club', { substitutes: ['D1'], club: '' }, false],
])('on the running day, a player whose match %s', (_, given, counts) => {
  // Unless a case says otherwise, Pisa's match at home has begun and D1 is in neither list, so he
  // does not count.
  const { home, away, substitutes, states, club } = {
    ...{ home: live, away: {}, substitutes: [], states: {}, club: 'PIS' },
    ...given,
  };
  const playersById = { D1: { role: 'D' as const, team_name_short: club } };
  const { playingPlayers } = getLiveElevenPlaying(
    ...(['4-4-2', [], ['D1', null], playersById, [], substitutes, home, away, states, [0]] as const),
  );
  expect(playingPlayers.includes('D1')).toBe(counts);
});
