/*
 * An empty table whose type asks for each key of the Italian shared texts.
 */
import type { shared as italian } from '../it/shared';

export const shared: Record<keyof typeof italian, string> = {};
