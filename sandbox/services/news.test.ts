/*
 * Checks the news endpoints: the split between recent and archived articles, and what a reader has
 * marked or wants to follow. Each test gets its own sandbox and a fresh sign-in, so marks from one
 * do not reach the other. The second test also closes its sandbox and opens another on the same
 * data folder.
 */
import type { NewsArticle } from '@/store/records/news';
import { settings } from '../settings';
import { openSandbox, type TestSandbox } from '../testing';

const day = 24 * 3_600_000;
let sandbox: TestSandbox;
let token: string;

beforeEach(async () => {
  sandbox = await openSandbox();
  token = (await sandbox.logIn()).id_token;
});
afterEach(() => sandbox.close());

async function ask(path: string, body?: unknown) {
  return (await sandbox.call(`/serverless/production/news/${path}`, body, { token })).body;
}

test('articles name their players, and the old ones are in the archive', async () => {
  const recent: NewsArticle[] = await ask('get-filtered', {});
  const archived: NewsArticle[] = await ask('get-archived');
  const ages = (articles: NewsArticle[]) =>
    articles.map(({ created_at }) => Date.now() - Date.parse(created_at));
  expect(Math.max(...ages(recent))).toBeLessThan(14 * day);
  expect(Math.min(...ages(archived))).toBeGreaterThan(14 * day);

  const all = [...recent, ...archived];
  expect(all.length).toBeGreaterThanOrEqual(15);
  // In JSON an opening brace is followed by a quote, so a brace before a digit must come from a
  // placeholder in a text that was not filled in.
  expect(JSON.stringify(all)).not.toMatch(/[{]\d|undefined/);
  expect(all.map(({ type }) => type)).toEqual(expect.arrayContaining(await ask('get-tags', {})));
  for (const social_type of ['youtube', 'instagram']) {
    expect(recent).toContainEqual(
      expect.objectContaining({ type: 'social', social_type, creatorName: expect.any(String) }),
    );
  }

  const player = recent[0]?.players?.[0]?.player_id;
  expect(await ask('player', { player })).toContainEqual(recent[0]);
});

test('what somebody has read and wants outlives a restart, and is his alone', async () => {
  const [first, second]: NewsArticle[] = await ask('get-filtered', {});
  // The first article is marked twice and must still be listed once.
  for (const article of [first, first, second]) await ask('set-read', { news_id: article?.id });
  await ask('set-unread', { news_id: second?.id });
  await ask('player/follow', { player_id: 'p1', follow: true });
  await ask('player/target', { player_id: 'p1', target: true });
  // Ending the follow must leave the target mark of the same player alone.
  await ask('player/unfollow', { player_id: 'p1', follow: false });
  await ask('player/follow', { player_id: 'p2', follow: true });

  await sandbox.close();
  // The token from before the restart stays in use, so the sign-in has to outlive it as well.
  sandbox = await openSandbox({ dataFolder: sandbox.dataFolder });
  expect(await ask('all-read')).toEqual([{ news_id: first?.id }]);
  expect(await ask('player/interests')).toEqual([
    { player_id: 'p1', follow: false, target: true },
    { player_id: 'p2', follow: true, target: false },
  ]);
  // Just p2 remains, since p1 is wanted as a target but no longer followed.
  expect(await ask('player/all-follows')).toHaveLength(1);

  const other = { ...settings.demo, email: 'ornella.bravetti@brivolo.example' };
  token = (await sandbox.logIn(other)).id_token;
  expect(await ask('all-read')).toEqual([]);
  expect(await ask('player/interests')).toEqual([]);
});
