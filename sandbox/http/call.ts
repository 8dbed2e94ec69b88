import type { IncomingMessage } from 'node:http';
import type { Context } from '../context';
import { Refusal } from './replies';

/** One request as an endpoint sees it. */
export class Call {
  constructor(
    readonly context: Context,
    readonly request: IncomingMessage,
    readonly url: URL,
    /** The body as it came. */
    readonly text: string,
  ) {}

  /** The body's fields, whatever its content type says; none without a body. */
  get fields(): Record<string, unknown> {
    if (!this.text.trim()) return {};
    const body = this.json;
    if (typeof body !== 'object' || body === null || Array.isArray(body)) {
      throw new Refusal(400, 'The body is no JSON object');
    }
    return body as Record<string, unknown>;
  }

  get json(): unknown {
    try {
      return JSON.parse(this.text);
    } catch {
      throw new Refusal(400, 'The body is not JSON');
    }
  }

  /** A field that has to be there. */
  requiredText(name: string): string {
    const value = this.fields[name];
    if (typeof value !== 'string' || !value.trim()) throw new Refusal(400, `"${name}" is missing`);
    return value;
  }

  /** The sandbox's address as the caller knows it: a phone uses another one than the browser beside it. */
  get origin(): string {
    return `http://${this.request.headers.host}`;
  }
}
