/*
 * Requests files from a sandbox whose web folder is made for the test. The folder's parent also
 * holds files with the word secret, so an answer from outside the folder would show that word. One
 * sandbox serves all the tests and is closed after the last.
 */
import { mkdir, symlink, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { openSandbox, type TestSandbox, temporaryFolder } from '../testing';

/**
 * The 32 hex digits before the extension make the server take the name for a hashed one.
 */
const bundle = '/_expo/static/js/web/index-0123456789abcdef0123456789abcdef.js';
let sandbox: TestSandbox;

beforeAll(async () => {
  const parent = await temporaryFolder();
  const webFolder = path.join(parent, 'web');
  await mkdir(path.join(webFolder, path.dirname(bundle)), { recursive: true });
  await writeFile(path.join(webFolder, 'index.html'), '<p>Brivolo</p>');
  await writeFile(path.join(webFolder, bundle), 'run()');
  await writeFile(path.join(parent, 'secret.txt'), 'secret');
  // Its path begins with that of the web folder, so a comparison by prefix without the separator
  // would let it through.
  await mkdir(path.join(parent, 'web-old'));
  await writeFile(path.join(parent, 'web-old', 'secret.txt'), 'secret');
  await symlink(path.join(parent, 'secret.txt'), path.join(webFolder, 'linked.txt'));
  sandbox = await openSandbox({ webFolder });
});
afterAll(() => sandbox.close());

const get = (at: string, headers?: Record<string, string>) =>
  sandbox.call(at, undefined, { method: 'GET', headers });

test('the page is asked for again each time, the bundle never', async () => {
  for (const page of ['/', '/join-asta?invitation_id=1']) {
    const { text, headers } = await get(page);
    expect([text, headers.get('cache-control')]).toEqual(['<p>Brivolo</p>', 'no-cache']);
  }
  const { text, headers } = await get(bundle);
  expect(text).toBe('run()');
  expect(headers.get('cache-control')).toContain('immutable');
  expect(headers.get('content-encoding')).toBe('gzip');
  expect((await get(bundle, { 'Accept-Encoding': 'identity' })).headers.get('content-encoding')).toBeNull();
  // It has an extension, so the index page must not stand in for it.
  expect((await get('/_expo/static/js/web/gone.js')).status).toBe(404);
});

// All end in .txt, so none falls back to the index page. %ff cannot be decoded; the others lead to
// no file inside the folder.
test.each(['/..%2fsecret.txt', '/..%2fweb-old%2fsecret.txt', '/linked.txt', '/%00.txt', '/%ff.txt'])(
  '%s reaches nothing outside the folder',
  async (at) => {
    const { status, text } = await get(at);
    expect(status).toBeGreaterThanOrEqual(400);
    expect(text).not.toContain('secret');
  },
);
