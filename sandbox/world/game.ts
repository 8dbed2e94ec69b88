/*
 * Exports a function that takes the context and changes nothing.
 */
import type { Context } from '../context';

export function addGame(_context: Context) {}
