import type { Context } from '../context';

export function addCreators(_context: Context) {}
