/** A request that the database turns down; status and message reach the developer through the client's error. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly status = 'invalid',
  ) {
    super(message);
  }
}

export type Path = readonly string[];

export type TreeNode = string | number | boolean | Branch;

/** Children live in a map, so that no key can reach an object's prototype. Never empty once stored. */
export class Branch {
  readonly children = new Map<string, TreeNode>();
  /** Remembered by the hasher until something below changes. */
  hash?: string;
}

const MAX_DEPTH = 32;
const UNUSABLE_IN_KEY = /[[\].#$/\p{Cc}]/u;
const LIST_INDEX = /^(0|[1-9]\d*)$/;

function assertKey(key: string): void {
  if (key === '' || key === '__proto__' || UNUSABLE_IN_KEY.test(key)) {
    throw new Refusal(`unusable key ${JSON.stringify(key)}`);
  }
}

function assertDepth(depth: number): void {
  if (depth > MAX_DEPTH) throw new Refusal(`deeper than ${MAX_DEPTH} levels`);
}

export function parsePath(text: string): Path {
  const path = text.split('/').filter((key) => key !== '');
  path.forEach(assertKey);
  assertDepth(path.length);
  return path;
}

export function formatPath(path: Path): string {
  return `/${path.join('/')}`;
}

/** Whether `path` is `ancestor` itself or lies below it. */
export function isWithin(path: Path, ancestor: Path): boolean {
  return ancestor.every((key, level) => path[level] === key);
}

function childOf(node: TreeNode | undefined, key: string): TreeNode | undefined {
  return node instanceof Branch ? node.children.get(key) : undefined;
}

export function nodeAt(root: TreeNode | undefined, path: Path): TreeNode | undefined {
  return path.reduce(childOf, root);
}

/** Changes the tree in place and returns its root; branches left without children disappear. */
export function replaceAt(
  root: TreeNode | undefined,
  path: Path,
  replacement: TreeNode | undefined,
): TreeNode | undefined {
  const [key, ...rest] = path;
  if (key === undefined) return replacement;
  const child = replaceAt(childOf(root, key), rest, replacement);
  if (child === undefined && !(root instanceof Branch)) return root;
  const branch = root instanceof Branch ? root : new Branch();
  branch.hash = undefined;
  if (child !== undefined) branch.children.set(key, child);
  else branch.children.delete(key);
  return branch.children.size > 0 ? branch : undefined;
}

function serverValue(operation: unknown, present: TreeNode | undefined, now: number): number {
  if (operation === 'timestamp') return now;
  const amount = (operation as { increment?: unknown } | null)?.increment;
  if (typeof amount !== 'number') throw new Refusal('unknown server value');
  return typeof present === 'number' ? present + amount : amount;
}

/**
 * Builds the node for a JSON value. Server values are worked out on the way: `present` is what the new node will
 * replace and `now` the time in ms. `depth` is the level in the whole tree at which the node will stand.
 */
export function toNode(
  value: unknown,
  present: TreeNode | undefined,
  now: number,
  depth: number,
): TreeNode | undefined {
  assertDepth(depth);
  if (value === null || value === undefined) return undefined;
  if (typeof value === 'string' || typeof value === 'boolean') return value;
  if (typeof value === 'number' && Number.isFinite(value)) return value;
  if (typeof value !== 'object') throw new Refusal(`cannot store ${String(value)}`);
  if ('.sv' in value) return toNode(serverValue(value['.sv'], present, now), undefined, now, depth);

  const branch = new Branch();
  for (const [key, member] of Object.entries(value)) {
    assertKey(key);
    const child = toNode(member, childOf(present, key), now, depth + 1);
    if (child !== undefined) branch.children.set(key, child);
  }
  return branch.children.size > 0 ? branch : undefined;
}

/** The JSON value as the official client would hand it out: an array when more than half of its places are taken. */
export function toValue(node: TreeNode | undefined): unknown {
  if (node === undefined) return null;
  if (!(node instanceof Branch)) return node;
  const keys = [...node.children.keys()];
  const isList = keys.every((key) => LIST_INDEX.test(key) && Number(key) < 2 * keys.length);
  if (!isList) return Object.fromEntries([...node.children].map(([key, child]) => [key, toValue(child)]));
  const list: unknown[] = [];
  for (const [key, child] of node.children) list[Number(key)] = toValue(child);
  return Array.from(list, (item) => item ?? null);
}
