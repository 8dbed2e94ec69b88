/*
 * Tests the season's data and what creators may change in it, through calls to one shared sandbox.
 * The first tests compare endpoints with each other and with the world's player data: standings
 * against results, line-ups against clubs, injuries against recent starts. The last one writes as
 * several accounts, and takes back its forecast and its line-up.
 */
import { randomUUID } from 'node:crypto';
import type { NextMatches } from '@/api/main/calendar';
import type { CalendarMatch, StandingsRow } from '@/store/records/matches';
import type { NextMatch, ProbableLineups } from '@/store/records/seasons';
import { settings } from '../../settings';
import { openSandbox, type TestSandbox } from '../../testing';
import { worldPlayers } from '../../world/players';
import { playerFile } from '../../world/players/playerFile';
import { currentSeason } from '../../world/players/seasonCodes';

let sandbox: TestSandbox;
beforeAll(async () => {
  sandbox = await openSandbox();
});
afterAll(() => sandbox.close());

/**
 * Asks without a token, so it suits only what is open to anyone.
 */
const ask = async (path: string) => (await sandbox.call(`/main/${path}`, {})).body;
/**
 * Signs in one of the sandbox's own accounts, which share the demo password, and returns a sender
 * bound to its token along with its creator_id.
 */
async function signedIn(name: string) {
  const known = { email: `${name}@brivolo.example`, password: settings.demo.password };
  const { id_token: token } = await sandbox.logIn(known);
  const send = (path: string, body?: unknown) => sandbox.call(`/main/${path}`, body, { token });
  return { send, creator_id: (await send('user')).body.creator_id };
}

test('the standings are what the played matches add up to', async () => {
  const matches: CalendarMatch[] = await ask('calendar/played-matches');
  // 23 match days of ten matches each.
  expect(matches).toHaveLength(23 * 10);
  const table = new Map<string, number[]>();
  for (const { home_team, away_team, home_result, away_result } of matches) {
    // Narrows the results to numbers for the sums below, and fails on a played match without a
    // score.
    if (typeof home_result !== 'number' || typeof away_result !== 'number')
      throw new Error('A played match has no result');
    const points = home_result > away_result ? [3, 0] : home_result < away_result ? [0, 3] : [1, 1];
    // Adds a row of points, matches, goals for and goals against to the club's total, starting
    // from zeros. A 2-1 home win adds [3, 1, 2, 1] to the home club and [0, 1, 1, 2] to the other.
    const add = (club: string, row: number[]) =>
      table.set(
        club,
        row.map((value, place) => value + (table.get(club)?.[place] ?? 0)),
      );
    add(home_team, [points[0] ?? 0, 1, home_result, away_result]);
    add(away_team, [points[1] ?? 0, 1, away_result, home_result]);
  }

  const standings: StandingsRow[] = await ask('standings');
  expect(standings.map(({ position }) => position)).toEqual(standings.map((_, place) => place + 1));
  // Only the falling order of points is checked; how clubs level on points are ranked is left
  // open.
  expect(standings.map(({ points }) => points)).toEqual(
    standings.map(({ points }) => points).sort((one, other) => other - one),
  );
  for (const row of standings) {
    const { name, points, matches: played, wins, draws, losses, scores_for, scores_against } = row;
    // The name stands on both sides so that a failure shows which club is wrong.
    expect([name, points, played, scores_for, scores_against]).toEqual([name, ...(table.get(name) ?? [])]);
    expect([3 * wins + draws, wins + draws + losses]).toEqual([points, played]);
  }

  const calendar: CalendarMatch[] = await ask('calendar/all');
  expect(calendar).toHaveLength(38 * 10);
  // An unplayed match has null as its result. The rest must equal the played matches, in the same
  // order too.
  expect(calendar.filter(({ home_result }) => home_result !== null)).toEqual(matches);
});

test('every club is expected to field eleven of its own, and none of its absent players', async () => {
  const clubOf = new Map(worldPlayers.map(({ player_id, club }) => [player_id, club]));
  const lineups: ProbableLineups = await ask('exp-lineups');
  expect(Object.keys(lineups)).toHaveLength(20);
  for (const [club, { starters, substitutes, injured, suspended, lineup, module }] of Object.entries(
    lineups,
  )) {
    const listed = [...starters, ...substitutes, ...injured, ...suspended].map((entry) => entry?.player_id);
    // No player may be in two lists. An open place reads as undefined, so a second one in the same
    // club would count as a duplicate and fail.
    expect(new Set(listed).size).toBe(listed.length);
    // Besides them a bench may have an open place and a youngster who is in no list.
    const known = listed.flatMap((id) => clubOf.get(id ?? '') ?? []);
    expect(new Set(known)).toEqual(new Set([club]));
    expect(listed.length - known.length).toBeLessThanOrEqual(2);
    expect(starters).toHaveLength(11);
    // The rows of the formation, joined, must give the starters in the same order.
    expect(Object.values(lineup).flat()).toEqual(starters.map((entry) => entry?.player_id));
    expect(module).toMatch(/^(4-3-3|4-3-2-1|3-4-3|4-4-2|3-5-2)$/);
    expect(injured.every(({ revidazurid_state }) => revidazurid_state === 'injured')).toBe(true);
  }
});

test('the next match day has a postponed match, and regular starters who are injured', async () => {
  const { day, nextMatches }: NextMatches = await ask('calendario/next-matches');
  expect(nextMatches.filter(({ state }) => state === 'postponed')).toHaveLength(1);

  const lineups: ProbableLineups = await ask('exp-lineups');
  const injured = Object.values(lineups).flatMap((lineup) => lineup.injured);
  // Regulars are those who started each of the last five matches in the player file up to the day
  // before; at least one of them must be among the injured.
  const lately = playerFile(currentSeason, day - 1).filter(
    ({ gamestats }) => gamestats?.titolare?.slice(-5).every(Boolean) && gamestats.titolare.length === day,
  );
  const regulars = new Set(lately.map(({ player_id }) => player_id));
  expect(injured.filter(({ player_id }) => regulars.has(player_id))).not.toHaveLength(0);
});

test('creators publish values, forecasts and starters under their own names alone', async () => {
  const [palmira, radio, demo] = await Promise.all(['ziapalmira', 'radiorigorino', 'demo'].map(signedIn));
  if (!palmira || !radio || !demo) throw new Error('Somebody is missing');
  const { creator_id } = palmira;

  const value = { creator_id, deployability_id: randomUUID(), player_id: 'p1', day: 30 };
  // Both send the first creator's id with a token of their own and must be refused.
  for (const { send } of [radio, demo]) {
    expect((await send('deployability/update', { ...value, advise: 'up' })).status).toBe(403);
  }
  await palmira.send('deployability/update', { ...value, advise: 'up' });
  // The same deployability_id again: the score joins the stored advice in one entry instead of
  // making a second.
  await palmira.send('deployability/update', { ...value, deployability_value: 7.5 });
  expect((await demo.send('deployability', { creator_id, day: 30 })).body).toEqual([
    { ...value, advise: 'up', deployability_value: 7.5 },
  ]);
  // Without a day no entry matches, so the list is empty rather than complete.
  expect((await demo.send('deployability', { creator_id })).body).toEqual([]);

  // Fetches the first match anew each time, so that every check sees what is stored by then.
  const forecast = async (): Promise<NextMatch> => (await ask('calendario/next-matches')).nextMatches[0];
  const { calendar_match_id, pronostici } = await forecast();
  const change = { calendar_match_id, creator_id, where: 'home' };
  expect((await radio.send('calendar/update-match', { ...change, value: '9' })).status).toBe(403);
  expect((await palmira.send('calendar/update-match', { ...change, value: 'tanti' })).status).toBe(400);
  // The value travels as text and comes back as the number 9, beside an away forecast that must
  // not change.
  await palmira.send('calendar/update-match', { ...change, value: '9' });
  const away = pronostici?.[creator_id]?.away;
  expect((await forecast()).pronostici).toEqual({ ...pronostici, [creator_id]: { home: 9, away } });
  // An empty text withdraws the home forecast and leaves the away one.
  await palmira.send('calendar/update-match', { ...change, value: '' });
  expect((await forecast()).pronostici?.[creator_id]).toEqual({ away });

  const { Roma: before }: ProbableLineups = await ask('exp-lineups');
  const idsOf = (entries: ({ player_id: string } | null)[] = []) => entries.map((entry) => entry?.player_id);
  const [first] = before?.substitutes.filter((entry) => entry?.role === 'P') ?? [];
  // The first substitute with role "P" takes the first starter's place; the other ten stay where
  // they are.
  const starters = [first?.player_id, ...idsOf(before?.starters).slice(1)];
  expect((await demo.send('update-expected-lineups', { team: 'Roma', starters })).status).toBe(403);
  // The creator who may change Roma's line-up is refused when sending the same players for Lazio.
  expect((await palmira.send('update-expected-lineups', { team: 'Lazio', starters })).status).toBe(400);
  await palmira.send('update-expected-lineups', { team: 'Roma', starters });
  expect(idsOf((await ask('exp-lineups')).Roma.starters)).toEqual(starters);
  // Nineteen of the twenty clubs are left once Roma's line-up has been sent.
  expect((await palmira.send('get-expected-lineups-to-update')).body).toHaveLength(19);
  // Deleting the sent line-up must bring back the one read at the start.
  await palmira.send('delete-expected-lineups', { team: 'Roma' });
  expect((await ask('exp-lineups')).Roma).toEqual(before);
});
