import type { Context } from '../context';

export function addSeasons(_context: Context) {}
