/*
 * An empty table whose type asks for each key of the Italian manager texts.
 */
import type { manager as italian } from '../it/manager';

export const manager: Record<keyof typeof italian, string> = {};
