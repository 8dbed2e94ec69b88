/*
 * Runs single players through matchDayPlayers and then checks the rating, the score and the event
 * icons that voteRules derives from them. Going through the real join means that the match phase
 * comes from the calendar and the live record, as it does in use. One table covers the running
 * day, where the day is undefined, and another covers day 12 as a day that is over.
 */
import appConfig from '@/config';
import type { BRVMatch } from '@/store/records/game';
import type { LiveMatchRecord, LivePlayerEvents } from '@/store/records/matches';
import type { GamestatsRow } from '@/store/records/playerFile';
import type { PlayerWithStats } from '@/store/records/players';
import type { NextMatch } from '@/store/records/seasons';
import { matchDayPlayers } from './matchDayPlayers';
import { getBonuses, getBonusVote, getVote } from './voteRules';

/**
 * A fixed clock keeps the cases independent of the day they run on. BEFORE is an hour earlier, so
 * a calendar match at that time counts as begun.
 */
const NOW = Date.parse('2025-03-02T15:00:00Z');
const BEFORE = '2025-03-02T14:00:00Z';
const LATER = '2025-03-02T18:00:00Z';

interface Case {
  /** Of the live record; without one there is none. */
  status?: number;
  /**
   * BEFORE when left out. A live record's status outweighs this date, so status 6 means postponed
   * even with LATER.
   */
  match_date?: string;
  state?: string;
  events?: Partial<LivePlayerEvents>;
  isPlaying?: boolean;
  /**
   * Stored for the home side only, and left out when 0. The score uses just its sign, in steps of
   * 0.5.
   */
  training?: number;
  gamestats?: Partial<GamestatsRow>[];
}

/** An Inter player in both lineups, who has trained for the home side. */
function playerIn({ status, match_date = BEFORE, state = 'scheduled', events, ...rest }: Case) {
  const { isPlaying = false, training, gamestats } = rest;
  const clubs = { home_team: 'Inter', away_team: 'Milan' };
  const players = matchDayPlayers(
    ['x'],
    { home_trained_players: training ? { x: { value: training } } : {} } as BRVMatch,
    { x: { player_id: 'x', role: 'A', team_name_short: 'INT', gamestats } as PlayerWithStats },
    {
      live: status === undefined ? [] : [{ teamHome: 'Inter', teamAway: 'Milan', status } as LiveMatchRecord],
      calendar: [{ ...clubs, match_date, state } as NextMatch],
      events: { x: events as LivePlayerEvents },
      onPitch: new Set(isPlaying ? ['x'] : []),
    },
    NOW,
  );
  if (!players.x) throw new Error('He is missing');
  return players.x;
}

test.each<[string, Case, unknown, unknown]>([
  ['his match is tomorrow', { match_date: LATER }, '-', 6],
  ['the feed knows it already', { match_date: LATER, status: 0, training: 0.5 }, '-', 6],
  ['the kick-off is late', { status: 0 }, '-', 6],
  ['called off by the calendar', { state: 'postponed' }, 6, 6],
  ['called off on the day', { status: 6, match_date: LATER, training: -0.5 }, 6, 5.5],
  ['on the bench so far', { status: 1 }, '-', '-'],
  ['never came on', { status: 4 }, 'SV', 'SV'],
  ['too short for a rating', { status: 4, isPlaying: true, events: { vote: 'SV', bonus: 1 } }, 'SV', 'SV'],
  ['nothing done but well', { status: 3, isPlaying: true, events: { vote: 7, bonus: 0 } }, 7, 7],
  ['scored, trained', { status: 2, isPlaying: true, events: { vote: 7, bonus: 3 }, training: 0.5 }, 7, 10.5],
])('running day, %s', (_, given, vote, score) => {
  const player = playerIn(given);
  expect([getVote(player, undefined), getBonusVote(player, 'home', undefined)]).toEqual([vote, score]);
});

const season = appConfig.currentSeason;
/**
 * These figures alone are worth 9; training lifts that to the 9.5 expected below.
 */
const scorer = { day: 12, season, vote: 6.5, gol_fatti: 1, amm: 1 };

// A row of another day or season is treated like no row at all. A player without a rating still
// shows his events, and an awarded 6 takes no training bonus.
test.each<[string, Case, unknown, unknown, unknown]>([
  ['no statistics', { gamestats: [{ ...scorer, day: 11 }] }, 'SV', 'SV', []],
  ['those of another season', { gamestats: [{ ...scorer, season: 's_20_21' }] }, 'SV', 'SV', []],
  ['not rated', { gamestats: [{ ...scorer, no_vote: true }] }, 'SV', 'SV', ['yellow_card', 'gol_fatto']],
  [
    'awarded a rating',
    { gamestats: [{ ...scorer, vote: null, politico: true }], training: 0.5 },
    6,
    6,
    'politico',
  ],
  [
    'rated and trained',
    { gamestats: [scorer], training: 0.5 },
    6.5,
    9.5,
    ['bonus', 'yellow_card', 'gol_fatto'],
  ],
])('day that is over, %s', (_, given, vote, score, bonuses) => {
  const player = playerIn(given);
  const shown = [getVote(player, 12), getBonusVote(player, 'home', 12), getBonuses(player, 'home', 12)];
  expect(shown).toEqual([vote, score, bonuses]);
});

test('live events run from the outer edge to the middle on both sides', () => {
  const player = playerIn({ events: { bonusList: ['gol_fatto', 'sub_out'] }, training: -0.5 });
  // The training icon stands at the outer edge, which is the left for the home side. The away list
  // is reversed and has no icon for training, since he trained for the home side only.
  expect(getBonuses(player, 'home', undefined)).toEqual(['malus', 'gol_fatto', 'sub_out']);
  expect(getBonuses(player, 'away', undefined)).toEqual(['sub_out', 'gol_fatto']);
});
