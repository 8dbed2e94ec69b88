/*
 * An empty table whose type asks for each key of the Italian players texts.
 */
import type { players as italian } from '../it/players';

export const players: Record<keyof typeof italian, string> = {};
