import { hashOf } from './hash';
import { formatPath, isWithin, nodeAt, type Path, replaceAt, type TreeNode, toNode, toValue } from './tree';

export interface Write {
  path: Path;
  value: unknown;
}

/** What a client is told about a change: `d` replaces the value at the path `p`, `m` only the children named. */
interface ChangeEvent {
  a: 'd' | 'm';
  b: { p: string; d: unknown };
}

/** Gets the finished frame, so that a change is put into words once for all who hear it. */
export type Listener = (frame: string) => void;

export function dataFrame(content: object): string {
  return JSON.stringify({ t: 'd', d: content });
}

/** One instance: its tree and those who listen to it. */
export class Database {
  #root: TreeNode | undefined;
  readonly #listened = new Map<string, { path: Path; listeners: Set<Listener> }>();

  constructor(
    private readonly now: () => number,
    private readonly onChange: () => void,
  ) {}

  read(path: Path): unknown {
    return toValue(nodeAt(this.#root, path));
  }

  hash(path: Path): string {
    return hashOf(nodeAt(this.#root, path));
  }

  /** Throws a refusal before anything has changed when one of the values cannot be stored. */
  write(writes: readonly Write[]): void {
    const now = this.now();
    const nodes = writes.map(({ path, value }) => toNode(value, nodeAt(this.#root, path), now, path.length));
    writes.forEach(({ path }, index) => {
      this.#root = replaceAt(this.#root, path, nodes[index]);
    });
    this.#notify(writes.map(({ path }) => path));
    this.onChange();
  }

  /** The listener first gets the present value. */
  listen(path: Path, listener: Listener): void {
    const key = formatPath(path);
    const entry = this.#listened.get(key) ?? { path, listeners: new Set() };
    this.#listened.set(key, entry);
    entry.listeners.add(listener);
    listener(dataFrame(this.#replacement(path)));
  }

  unlisten(path: Path, listener: Listener): void {
    const key = formatPath(path);
    const listeners = this.#listened.get(key)?.listeners;
    listeners?.delete(listener);
    if (listeners?.size === 0) this.#listened.delete(key);
  }

  #notify(changed: readonly Path[]): void {
    for (const { path, listeners } of this.#listened.values()) {
      const event = this.#eventFor(path, changed);
      if (!event) continue;
      const frame = dataFrame(event);
      for (const listener of listeners) listener(frame);
    }
  }

  /** One event however many paths changed, so that the client never shows half of an update. */
  #eventFor(listened: Path, changed: readonly Path[]): ChangeEvent | undefined {
    if (changed.some((path) => isWithin(listened, path))) return this.#replacement(listened);
    const below = changed.filter((path) => isWithin(path, listened));
    const [first, ...others] = below;
    if (!first) return undefined;
    if (others.length === 0) return this.#replacement(first);
    const children = below.map((path) => [path.slice(listened.length).join('/'), this.read(path)]);
    return { a: 'm', b: { p: formatPath(listened), d: Object.fromEntries(children) } };
  }

  #replacement(path: Path): ChangeEvent {
    return { a: 'd', b: { p: formatPath(path), d: this.read(path) } };
  }
}
