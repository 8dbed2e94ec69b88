/*
 * Tests the board of public leagues: joining, confirming, reviewing and leaving over HTTP, and
 * then the filter by calling `isWanted` directly. The HTTP tests share one sandbox and see it
 * through `signedIn`, which binds a person's token to the calls. The first test depends on a
 * league of ivo's from the demo world and closes it for good, so no other test can count on
 * joining that one.
 */
import { randomUUID } from 'node:crypto';
import type { Fantaleague, FindFantaLeague } from '@/store/records/auctions';
import { settings } from '../../settings';
import { openSandbox, type TestSandbox } from '../../testing';
import { isWanted } from './boardFilter';

let sandbox: TestSandbox;
beforeAll(async () => {
  sandbox = await openSandbox();
});
afterAll(() => sandbox.close());

async function signedIn(name: string) {
  const known = { email: `${name}@brivolo.example`, password: settings.demo.password };
  const { id_token: token } = await sandbox.logIn(known);
  const send = (path: string, body?: unknown, method?: string) =>
    sandbox.call(`/main/${path}`, body, { token, method });
  return {
    send,
    id: (await send('user')).body.user_id as string,
    mine: async (): Promise<FindFantaLeague[]> => (await send('findfanta/mine', undefined, 'GET')).body,
    // Without a filter the whole board comes back, so a league missing from it is not merely
    // filtered out.
    board: async (): Promise<FindFantaLeague[]> => (await send('findfantas', { filter: null })).body.leagues,
  };
}

test('a public league is joined, closed, left and reviewed', async () => {
  const [ivo, demo, tullio, ornella] = await Promise.all(
    ['ivo.soldarelli', 'demo', 'tullio.gaspardi', 'ornella.bravetti'].map(signedIn),
  );
  // Also tells the type checker that none of the four is undefined.
  if (!ivo || !demo || !tullio || !ornella) throw new Error('Somebody is missing');
  const league = (await demo.board()).find(({ fantaleague }) => fantaleague?.admin_id === ivo.id);
  const { find_fanta_league_id } = league ?? {};
  const isThere = (leagues: FindFantaLeague[]) =>
    leagues.some((one) => one.find_fanta_league_id === find_fanta_league_id);
  expect(isThere(await demo.mine())).toBe(false);
  expect((await demo.send('findfanta/confirm-league', { find_fanta_league_id })).status).toBe(403);

  // Joined twice on purpose: the second call must not give demo a second team.
  await demo.send('findfanta/join', { find_fanta_league_id });
  await demo.send('findfanta/join', { find_fanta_league_id });
  const [joined] = (await demo.mine()).filter((one) => one.find_fanta_league_id === find_fanta_league_id);
  const teams = joined?.fantaleague?.fantateams ?? [];
  expect(teams.filter(({ user_id }) => user_id === demo.id)).toHaveLength(1);
  const auctions: Fantaleague[] = (await demo.send('fantaleagues')).body;
  // Joining also brings the auction league along, whose `league_id` points back to the public one.
  expect(auctions.map(({ league_id }) => league_id)).toContain(find_fanta_league_id);

  const review = { find_fanta_league_id, to_user_id: ivo.id, rating: 4 };
  // Only people of the league may review, and ornella has not joined it.
  expect((await ornella.send('update-review', review)).status).toBe(403);
  expect((await demo.send('update-review', review)).status).toBe(200);
  expect((await demo.send('get-reviews', {})).body).toContainEqual(expect.objectContaining(review));

  expect((await ivo.send('findfanta/confirm-league', { find_fanta_league_id })).status).toBe(200);
  // Confirming takes the league off the board and closes it to newcomers, while its members stay.
  expect(isThere(await ornella.board())).toBe(false);
  expect((await ornella.send('findfanta/join', { find_fanta_league_id })).status).toBe(409);

  const remove = (who: typeof ivo, user_id: string) =>
    who.send('remove-user-from-league', { find_fanta_league_id, user_id });
  // A member cannot remove others, and the administrator cannot be removed, not even by himself.
  // He can remove members, and members can remove themselves.
  expect((await remove(demo, tullio.id)).status).toBe(403);
  expect((await remove(ivo, ivo.id)).status).toBe(409);
  expect((await remove(ivo, tullio.id)).status).toBe(200);
  expect((await remove(demo, demo.id)).status).toBe(200);
  expect(isThere(await demo.mine())).toBe(false);
  expect(isThere(await tullio.mine())).toBe(false);
});

test('a public league takes as many members as it has teams', async () => {
  const [ivo, demo, tullio] = [
    await signedIn('ivo.soldarelli'),
    await signedIn('demo'),
    await signedIn('tullio.gaspardi'),
  ];
  // Two teams, one of which goes to ivo as creator, leave a single place.
  const { body } = await ivo.send('findfanta/create', {
    fantaleague_id: randomUUID(),
    invitation_id: randomUUID(),
    name: 'Due soli posti',
    start_date: new Date(Date.now() + 86_400_000).toISOString(),
    fanta_teams: [1, 2].map((fantateam_id) => ({ fantateam_id, user_id: '' })),
  });
  const join = async (who: typeof ivo) =>
    (await who.send('findfanta/join', { find_fanta_league_id: body.find_fanta_league_id })).status;
  // Awaited one after another: demo takes the last place, tullio finds the league full, and demo's
  // repeated call still succeeds because he is already in.
  expect([await join(demo), await join(tullio), await join(demo)]).toEqual([200, 409, 200]);
});

const league: Fantaleague = { fantaleague_id: 'l', asta_type: 'classic', num_credits: 999, num_teams: 14 };

// Credits and team numbers stand for ranges: 500 lets 999 through but 1000 does not, and 12 lets
// 14 teams through but 10 does not. Dates and times include their bounds, so 18:30 to 18:30 fits
// while an end at 18:29 does not.
test.each([
  [{}, true],
  [{ type: 'classic', mod: 'no_mod', callAtQuotaz: false, callingMode: null }, true],
  [{ type: 'mantra' }, false],
  [{ callAtQuotaz: true }, false],
  [{ auctionCredits: 500 }, true],
  [{ auctionCredits: 100 }, false],
  [{ auctionCredits: 1000 }, false],
  [{ teamsNumber: 12 }, true],
  [{ teamsNumber: 10 }, false],
  [{ teamsNumber: 6 }, false],
  [{ dateFrom: '2025-09-01', dateTo: '2025-09-01', timeFrom: '18:30', timeTo: '18:30' }, true],
  [{ dateFrom: '2025-09-02' }, false],
  [{ timeTo: '18:29' }, false],
])('the filter %j lets a league of 14 teams with 999 credits through: %s', (filter, expected) => {
  // A time without a zone is read as local, so the league starts at 18:30 local time wherever the
  // test runs.
  expect(isWanted(new Date('2025-09-01T18:30').toISOString(), league, filter)).toBe(expected);
});
