/*
 * Checks the strategy service from outside, by sending requests with an account's token and
 * comparing the statuses and bodies that come back. One sandbox with three logged-in accounts
 * serves the tests in turn, so what one test stores is still there for the next. That is why
 * strategies are created under random ids and expectations are often read from the service
 * beforehand. Requests go out as `demo` unless another token is given, and the restart test puts a
 * new sandbox in the place of the first.
 */
import { randomUUID } from 'node:crypto';
import { settings as appSettings } from '@/settings';
import type { PlayerStrategy, Strategy } from '@/store/records/strategies';
import { settings } from '../../settings';
import { openSandbox, type TestSandbox } from '../../testing';

let sandbox: TestSandbox;
let demo: string;
let other: string;
let creator: string;
/**
 * The demo password opens the other seeded accounts too, so the part before the @ is enough to log
 * in.
 */
const tokenOf = async (name: string) =>
  (await sandbox.logIn({ email: `${name}@brivolo.example`, password: settings.demo.password })).id_token;

beforeAll(async () => {
  sandbox = await openSandbox();
  demo = await tokenOf('demo');
  other = await tokenOf('ornella.bravetti');
  creator = await tokenOf('radiorigorino');
});
// Reads the variable when it runs, so after the restart test it closes the sandbox that was opened
// last.
afterAll(() => sandbox.close());

/**
 * The default also applies when `undefined` is passed, so the helpers below can hand on an
 * optional token as it is. `demo` is read at the call, after `beforeAll` has filled it.
 */
const send = (path: string, body?: unknown, token = demo) => sandbox.call(`/main/${path}`, body, { token });
const strategies = async (token?: string): Promise<Strategy[]> =>
  (await send('v2/strategy', undefined, token)).body;
const playersOf = async (strategy_id: string, token?: string): Promise<PlayerStrategy[]> =>
  (await send('v2/player-strategy', { strategy_id }, token)).body;
const editPlayer = (fields: Partial<PlayerStrategy>, token?: string) =>
  send('v2/player-strategy/update', fields, token);

/**
 * Given fields win over the defaults, and may be ones that a stored strategy lacks, such as
 * `clone_parts`. The status is checked here, so a creation that is refused fails at once; tests
 * that expect a refusal call `send` themselves.
 */
async function create(fields: Partial<Strategy> & Record<string, unknown> = {}, token?: string) {
  const strategy = { strategy_id: randomUUID(), strategy_name: 'Prova', season: 's_25_26', credits: 500 };
  const { status, body } = await send('v2/strategy/create', { ...strategy, ...fields }, token);
  expect(status).toBe(200);
  return body as Strategy;
}

/**
 * Asks without a token, as published strategies can be listed without logging in. An unknown name
 * gives `undefined`, and the test then breaks where it first reads a field.
 */
async function publicStrategy(username: string): Promise<Strategy> {
  const { body } = await sandbox.call('/main/strategy/public');
  return body.find(({ app_user }: Strategy) => app_user?.username === username);
}

test('a copy takes over the chosen parts alone, its prices as the same share of its own credits', async () => {
  const original = await publicStrategy('Radio Rigorino');
  const [dearest] = await playersOf(original.strategy_id);
  const { player_id, fascia, price = 0, perc_price } = dearest ?? {};

  const clone_parts = { fasce: true, note: false, prezzi: true, indici: true, budget: false };
  // Sent although `clone_parts` leaves the budget out: the part decides, so these even quarters
  // are dropped and the default of 9, 11, 21 and 59 comes back.
  const budget = { P: 25, D: 25, C: 25, A: 25 };
  const cloned = original.strategy_id;
  const copy = await create({ cloned, credits: 1000, youtuber_clone: true, clone_parts, budget });
  expect(copy).toMatchObject({
    strategy_type: original.strategy_type,
    custom_fasce: original.custom_fasce,
    cloned_from_expert: original.app_user?.creator_id,
    budget: { P: 9, D: 11, C: 21, A: 59 },
  });
  const players = await playersOf(copy.strategy_id);
  expect(players).toHaveLength(250);
  // The copy has 1000 credits and the same `perc_price`, so the price doubles while the share
  // stays. `toEqual` would fail on a further field, such as notes, which were not chosen.
  expect(players[0]).toEqual({
    player_id,
    strategy_id: copy.strategy_id,
    fascia,
    price: 2 * price,
    perc_price,
    percentage: perc_price,
  });

  // With neither tiers nor prices chosen, the copy gets no player entries at all, rather than 250
  // bare ones.
  const bare = await create({ cloned, clone_parts: { ...clone_parts, fasce: false, prezzi: false } });
  expect(bare.custom_fasce).toBeUndefined();
  expect(await playersOf(bare.strategy_id)).toEqual([]);

  // Without `clone_parts` everything is copied, here by an account other than `demo`.
  const firstOne = await create({ strategy_type: 'classic', cloned: appSettings.demoStrategyId }, other);
  expect(await playersOf(firstOne.strategy_id, other)).toHaveLength(250);
});

test('a copy of a creator’s strategy follows it, except where its owner chose otherwise', async () => {
  const { strategy_id: cloned } = await publicStrategy('Radio Rigorino');
  // `youtuber_clone` is what makes a copy follow its original. The plain copy below lacks it and
  // must keep its old figures.
  const { strategy_id } = await create({ cloned, credits: 1000, youtuber_clone: true });
  const plain = await create({ cloned });
  const [first, second] = await playersOf(strategy_id);
  const [one, two] = [first?.player_id, second?.player_id];
  // Only the tier of this player becomes the owner's own choice; the price is left to follow the
  // creator.
  await editPlayer({ strategy_id, player_id: one, fascia: 3 });

  const changes = { strategy_id: cloned, fascia: 5, price: 10, percentage: 2, perc_price: 2 };
  await editPlayer({ ...changes, player_id: one }, creator);
  await editPlayer({ ...changes, player_id: two }, creator);
  const [own, followed] = await playersOf(strategy_id);
  // The creator's 10 credits are 2 percent, which makes 20 of the copy's 1000. The tier stays at 3
  // for the player whom the owner has moved, and becomes 5 for the other.
  expect(own).toMatchObject({ player_id: one, fascia: 3, price: 20, perc_price: 2 });
  expect(followed).toMatchObject({ player_id: two, fascia: 5, price: 20, perc_price: 2 });
  expect((await playersOf(plain.strategy_id))[1]?.perc_price).toBe(second?.perc_price);

  await send('v2/strategy/update', { strategy_id, custom_fasce: { 6: { name: 'Mia' } } });
  const custom_fasce = { 6: { name: 'Sua' }, 7: { name: 'Nuova' } };
  await send('v2/strategy/update', { strategy_id: cloned, custom_fasce }, creator);
  const copy = (await strategies()).find((strategy) => strategy.strategy_id === strategy_id);
  // Tiers are merged one by one: 6 was named by the owner and stays, while 7 is new and comes
  // over.
  expect(copy?.custom_fasce).toEqual({ 6: { name: 'Mia' }, 7: { name: 'Nuova' } });
});

test('prices keep their share when the credits change, also when the change arrives twice', async () => {
  const { strategy_id } = await create();
  // 33 of 500 credits are 6.6 percent, which makes 66 of 1000. The second player has no price and
  // must not gain one; the third is sent without a share, and the service works out its 10
  // percent.
  await editPlayer({ strategy_id, player_id: 'p1', price: 33, percentage: 6.6, perc_price: 6.6 });
  await editPlayer({ strategy_id, player_id: 'p2', fascia: 1 });
  await editPlayer({ strategy_id, player_id: 'p3', price: 50 });
  const change = { strategy_id, strategy_name: 'Più ricca', credits: 1000, old_credits: 500 };
  await send('v2/strategy/update', change);
  // If the prices were scaled at each arrival, 66 would now become 132.
  await send('v2/strategy/update', change);
  expect(await playersOf(strategy_id)).toEqual([
    { player_id: 'p1', strategy_id, price: 66, percentage: 6.6, perc_price: 6.6 },
    { player_id: 'p2', strategy_id, fascia: 1 },
    { player_id: 'p3', strategy_id, price: 100, percentage: 10, perc_price: 10 },
  ]);
});

test('an edit keeps the other fields and moves the strategy up; a removed tier leaves its players', async () => {
  // The old date is accepted at creation, so the check at the end can tell that later edits have
  // renewed it.
  const { strategy_id } = await create({ last_update: '2020-01-01T00:00:00.000Z' });
  await editPlayer({ strategy_id, player_id: 'p1', fascia: 6, notes: ['bonus'] });
  await editPlayer({ strategy_id, player_id: 'p1', fascia_second: 2, comment: 'Sì' });
  await editPlayer({ strategy_id, player_id: 'p2', fascia: 7, fascia_second: 6 });
  const custom_fasce = { 6: { name: 'Sei' }, 7: { name: 'Sette' } };
  // `user_id` and `season` are no fields that an update may change. They are ignored without a
  // refusal, so the strategy is still found in its owner's list and in its old season.
  await send('v2/strategy/update', { strategy_id, custom_fasce, user_id: 'someone', season: 's_19_20' });

  // Wherever a player was in tier 6, as first or second choice, the place becomes 0. His other
  // places, notes and comment stay.
  await send('strategy/remove_fascia', { strategy_id, fascia: 6 });
  expect(await playersOf(strategy_id)).toEqual([
    { player_id: 'p1', strategy_id, fascia: 0, fascia_second: 2, notes: ['bonus'], comment: 'Sì' },
    { player_id: 'p2', strategy_id, fascia: 7, fascia_second: 0 },
  ]);
  const strategy = (await strategies()).find((one) => one.strategy_id === strategy_id);
  expect(strategy).toMatchObject({ season: 's_25_26', custom_fasce: { 7: { name: 'Sette' } } });
  expect(strategy?.custom_fasce).not.toHaveProperty('6');
  expect(Date.parse(strategy?.last_update ?? '')).toBeGreaterThan(Date.now() - 60_000);
});

test('nobody touches what is another’s, and nonsense is refused', async () => {
  const { strategy_id } = await create();
  const before = await strategies();
  const override = { override_id: 'o', owner_id: strategy_id, player_id: 'p1', role: 'C' };
  const simulation = { P: [], D: [], C: [], T: [], A: [] };
  // Each is sent by `other` with the id of a strategy of `demo`. The last brings an id of its own
  // and reaches for the strategy by `cloned`.
  const forbidden: [path: string, fields: object][] = [
    ['v2/player-strategy', {}],
    ['simulation', {}],
    ['v2/strategy/update', { strategy_name: 'Rubata' }],
    ['v2/strategy/delete', {}],
    ['v2/strategy/unarchive', {}],
    ['strategy/remove_fascia', { fascia: 6 }],
    ['v2/player-strategy/update', { player_id: 'p1', fascia: 1 }],
    ['simulation/update', { simulation }],
    ['players/override', { owner_id: strategy_id }],
    ['players/override/update', { overrides: [override] }],
    [
      'v2/strategy/create',
      { strategy_id: randomUUID(), cloned: strategy_id, strategy_name: 'X', credits: 9 },
    ],
  ];
  for (const [path, fields] of forbidden) {
    // The path is compared along with the status, so that a failure names the request it belongs
    // to.
    expect([path, (await send(path, { strategy_id, ...fields }, other)).status]).toEqual([path, 403]);
  }
  // A published strategy can be read by others, but that gives no right to delete it.
  const { strategy_id: published } = await publicStrategy('Zia Palmira');
  expect((await send('v2/strategy/delete', { strategy_id: published })).status).toBe(403);

  // `constructor` and `__proto__` exist on plain objects, so a careless lookup by id would find
  // something there. The others are an id already taken, credits of zero, a tier that is no number
  // and a tier below 6, which cannot be removed.
  const refused: [path: string, fields: object, status: number][] = [
    ['v2/strategy/update', { strategy_id: 'constructor' }, 404],
    ['v2/strategy/create', { strategy_id: '__proto__', strategy_name: 'X', credits: 9 }, 400],
    ['v2/strategy/create', { strategy_id, strategy_name: 'X', credits: 9 }, 409],
    ['v2/strategy/update', { strategy_id, credits: 0, old_credits: 500 }, 400],
    ['v2/player-strategy/update', { strategy_id, player_id: 'p1', fascia: 'Top' }, 400],
    ['strategy/remove_fascia', { strategy_id, fascia: 1 }, 400],
  ];
  for (const [path, fields, status] of refused) {
    expect([path, (await send(path, fields)).status]).toEqual([path, status]);
  }
  // A refusal must come before anything is written: the owner's list is the same as at the start.
  expect(await strategies()).toEqual(before);
});

test('everything is there after a restart', async () => {
  const archived = (await strategies()).find(({ season }) => season === 's_24_25');
  // Brings the one strategy of last season into the coming one, so that after the restart the
  // whole list is of `s_25_26`.
  await send('v2/strategy/unarchive', { strategy_id: archived?.strategy_id });
  const { strategy_id } = await create();
  await editPlayer({ strategy_id, player_id: 'p1', target: true });
  const simulation = { P: [{ entry: 'p1', price: 4 }, {}], D: [], C: [], T: [], A: [] };
  await send('simulation/update', { strategy_id, simulation });
  const override = (player_id: string) => ({
    override_id: player_id,
    owner_id: strategy_id,
    player_id,
    role: 'C',
  });
  await send('players/override/update', { overrides: [override('p1'), override('p2')] });
  // Overrides sent for a strategy replace those it had, so `p1` goes. The empty list after it
  // names no strategy and changes nothing, which leaves `p2`.
  await send('players/override/update', { overrides: [override('p2')] });
  await send('players/override/update', { overrides: [] });
  const before = await strategies();

  await sandbox.close();
  // Opened on the same data folder. The token from before is used again, so the login has to
  // outlast the restart too.
  sandbox = await openSandbox({ dataFolder: sandbox.dataFolder });
  expect(await strategies()).toEqual(before);
  expect(before.every(({ season }) => season === 's_25_26')).toBe(true);
  expect(await playersOf(strategy_id)).toEqual([{ strategy_id, player_id: 'p1', target: true }]);
  expect((await send('simulation', { strategy_id })).body).toEqual({ strategy_id, simulation });
  expect((await send('players/override', { owner_id: strategy_id })).body).toEqual([override('p2')]);
});

test('everybody has a squad of his own for a published strategy', async () => {
  const { strategy_id } = await publicStrategy('Radio Rigorino');
  const squadOf = async (token: string) => (await send('simulation', { strategy_id }, token)).body;
  const simulation = { P: [{ entry: 'p1' }], D: [], C: [], T: [], A: [] };
  // Saving is allowed although the strategy belongs to somebody else, because the squad is kept
  // per person. Neither its creator nor a third account sees it: both get the bare id.
  expect((await send('simulation/update', { strategy_id, simulation }, demo)).status).toBe(200);
  expect(await squadOf(demo)).toEqual({ strategy_id, simulation });
  expect([await squadOf(creator), await squadOf(other)]).toEqual([{ strategy_id }, { strategy_id }]);
  // Without a strategy id the answer is an empty record, no refusal.
  expect(await send('simulation')).toMatchObject({ status: 200, body: {} });
});

test('the coming season’s guide fields eleven players of every club', async () => {
  const { body } = await send('guida', { season: 's_25_26' });
  expect(body).toHaveLength(20);
  for (const { starters } of body) {
    // Counts different ids, so a player fielded twice would leave fewer than eleven.
    expect(new Set(starters.map(({ player_id }: { player_id: string }) => player_id)).size).toBe(11);
  }
  expect((await send('guida', { season: 's_19_20' })).body).toEqual([]);
});
