import { jwtPayload } from '@/api/jwt';

/** What the identity service says of a person in the ID token. */
export interface IdTokenPayload {
  sub: string;
  email: string;
  email_verified?: boolean;
}

/** Reads an ID token without checking its signature or expiry: the services do that. */
export function decodeToken(jwt: string): IdTokenPayload {
  try {
    const payload = jwtPayload(jwt) as IdTokenPayload;
    if (!payload.sub) throw new Error('The token names nobody');
    return payload;
  } catch (error) {
    console.log('Error decoding token:', error);
    throw new Error('Invalid token format');
  }
}
