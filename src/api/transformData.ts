import { getComparator, type Order, stableSort, unwrap } from '@/plain/rows';

type KeyOf<Row> = keyof Row & string;
type MemberOf<Value> = unknown extends Value ? unknown : Extract<Value, readonly unknown[]>[number];

/** One step that turns a query's cached reply into what a screen needs. */
export type DataTransform<Row> =
  | { type: 'unwrap'; key: KeyOf<Row> }
  | { [Key in KeyOf<Row>]: { type: 'filter'; key: Key; value: Row[Key] } }[KeyOf<Row>]
  | {
      [Key in KeyOf<Row>]: { type: 'filterIncludeInArray'; key: Key; value: readonly MemberOf<Row[Key]>[] };
    }[KeyOf<Row>]
  | { type: 'sort'; key: KeyOf<Row>; order?: Order }
  | { type: 'sort'; keys: readonly KeyOf<Row>[]; orders?: readonly Order[] };

/** The members of a list, or the values of an object. */
export type RowOf<Reply> = Reply extends readonly (infer Row)[] ? Row : Reply[keyof Reply];

export type Steps<Reply> = readonly [DataTransform<RowOf<Reply>>] | undefined;

export type Transformed<Reply, Chosen> = Chosen extends readonly [{ type: infer Type }]
  ? Type extends 'unwrap'
    ? Record<string, RowOf<Reply>>
    : RowOf<Reply>[]
  : Reply;

type AnyRow = Record<string, unknown>;
export type AnyStep = DataTransform<AnyRow>;

export function transformData(data: unknown, step: AnyStep): unknown {
  switch (step.type) {
    case 'unwrap':
      return unwrap(data as AnyRow[], step.key);
    case 'filter':
      return rowsIn(data).filter((row) => row[step.key] === step.value);
    case 'filterIncludeInArray':
      return rowsIn(data).filter((row) => {
        const members = row[step.key];
        return Array.isArray(members) && members.some((member) => step.value.includes(member));
      });
    case 'sort':
      return stableSort(rowsIn(data), comparatorOf(step));
    default:
      return data;
  }
}

const rowsIn = (data: unknown) => Object.values(data ?? {}) as AnyRow[];

function comparatorOf(step: AnyStep & { type: 'sort' }) {
  if ('key' in step) return getComparator(step.order ?? 'desc', step.key);
  const { keys, orders = [] } = step;
  const comparators = keys.map((key, index) => getComparator(orders[index] ?? 'desc', key));
  return (one: AnyRow, other: AnyRow) => {
    for (const compare of comparators) {
      const difference = compare(one, other);
      if (difference) return difference;
    }
    return 0;
  };
}
