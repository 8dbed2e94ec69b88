/*
 * Checks the exchange of players: its effect on credits, roster and lineup, the rules that refuse
 * it, and the daily limit. The tests share one sandbox and one `token` variable, so each signs in
 * first and the requests after that belong to this manager. The last test moves the sandbox clock
 * forward, which the tests before it would notice if they ran later.
 */
import type { PlayerPrice } from '@/api/game/team';
import type { BRVRosterEntry } from '@/store/records/game';
import { settings } from '../../settings';
import { openSandbox, type TestSandbox } from '../../testing';
import { playerById } from '../../world/game/prices';
import { worldPlayers } from '../../world/players';

const hour = 3_600_000;

let sandbox: TestSandbox;
let token: string;

/** Each test trades for another manager. */
async function signInAs(name: string) {
  const { password } = settings.demo;
  token = (await sandbox.logIn({ email: `${name}@brivolo.example`, password })).id_token;
}

beforeAll(async () => {
  sandbox = await openSandbox();
});
afterAll(() => sandbox.close());

/**
 * The current day is the one path here that is asked for with GET.
 */
const ask = async (path: string, body?: unknown) =>
  (await sandbox.call(`/game/${path}`, body, { token, method: path === 'get-current-day' ? 'GET' : 'POST' }))
    .body;
const getRoster = (): Promise<BRVRosterEntry[]> => ask('get-brv-team');
const getUsed = async () => (await ask('get-brv-credits')).used_credits;
/**
 * Takes pairs of released and bought player and splits them into the two parallel lists the
 * endpoint expects, where equal positions belong together.
 */
const save = (...pairs: [released?: string, bought?: string][]) =>
  ask('save-transfers', {
    old_players: pairs.map(([released]) => released),
    new_players: pairs.map(([, bought]) => bought),
  });

/** Whom the manager can buy in that role, the cheapest first. */
async function offered(role: string) {
  // Players without a price are missing from this list, so whoever is offered can be bought today,
  // apart from credits and earlier releases.
  const prices: PlayerPrice[] = await ask('get-new-prices');
  const owned = (await getRoster()).map(({ player_id }) => player_id);
  return prices
    .filter(({ player_id }) => playerById(player_id)?.role === role && !owned.includes(player_id))
    .sort((one, other) => one.price - other.price)
    .map(({ player_id }) => player_id);
}
const ownedOf = async (role: string) =>
  (await getRoster()).flatMap(({ player_id }) => (playerById(player_id)?.role === role ? player_id : []));

test('an exchange changes credits, roster and lineup, and brings back nobody who was released', async () => {
  await signInAs('ornella.bravetti');
  const [released = '', second] = await ownedOf('D');
  const [bought = '', third] = await offered('D');
  const roster = await getRoster();
  const { price } = (await ask('get-new-prices')).find((one: PlayerPrice) => one.player_id === released);
  const before = await getUsed();

  expect(await save([released, bought])).toEqual({});
  const changed = await getRoster();
  // The new player must stand at the same position in the roster, not at its end.
  const place = roster.findIndex(({ player_id }) => player_id === released);
  expect(changed[place]?.player_id).toBe(bought);
  // Used credits change by what the new player costs minus what the old one brings back. If one
  // costs 12 and the other is worth 10, they rise by 2.
  expect((await getUsed()) - before).toBe((changed[place]?.start_price ?? 0) - price);
  expect((await ask('get-brv-info')).brv_credits[0].credits).toBe(await getUsed());
  expect(await ask('get-current-transfer')).toEqual({ old_players: [released], new_players: [bought] });
  expect(await ask('get-used-players')).toEqual([released]);
  const fielded = (await ask('get-last-lineup')).players.map((one: { player_id: string }) => one.player_id);
  expect(fielded).toContain(bought);
  expect(fielded).not.toContain(released);

  // Nobody comes back, and an exchange that was sent twice is made once.
  expect(await save([second, released])).toMatchObject({ errorCode: 'RELEASED' });
  // The released player has already left the roster, so repeating his exchange fails before any
  // credits move.
  expect(await save([released, third])).toMatchObject({ errorCode: 'NOT_OWNED' });
  expect(await ask('get-current-transfer')).toMatchObject({ new_players: [bought] });
});

test('what the rules forbid is refused as a whole', async () => {
  await signInAs('tullio.gaspardi');
  const owned = await ownedOf('D');
  const [one, two, ...others] = await offered('D');
  const [midfielder] = await offered('C');
  // A defender whose last day lies behind the current match day and who therefore has no price any
  // more.
  const gone = worldPlayers.find(({ role, lastDay }) => role === 'D' && lastDay > 0 && lastDay < 24);
  // The list runs from cheap to dear, so its last three forwards cost the most.
  const dearest = (await offered('A')).slice(-3);
  const forwards = await ownedOf('A');
  const before = [await getRoster(), await getUsed()];
  // The pairs of a request are applied one after the other. Buying the same player twice fails at
  // the second pair because the first has already put him in the roster, and releasing the same
  // player twice fails because he has already gone. NO_CREDITS is decided after the last pair,
  // whereas four pairs are TOO_MANY before the first is looked at.
  for (const [pairs, errorCode] of [
    [[], 'NO_TRANSFERS'],
    [
      [
        [owned[0], one],
        [owned[1], one],
      ],
      'ALREADY_OWNED',
    ],
    [
      [
        [owned[0], one],
        [owned[0], two],
      ],
      'NOT_OWNED',
    ],
    [[[owned[0], owned[1]]], 'ALREADY_OWNED'],
    [[[owned[0], midfielder]], 'WRONG_ROLE'],
    [[[owned[0], gone?.player_id]], 'NOT_FOR_SALE'],
    [forwards.slice(0, 3).map((id, place) => [id, dearest[place]]), 'NO_CREDITS'],
    [[one, two, ...others].slice(0, 4).map((id, place) => [owned[place], id]), 'TOO_MANY'],
  ] as [[string?, string?][], string][]) {
    expect(await save(...pairs)).toMatchObject({ errorCode, errorText: expect.stringMatching(/./) });
  }
  // In some cases the first pair was valid by itself, and it must not have been kept either.
  expect([await getRoster(), await getUsed()]).toEqual(before);
});

test('each match day has three exchanges, made while its market is open', async () => {
  await signInAs('ivo.soldarelli');
  const owned = await ownedOf('C');
  const free = await offered('C');
  const pair = (place: number): [string?, string?] => [owned[place], free[place]];
  expect(await save(pair(0), pair(1))).toEqual({});
  // Two exchanges are made and two more would be four. The refused request uses up nothing, so a
  // single one still fits afterwards.
  expect(await save(pair(2), pair(3))).toMatchObject({ errorCode: 'TOO_MANY' });
  expect(await save(pair(2))).toEqual({});

  const { end_current_transfer_market, start_next_transfer_market } = await ask('get-current-day');
  /** A sign-in lasts for minutes: whoever comes back later signs in again. */
  async function comeBack(date: string) {
    // One hour past the given moment lies clearly on the far side of the market's end or start.
    await sandbox.call('/control/clock', { now: Date.parse(date) + hour });
    await signInAs('ivo.soldarelli');
  }
  await comeBack(end_current_transfer_market);
  expect(await save(pair(3))).toMatchObject({ errorCode: 'MARKET_CLOSED' });
  await comeBack(start_next_transfer_market);
  expect(await ask('get-current-transfer')).toEqual({ old_players: [], new_players: [] });
  expect(await save(pair(3))).toEqual({});
  // The limit starts anew with the match day, but the released players of both days stay listed,
  // as they fall in the same half of the season.
  expect(await ask('get-used-players')).toEqual(owned.slice(0, 4));
});
