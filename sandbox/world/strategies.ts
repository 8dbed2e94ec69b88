import type { Context } from '../context';

export function addStrategies(_context: Context) {}
