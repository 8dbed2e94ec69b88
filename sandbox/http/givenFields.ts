import type { ArgumentOf } from '@/api/endpoint';
import type { methodsMap } from '@/api/main/methodsMap';
import type { Call } from './call';
import { Refusal } from './replies';

type Check<Value> = (value: unknown) => value is Value;

export type Given<Checks> = {
  [Name in keyof Checks]?: Checks[Name] extends Check<infer Value> ? Value : never;
};

/** What the app sends to the main API's endpoint of this name. */
export type Sent<Name extends keyof typeof methodsMap> = ArgumentOf<(typeof methodsMap)[Name]>;

/**
 * A check for every member of the app's type but the named ones: whoever gives the type another member learns here
 * that it would not be stored.
 */
export type ChecksOf<Fields, Others = never> = {
  [Name in Exclude<keyof Fields, Others>]: Check<Fields[Name]>;
};

export const isText = (value: unknown): value is string => typeof value === 'string';
export const isUuid = (value: unknown): value is string =>
  isText(value) && /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/i.test(value);
export const isNumber = (value: unknown): value is number => Number.isFinite(value);
export const isTextOrNumber = (value: unknown): value is string | number => isText(value) || isNumber(value);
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
  { fields }: Pick<Call, 'fields'>,
  checks: Checks,
): Given<Checks> {
  const given = Object.entries(checks).filter(([name]) => Object.hasOwn(fields, name));
  for (const [name, isValid] of given) {
    if (!isValid(fields[name])) throw new Refusal(400, `"${name}" cannot be read`);
  }
  return Object.fromEntries(given.map(([name]) => [name, fields[name]])) as Given<Checks>;
}

/** All that the body has. A field of another name is refused: it would be lost without a word. */
export function allFields<Checks extends Record<string, Check<unknown>>>(
  call: Pick<Call, 'fields'>,
  checks: Checks,
): Given<Checks> {
  const unknown = Object.keys(call.fields).find((name) => !Object.hasOwn(checks, name));
  if (unknown !== undefined) throw new Refusal(400, `"${unknown}" is no field of this endpoint`);
  return givenFields(call, checks);
}
