/*
 * Plays through rewards and packs by requests to a game opened once for the whole file. State
 * carries over between the tests: the first one opens the waiting rewards and moves the clock
 * forward, and the second goes on from there.
 */
import type { BRVPack } from '@/api/game/development';
import type { BRVReward } from '@/api/game/structures';
import type { BRVMatch } from '@/store/records/game';
import { type Game, openGame } from './openGame';

let game: Game;
beforeAll(async () => {
  game = await openGame();
});
afterAll(() => game.close());

const ask = (path: string, body?: unknown) => game.ask(path, body);
const getRewards = (): Promise<BRVReward[]> => ask('get-rewards');
const getPacks = (): Promise<BRVPack[]> => ask('get-brv-packs');

test('what was won is opened once, and what was in it is the manager’s own', async () => {
  const rewards = await getRewards();
  // Awaited one by one, so each reward is opened before the next request goes out.
  for (const { reward_id } of rewards) expect(await ask('open-reward', { reward_id })).toEqual({});
  // The first reward is already gone from the waiting list, so its id is refused the second time.
  expect(await ask('open-reward', { reward_id: rewards[0]?.reward_id })).toMatchObject({
    errorCode: 'OPENED',
  });
  expect(await getRewards()).toEqual([]);
  // Hidden badges that are unlocked must be exactly those found in the rewards; both lists are
  // sorted since their order may differ.
  const unlocked = (await ask('get-badges')).filter(
    ({ visibility, itemUsers }: { visibility: string; itemUsers: { unlocked?: boolean }[] }) =>
      visibility === 'hidden' && itemUsers[0]?.unlocked,
  );
  const found = rewards.filter(({ item }) => item?.item_type === 'badge');
  expect(unlocked.map(({ item_id }: { item_id: string }) => item_id).sort()).toEqual(
    found.map(({ item }) => item?.item_id).sort(),
  );

  const { start_next_transfer_market } = await ask('get-current-day');
  // One hour past the start of the next transfer market, by which time a day's matches are
  // expected to have results.
  await game.setClock(Date.parse(start_next_transfer_market) + 3_600_000);
  const played: BRVMatch[] = await ask('get-brv-previous-matches');
  const won = played.filter(({ team_home, result_home, result_away }) => {
    // Results are stored as home and away, so they swap when the manager played away: a 1-2 away
    // counts as 2 against 1.
    const [own, other] = team_home === game.user_id ? [result_home, result_away] : [result_away, result_home];
    return Number(own) > Number(other);
  });
  // Three victories bring three rewards, while no victory still brings one.
  expect(await getRewards()).toHaveLength(Math.max(1, won.length));
});

test('a pack’s players join the collection once', async () => {
  const [pack, ...others] = await getPacks();
  const players = pack?.brv_consumable_contents.map(({ content_id }) => content_id) ?? [];
  expect(players).toHaveLength(5);
  expect(await ask('use-consumable', { id: pack?.id })).toEqual({});
  expect(await ask('use-consumable', { id: pack?.id })).toMatchObject({ errorCode: 'OPENED' });
  // The opened pack leaves the list, and the rest keep their order.
  expect(await getPacks()).toEqual(others);
  // The collection may hold more than the five from this pack.
  expect(await ask('get-unlocked-players')).toEqual(expect.arrayContaining(players));
});
