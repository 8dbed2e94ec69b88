/** How the server says that there is no such record. */
export type NoRecord = Record<string, never>;

/** Of a query's result: the record is undefined until the server has answered, and null when there is none. */
export function noneAsNull<Found extends object, Rest extends readonly unknown[]>([reply, ...rest]: readonly [
  Found | NoRecord | undefined,
  ...Rest,
]): readonly [Found | null | undefined, ...Rest] {
  const isNone = reply !== undefined && Object.keys(reply ?? {}).length === 0;
  return [isNone ? null : (reply as Found | undefined), ...rest];
}
