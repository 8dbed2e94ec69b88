/*
 * Tests the league calls over HTTP as four logged-in people, from creating and joining a league to
 * its auction and its sales. All tests but the last share one sandbox, so leagues made by one test
 * are still there in the next. That is why each test creates its own through `create` and looks
 * for its ids instead of counting a person's leagues. The last test opens two sandboxes of its
 * own, because it has to close one and start another on the same data.
 */
import { randomUUID } from 'node:crypto';
import type { Fantaleague, Fantateam, Purchase } from '@/store/records/auctions';
import { settings } from '../../settings';
import { openSandbox, type TestSandbox } from '../../testing';
import { findOutsideLeague } from '../../world/outsideLeagues';

type Person = 'demo' | 'ornella.bravetti' | 'tullio.gaspardi' | 'ivo.soldarelli';

let sandbox: TestSandbox;
/**
 * Filled once before the tests; `send` picks the token by name, so one test can switch between
 * people from call to call.
 */
const tokens = new Map<Person, string>();
beforeAll(async () => {
  sandbox = await openSandbox();
  for (const name of ['demo', 'ornella.bravetti', 'tullio.gaspardi', 'ivo.soldarelli'] as const) {
    const known = { email: `${name}@brivolo.example`, password: settings.demo.password };
    tokens.set(name, (await sandbox.logIn(known)).id_token);
  }
});
afterAll(() => sandbox.close());

/**
 * Without a method the choice is left to `sandbox.call`, so calls that need PUT or GET have to say
 * so.
 */
const send = (who: Person, path: string, body?: unknown, method?: string) =>
  sandbox.call(`/main/${path}`, body, { token: tokens.get(who), method });
const idOf = async (who: Person): Promise<string> => (await send(who, 'user')).body.user_id;
const listOf = async (who: Person): Promise<string[]> =>
  (await send(who, 'fantaleagues')).body.map(({ fantaleague_id }: Fantaleague) => fantaleague_id);

/** As the creation form sends it. */
async function create(more: object = {}, who: Person = 'demo') {
  // Fresh ids for each league, as an id already in use is refused with 409.
  const keys = { fantaleague_id: randomUUID(), invitation_id: randomUUID() };
  // The credits come to 401, 402 and 403, so that each team can be told by its figure after a
  // reordering.
  const fanta_teams = [1, 2, 3].map((number) => ({
    fantateam_id: number,
    fantateam_name: `Team #${number}`,
    user_id: '',
    max_credits: 400 + number,
  }));
  const league = { ...keys, fantaleague_name: 'Prova', num_credits: 400, num_teams: 3, fanta_teams };
  // `more` is spread last and so wins over the form's fields; a field given as undefined drops out
  // of the JSON altogether.
  const { status, body } = await send(who, 'fantaleague/create', { ...league, ...more }, 'PUT');
  expect(status).toBe(200);
  return { ...keys, record: body as Fantaleague & { fantateams: Fantateam[]; purchases?: Purchase[] } };
}

test('a league from its creation to its end', async () => {
  const { fantaleague_id, invitation_id, record } = await create();
  const [demo, ornella] = [await idOf('demo'), await idOf('ornella.bravetti')];
  expect(record).toMatchObject({ admin_id: demo, fantaleague_name: 'Prova', num_teams: 3 });
  expect(record.db).toBeGreaterThanOrEqual(0);
  expect(record.db).toBeLessThan(20);
  // The empty user ids come back as null, and the creator has been given the first team.
  expect(record.fantateams.map(({ user_id }) => user_id)).toEqual([demo, null, null]);
  expect(record.fantateams[1]).toMatchObject({ team_name: 'Team #2', max_credits: 402, position: 2 });

  // Hides the global `fetch` inside this test and reads the league as its administrator.
  const fetch = async (): Promise<typeof record> =>
    (await send('demo', 'fantaleague/fetch', { fantaleague_id })).body;
  // Without a team or user the field is missing from the call, as with ivo's attempt below, which
  // names no user.
  const join = (who: Person, team?: Fantateam, user_id?: string) =>
    send(who, 'fantaleague/join', { invitation_id, fantateam_id: team?.fantateam_id, user_id });

  // The invitation id alone is enough to see the teams, though ornella is not a member yet.
  const { fantateams } = (await send('ornella.bravetti', 'fantaleague/fetchByInvitation', { invitation_id }))
    .body;
  // In turn: a team that is taken, joining in somebody else's name, a proper join, a second team
  // for the same person, and a team that ornella now holds.
  expect((await join('ornella.bravetti', fantateams[0])).status).toBe(409);
  expect((await join('ornella.bravetti', fantateams[1], demo)).status).toBe(403);
  expect((await join('ornella.bravetti', fantateams[1], ornella)).status).toBe(200);
  expect((await join('ornella.bravetti', fantateams[2], ornella)).status).toBe(409);
  expect((await join('ivo.soldarelli', fantateams[1])).status).toBe(409);
  expect(await listOf('ornella.bravetti')).toContain(fantaleague_id);

  // The administrator's list is older than the new member.
  const reordered = record.fantateams.map((team) => ({
    ...team,
    position: 4 - team.position,
    max_credits: team.max_credits - 401,
  }));
  // `4 - position` turns 1, 2, 3 into 3, 2, 1, and the credits become 0, 1 and 2. The list still
  // has null as the second team's user.
  await send('demo', 'fantaleague/update', { fantaleague_id, fantateams: reordered, counter_time: 15 });
  const changed = await fetch();
  expect(changed).toMatchObject({ counter_time: 15, fantaleague_name: 'Prova', admin_id: demo });
  // Teams come back by their new positions, and ornella keeps hers although the administrator's
  // list did not know of her.
  expect(changed.fantateams.map(({ user_id }) => user_id)).toEqual([null, ornella, demo]);

  // A member sends new names and credits for all teams, but only the name of her own team may
  // change. The credits stay at 2, 1 and 0, the last of which also shows that a zero is stored and
  // not taken for a missing value.
  const renamed = changed.fantateams.map((team) => ({ ...team, team_name: 'Nuova', max_credits: 9000 }));
  await send('ornella.bravetti', 'fantaleague/update', { fantaleague_id, fantateams: renamed });
  expect((await fetch()).fantateams.map((team) => [team.team_name, team.max_credits])).toEqual([
    ['Team #3', 2],
    ['Nuova', 1],
    ['Team #1', 0],
  ]);

  // Three teams become four, and deleting the first one, Team #3, brings them back to three.
  const added = { fantateam_id: randomUUID(), team_name: 'Quarta', max_credits: 100, position: 4 };
  await send('demo', 'fantateams/add', { fantaleague_id, fantateams: [added], num_teams: 4 });
  await send('demo', 'fantateams/delete', {
    fantaleague_id,
    fantateam_ids: [changed.fantateams[0]?.fantateam_id],
    num_teams: 3,
  });
  // `fantateams` is the list read by invitation, so its second entry is the team that ornella
  // holds. This call names the id `team_id`, but it takes a `fantateam_id`.
  await send('demo', 'fantaleague/kick', { fantaleague_id, team_id: fantateams[1].fantateam_id });
  const { fantateams: left, num_teams } = await fetch();
  expect(num_teams).toBe(3);
  // The kicked member's team stays with its name and no user, and the positions close up to 1, 2,
  // 3 after the deletion.
  expect(left.map((team) => [team.team_name, team.position, team.user_id])).toEqual([
    ['Nuova', 1, null],
    ['Team #1', 2, demo],
    ['Quarta', 3, null],
  ]);
  expect(await listOf('ornella.bravetti')).not.toContain(fantaleague_id);

  // The freed team can be taken again. When ornella leaves by herself the league goes on; when
  // demo, by then its only member, leaves too, it is gone and answers 404 instead of 403.
  await join('ornella.bravetti', left[0]);
  await send('ornella.bravetti', 'fantaleague/unjoin', { fantaleague_id });
  expect(await listOf('demo')).toContain(fantaleague_id);
  await send('demo', 'fantaleague/unjoin', { fantaleague_id });
  expect((await send('demo', 'fantaleague/fetch', { fantaleague_id })).status).toBe(404);
});

// Each row has a title, the fields given at creation, and the rule and figures expected back.
// Without a type the figures add up to 3 + 8 + 8 + 6 = 25, mantra gets a range from 25 to 30, and
// a rule that is given must come back untouched.
test.each([
  ['without a rule', {}, 'static', { P: 3, D: 8, C: 8, A: 6 }],
  ['mantra without a rule', { asta_type: 'mantra' }, 'no-limit-per-role', { min: 25, max: 30 }],
  [
    'mantra with a rule of its own',
    {
      asta_type: 'mantra',
      number_of_players_selection: 'min-max-goalie-others',
      players_settings_data: { P: { min: 2, max: 3 }, otherRoles: { min: 20, max: 25 } },
    },
    'min-max-goalie-others',
    { P: { min: 2, max: 3 }, otherRoles: { min: 20, max: 25 } },
  ],
])('a league can hold an auction as soon as it is there: %s', async (_, given, rule, figures) => {
  const { record } = await create(given);
  expect(record).toMatchObject({
    number_of_players_selection: rule,
    players_settings_data: figures,
    players_list: 'serie-a',
  });
});

test('a field that would not be stored is refused by its name, and nothing with it', async () => {
  const { fantaleague_id, record } = await create();
  const ids = { fantaleague_id: randomUUID(), invitation_id: randomUUID() };
  const teams = { fanta_teams: [{ fantateam_id: 1 }] };
  // Each update pairs a valid new name with one refused field, to show that the valid part is not
  // stored either. `asta_type` is accepted at creation, as the test above shows, but not in an
  // update.
  const attempts: [field: string, path: string, body: object, method?: string][] = [
    ['jolly', 'fantaleague/update', { fantaleague_id, fantaleague_name: 'Altra', jolly: 2 }],
    ['asta_type', 'fantaleague/update', { fantaleague_id, fantaleague_name: 'Altra', asta_type: 'mantra' }],
    ['jolly', 'fantaleague/create', { ...ids, ...teams, jolly: 2 }, 'PUT'],
  ];
  for (const [field, path, body, method] of attempts) {
    const { status, body: reply } = await send('demo', path, body, method);
    // The path is compared along with the rest so that a failure tells which attempt it was.
    expect([path, status, reply.message]).toEqual([path, 400, expect.stringContaining(`"${field}"`)]);
  }
  const { body: kept } = await send('demo', 'fantaleague/fetch', { fantaleague_id });
  expect(kept.fantaleague_name).toBe(record.fantaleague_name);
  // The refused creation used ids of its own, so a league that slipped through would show up here.
  expect(await listOf('demo')).not.toContain(ids.fantaleague_id);
});

test('strangers see and change nothing, members only what is theirs', async () => {
  const { fantaleague_id, invitation_id, record } = await create();
  const team_id = record.fantateams[0]?.fantateam_id;
  const purchase = { purchase_id: randomUUID(), fantaleague_id, player_id: 'p1', price: 3 };
  // Path, body and, where needed, method of calls that even a member may not make.
  const administratorsOnly: [string, object, string?][] = [
    ['fantaleague/update', { fantaleague_id, fantaleague_name: 'Presa' }],
    ['fantaleague/kick', { fantaleague_id, team_id }],
    ['fantateams/add', { fantaleague_id, fantateams: [{ fantateam_id: 'x' }] }],
    ['fantateams/delete', { fantaleague_id, fantateam_ids: [team_id] }],
    ['purchase/create', purchase, 'PUT'],
    ['purchase/delete', purchase, 'PUT'],
  ];
  // Refused to strangers only. The league is neither live nor over, and reading it is open to
  // outsiders only during a live auction.
  const forEveryMember: typeof administratorsOnly = [
    ['fantaleague/fetch', { fantaleague_id }],
    ['fantaleague/get-invitation', { fantaleague_id }],
    ['fantaleague/unjoin', { fantaleague_id }],
    ['fantaleague/set-live', { fantaleague_id, is_live: true }],
    ['download-excel', { fantaleague_id }],
  ];
  const fantateam_id = record.fantateams[1]?.fantateam_id;
  // Makes tullio a member without making him administrator; ivo stays a stranger.
  await send('tullio.gaspardi', 'fantaleague/join', { invitation_id, fantateam_id });
  for (const [path, body, method] of [...administratorsOnly, ...forEveryMember]) {
    expect([path, (await send('ivo.soldarelli', path, body, method)).status]).toEqual([path, 403]);
  }
  // The update changes the league's name here, so it is refused outright; an update by a member
  // that sends teams is accepted, as the first test shows.
  for (const [path, body, method] of administratorsOnly) {
    expect([path, (await send('tullio.gaspardi', path, body, method)).status]).toEqual([path, 403]);
  }
  const again = { fantaleague_id, invitation_id, fanta_teams: [{ fantateam_id: 1 }] };
  // Creating a league under an existing id must not hand it over to the caller.
  expect((await send('ivo.soldarelli', 'fantaleague/create', again, 'PUT')).status).toBe(409);
  // Plain objects inherit a `constructor`, so a lookup that did not stop at own keys would find
  // something here.
  expect((await send('demo', 'fantaleague/fetch', { fantaleague_id: 'constructor' })).status).toBe(404);
});

test('everybody can watch a live auction, without its invitation, until it is surely over', async () => {
  const { fantaleague_id } = await create();
  const live = async (): Promise<Fantaleague[]> =>
    (await send('ivo.soldarelli', 'fantaleagues/live', undefined, 'GET')).body;
  const count = async () => (await send('ivo.soldarelli', 'fantaleagues/live/count', undefined, 'GET')).body;
  // Holds only while no earlier test leaves a live league behind; this test itself leaves one.
  expect(await count()).toEqual({ count: 0 });
  await send('demo', 'fantaleague/set-live', { fantaleague_id, is_live: true });
  expect(await live()).toEqual([expect.objectContaining({ fantaleague_id, is_live: true })]);
  const { body } = await send('ivo.soldarelli', 'fantaleague/fetch', { fantaleague_id });
  expect(body).toMatchObject({ fantaleague_name: 'Prova' });
  // ivo watches without being a member, and whoever has the invitation id could join.
  expect(body).not.toHaveProperty('invitation_id');

  await send('demo', 'fantaleague/update', { fantaleague_id, is_private: true });
  // Being private hides the league though its auction is still on; making it public brings it back
  // without another `set-live`.
  expect(await count()).toEqual({ count: 0 });
  await send('demo', 'fantaleague/update', { fantaleague_id, is_private: false });
  expect(await count()).toEqual({ count: 1 });
  // Twelve hours ahead is well past the six hours after which `isLive` takes an auction for
  // finished, even though nobody has ended it.
  await sandbox.call('/control/clock', { now: Date.now() + 12 * 3_600_000 });
  const token = (await sandbox.logIn()).id_token;
  const later = await sandbox.call('/main/fantaleague/fetch', { fantaleague_id }, { token });
  // Set again before the expectation, so that a failure there cannot leave the shared sandbox with
  // a shifted clock.
  await sandbox.call('/control/clock', {});
  expect(later.body).toMatchObject({ fantaleague_id, is_live: false });
});

test('an imported league brings the squads that its teams hold, and pays for none twice', async () => {
  const outside = findOutsideLeague('lega-dei-cugini');
  const user_id = await idOf('ivo.soldarelli');
  // Puts ivo on the third team, to see that an import keeps the creator's place and does not move
  // him to the first.
  const fanta_teams = (outside?.competitions[0]?.teams ?? []).map(({ team_id, name }, place) => ({
    fantateam_id: randomUUID(),
    team_id,
    team_name: name,
    user_id: place === 2 ? user_id : null,
  }));
  const imported = { type: 'import', lega_slug: outside?.slug, playing_mode: 'alone', fanta_teams };
  // The undefined credits take the form's 400 out of the call, so each team's `max_credits` is
  // read from the reply.
  const { record } = await create({ ...imported, num_credits: undefined }, 'ivo.soldarelli');
  expect(record.fantateams.map((team) => team.user_id).indexOf(user_id)).toBe(2);
  const { purchases = [] } = record;
  // The set drops repeated players, so eight teams, for example, must have bought 200 different
  // ones.
  expect(new Set(purchases.map(({ player_id }) => player_id)).size).toBe(fanta_teams.length * 25);
  for (const { fantateam_id, max_credits } of record.fantateams) {
    const spent = purchases
      .filter((purchase) => purchase.fantateam_id === fantateam_id)
      .reduce((sum, { price }) => sum + price, 0);
    // With 500 credits a team must have spent more than 425 and at most 500.
    expect(spent).toBeLessThanOrEqual(max_credits);
    expect(spent).toBeGreaterThan(0.85 * max_credits);
  }
});

test('leagues and sales survive a restart', async () => {
  // Not the shared sandbox, since this one is closed halfway through the test.
  const first = await openSandbox();
  const token = (await first.logIn()).id_token;
  const { body: leagues } = await first.call('/main/fantaleagues', undefined, { token });
  // Relies on the demo world having a league of ten teams that belongs to the default person.
  const own = leagues.find(({ num_teams }: Fantaleague) => num_teams === 10);
  const { fantaleague_id, fantateams } = own;
  const sale = { fantaleague_id, purchase_id: randomUUID(), player_id: 'p1', price: 12 };
  const purchase = { ...sale, fantateam_id: fantateams[0].fantateam_id };
  const { status } = await first.call('/main/purchase/create', purchase, { token, method: 'PUT' });
  expect(status).toBe(200);
  await first.call('/main/fantaleague/update', { fantaleague_id, fantaleague_name: 'Dopo' }, { token });
  // Has to be awaited before the second sandbox opens, because closing writes the last save.
  await first.close();

  const second = await openSandbox({ dataFolder: first.dataFolder });
  // The token from the first run is used again, so it must still be accepted after the restart.
  // The list must hold exactly this one sale.
  const sheet = await second.call('/main/download-excel', { fantaleague_id }, { token });
  expect(sheet.body).toEqual([expect.objectContaining({ player_id: 'p1', price: 12 })]);
  const fetched = await second.call('/main/fantaleague/fetch', { fantaleague_id }, { token });
  expect(fetched.body.fantaleague_name).toBe('Dopo');
  await second.close();
});
