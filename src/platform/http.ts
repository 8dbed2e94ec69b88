import { parseJson } from './json';

/** A reply whose status is outside 200 to 299. */
export class HttpError extends Error {
  override name = 'HttpError';

  constructor(
    readonly status: number,
    readonly body: string,
  ) {
    super(`HTTP ${status}`);
  }

  /** The `message` that the services put into a refusal, when the body is JSON and holds one. */
  get serverMessage(): string | undefined {
    try {
      const { message } = JSON.parse(this.body);
      return typeof message === 'string' && message ? message : undefined;
    } catch {
      return undefined;
    }
  }
}

/** How long a request may take before it counts as failed, in ms. Some platforms would wait for ever. */
export const LONGEST_REQUEST = 60_000;

interface JsonRequest {
  method?: 'GET' | 'POST' | 'PUT';
  body?: unknown;
  headers?: Record<string, string>;
  /** In ms, where nobody should wait as long as for other requests. */
  timeout?: number;
}

/**
 * One JSON request outside the query layer: sent once, without a bearer token of its own.
 * Rejects with an `HttpError` for a refusal, otherwise with the transport's or the parser's error.
 */
export async function requestJson<Reply>(url: string, request: JsonRequest = {}): Promise<Reply> {
  const { method = 'GET', body, headers, timeout = LONGEST_REQUEST } = request;
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), timeout);
  let text: string;
  try {
    const reply = await fetch(url, {
      method,
      headers: body === undefined ? headers : { 'Content-Type': 'application/json', ...headers },
      body: body === undefined ? undefined : JSON.stringify(body),
      signal: abort.signal,
    });
    text = await reply.text();
    if (!reply.ok) throw new HttpError(reply.status, text);
  } finally {
    clearTimeout(timer);
  }
  return parseJson(text) as Reply;
}

export function postJson<Reply>(url: string, body: unknown, headers?: Record<string, string>) {
  return requestJson<Reply>(url, { method: 'POST', body, headers });
}
