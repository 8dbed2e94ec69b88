/*
 * An empty table whose type asks for each key of the Italian browser texts.
 */
import type { browser as italian } from '../it/browser';

export const browser: Record<keyof typeof italian, string> = {};
