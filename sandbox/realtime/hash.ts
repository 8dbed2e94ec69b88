import { createHash } from 'node:crypto';
import { Branch, type TreeNode } from './tree';

const WHOLE_NUMBER = /^-?\d{1,10}$/;
const INT32_LIMIT = 2 ** 31;

function wholeNumber(key: string): number | undefined {
  if (!WHOLE_NUMBER.test(key)) return undefined;
  const number = Number(key);
  return number >= -INT32_LIMIT && number < INT32_LIMIT ? number : undefined;
}

/** Whole numbers first and by size, then the rest by character code: the order in which the client hashes. */
function compareKeys(a: string, b: string): number {
  const [numberA, numberB] = [wholeNumber(a), wholeNumber(b)];
  if (numberA !== undefined && numberB !== undefined) return numberA - numberB || a.length - b.length;
  if (numberA !== undefined) return -1;
  if (numberB !== undefined) return 1;
  return a < b ? -1 : 1;
}

function sha1(text: string): string {
  return createHash('sha1').update(text).digest('base64');
}

function numberAsHex(number: number): string {
  const bytes = Buffer.alloc(8);
  bytes.writeDoubleBE(number);
  return bytes.toString('hex');
}

/** Equal to the hash that the official client sends with a transaction when both hold the same value. */
export function hashOf(node: TreeNode | undefined): string {
  if (node === undefined) return '';
  if (typeof node === 'number') return sha1(`number:${numberAsHex(node)}`);
  if (!(node instanceof Branch)) return sha1(`${typeof node}:${node}`);
  node.hash ??= sha1(
    [...node.children]
      .sort(([a], [b]) => compareKeys(a, b))
      .map(([key, child]) => `:${key}:${hashOf(child)}`)
      .join(''),
  );
  return node.hash;
}
