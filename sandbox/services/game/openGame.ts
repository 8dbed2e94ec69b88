import { settings } from '../../settings';
import { openSandbox } from '../../testing';

/** A test's own sandbox, and a manager with a team who is signed in there. */
export async function openGame() {
  const sandbox = await openSandbox();
  let token = '';

  /** A sign-in lasts for minutes: whoever comes back later signs in again. */
  async function setClock(now?: number) {
    await sandbox.call('/control/clock', { now });
    const { password } = settings.demo;
    token = (await sandbox.logIn({ email: 'ornella.bravetti@brivolo.example', password })).id_token;
  }
  await setClock();
  const { user_id } = (await sandbox.call('/main/user', undefined, { token })).body;

  async function ask(path: string, body?: unknown) {
    const method = path === 'get-current-day' ? 'GET' : 'POST';
    return (await sandbox.call(`/game/${path}`, body, { token, method })).body;
  }
  return { ...sandbox, user_id, setClock, ask };
}

export type Game = Awaited<ReturnType<typeof openGame>>;
