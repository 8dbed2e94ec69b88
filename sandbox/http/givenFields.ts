import type { Call } from './call';
import { Refusal } from './replies';

type Check<Value> = (value: unknown) => value is Value;

type Given<Checks> = {
  [Name in keyof Checks]?: Checks[Name] extends Check<infer Value> ? Value : never;
};

export const isText = (value: unknown): value is string => typeof value === 'string';
export const isUuid = (value: unknown): value is string =>
  isText(value) && /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/i.test(value);
export const isNumber = (value: unknown): value is number => Number.isFinite(value);
export const isFlag = (value: unknown): value is boolean => typeof value === 'boolean';

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const oneOf =
  <const Value extends string>(...values: Value[]): Check<Value> =>
  (value): value is Value =>
    values.some((known) => known === value);

export const listOf =
  <Value>(isMember: Check<Value>): Check<Value[]> =>
  (value): value is Value[] =>
    Array.isArray(value) && value.every(isMember);

/** By whatever keys. */
export const mapOf =
  <Value>(isMember: Check<Value>): Check<Record<string, Value>> =>
  (value): value is Record<string, Value> =>
    isRecord(value) && Object.values(value).every(isMember);

export const orNull =
  <Value>(isValue: Check<Value>): Check<Value | null> =>
  (value): value is Value | null =>
    value === null || isValue(value);

/** Those of the named fields that the body has. Whatever else it carries is none of the endpoint's business. */
export function givenFields<Checks extends Record<string, Check<unknown>>>(
  call: Call,
  checks: Checks,
): Given<Checks> {
  const { fields } = call;
  const given = Object.entries(checks).filter(([name]) => Object.hasOwn(fields, name));
  for (const [name, isValid] of given) {
    if (!isValid(fields[name])) throw new Refusal(400, `"${name}" cannot be read`);
  }
  return Object.fromEntries(given.map(([name]) => [name, fields[name]])) as Given<Checks>;
}
