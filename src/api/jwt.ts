import { parseJson } from '@/platform/json';

/** The claims inside a JWT, unverified. Throws when the text is no JWT. */
export function jwtPayload(jwt: string): unknown {
  const payload = jwt.split('.')[1];
  if (!payload) throw new Error('The token has no payload');
  const binary = atob(payload.replace(/-/g, '+').replace(/_/g, '/'));
  const bytes = Uint8Array.from(binary, (character) => character.charCodeAt(0));
  return parseJson(new TextDecoder('utf-8', { fatal: true }).decode(bytes));
}

/** The person whom a token names, if it can be read. */
export function personIn(jwt: string | null): string | undefined {
  try {
    const { sub } = jwtPayload(jwt ?? '') as { sub?: unknown };
    return typeof sub === 'string' ? sub : undefined;
  } catch {
    return undefined;
  }
}
