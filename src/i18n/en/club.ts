/*
 * An empty table whose type asks for each key of the Italian club texts.
 */
import type { club as italian } from '../it/club';

export const club: Record<keyof typeof italian, string> = {};
