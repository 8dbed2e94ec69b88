/*
 * Runs the creators' services through real calls to a sandbox, logged in as several users. All
 * tests share one sandbox, and what they store stays there, so each picks users and days that do
 * not collide with earlier requests. `ask` creates a request and `answerTo` prepares a matching
 * answer, both with fresh ids.
 */
import { randomUUID } from 'node:crypto';
import type { AdviceRequest, Expert } from '@/store/records/creators';
import { settings } from '../../settings';
import { openSandbox, type TestSandbox } from '../../testing';

let sandbox: TestSandbox;
const tokens: Record<string, string> = {};
const experts: Record<string, Expert> = {};
beforeAll(async () => {
  sandbox = await openSandbox();
  for (const name of ['demo', 'ivo.soldarelli', 'radiorigorino', 'ziapalmira', 'redazione']) {
    const known = { email: `${name}@brivolo.example`, password: settings.demo.password };
    tokens[name] = (await sandbox.logIn(known)).id_token;
  }
  // Keyed by each expert's first code, which the tests expect to equal the log-in name, as in
  // `experts.ziapalmira`.
  for (const expert of (await sandbox.call('/main/experts')).body) experts[expert.codes[0]] = expert;
});
afterAll(() => sandbox.close());

const send = (who: string, path: string, body?: unknown) =>
  sandbox.call(`/main/${path}`, body, { token: tokens[who] });
const idOf = async (who: string): Promise<string> => (await send(who, 'user')).body.user_id;

/**
 * Fails the test at once if the request is not accepted. It returns the body that was sent, not
 * the reply, so callers compare against their own values; `more` overrides any default.
 */
async function ask(who: string, more: Partial<AdviceRequest>) {
  const request = {
    id: randomUUID(),
    advice_id: randomUUID(),
    advice_type: 'ballottaggio',
    request_type: 'public',
    day: 24,
    season: 's_24_25',
    advice_data: { players: ['p1', 'p2'], toSelect: 1 },
    ...more,
  };
  expect((await send(who, 'advice-request/create', request)).status).toBe(200);
  return request;
}

const answerTo = ({ advice_id }: { advice_id: string }) => ({
  id: randomUUID(),
  advice_id,
  response_data: { players: ['p2'] },
});

const idsIn = ({ body }: { body: { id: string }[] }) => body.map(({ id }) => id);

test('a request reaches those who may answer, and the answer reaches the asker', async () => {
  const [user_id, palmira] = [await idOf('demo'), experts.ziapalmira?.expert_id];
  const forAll = await ask('demo', {});
  const forPalmira = await ask('demo', { request_type: 'premium', creator_id: palmira });
  // Must stay out of the inboxes for day 24, yet it counts among the three requests that
  // `advice-requests/mine` returns below.
  await ask('demo', { day: 25 });

  const inbox = (who: string) => send(who, 'advice-requests', { day: 24, user_id: experts[who]?.expert_id });
  expect(idsIn(await inbox('ziapalmira'))).toEqual([forAll.id, forPalmira.id]);
  // The premium request names another creator, so only the public one arrives here.
  expect(idsIn(await inbox('radiorigorino'))).toEqual([forAll.id]);

  const answer = answerTo(forPalmira);
  // Neither a creator who was not named nor the asker may answer; the same body then succeeds for
  // the creator who was named.
  expect((await send('radiorigorino', 'advice-response/create', answer)).status).toBe(403);
  expect((await send('demo', 'advice-response/create', answer)).status).toBe(403);
  expect((await send('ziapalmira', 'advice-response/create', answer)).status).toBe(200);
  expect((await send('ziapalmira', 'advice-response/update', { ...answer, comment: 'Il due' })).status).toBe(
    200,
  );

  const [received] = (await send('demo', 'advice-responses', { day: 24 })).body;
  expect(received).toMatchObject({ ...answer, comment: 'Il due', user_id: palmira, day: 24 });
  // Someone with no part in these requests gets an empty list, not a refusal.
  expect((await send('ivo.soldarelli', 'advice-responses', { day: 24 })).body).toEqual([]);
  expect(idsIn(await send('ziapalmira', 'advice-responses/mine', { day: 24, user_id: palmira }))).toEqual([
    answer.id,
  ]);

  // The counts are texts, and only the premium request has been answered. The username was not
  // sent with the request: it comes from the asker's user record.
  const mine = (await send('demo', 'advice-requests', { day: 24, user_id, mine: true })).body;
  expect(mine).toMatchObject([
    { id: forAll.id, num_risposte: '0', app_user: { username: 'MisterBrivolo' } },
    { id: forPalmira.id, num_risposte: '1' },
  ]);
  expect((await send('demo', 'advice-requests/mine')).body).toHaveLength(3);
  // The `user_id` belongs to demo, so another account that claims these requests as its own is
  // refused.
  expect((await send('ivo.soldarelli', 'advice-requests', { day: 24, user_id, mine: true })).status).toBe(
    403,
  );
});

test('one public request a day, and one answer of each creator, which stays his own', async () => {
  const forAll = await ask('ivo.soldarelli', { day: 30 });
  // Fresh ids make sure that the 409 comes from the rule of one public request a day and not from
  // a repeated id.
  const second = { ...forAll, id: randomUUID(), advice_id: randomUUID() };
  expect((await send('ivo.soldarelli', 'advice-request/create', second)).status).toBe(409);
  await ask('ivo.soldarelli', { day: 31 });
  const creator_id = experts.ziapalmira?.expert_id;
  // Accepted although day 30 already has a public request, since the rule counts public ones
  // alone.
  await ask('ivo.soldarelli', { day: 30, request_type: 'live', creator_id });

  const answer = answerTo(forAll);
  expect((await send('ziapalmira', 'advice-response/create', answer)).status).toBe(200);
  // This answer has a new id, so the refusal can only come from the creator having answered
  // before.
  expect((await send('ziapalmira', 'advice-response/create', answerTo(forAll))).status).toBe(409);
  expect((await send('radiorigorino', 'advice-response/create', answerTo(forAll))).status).toBe(200);
  // Uses the id of the other creator's answer, which exists, so the reply is 403 and not 404.
  expect((await send('radiorigorino', 'advice-response/update', answer)).status).toBe(403);
  const received = (await send('ivo.soldarelli', 'advice-responses', { day: 30 })).body;
  expect(received.map(({ user_id }: { user_id: string }) => user_id)).toEqual([
    creator_id,
    experts.radiorigorino?.expert_id,
  ]);
});

test('who may remove a request', async () => {
  const creator_id = experts.ziapalmira?.expert_id;
  const remove = async (who: string, { id }: { id: string }) =>
    (await send(who, 'advice-request/delete', { id })).status;

  const forAll = await ask('ivo.soldarelli', {});
  expect(await remove('demo', forAll)).toBe(403);
  // This creator may answer the public request but not dismiss it for everyone. The next call
  // succeeds because `redazione` counts as a house creator, and the 404 after it shows that the
  // request is gone.
  expect(await remove('ziapalmira', forAll)).toBe(403);
  expect(await remove('redazione', forAll)).toBe(200);
  expect(await remove('ivo.soldarelli', forAll)).toBe(404);

  const forPalmira = await ask('ivo.soldarelli', { request_type: 'live', creator_id });
  expect(await remove('radiorigorino', forPalmira)).toBe(403);
  await send('ziapalmira', 'advice-response/create', answerTo(forPalmira));
  // An answer stops the asker from taking the request back, but not the named creator from
  // dismissing it.
  expect(await remove('ivo.soldarelli', forPalmira)).toBe(409);
  expect(await remove('ziapalmira', forPalmira)).toBe(200);
  // A second public request for day 24 is possible here only because the first was removed above.
  expect(await remove('ivo.soldarelli', await ask('ivo.soldarelli', {}))).toBe(200);
});

test('a creator alone changes his profile and his documents', async () => {
  const { owner_id, expert_id: creator_id } = experts.ziapalmira ?? {};
  const goLive = { owner_id, creator_id, is_live: 'live', last_live_time: 1_700_000_000_000, level: 4 };
  expect((await send('demo', 'update-expert', goLive)).status).toBe(403);
  // The caller is a creator himself; he is refused because the body names someone else's ids.
  expect((await send('radiorigorino', 'update-expert', goLive)).status).toBe(403);
  expect((await send('ziapalmira', 'update-expert', goLive)).status).toBe(200);
  const { last_live_time, is_live, level } = (await send('ziapalmira', 'get-creator', { owner_id })).body;
  // The body asked for level 4, but the level stays 3: `updateExpert` accepts only the two live
  // fields.
  expect([last_live_time, is_live, level]).toEqual([1_700_000_000_000, 'live', 3]);

  const docs = async () => (await send('demo', 'creator/private-docs', { creator_id, type: 'file' })).body;
  const before = await docs();
  const [checklist] = before;
  // Fetching works because the listing turned the stored path into a full address.
  expect(await (await fetch(checklist.link)).text()).toContain('Chi chiamare');
  const doc = { id: randomUUID(), creator_id, type: 'file', title: 'Lasagne', description: 'Al ragù' };
  expect((await send('radiorigorino', 'creator/update-private-doc', doc)).status).toBe(403);
  await send('ziapalmira', 'creator/update-private-doc', doc);
  // Saving under the same id again must replace the title and not add a second document, as the
  // comparison below shows.
  await send('ziapalmira', 'creator/update-private-doc', { ...doc, title: 'Lasagne verdi' });
  expect(await docs()).toEqual([...before, { ...doc, title: 'Lasagne verdi' }]);
  // Only the document's id is sent, so the refusal rests on who owns the document, not on a
  // `creator_id` in the body.
  expect((await send('radiorigorino', 'creator/delete-private-doc', { id: doc.id })).status).toBe(403);
  await send('ziapalmira', 'creator/delete-private-doc', { id: doc.id });
  expect(await docs()).toEqual(before);
});
