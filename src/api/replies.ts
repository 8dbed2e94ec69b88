import { numberOf } from '@/plain/numbers';
import { settleForms } from './settledForms';

/**
 * Makes of a reply's JSON what the app works with. Throws when the reply is something else, which fails the request
 * as an unreadable reply does.
 */
export type ReplyReader<Reply> = (json: unknown) => Reply;

/** Some servers send an empty record or text where others send null. */
function isNone(json: unknown): boolean {
  return !json || (isRecord(json) && Object.keys(json).length === 0);
}

const isRecord = (json: unknown): json is Record<string, unknown> =>
  typeof json === 'object' && json !== null && !Array.isArray(json);

/** Nulls between the members are left out. */
export function list<Member>(json: unknown): Member[] {
  return places<Member>(json).filter((member) => member !== null);
}

/** An odd one among its members is left out, and takes none of the others along. */
export const listOf =
  <Member>(read: ReplyReader<Member>): ReplyReader<Member[]> =>
  (json) =>
    places(json).flatMap((member) => {
      try {
        return [read(member)];
      } catch {
        return [];
      }
    });

/** A list in which each place has a meaning, so that empty ones stay. */
export function places<Member>(json: unknown): (Member | null)[] {
  if (!Array.isArray(json)) throw new TypeError('The reply is no list');
  return json;
}

/** A list, be it that some servers send its members by their ids. */
export const keyedOrListed = <Member>(json: unknown): Member[] =>
  list(isRecord(json) ? Object.values(byKey(json)) : json);

/** Records, lists or figures by a key. Nulls are left out; a text among them is a message in their place. */
export function byKey<Value>(json: unknown): Record<string, Value> {
  if (isNone(json)) return {};
  if (!isRecord(json)) throw new TypeError('The reply holds nothing by key');
  const members = Object.entries(json).flatMap(([key, value]) =>
    value == null ? [] : [[key, numberOf(value)]],
  );
  if (members.some(([, value]) => typeof value === 'string')) throw new TypeError('The reply is a message');
  return Object.fromEntries(members);
}

/**
 * A record with at least these fields. Whatever else it holds is not looked at, but where no field is certain to be
 * there, one of the `signs` tells it from a message about a failure.
 */
export function record<Reply>(
  fields: NoInfer<{ [Field in keyof Reply]?: ReplyReader<Reply[Field]> }>,
  ...signs: NoInfer<keyof Reply & string>[]
): ReplyReader<Reply> {
  const readers = Object.entries(fields) as [string, ReplyReader<unknown>][];
  return (json) => {
    if (!isRecord(json)) throw new TypeError('The reply is no record');
    if (signs.length > 0 && !signs.some((name) => name in json))
      throw new TypeError('The reply is another record');
    return {
      ...json,
      ...Object.fromEntries(readers.map(([name, read]) => [name, read(json[name])])),
    } as Reply;
  };
}

/** A record's field that tells it from any other, such as a message about a failure. */
export function present<Value>(json: unknown): Value {
  if (json === undefined || json === null) throw new TypeError('A field of the reply is missing');
  return json as Value;
}

/** For a list that not everybody has. Of any other list, no answer must not wipe out what is known. */
export const orEmpty =
  <Member>(read: NoInfer<ReplyReader<Member[]>>): ReplyReader<Member[]> =>
  (json) =>
    isNone(json) ? [] : read(json);

/** For a record that is taken as it is when there is nothing in it yet. */
export const orElse =
  <Reply>(none: Reply, read: NoInfer<ReplyReader<Reply>>): ReplyReader<Reply> =>
  (json) =>
    isNone(json) ? none : read(json);

/** For a record that not everybody has. Null tells that from an answer that is still to come. */
export const orNull =
  <Found>(read: NoInfer<ReplyReader<Found>>): ReplyReader<Found | null> =>
  (json) =>
    isNone(json) ? null : read(json);

/** What a refused request comes with is left as it is. */
export const bodyReader =
  (read: ReplyReader<unknown> = (json) => json) =>
  async (response: Response): Promise<unknown> => {
    const text = await response.text();
    const json = text ? JSON.parse(text) : null;
    if (!response.ok) return json;
    settleForms(json);
    return read(json);
  };
