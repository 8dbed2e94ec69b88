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

interface PlainRequest {
  method?: 'GET' | 'HEAD' | 'POST' | 'PUT';
  /** Sent as JSON. */
  body?: unknown;
  headers?: Record<string, string>;
  /** In ms, where nobody should wait as long as for other requests. */
  timeout?: number;
}

/**
 * One request outside the query layer: sent once, without a bearer token of its own. Resolves to the reply's text.
 * Rejects with an `HttpError` for a refusal, otherwise with the transport's error.
 */
export async function sendRequest(url: string, request: PlainRequest = {}): Promise<string> {
  const { method = 'GET', body, headers, timeout = LONGEST_REQUEST } = request;
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), timeout);
  try {
    const reply = await fetch(url, {
      method,
      headers: body === undefined ? headers : { 'Content-Type': 'application/json', ...headers },
      body: body === undefined ? undefined : JSON.stringify(body),
      signal: abort.signal,
    });
    const text = await reply.text();
    if (!reply.ok) throw new HttpError(reply.status, text);
    return text;
  } finally {
    clearTimeout(timer);
  }
}

/** The same for a reply whose content matters: one that is no JSON is a failure too. */
export async function requestJson<Reply>(url: string, request?: PlainRequest): Promise<Reply> {
  return parseJson(await sendRequest(url, request)) as Reply;
}

export function postJson<Reply>(url: string, body: unknown, headers?: Record<string, string>) {
  return requestJson<Reply>(url, { method: 'POST', body, headers });
}
