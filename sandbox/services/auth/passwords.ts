/*
 * Turns a password into a salted scrypt hash and checks one by deriving it again with the stored
 * salt.
 */
import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';

const derive = promisify<string, Buffer, number, Buffer>(scrypt);
const keyLength = 32;

export interface HashedPassword {
  salt: string;
  hash: string;
}

export async function hashPassword(password: string): Promise<HashedPassword> {
  const salt = randomBytes(16);
  const hash = await derive(password, salt, keyLength);
  return { salt: salt.toString('hex'), hash: hash.toString('hex') };
}

export async function isPassword(password: string, { salt, hash }: HashedPassword): Promise<boolean> {
  const derived = await derive(password, Buffer.from(salt, 'hex'), keyLength);
  // timingSafeEqual throws when the lengths differ, so changing keyLength would make checks
  // against hashes stored earlier fail with an error.
  return timingSafeEqual(derived, Buffer.from(hash, 'hex'));
}
