/*
 * Plays the game through its endpoints as two signed-in managers, from saving a roster to the
 * points of a settled day. The tests share one sandbox and run in order, and two of them reset it
 * to start from a manager without a team. setClock moves the time and renews both tokens, which
 * ask then sends with each request. Because ask reads the token when it is called, setClock has to
 * run before the first request and after each longer jump in time.
 */
import type { BRVMatch } from '@/store/records/game';
import { settings } from '../../settings';
import { openSandbox, type TestSandbox } from '../../testing';
import { playerById } from '../../world/game/prices';
import { drawnRoster } from '../../world/game/rosters';
import { worldPlayers } from '../../world/players';

const hour = 3_600_000;
/**
 * The match day on which the sandbox starts; the first test checks it against the served one.
 */
const day = 24;

let sandbox: TestSandbox;
const tokens: Record<string, string> = {};

/** A sign-in lasts for minutes: whoever comes back later signs in again. */
async function setClock(now?: number) {
  await sandbox.call('/control/clock', { now });
  tokens.demo = (await sandbox.logIn()).id_token;
  const ornella = { email: 'ornella.bravetti@brivolo.example', password: settings.demo.password };
  tokens.ornella = (await sandbox.logIn(ornella)).id_token;
}

beforeAll(async () => {
  sandbox = await openSandbox();
  await setClock();
});
afterAll(() => sandbox.close());

const ask = async (name: string, path: string, body?: unknown) => {
  // These two paths are read with GET; the other paths go out as POST, even without a body.
  const method = ['get-current-day', 'get-brv-ranking-new'].includes(path) ? 'GET' : 'POST';
  return (await sandbox.call(`/game/${path}`, body, { token: tokens[name], method })).body;
};

/** The cheapest roster there is. */
async function cheapest(): Promise<string[]> {
  const prices: { player_id: string; price: number }[] = await ask('demo', 'get-new-prices');
  const byPrice = prices.sort((one, other) => one.price - other.price);
  // Goes through the sorted prices, so each role's list stays ordered from cheap to expensive.
  const ofRole = (role: string) =>
    byPrice.flatMap(({ player_id }) =>
      worldPlayers.some((player) => player.player_id === player_id && player.role === role) ? player_id : [],
    );
  const [P, D, C, A] = ['P', 'D', 'C', 'A'].map(ofRole) as [string[], string[], string[], string[]];
  // The first eleven fit 4-3-3: one P, four D, three C and three A. The tests rely on them being
  // at the front.
  const pitch = [P[0], ...D.slice(0, 4), ...C.slice(0, 3), ...A.slice(0, 3)];
  // The rest brings the roster to 25: 11 on the pitch and 2 + 4 + 5 + 3 others, which makes 3 P, 8
  // D, 8 C and 6 A.
  return [...pitch, ...P.slice(1, 3), ...D.slice(4, 8), ...C.slice(3, 8), ...A.slice(3, 6)] as string[];
}

test('a new manager plays from his first roster to a settled match day', async () => {
  expect(await ask('demo', 'get-brv-info')).toEqual({});
  expect(await ask('demo', 'get-last-lineup')).toEqual({});
  const { day: today, end_current_transfer_market } = await ask('demo', 'get-current-day');
  expect(today).toBe(day);

  const selectedPlayers = await cheapest();
  const save = (players: unknown[]) =>
    ask('demo', 'save-brv-team', { formation: '4-3-3', selectedPlayers: players });
  // The first two are a P and a D. Doubling the first leaves 25 entries but 24 different players,
  // which is refused; swapping the two keeps the same players and is accepted.
  const [one, two, ...others] = selectedPlayers;
  expect(await save([one, one, ...others])).toMatchObject({ errorCode: 'WRONG_ROSTER' });
  expect(await save([two, one, ...others])).toEqual({});
  expect(await save(selectedPlayers)).toEqual({});

  // Arrays are compared place by place, so the team has to come back in the order of the last save
  // and not of the swapped one.
  expect(await ask('demo', 'get-brv-team')).toMatchObject(
    selectedPlayers.map((player_id) => ({ player_id })),
  );
  // Day 0 marks a lineup that came with the roster; once one is saved for the match day, the same
  // request answers with that day.
  expect(await ask('demo', 'get-last-lineup')).toMatchObject({ day: 0, formation: '4-3-3' });
  const matches = await ask('demo', 'get-brv-matches');
  expect(matches.map(({ type }: { type: string }) => type)).toEqual([
    'creator',
    'ranked',
    'ranked',
    'ranked',
  ]);
  expect(matches[0]).toMatchObject({ extracted: false, result_home: null, creator_id: null });
  expect(await ask('demo', 'extract-creator', { level: 2 })).toEqual({});
  // An opponent can be drawn once a day, so the same request fails the second time.
  expect(await ask('demo', 'extract-creator', { level: 2 })).toMatchObject({ errorCode: 'EXTRACTED' });

  // These are the eleven that cheapest puts on the pitch, not the reserves.
  const bench = selectedPlayers.slice(0, 11);
  expect(await ask('demo', 'save-brv-lineup', { formation: '4-3-3', selectedPlayers: bench })).toEqual({});
  expect(await ask('demo', 'get-last-lineup')).toMatchObject({ day });

  const deadline = Date.parse(end_current_transfer_market);
  // An hour past the deadline both the lineup and the team are closed to changes.
  await setClock(deadline + hour);
  for (const path of ['save-brv-lineup', 'save-brv-team']) {
    const late = await ask('demo', path, { formation: '4-3-3', selectedPlayers });
    expect(late).toMatchObject({ errorCode: 'MARKET_CLOSED', errorText: expect.any(String) });
  }

  // Sixty hours after the deadline the next match day is running, and the one before it gets
  // settled.
  await setClock(deadline + 60 * hour);
  expect(await ask('demo', 'get-current-day')).toMatchObject({ day: day + 1 });
  const settled = await ask('demo', 'get-brv-previous-matches');
  expect(settled).toHaveLength(4);
  for (const match of settled) {
    expect(match).toMatchObject({ day, result_home: expect.any(Number), points_away: expect.any(Number) });
    expect(match.stadium_id).toEqual(expect.any(String));
    expect(match.team_home_info.username).toEqual(expect.any(String));
  }
  // The creator match is sorted first and has the manager as its away team, so
  // settled[0].team_away is his id. It tells for each match which side's ranking points are his.
  const total = settled.reduce(
    (sum: number, match: Record<string, unknown>) =>
      sum +
      Number(match[match.team_home === settled[0].team_away ? 'ranking_points_home' : 'ranking_points_away']),
    0,
  );
  // A new manager starts from nothing, and his points do not fall below zero even if the day's sum
  // does.
  expect((await ask('demo', 'get-brv-info')).brv_points[0].value).toBe(Math.max(0, total));
});

test('a first match that is lost takes nothing from those that are won later on the day', async () => {
  await sandbox.call('/control/reset');
  await sandbox.call('/control/match-day', { day: 25 });
  // The tokens are renewed after the reset, before ask uses them again.
  await setClock();
  const selectedPlayers = drawnRoster('a', 25).map(({ player_id }) => player_id);
  expect(await ask('demo', 'save-brv-team', { formation: '4-3-3', selectedPlayers })).toEqual({});
  await sandbox.call('/control/match-day', { day: 26 });
  const matches: BRVMatch[] = await ask('demo', 'get-brv-previous-matches');
  const own = matches[0]?.team_away;
  const won = matches.map((match) =>
    Number(match.team_home === own ? match.ranking_points_home : match.ranking_points_away),
  );
  // Zeros are skipped, so this is the first match that changed the points, and it has to be a loss
  // for the test to prove something.
  expect(won.find(Boolean)).toBeLessThan(0);
  // Limiting the points at zero after each match would give another total: -2 and then 5 would end
  // at 5, while the day's sum is 3.
  const total = won.reduce((sum, points) => sum + points);
  expect((await ask('demo', 'get-brv-info')).brv_points).toEqual([{ value: total }]);
});

test('who came cheaper for being so young brings no more when the team is saved again', async () => {
  await sandbox.call('/control/reset');
  await setClock();
  const selectedPlayers = await cheapest();
  const young = worldPlayers.find(({ name }) => name === 'DIOSSORITE')?.player_id ?? '';
  // The transfer replaces the first C, which cheapest puts at index 5, after one P and four D.
  const place = selectedPlayers.findIndex((id) => playerById(id)?.role === 'C');
  const save = (players: string[]) =>
    ask('demo', 'save-brv-team', { formation: '4-3-3', selectedPlayers: players });
  expect(await save(selectedPlayers)).toEqual({});
  const transfers = { old_players: [selectedPlayers[place]], new_players: [young] };
  expect(await ask('demo', 'save-transfers', transfers)).toEqual({});
  // The discount is kept beside the start price, and both have to survive the second save
  // unchanged.
  const bought = { player_id: young, start_price: 3, price_discount: 2 };
  expect(await ask('demo', 'get-brv-team')).toContainEqual(bought);
  // with returns a copy that has the new player in the old one's place, so this saves the roster
  // that the transfer has already produced.
  expect(await save(selectedPlayers.with(place, young))).toEqual({});
  expect(await ask('demo', 'get-brv-team')).toContainEqual(bought);
});

test('each manager meets nine others in a stage, one match a pairing', async () => {
  await setClock();
  const own = await ask('ornella', 'get-brv-info');
  expect(own).toMatchObject({ username: 'OrnellaBravetti', max_credits: 500 });
  const rivals: string[] = [];
  // Days 21 to 23 are the whole stage before day 24. With three ranked matches a day they make 3 x
  // 3 = 9 rivals.
  for (const past of [21, 22, 23]) {
    for (const match of await ask('ornella', 'get-brv-day-matches', { day: past })) {
      if (match.type !== 'ranked') continue;
      const sides = [match.team_home_info.username, match.team_away_info.username];
      // Removing the manager's own name leaves one rival for each match, whether he played at home
      // or away.
      rivals.push(...sides.filter((name) => name !== own.username));
    }
  }
  expect(rivals).toHaveLength(9);
  // Nine names that are all different mean that no pairing was repeated.
  expect(new Set(rivals).size).toBe(9);
});
