/*
 * Checks what several people do with each other: friendly matches, the reward for bringing
 * friends, and prize rooms. `person` signs somebody in and returns calls bound to that person's
 * token, so one test can act for many. The sandbox is shared, and its control endpoints move the
 * match day, start matches or reset the state.
 */
import type { PrizeRoom } from '@/api/game/challenges';
import type { RankingRow } from '@/api/game/rankings';
import { settings } from '../../settings';
import { openSandbox, type TestSandbox } from '../../testing';

let sandbox: TestSandbox;
beforeAll(async () => {
  sandbox = await openSandbox();
});
afterAll(() => sandbox.close());

async function person(email: string, password = settings.demo.password) {
  const { id_token: token } = await sandbox.logIn({ email, password });
  const { user_id } = (await sandbox.call('/main/user', undefined, { token })).body;
  const ask = async (path: string, body?: unknown) =>
    (await sandbox.call(`/game/${path}`, body, { token })).body;
  const invite = () => sandbox.call('/main/friend/get-invitation', undefined, { token });
  return { user_id: user_id as string, ask, invite };
}
type Person = Awaited<ReturnType<typeof person>>;

const seeded = (name: string) => person(`${name}@brivolo.example`);
/**
 * The guest sends the request and names the host. The tests send no answer from the host:
 * following his invitation is enough to make them friends.
 */
const follow = (guest: Person, host: Person) =>
  guest.ask('create-friend-request', { user_two: host.user_id, user_two_name: 'x', invitation: 'link' });
const friendlies = async ({ ask }: Person) =>
  (await ask('get-brv-matches')).filter(({ type }: { type: string }) => type === 'friendly');

test('friends agree on one match for the day, and on none once it has begun', async () => {
  const [ornella, tullio, ivo] = [
    await seeded('ornella.bravetti'),
    await seeded('tullio.gaspardi'),
    await seeded('ivo.soldarelli'),
  ];
  const challenge = (one: Person, other: Person) =>
    one.ask('request-friend-match', { friend_id: other.user_id });
  const accept = (one: Person, other: Person) => one.ask('update-friend-match', { friend_id: other.user_id });
  // Fits a refusal of any kind, as long as it has both a code and a text to show.
  const refused = expect.objectContaining({ errorCode: expect.any(String), errorText: expect.any(String) });

  // They are not friends yet; the same call goes through once Ornella has followed Tullio.
  expect(await challenge(ornella, tullio)).toEqual(refused);
  await tullio.invite();
  await follow(ornella, tullio);
  await follow(ivo, tullio);

  // Friends by now, but there is no challenge that could be accepted.
  expect(await accept(tullio, ornella)).toEqual(refused);
  expect(await challenge(ornella, tullio)).toEqual({});
  expect(await challenge(ornella, tullio)).toEqual(refused);
  await challenge(ivo, tullio);
  expect(await tullio.ask('get-friendly-match-requests')).toHaveLength(2);

  expect(await accept(tullio, ornella)).toEqual({});
  const sides = { team_home: ornella.user_id, team_away: tullio.user_id };
  // Both see the same match, with the challenger at home. The array pattern also checks the
  // length, so there is just one friendly each.
  for (const one of [ornella, tullio]) expect(await friendlies(one)).toMatchObject([sides]);
  expect(await ivo.ask('get-friendly-match-requests')).toEqual([]);
  // Tullio's day is taken. Ivo's open challenge went away with the acceptance, and a new one is
  // refused too.
  expect(await challenge(ivo, tullio)).toEqual(refused);

  // The limit holds for one match day: on another day Ivo can challenge him again.
  await sandbox.call('/control/match-day', { day: 25 });
  expect(await challenge(ivo, tullio)).toEqual({});
  // The challenge was made in time, but the match day has begun a minute ago, and accepting is
  // refused from then on.
  await sandbox.call('/control/match-day/kick-off', { place: 0, minutesAgo: 1 });
  expect(await accept(tullio, ivo)).toEqual(refused);
});

test('the tenth friend brings credits, once', async () => {
  const fulvia = await seeded('fulvia.marenzoni');
  await fulvia.invite();
  const credits = async () => (await fulvia.ask('get-max-credits')).max_credits;
  const before = await credits();
  // The guests can register side by side, but they follow one at a time below, so that each gain
  // belongs to a known number of friends.
  const guests = Array.from({ length: 11 }, async (_, number) => {
    const known = { email: `amico${number}@brivolo.example`, password: 'nuova-password' };
    await sandbox.call('/gateway/prod/auth/email/register', known);
    return person(known.email, known.password);
  });
  const gains: number[] = [];
  for (const guest of await Promise.all(guests)) {
    await follow(guest, fulvia);
    gains.push((await credits()) - before);
  }
  // Gains are measured from the start and not from the friend before. Nine friends bring 0, the
  // tenth brings 20, and the eleventh leaves it at 20.
  expect(gains).toEqual([...Array(9).fill(0), 20, 20]);
});

test('one room of each type can be joined, before it begins', async () => {
  // Puts back the match day and the friendships that the tests above have changed. Signing in
  // comes after it.
  await sandbox.call('/control/reset');
  const ornella = await seeded('ornella.bravetti');
  const rooms = (): Promise<PrizeRoom[]> => ornella.ask('get-prize-rooms');
  const join = ({ id }: PrizeRoom) => ornella.ask('join-prize-room', { roomId: id });
  // Asking is also doing: when the answer is false, the room has just been joined.
  const isRefused = async (room: PrizeRoom) => 'errorCode' in (await join(room));

  const { day: today } = await ornella.ask('get-current-day');
  const offered = (await rooms()).filter(({ end_day }) => end_day >= today);
  // Expects the first creator room listed to be the one already running and the others still to
  // begin.
  const [running, ...coming] = offered.filter(({ type }) => type === 'creator');
  const general = offered.find(({ type }) => type === 'general');
  const [first, second] = coming;
  if (!running || !first || !second || !general) throw new Error('Rooms are missing');
  // The awaits run in this order, and it matters: the second coming room is refused because the
  // first has just been joined.
  expect([await isRefused(running), await isRefused(first), await isRefused(second)]).toEqual([
    true,
    false,
    true,
  ]);
  // A room of another type can be joined beside it.
  expect(await isRefused(general)).toBe(false);

  const joined = (await rooms()).filter(({ is_joined }) => is_joined);
  expect(joined.map(({ id }) => id).sort()).toEqual([first.id, general.id].sort());
  // The count goes up by the one who joined, compared with the list read before.
  expect(joined.find(({ id }) => id === first.id)?.user_count).toBe((first.user_count ?? 0) + 1);

  // Two days into the room, so that there are results to rank.
  await sandbox.call('/control/match-day', { day: first.start_day + 2 });
  const ranking: RankingRow[] = await ornella.ask('get-room-ranking', { room_id: first.id });
  const points = ranking.map((row) => row[1]);
  expect(ranking.map(([user_id]) => user_id)).toContain(ornella.user_id);
  // Sorts a copy, since `sort` changes its array and would otherwise compare the points with
  // themselves.
  expect(points).toEqual([...points].sort((one, other) => other - one));
  expect(points[0]).toBeGreaterThan(0);

  await sandbox.call('/control/match-day', { day: first.end_day + 1 });
  // Keeps the joined room and those of its type that start after today, which is the day after its
  // end. The joined room is expected to come first.
  const [ended, ...next] = (await rooms()).filter(
    ({ id, type, start_day }) => id === first.id || (type === first.type && start_day > first.end_day + 1),
  );
  expect(ended).toMatchObject({ id: first.id, is_joined: true });
  // Once the room has ended, another of its type can be joined. If there were none, the value
  // would be undefined and the expectation would fail.
  expect(next[0] && (await isRefused(next[0]))).toBe(false);
});
