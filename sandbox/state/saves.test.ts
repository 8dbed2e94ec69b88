/*
 * Checks persistence at two depths. The first test closes and reopens whole sandboxes on one data
 * folder; the second drives `createSaves` alone against a write that breaks off halfway. Both work
 * on real temporary folders, so the files on disk carry the state from step to step.
 */
import { promises as fs } from 'node:fs';
import { openSandbox, temporaryFolder } from '../testing';
import { createSaves } from './saves';

test('accounts, sign-ins, users and realtime values survive a restart, unless it is a fresh one', async () => {
  const first = await openSandbox();
  const tokens = await first.logIn();
  await first.call('/main/user/update', { username: 'Rimasto' }, { token: tokens.id_token });
  await first.call('/control/realtime', { path: 'banner/text', value: 'Ciao' });
  await first.close();

  // Handing over the first folder is what makes this a restart: left to itself, `openSandbox`
  // makes a new one.
  const second = await openSandbox({ dataFolder: first.dataFolder });
  const user = await second.call('/main/user', undefined, { token: tokens.id_token });
  expect(user.body.username).toBe('Rimasto');
  const banner = await second.call('/control/realtime?path=banner', undefined, { method: 'GET' });
  expect(banner.body).toEqual({ value: { text: 'Ciao' } });
  const renewed = await second.call('/gateway/prod/auth/token/refresh', tokens);
  expect(renewed.status).toBe(200);
  await second.close();

  const fresh = await openSandbox({ dataFolder: first.dataFolder, fresh: true });
  expect((await fresh.call('/main/user', undefined, { token: tokens.id_token })).status).toBe(401);
  await fresh.close();
});

test('a crash in the middle of a save leaves the save before it', async () => {
  const folder = await temporaryFolder();
  let state = { credits: 500 };
  const saves = createSaves(folder, () => state, console.log);
  await saves.saveNow();

  // Kept from before the spy goes in, so that the mock can still write for real.
  const { writeFile } = fs;
  // Hits one write only: `{"cre` reaches the disk, then the error ends the save before its rename.
  const crash = jest.spyOn(fs, 'writeFile').mockImplementationOnce(async (file, text) => {
    await writeFile(file, String(text).slice(0, 5));
    throw new Error('crashed');
  });
  state = { credits: 1 };
  await expect(saves.saveNow()).rejects.toThrow('crashed');
  expect(await saves.load()).toEqual({ credits: 500 });

  crash.mockRestore();
  await saves.saveNow();
  expect(await saves.load()).toEqual({ credits: 1 });
});
