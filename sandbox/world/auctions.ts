import type { Context } from '../context';

export function addAuctions(_context: Context) {}
