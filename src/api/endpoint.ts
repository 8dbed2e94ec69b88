import type { ReplyReader } from './replies';

/** Never present: through it the types read an endpoint's argument and reply off its row. */
interface Signature<Argument, Reply> {
  argument: Argument;
  reply: Reply;
}

/** The argument of endpoints that no screen calls yet. */
export type AnyFields = Record<string, unknown>;

interface Address {
  /** Below the client's base address, with or without a leading "/". */
  url: string;
  /** POST when absent. */
  method?: 'GET' | 'POST' | 'PUT';
}

export interface QueryRow<Argument, Reply, Tag extends string> extends Address {
  type: 'query';
  /** What the cache takes for a reply; anything goes when absent. */
  reply?: ReplyReader<Reply>;
  tags?: readonly Tag[];
  /** In seconds, for a reply that no page reads any more; 60 when absent. */
  keepUnusedDataFor?: number;
  signature?: Signature<Argument, Reply>;
}

interface TagRule<Argument, Reply, Tag> {
  /** Without a reply the request failed, without an error it succeeded. */
  choose(reply: Reply | undefined, error: unknown, argument: Argument): readonly Tag[];
}

export interface MutationRow<Argument, Reply, Tag extends string> extends Address {
  type: 'mutation';
  /**
   * Only where the caller cannot go on without a proper reply: any other one then counts as a failure, although the
   * server has done its work.
   */
  reply?: ReplyReader<Reply>;
  invalidatesTags?: readonly Tag[] | TagRule<Argument, Reply, Tag>['choose'];
  dependencies?: readonly CacheDependency[];
  signature?: Signature<Argument, Reply>;
}

/** Patches the cache with the reply, once there is one, instead of with the argument beforehand. */
export interface NonOptimisticRow<Argument, Reply> extends Address {
  type: 'mutation_non_optimistic';
  reply?: ReplyReader<Reply>;
  dependencies?: readonly CacheDependency[];
  signature?: Signature<Argument, Reply>;
}

export type EndpointEntry<Tag extends string = string> =
  QueryRow<unknown, unknown, Tag> | MutationRow<unknown, unknown, Tag> | NonOptimisticRow<unknown, unknown>;

export type EndpointTable<Tag extends string = string> = Record<string, EndpointEntry<Tag>>;

export interface PatchCheck {
  key: string;
  constraint: 'gt' | 'e' | 'd' | 'is_me' | 'is_not_me';
  /** The cached value's own field when absent. */
  val?: unknown;
}

/** How a mutation's data change one cached value. */
export interface CachePatch {
  type: 'add' | 'delete' | 'update' | 'update_or_add' | 'replace';
  /** The fields that tell which row is meant. */
  findKeys?: readonly string[];
  checks?: readonly PatchCheck[];
}

export interface CacheDependency extends CachePatch {
  /** The patched query's endpoint name. */
  function: string;
  /** The fields that make up the patched query's argument; absent for a query without one. */
  params?: readonly string[];
}

type Row<Kind extends EndpointEntry['type'], Argument, Reply> = {
  type: Kind;
  signature?: Signature<Argument, Reply>;
};

export type ArgumentOf<Entry> =
  Entry extends Row<EndpointEntry['type'], infer Argument, unknown> ? Argument : never;
export type ReplyOf<Entry> = Entry extends Row<EndpointEntry['type'], unknown, infer Reply> ? Reply : never;

type NamesOf<Table, Kind extends EndpointEntry['type']> = {
  [Name in keyof Table]: Table[Name] extends { type: Kind } ? Name : never;
}[keyof Table] &
  string;
export type QueryName<Table> = NamesOf<Table, 'query'>;
export type MutationName<Table> = NamesOf<Table, 'mutation' | 'mutation_non_optimistic'>;

type SharedField<One, Other> = Extract<keyof One & keyof Other, string>;
type Fields<One, Other> = readonly [SharedField<One, Other>, ...SharedField<One, Other>[]];

type PatchedEntry<QueryArgument, Data> = undefined extends QueryArgument
  ? { params?: undefined }
  : { params: readonly SharedField<QueryArgument, Data>[] };

type Change<Reply, Data> =
  | { type: 'replace'; checks?: readonly PatchCheck[] }
  | (Reply extends readonly (infer Member)[]
      ? { type: 'add' } | { type: 'delete' | 'update' | 'update_or_add'; findKeys: Fields<Member, Data> }
      : { type: 'update' } | { type: 'update_or_add'; findKeys: Fields<Reply, Data> });

type PatchOf<Table, Data> = {
  [Name in QueryName<Table>]: { function: Name } & PatchedEntry<ArgumentOf<Table[Name]>, Data> &
    Change<ReplyOf<Table[Name]>, Data>;
}[QueryName<Table>];

type PatchesOf<Table> = {
  [Name in MutationName<Table>]?: readonly PatchOf<
    Table,
    Table[Name] extends { type: 'mutation' } ? ArgumentOf<Table[Name]> : ReplyOf<Table[Name]>
  >[];
};

/** Whatever the cache takes has its reader, unless nobody knows yet what it is. */
type CachedReply<Reply> = unknown extends Reply ? object : { reply: ReplyReader<Reply> };

/** The makers of rows for one client's table: `query<Argument, Reply>({ url, reply, tags })`. */
export function rowsTagged<Tag extends string>() {
  return {
    query: <Argument = void, Reply = unknown>(
      row: Address & Pick<QueryRow<Argument, Reply, Tag>, 'tags' | 'keepUnusedDataFor'> & CachedReply<Reply>,
    ): QueryRow<Argument, Reply, Tag> => ({ type: 'query', ...row }),

    mutation: <Argument = void, Reply = unknown>(
      row: Omit<MutationRow<Argument, Reply, Tag>, 'type' | 'signature' | 'dependencies'>,
    ): MutationRow<Argument, Reply, Tag> => ({ type: 'mutation', ...row }),

    nonOptimisticMutation: <Argument = void, Reply = unknown>(
      row: Address & CachedReply<Reply>,
    ): NonOptimisticRow<Argument, Reply> => ({ type: 'mutation_non_optimistic', ...row }),
  };
}

/** Adds to a table's mutations the changes that they make to its cached queries. */
export function withPatches<Table extends EndpointTable>(
  rows: Table,
  patches: NoInfer<PatchesOf<Table>> & object,
): Table {
  const patched: EndpointTable = { ...rows };
  for (const [name, dependencies] of Object.entries(patches)) {
    patched[name] = { ...rows[name], dependencies } as EndpointEntry;
  }
  return patched as Table;
}
