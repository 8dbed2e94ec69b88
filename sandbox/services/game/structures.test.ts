/*
 * Plays through buying and selecting structures in a sandbox that both tests share. Three accounts
 * are signed in once beforehand, and their tokens are kept by name. The steps of the first test
 * build on each other: refused requests come first and must leave the credits as they were, then
 * levels 3 and 4 are bought and the selection is switched back. The second test covers what
 * creators may select.
 */
import type { BRVMedal, StructureLevel } from '@/api/game/structures';
import { settings } from '../../settings';
import { openSandbox, type TestSandbox } from '../../testing';

let sandbox: TestSandbox;
const tokens: Record<string, string> = {};

beforeAll(async () => {
  sandbox = await openSandbox();
  for (const name of ['ornella.bravetti', 'gemelliturnover', 'redazione']) {
    const person = { email: `${name}@brivolo.example`, password: settings.demo.password };
    tokens[name] = (await sandbox.logIn(person)).id_token;
  }
});
afterAll(() => sandbox.close());

/**
 * The token is looked up when a request is made, not when the name is bound: `ask` is built before
 * beforeAll has filled `tokens`.
 */
const askAs = (name: string) => async (path: string, body?: unknown) =>
  (await sandbox.call(`/game/${path}`, body, { token: tokens[name] })).body;
const ask = askAs('ornella.bravetti');

const levelsOf = (type: string): Promise<StructureLevel[]> => ask('get-purchases-by-category', { type });
const isOwned = ({ users }: StructureLevel) => users?.[0]?.user_category?.purchased === true;
const chosen = async (type: string) =>
  (await ask('get-brv-info')).items.find(
    ({ category }: { category?: { type: string } }) => category?.type === type,
  );
const used = async () => (await ask('get-brv-credits')).used_credits;

test('a level is paid once, with those below it, at the game’s own price', async () => {
  const [first, second, third, fourth, fifth] = (await levelsOf('stadium')) as [
    StructureLevel,
    StructureLevel,
    StructureLevel,
    StructureLevel,
    StructureLevel,
  ];
  expect([first, second, third].map(isOwned)).toEqual([true, false, false]);
  const medals: BRVMedal[] = await ask('get-medals');
  expect(medals.filter(({ achieved }) => achieved)).toHaveLength(4);

  const before = await used();
  // Level 1 is already owned, so going to level 3 costs levels 2 and 3 together.
  const price = second.price + third.price;
  const found = third.items.find(({ itemUsers }) => itemUsers?.[0]?.unlocked)?.item_id;
  const unfound = third.items.find(({ itemUsers }) => !itemUsers?.[0]?.unlocked)?.item_id;
  const wanted = { type: 'stadium', level: 3, item_id: found, price };
  // One body per refusal, each differing from a valid purchase in what the code names. The price
  // of level 3 alone is refused because level 2 is missing from it. A purchase without item_id
  // fails at level 3, since the game picks a structure itself from level 4 on.
  for (const [body, errorCode] of [
    [{ ...wanted, price: 0 }, 'OTHER_PRICE'],
    [{ ...wanted, price: third.price }, 'OTHER_PRICE'],
    [{ ...wanted, item_id: unfound }, 'NOT_FOUND'],
    [{ ...wanted, item_id: undefined }, 'NOT_FOUND'],
    [{ type: 'stadium', level: 5, price: price + fourth.price + fifth.price }, 'NO_MEDALS'],
    [{ ...wanted, level: 1 }, 'OWNED'],
    [{ ...wanted, level: 9 }, 'NO_LEVEL'],
  ]) {
    expect(await ask('buy-structure', body)).toMatchObject({ errorCode, errorText: expect.any(String) });
  }
  expect(await ask('select-structure', { type: 'stadium', item_id: found })).toMatchObject({
    errorCode: 'NOT_OWNED',
  });
  // A refusal must not have charged anything on the way.
  expect(await used()).toBe(before);

  expect(await ask('buy-structure', wanted)).toMatchObject({ item: { item_id: found } });
  expect(await ask('buy-structure', wanted)).toMatchObject({ errorCode: 'OWNED' });
  expect(await used()).toBe(before + price);
  expect((await levelsOf('stadium')).map(isOwned)).toEqual([true, true, true, false, false]);
  expect(await chosen('stadium')).toMatchObject({ item_id: found });

  // No item_id is sent, so the test can tell which structures are possible but not which one
  // comes.
  const { item } = await ask('buy-structure', { type: 'stadium', level: 4, price: fourth.price });
  expect(fourth.items.map(({ item_id }) => item_id)).toContain(item.item_id);
  expect(await chosen('stadium')).toMatchObject({ item_id: item.item_id });
  expect(await ask('select-structure', { type: 'stadium', item_id: found })).toEqual({});
  expect(await chosen('stadium')).toMatchObject({ item_id: found });
});

test('a creator keeps his stadium, unless he is one of those who build', async () => {
  const item_id = (await levelsOf('stadium'))[0]?.items[0]?.item_id;
  const select = { type: 'stadium', item_id };
  expect(await askAs('gemelliturnover')('select-structure', select)).toMatchObject({ errorCode: 'CREATOR' });
  expect(await askAs('redazione')('select-structure', select)).toEqual({});
  // For types other than the stadium, a creator can select a structure without having found it.
  const unfound = (await levelsOf('hq'))[0]?.items[1]?.item_id;
  expect(await askAs('gemelliturnover')('select-structure', { type: 'hq', item_id: unfound })).toEqual({});
});
