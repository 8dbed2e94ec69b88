import { isoDate } from '@/plain/dates';
import { numberOf } from '@/plain/numbers';
import { figureNames } from './figureNames';

const figures = new Set(Object.keys(figureNames));

const dates = new Set([
  'checked_date',
  'completed_at',
  'created_at',
  'createdAt',
  'date_of_birth',
  'end_current_transfer_market',
  'end_date',
  'last_live_time',
  'last_update',
  'live_started_at',
  'match_date',
  'redeemed_at',
  'redeemed_date',
  'replaceable_at',
  'replaced_at',
  'start_current_transfer_market',
  'start_date',
  'start_next_transfer_market',
  'updated_at',
  'weekEnd',
  'weekStart',
]);

/** Goes back to the server, which has it in ms. */
const LIVE_TIME = 'last_live_time';

function settled(name: string, value: string | number) {
  if (!dates.has(name)) return figures.has(name) ? numberOf(value) : value;
  const time = numberOf<string | number>(value);
  if (typeof time === 'string') return isoDate(time);
  if (name === LIVE_TIME) return time;
  const date = new Date(time);
  return time && !Number.isNaN(date.getTime()) ? date.toISOString() : undefined;
}

/**
 * Where null is an answer of its own: a live without a date has just begun, one with null is over, and a team that
 * nobody has goes back to the server as it came.
 */
const isAnswer = (name: string) => dates.has(name) || name.endsWith('_id');

/**
 * Some servers write figures as text, dates in forms that phones cannot read, and null for what is absent, which no
 * default stands in for. All three are put right in place: a reply that was parsed just now is nobody else's yet.
 */
export function settleForms(json: unknown) {
  if (typeof json !== 'object' || json === null) return;
  if (Array.isArray(json)) {
    for (const member of json) settleForms(member);
    return;
  }
  const members = json as Record<string, unknown>;
  for (const name in members) {
    const value = members[name];
    if (typeof value === 'string' || typeof value === 'number') members[name] = settled(name, value);
    else if (value === null && !isAnswer(name)) members[name] = undefined;
    else settleForms(value);
  }
}
