/** The claims inside a JWT, unverified. Throws when the text is no JWT. */
export function jwtPayload(jwt: string): unknown {
  const payload = jwt.split('.')[1];
  if (!payload) throw new Error('The token has no payload');
  const binary = atob(payload.replace(/-/g, '+').replace(/_/g, '/'));
  const bytes = Uint8Array.from(binary, (character) => character.charCodeAt(0));
  return parseSecretJson(new TextDecoder('utf-8', { fatal: true }).decode(bytes));
}

/** The engine's own parse error quotes the text, which must not reach a log. */
export function parseSecretJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    throw new Error('Invalid JSON');
  }
}
