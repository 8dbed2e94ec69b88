/*
 * Checks that the ranking endpoints agree with each other and with the matches behind them.
 * stageOf gathers a stage's leaderboard, calendar and table, and pointsFrom recounts the table's
 * points from the calendar's results. The tests share one sandbox whose match day moves forward,
 * from the starting day to 28 and then to 38, so their order matters.
 */
import type { BRVLeaderboard, DivisionRankingRow, DivisionStage, RankingRow } from '@/api/game/rankings';
import type { BRVMatch } from '@/store/records/game';
import { settings } from '../../settings';
import { openSandbox, type TestSandbox } from '../../testing';
import { seededId } from '../../world/random';

const email = 'ornella.bravetti@brivolo.example';
/**
 * Derived from the email in the same way as the account's id, which lets the tests find this
 * manager in the tables.
 */
const ornella = seededId(`account/${email}`);

let sandbox: TestSandbox;
beforeAll(async () => {
  sandbox = await openSandbox();
});
afterAll(() => sandbox.close());

async function ask<Reply>(
  path: string,
  body?: unknown,
  signedIn = { email, password: settings.demo.password },
) {
  // Signs in for each request, so a token cannot run out when a test moves the clock.
  const { id_token: token } = await sandbox.logIn(signedIn);
  const method = path === 'get-brv-ranking-new' ? 'GET' : 'POST';
  return (await sandbox.call(`/game/${path}`, body, { token, method })).body as Reply;
}

const stageOf = async (day: number) => ({
  board: await ask<BRVLeaderboard>('get-prev-leaderboard', { day }),
  calendar: await ask<DivisionStage>('get-prev-division-matches', { day }),
  table: await ask<DivisionRankingRow[]>('get-prev-division-ranking', { day }),
});

/** What the calendar's results are worth to a team. */
function pointsFrom({ matches }: DivisionStage, team: string) {
  const own = matches.filter(({ team_home, team_away }) => [team_home, team_away].includes(team));
  return own.reduce((sum, { team_home, result_home, result_away }) => {
    // The goal difference as the team sees it: a 1-2 is -1 for the home team and 1 for the away
    // team.
    const lead = (Number(result_home) - Number(result_away)) * (team_home === team ? 1 : -1);
    return sum + (lead > 0 ? 3 : lead === 0 ? 1 : 0);
  }, 0);
}

test('a played stage has one result everywhere, and decides on the next division', async () => {
  const stage = await stageOf(22);
  expect(stage.calendar).toMatchObject({ leaderboard: { start_day: 21, end_day: 23 } });
  // Ten teams that meet once each make 10 x 9 / 2 = 45 matches.
  expect(stage.calendar.matches).toHaveLength(45);
  expect(stage.table).toHaveLength(10);
  for (const { team_id, total_points } of stage.table) {
    expect(total_points).toBe(pointsFrom(stage.calendar, team_id));
  }
  const place = stage.table.findIndex(({ team_id }) => team_id === ornella) + 1;
  expect(stage.board.position).toBe(place);
  // Days 21 to 23 are the first stage with divisions, so there is no earlier place to show.
  expect(stage.board).not.toHaveProperty('prev_leaderboard');

  const now = await ask<BRVLeaderboard>('get-leaderboard');
  expect(now).toMatchObject({
    start_day: 24,
    prev_leaderboard: stage.board.brv_league_id,
    prev_position: place,
  });
  // The first three go up, places 8 to 10 go down, and those between stay.
  const expected =
    place <= 3 ? stage.board.promotion : place >= 8 ? stage.board.relegation : stage.board.name;
  // Fourth place is left out: a team outside the first three can still rise, which the leaderboard
  // marks as lucky_loser.
  if (place !== 4) expect(now.name).toBe(expected);

  await sandbox.call('/control/match-day', { day: 28 });
  // Another day of the same stage, asked for after a later stage has begun, has to give the same
  // board and table.
  const { board, table } = await stageOf(21);
  expect({ board, table }).toEqual({ board: stage.board, table: stage.table });
});

test('nobody is in a division without a team, or before the first stage', async () => {
  const none = { leaderboard: {}, matches: [] };
  // The demo account has saved no team in this sandbox, so it belongs to no group.
  expect(await ask('get-leaderboard', undefined, settings.demo)).toEqual({});
  expect(await ask('get-division-matches', undefined, settings.demo)).toEqual(none);
  expect(await ask('get-prev-leaderboard', { day: 18 })).toEqual({});
  expect(await ask('get-prev-division-matches', { day: 18 })).toEqual(none);
});

test('the general ranking lists everybody once, with the points that they see themselves', async () => {
  const ranking = await ask<RankingRow[]>('get-brv-ranking-new');
  expect(new Set(ranking.map(([user_id]) => user_id)).size).toBe(ranking.length);
  // Fewer different totals than rows means that some managers are level on points.
  expect(new Set(ranking.map(([, points]) => points)).size).toBeLessThan(ranking.length);
  // Entry 6 is the creator's id, so at least one creator is ranked among the managers.
  expect(ranking.some((row) => row[6])).toBe(true);
  const { brv_points } = await ask<{ brv_points: { value: number }[] }>('get-brv-info');
  expect(ranking.find(([user_id]) => user_id === ornella)?.[1]).toBe(brv_points[0]?.value);
});

test('whoever comes back after the season finds all of it played by full teams', async () => {
  await sandbox.call('/control/match-day', { day: 38 });
  await sandbox.call('/control/clock', { now: Date.now() + 4 * 24 * 3_600_000 });
  // The mark for the season's end needs a current day past the last one and a board of the last
  // stage, here days 36 to 38.
  expect(await ask('get-leaderboard')).toMatchObject({ end_season: true, start_day: 36 });
  const matches = await ask<BRVMatch[]>('get-brv-previous-matches');
  const ranked = matches.filter(({ type }) => type === 'ranked');
  expect(ranked).toHaveLength(3);
  for (const { team_home_lineup, team_away_lineup } of ranked) {
    // Both sides need a lineup of 25 players, also on days that went by without anybody asking.
    expect([team_home_lineup, team_away_lineup].map((lineup) => lineup?.players.length)).toEqual([25, 25]);
  }
});
