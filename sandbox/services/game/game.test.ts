/*
 * Checks the game's endpoints through one sandbox, opened once and shared by the tests. Three
 * accounts are logged in beforehand, and requests are sent with their tokens. Friendships and
 * credits made by one test are still there in the next, so the order of the tests matters for what
 * the lists contain.
 */
import { settings } from '../../settings';
import { openSandbox, type TestSandbox } from '../../testing';

let sandbox: TestSandbox;
/**
 * Both are keyed by the name before the @ of the address; a later test adds a token for demo.
 */
const tokens: Record<string, string> = {};
const ids: Record<string, string> = {};

beforeAll(async () => {
  sandbox = await openSandbox();
  const { password } = settings.demo;
  for (const name of ['ornella.bravetti', 'tullio.gaspardi', 'ivo.soldarelli']) {
    const { id_token } = await sandbox.logIn({ email: `${name}@brivolo.example`, password });
    tokens[name] = id_token;
    ids[name] = (await sandbox.call('/main/user', undefined, { token: id_token })).body.user_id;
  }
});
afterAll(() => sandbox.close());

/**
 * Gives the body alone, so refusals are recognised by their error fields and not by the HTTP
 * status.
 */
async function ask(name: string, path: string, body?: unknown) {
  return (await sandbox.call(`/game/${path}`, body, { token: tokens[name] })).body;
}
const statuses = async (name: string) =>
  (await ask(name, 'get-friendships-new')).map(({ status }: { status: string }) => status);

test('a person’s link makes friends once, whoever follows it again', async () => {
  // The inviter is user_two, so whoever follows the link becomes user_one.
  const follow = (name: string, inviter: string) =>
    ask(name, 'create-friend-request', {
      user_two: ids[inviter],
      user_two_name: name,
      invitation: 'link',
    });
  expect(await follow('ornella.bravetti', 'tullio.gaspardi')).toHaveProperty('errorText');
  // The same request fails before this call and succeeds after it, because asking for the
  // invitation leaves the link that is looked for.
  await sandbox.call('/main/friend/get-invitation', undefined, {
    token: tokens['tullio.gaspardi'],
  });
  expect(await follow('ornella.bravetti', 'tullio.gaspardi')).toMatchObject({ status: 'accepted' });
  expect(await follow('ornella.bravetti', 'tullio.gaspardi')).toEqual({ alreadyExists: expect.any(String) });
  // The other direction finds the same record, although this inviter has not asked for a link.
  expect(await follow('tullio.gaspardi', 'ornella.bravetti')).toEqual({ alreadyExists: expect.any(String) });
  expect(await follow('tullio.gaspardi', 'tullio.gaspardi')).toMatchObject({ errorCode: expect.any(String) });

  for (const name of ['ornella.bravetti', 'tullio.gaspardi']) {
    // The array must have exactly one element to match, so a second record for the pair would fail
    // here.
    expect(await ask(name, 'get-friendships-new')).toMatchObject([
      {
        user_one: ids['ornella.bravetti'],
        status: 'accepted',
        user_two_info: { user_id: ids['tullio.gaspardi'], username: 'TullioGaspardi' },
      },
    ]);
  }
  expect(await statuses('ivo.soldarelli')).toEqual([]);
});

test('only the one who was asked can accept, and only what was asked', async () => {
  // Sends somebody else as user_one and an accepted status along; both must be ignored, or the
  // request would not be the caller's and pending.
  const { friendship_id } = await ask('ivo.soldarelli', 'create-friend-request', {
    user_one: ids['ornella.bravetti'],
    user_two: ids['tullio.gaspardi'],
    user_two_name: 'Tullio',
    status: 'accepted',
  });
  expect(await statuses('ivo.soldarelli')).toEqual(['pending']);

  const accepted = { friendship_id, status: 'accepted' };
  // The one who asked is user_one, and accepting is up to user_two.
  expect(await ask('ivo.soldarelli', 'respond-friend-request', accepted)).toHaveProperty('errorText');
  expect(await statuses('ivo.soldarelli')).toEqual(['pending']);
  await ask('tullio.gaspardi', 'respond-friend-request', accepted);
  expect(await statuses('ivo.soldarelli')).toEqual(['accepted']);
  // Possible only now, since a friendship can be removed only from accepted.
  await ask('ivo.soldarelli', 'respond-friend-request', { friendship_id, status: 'removed_from_one' });
  expect(await statuses('ivo.soldarelli')).toEqual(['removed_from_one']);
});

test('the credits for allowing notifications come once', async () => {
  const credits = async () => (await ask('ivo.soldarelli', 'get-max-credits')).max_credits;
  const before = await credits();
  await ask('ivo.soldarelli', 'check-notif-eligibility');
  await ask('ivo.soldarelli', 'check-notif-eligibility');
  // Two requests, but a rise of 5 and not 10.
  expect((await credits()) - before).toBe(5);
});

test('without a team there is nothing to show, and actions are refused in both spellings', async () => {
  tokens.demo = (await sandbox.logIn()).id_token;
  expect(await ask('demo', 'get-brv-info')).toEqual({});
  expect(await ask('demo', 'get-brv-team')).toEqual([]);
  for (const [path, body] of [
    ['save-brv-team', { formation: '4-3-3', selectedPlayers: [] }],
    ['save-brv-lineup', { formation: '4-3-3', selectedPlayers: [] }],
  ] as const) {
    const { errorCode, error, errorText } = await ask('demo', path, body);
    // A field that is missing or empty fails, as each of the three must be a string with at least
    // one character.
    expect([errorCode, error, errorText]).toEqual(Array(3).fill(expect.stringMatching(/./)));
  }
});

test('prices are for everybody, the rest for those who signed in', async () => {
  // Called without a token, unlike the requests made through ask.
  const prices = (await sandbox.call('/game/get-new-prices')).body as { player_id: string; price: number }[];
  expect(prices.length).toBeGreaterThan(500);
  expect(prices.every(({ price }) => Number.isInteger(price) && price > 0)).toBe(true);
  expect((await sandbox.call('/game/get-current-day', undefined, { method: 'GET' })).status).toBe(401);
  expect(await ask('ivo.soldarelli', 'get-current-day')).toMatchObject({ day: 24 });
});
