/*
 * Plays one demo manager through renewals, quests and daily choices by calling the sandbox's game
 * endpoints. The tests share one sandbox and one token, so what a test changes stays for those
 * after it; for that reason they compare with counts and credits read at their own start. Refusals
 * come back as ordinary bodies with a code, which is what the expectations look at.
 */
import type { BRVChoice, BRVUserQuest } from '@/api/game/challenges';
import { settings } from '../../settings';
import { openSandbox, type TestSandbox } from '../../testing';
import { playerById } from '../../world/game/prices';

let sandbox: TestSandbox;
let token: string;

beforeAll(async () => {
  sandbox = await openSandbox();
  const { password } = settings.demo;
  token = (await sandbox.logIn({ email: 'ornella.bravetti@brivolo.example', password })).id_token;
});
afterAll(() => sandbox.close());

const ask = async (path: string, body?: unknown) =>
  (await sandbox.call(`/game/${path}`, body, { token })).body;
const used = async () => (await ask('get-brv-credits')).used_credits;

test('keeps a player of each role and one structure, at the game’s own prices', async () => {
  const roster: { player_id: string; start_price: number }[] = await ask('get-brv-team');
  // Builds the slots as the app would send them, with the player's start price as the price of
  // keeping him. A later spread can then spoil just one field.
  const ofRole = (role: string) =>
    roster
      .filter(({ player_id }) => playerById(player_id)?.role === role)
      .map(({ player_id, start_price }) => ({ type: 'player', object_id: player_id, renew: start_price }));
  const [keeper] = ofRole('P');
  const [defender, other] = ofRole('D');
  const [forward] = ofRole('A');
  const stadium = { type: 'stadium', object_id: 'stadium', renew: 2 };
  // In turn: a role that cannot stand alone, two players of one role, two structures, a player who
  // is not on the roster, and a price other than the game's.
  for (const [slots, errorCode] of [
    [[keeper], 'WRONG_KINDS'],
    [[defender, other], 'WRONG_KINDS'],
    [[stadium, { type: 'hq', object_id: 'hq' }], 'WRONG_KINDS'],
    [[{ type: 'player', object_id: 'somebody' }], 'NOT_OWNED'],
    [[{ ...defender, renew: 0 }], 'OTHER_PRICE'],
  ]) {
    expect(await ask('upsert-brv-confirmation', slots)).toMatchObject({ error: errorCode });
  }
  // The refused attempts above have left nothing behind.
  expect(await ask('get-brv-confirmations')).toEqual([]);
  expect(await ask('upsert-brv-confirmation', [defender, null, stadium])).toEqual({});
  expect(await ask('get-brv-confirmations')).toMatchObject([defender, null, stadium]);
  // A second save takes the place of the first instead of adding to it. The order of the slots
  // counts too, with null for the one left empty.
  expect(await ask('upsert-brv-confirmation', [null, forward, stadium])).toEqual({});
  expect(await ask('get-brv-confirmations')).toMatchObject([null, forward, stadium]);
});

test('a quest is redeemed once, and two a week can be replaced', async () => {
  const list = (): Promise<BRVUserQuest[]> => ask('get-user-quests');
  const before = await list();
  const current = before.filter(({ replaced_at }) => !replaced_at);
  const packs = (await ask('get-brv-packs')).length;
  const completed = current.find((quest) => quest.completed_at && !quest.redeemed_at);
  const running = current.filter((quest) => !quest.completed_at);
  // A quest without `replaceable_at` gives NaN here. Comparing with NaN is false, so such a quest
  // is not ripe and can be the fresh one below.
  const ripe = running.filter(({ replaceable_at }) => Date.parse(replaceable_at ?? '') < Date.now());
  const fresh = running.find((quest) => !ripe.includes(quest));
  // The default stands in when a search or an index has given undefined; the first quest of the
  // list is then asked about.
  const key = ({ quest_id, level }: BRVUserQuest = before[0] as BRVUserQuest) => ({ quest_id, level });

  expect(await ask('redeem-quest', key(running[0]))).toMatchObject({ errorCode: 'RUNNING' });
  expect(await ask('redeem-quest', key(completed))).toEqual({});
  expect(await ask('redeem-quest', key(completed))).toMatchObject({ errorCode: 'REDEEMED' });
  expect(await ask('get-brv-packs')).toHaveLength(packs + 2);
  // Redeeming opens the same quest again at level 2, under the same `quest_id`.
  expect(await list()).toContainEqual(expect.objectContaining({ ...key(completed), level: 2 }));

  expect(await ask('replace-quest', key(completed))).toMatchObject({ errorCode: 'COMPLETED' });
  expect(await ask('replace-quest', key(fresh))).toMatchObject({ errorCode: 'TOO_EARLY' });
  expect(await ask('replace-quest', key(ripe[0]))).toEqual({});
  // This quest is as ripe as the one just replaced, so the refusal comes from the number of
  // replacements and not from the quest's time.
  expect(await ask('replace-quest', key(ripe[1]))).toMatchObject({ errorCode: 'NO_CHANGES' });
  // What was done before another quest has taken the place does not count for it.
  expect((await list()).at(-1)).toMatchObject({ progress: 0, completed_at: null });
  // Ids are compared as a set because the levels of one quest share an id. The replaced quest
  // stays in the list and the new one adds a single id.
  const ids = (await list()).map(({ quest_id }) => quest_id);
  expect(new Set(ids).size).toBe(new Set(before.map(({ quest_id }) => quest_id)).size + 1);
});

test('a choice is paid once, at the game’s own price, and never of a day to come', async () => {
  const list = (): Promise<BRVChoice[]> => ask('get-brv-choice-user');
  const today = (await ask('get-current-day')).day;
  const all = await list();
  const open = all.filter(({ day, choice_selected }) => day <= today && !choice_selected);
  // An old account has its choices filled in up to three days before today, which leaves today and
  // the two days before it open.
  expect(open.map(({ day }) => day)).toEqual([today - 2, today - 1, today]);
  // Sends the option back as it was listed, with its place; `change` overrides single fields, such
  // as the price.
  const pick = ({ choice_id, choice_data }: BRVChoice, index: number, change = {}) =>
    ask('update-brv-choice-user', { choice_id, choice: { ...choice_data.choices[index], index, ...change } });

  // The list shows some days ahead, but choosing looks no further than today, so this id is not
  // found.
  const coming = all.find(({ day }) => day > today) as BRVChoice;
  expect(await pick(coming, 0)).toMatchObject({ errorCode: 'NO_CHOICE' });
  const dear = open.find(({ choice_data }) => choice_data.choices.some(({ price }) => price)) as BRVChoice;
  const index = dear.choice_data.choices.findIndex(({ price }) => price);
  // The whole cost has two parts: what the day's choice costs whichever option is taken, and the
  // price of the option itself.
  const cost = (dear.choice_data.credits_cost ?? 0) + (dear.choice_data.choices[index]?.price ?? 0);
  const before = await used();
  expect(await pick(dear, index, { price: 0 })).toMatchObject({ errorCode: 'OTHER_PRICE' });
  expect(await pick(dear, index)).toEqual({});
  expect(await pick(dear, index)).toMatchObject({ errorCode: 'CHOSEN' });
  // `before` was read ahead of three attempts. A difference of exactly one cost shows that the
  // refused ones were not charged.
  expect(await used()).toBe(before + cost);
  expect((await list()).find(({ day }) => day === dear.day)).toMatchObject({ choice_selected: { index } });
});
