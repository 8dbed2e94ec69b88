import type { Context } from '../context';

export function addNews(_context: Context) {}
