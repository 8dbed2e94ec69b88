/*
 * Starts a real sandbox for a test and returns it together with its data folder, its log lines and
 * two helpers. `logIn` goes through `call`, which goes over HTTP, so tests meet the same routes
 * and headers as a client.
 */
import { mkdtemp } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { type SandboxOptions, startSandbox } from './sandbox';
import { settings } from './settings';

export const temporaryFolder = () => mkdtemp(path.join(tmpdir(), 'sandbox-'));

interface Sent {
  method?: string;
  token?: string;
  headers?: Record<string, string>;
}

/** A sandbox of a test's own on a free port, and how to call it. */
export async function openSandbox(options: SandboxOptions = {}) {
  const dataFolder = options.dataFolder ?? (await temporaryFolder());
  const lines: string[] = [];
  // The options may replace the port, web folder and log, but `dataFolder` comes after them: an
  // explicit `undefined` there must not undo the temporary folder. With a `log` of the test's own,
  // `lines` stays empty.
  const sandbox = await startSandbox({
    port: 0,
    webFolder: dataFolder,
    log: (line) => lines.push(line),
    ...options,
    dataFolder,
  });

  /** A text goes out as it is, anything else as JSON. */
  async function call(at: string, body?: unknown, { method = 'POST', token, headers }: Sent = {}) {
    // Without a body `JSON.stringify` gives `undefined`, and `fetch` sends none, as a GET
    // requires.
    const reply = await fetch(sandbox.address + at, {
      method,
      headers: { ...(token && { Authorization: `Bearer ${token}` }), ...headers },
      body: typeof body === 'string' ? body : JSON.stringify(body),
    });
    const text = await reply.text();
    const isJson = reply.headers.get('content-type')?.startsWith('application/json');
    return {
      status: reply.status,
      headers: reply.headers,
      text,
      body: isJson ? JSON.parse(text) : undefined,
    };
  }

  async function logIn({ email, password } = settings.demo) {
    const { body } = await call('/gateway/prod/auth/email/login', { email, password });
    return body as Record<'access_token' | 'id_token' | 'refresh_token', string>;
  }

  return { ...sandbox, dataFolder, lines, call, logIn };
}

export type TestSandbox = Awaited<ReturnType<typeof openSandbox>>;
