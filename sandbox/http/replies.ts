import type { IncomingMessage, ServerResponse } from 'node:http';

/** Thrown by an endpoint: the status and, under `message`, what the app may show. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

/** Returned by an endpoint whose answer is not a plain 200 with JSON. */
export class RawReply {
  constructor(
    readonly status: number,
    readonly contentType: string,
    readonly content: string | Buffer,
  ) {}
}

export function jsonReply(status: number, value: unknown): RawReply {
  return new RawReply(status, 'application/json', JSON.stringify(value ?? {}));
}

/** What an endpoint returns, as the caller gets it. */
export function asReply(value: unknown): RawReply {
  return value instanceof RawReply ? value : jsonReply(200, value);
}

export function send(response: ServerResponse, reply: RawReply) {
  const isText = typeof reply.content === 'string';
  response.writeHead(reply.status, {
    'Content-Type': isText ? `${reply.contentType}; charset=utf-8` : reply.contentType,
    'Content-Length': Buffer.byteLength(reply.content),
  });
  response.end(reply.content);
}

/** Lets pages of any origin call: the app in development comes from another port. */
export function allowOrigin(request: IncomingMessage, response: ServerResponse, origin = '*') {
  response.setHeader('Access-Control-Allow-Origin', origin);
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT');
  const headers = request.headers['access-control-request-headers'];
  if (headers) response.setHeader('Access-Control-Allow-Headers', headers);
}

export async function readText(request: IncomingMessage): Promise<string> {
  const pieces: Buffer[] = [];
  for await (const piece of request) pieces.push(piece);
  return Buffer.concat(pieces).toString('utf8');
}
