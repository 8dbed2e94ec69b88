import { getRandomValues } from 'expo-crypto';

/** Sixteen bytes in the shape of a version 4 UUID. */
export function uuidOf(bytes: Uint8Array): string {
  const hex = Array.from(bytes, (byte, index) => {
    if (index === 6) return ((byte & 0x0f) | 0x40).toString(16);
    if (index === 8) return ((byte & 0x3f) | 0x80).toString(16);
    return byte.toString(16).padStart(2, '0');
  }).join('');
  return hex.replace(/^(.{8})(.{4})(.{4})(.{4})(.{12})$/, '$1-$2-$3-$4-$5');
}

/** A random UUID. Unlike the browser's own function it also works on a page without TLS. */
export const uuid = (): string => uuidOf(getRandomValues(new Uint8Array(16)));
