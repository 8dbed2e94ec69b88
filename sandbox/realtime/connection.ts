/*
 * Holds the server's side of a realtime database session, turning a socket's text frames into
 * calls on the database. A frame goes through the incoming SlowLine, is joined from pieces if need
 * be, parsed and carried out; the answer leaves through the outgoing SlowLine, as does whatever
 * the database sends to the listener it was given. The session keeps the paths it listens to and
 * the writes saved for its end, and end releases the former and performs the latter.
 */
import { type Database, dataFrame, type Write } from './database';
import { SlowLine } from './slowLine';
import { formatPath, isWithin, type Path, parsePath, Refusal, toNode } from './tree';

const UNREADABLE = 1007;
/**
 * A longer number is handled as a message instead: 1234567 parses as JSON, holds no request and so
 * closes the socket.
 */
const PIECE_COUNT = /^\d{1,6}$/;
const CREDENTIALS_AND_STATISTICS = new Set(['s', 'auth', 'gauth', 'unauth', 'appcheck']);

/** What a session needs of its socket. */
export interface ClientSocket {
  on(event: 'message', listener: (frame: { toString(): string }) => void): unknown;
  on(event: 'pong' | 'close' | 'error', listener: () => void): unknown;
  send(frame: string): void;
  ping(): void;
  close(code?: number): void;
  terminate(): void;
}

interface Request {
  number: number;
  action: string;
  body: unknown;
}

/**
 * Gives undefined for a missing key and for anything that is no object, so messages of any shape
 * can be probed without throwing.
 */
function member(value: unknown, key: string): unknown {
  return typeof value === 'object' && value !== null ? (value as Record<string, unknown>)[key] : undefined;
}

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

function toRequest(content: unknown): Request | undefined {
  const [number, action] = [member(content, 'r'), member(content, 'a')];
  if (typeof number !== 'number' || typeof action !== 'string') return undefined;
  return { number, action, body: member(content, 'b') };
}

function pathOf(body: unknown): Path {
  const path = member(body, 'p');
  if (typeof path !== 'string') throw new Refusal('no path');
  return parsePath(path);
}

/** The writes of a merge, whose names may be paths. */
function childWrites(parent: Path, children: unknown): Write[] {
  if (typeof children !== 'object' || children === null) throw new Refusal('a merge needs named children');
  // With the parent a, the name b/c and the value 1 give one write of 1 at a/b/c.
  return Object.entries(children).map(([name, value]) => {
    const relative = parsePath(name);
    if (relative.length === 0) throw new Refusal('a merge needs named children');
    return { path: [...parent, ...relative], value };
  });
}

/** One client's session with one database instance. */
export class Connection {
  /**
   * Keyed by the formatted path, since two equal Path arrays would be different keys to a Map.
   */
  readonly #listening = new Map<string, Path>();
  #writesAtEnd: Write[] = [];
  #pieces: string[] = [];
  #missingPieces = 0;
  /**
   * True from the start, so that the first ping does not report a silent client.
   */
  #heardSincePing = true;
  readonly #fromClient = new SlowLine();
  readonly #toClient = new SlowLine();

  constructor(
    readonly session: string,
    readonly instance: string,
    /** Which app or phone it is, by its own account. */
    readonly client: string | null,
    private readonly database: Database,
    private readonly socket: ClientSocket,
  ) {
    socket.on('message', (frame) => this.#fromClient.carry(() => this.#receive(frame.toString())));
    socket.on('pong', () => {
      this.#heardSincePing = true;
    });
  }

  get listening(): string[] {
    return [...this.#listening.keys()];
  }

  /** Each way. */
  set delayMs(delayMs: number) {
    this.#fromClient.delayMs = delayMs;
    this.#toClient.delayMs = delayMs;
  }

  /** What the client has sent before it hung up arrives all the same. */
  whenAllHasArrived(then: () => void): void {
    this.#fromClient.carry(then);
  }

  /** Tells whether the client answered the previous ping, and sends the next one. */
  ping(): boolean {
    const answered = this.#heardSincePing;
    this.#heardSincePing = false;
    this.socket.ping();
    return answered;
  }

  /** To be called once, however the session came to its end. */
  end(): void {
    this.socket.terminate();
    for (const path of this.#listening.values()) this.database.unlisten(path, this.#send);
    // Comes after the unlistening, so that the session is not told of its own last writes. The
    // list is not emptied here, so a second call would write it again.
    if (this.#writesAtEnd.length > 0) this.database.write(this.#writesAtEnd);
  }

  /**
   * One function for the whole session, so that unlisten is given the very reference that listen
   * got.
   */
  readonly #send = (frame: string): void => this.#toClient.carry(() => this.socket.send(frame));

  #receive(frame: string): void {
    // A count of 2 makes the next two frames pieces, whatever they look like; after the second
    // they are joined and handled as one message.
    if (this.#missingPieces === 0) {
      // The count 0 is a keep-alive.
      if (PIECE_COUNT.test(frame)) this.#missingPieces = Number(frame);
      else this.#handle(frame);
      return;
    }
    this.#pieces.push(frame);
    this.#missingPieces -= 1;
    if (this.#missingPieces > 0) return;
    const message = this.#pieces.join('');
    this.#pieces = [];
    this.#handle(message);
  }

  #handle(text: string): void {
    const message = parseJson(text);
    const content = member(message, 'd');
    if (member(message, 't') === 'c') {
      if (member(content, 't') === 'p') this.#send(JSON.stringify({ t: 'c', d: { t: 'o', d: {} } }));
      return;
    }
    const request = toRequest(content);
    // Without a number there is nothing to answer under, so the socket is closed. A request that
    // has one gets even its refusal as an answer.
    if (!request) {
      this.socket.close(UNREADABLE);
      return;
    }
    // The request is carried out first, so whatever the database sends to this session meanwhile
    // is handed over before the answer.
    this.#send(dataFrame({ r: request.number, b: this.#answer(request) }));
  }

  #answer(request: Request): { s: string; d?: unknown } {
    try {
      return { s: 'ok', d: this.#perform(request) };
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      return { s: error.status, d: error.message };
    }
  }

  #perform({ action, body }: Request): unknown {
    if (CREDENTIALS_AND_STATISTICS.has(action)) return undefined;
    if (Object.keys(member(body, 'q') ?? {}).length > 0) {
      throw new Refusal('only whole values can be read, no queries', 'unsupported');
    }
    const path = pathOf(body);
    const data = member(body, 'd');
    switch (action) {
      case 'q':
        this.#listening.set(formatPath(path), path);
        return this.database.listen(path, this.#send);
      case 'n':
        this.#listening.delete(formatPath(path));
        return this.database.unlisten(path, this.#send);
      case 'g':
        return this.database.read(path);
      case 'p':
        // Check and write follow each other without waiting, so no other session can change the
        // value in between.
        this.#assertFresh(path, member(body, 'h'));
        return this.database.write([{ path, value: data }]);
      case 'm':
        return this.database.write(childWrites(path, data));
      case 'o':
        return this.#writeAtEnd([{ path, value: data }]);
      case 'om':
        return this.#writeAtEnd(childWrites(path, data));
      case 'oc':
        return this.#cancelAtEnd(path);
      default:
        throw new Refusal(`unknown action ${action}`);
    }
  }

  /** A transaction says on which value it was computed. */
  #assertFresh(path: Path, expectedHash: unknown): void {
    // A plain write brings no hash and passes.
    if (expectedHash === undefined || expectedHash === this.database.hash(path)) return;
    throw new Refusal('the value has changed meanwhile', 'datastale');
  }

  #writeAtEnd(writes: readonly Write[]): void {
    // Refuses now what could not be stored then.
    for (const { path, value } of writes) toNode(value, undefined, 0, path.length);
    // Begins only when all values have passed, so a refused merge leaves the waiting writes as
    // they were. A new write first drops the waiting ones within its path, which it would
    // overrule.
    for (const write of writes) {
      this.#cancelAtEnd(write.path);
      this.#writesAtEnd.push(write);
    }
  }

  #cancelAtEnd(path: Path): void {
    this.#writesAtEnd = this.#writesAtEnd.filter((write) => !isWithin(write.path, path));
  }
}
