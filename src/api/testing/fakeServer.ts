export interface Call {
  method: string;
  /** Path and query text. */
  path: string;
  bearer: string | null;
  contentType: string | null;
  body: string;
  outlivesPage: boolean;
}

/** A status, or a status with its body: a text as it stands, anything else as JSON. */
export type Answer = number | [status: number, body: unknown];

/** Stands in for every HTTP service until the test ends; a rejection of `answer` is a dead connection. */
export function serve(answer: (call: Call) => Answer | Promise<Answer>): Call[] {
  const calls: Call[] = [];
  jest.spyOn(global, 'fetch').mockImplementation(async (input, init) => {
    const request = new Request(input, init);
    const { pathname, search } = new URL(request.url);
    const call = {
      method: request.method,
      path: pathname + search,
      bearer: request.headers.get('authorization'),
      contentType: request.headers.get('content-type'),
      body: await request.text(),
      outlivesPage: request.keepalive,
    };
    calls.push(call);
    const reply = await answer(call);
    const [status, body] = typeof reply === 'number' ? [reply, {}] : reply;
    return new Response(typeof body === 'string' ? body : JSON.stringify(body), { status });
  });
  return calls;
}
