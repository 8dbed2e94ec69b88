/*
 * An empty table whose type asks for each key of the Italian season texts.
 */
import type { season as italian } from '../it/season';

export const season: Record<keyof typeof italian, string> = {};
