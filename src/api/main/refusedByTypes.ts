import { rowsTagged, withPatches } from '../endpoint';
import { list, orNull, present, record } from '../replies';
import type { MainTag } from '../tags';
import { useGetData, useUpdateData } from './generalApi';
import { useGetPlayersRating } from './hooks';

/** Never run: the type check fails when one of these mistakes is no longer refused. */
export function useWrongly() {
  // @ts-expect-error an endpoint that no row declares
  useGetData('getPlayerz', undefined);
  // @ts-expect-error a mutation is no query
  useGetData('updateUser', undefined);
  // @ts-expect-error a field that the endpoint does not take
  useGetData('getPlayers', { last_year: 2024 });
  // @ts-expect-error a field that the reply's rows do not have
  useGetData('getPlayersRating', undefined, [{ type: 'unwrap', key: 'id' }]);
  // @ts-expect-error the wrong type of argument
  useUpdateData('requestDeleteAccount')({ delete: 'yes' });
  // @ts-expect-error a field that the rating lacks
  useGetPlayersRating()[0]?.p1?.stars;

  const row = rowsTagged<MainTag>();
  // @ts-expect-error a tag that the client does not have
  row.query({ url: 'x', tags: ['Users'] });
  // @ts-expect-error a list that nobody reads as one
  row.query<void, { id: number }[]>({ url: 'list' });
  // @ts-expect-error a list is no record
  row.query<void, { id: number }[]>({ url: 'list', reply: record({ id: present }) });
  // @ts-expect-error a record is no list
  row.query<void, { id: number }>({ url: 'one', reply: list });
  // @ts-expect-error a field that the record lacks
  row.query<void, { id: number }>({ url: 'one', reply: record({ name: present }) });
  // @ts-expect-error nothing says that there may be none
  row.query<void, { id: number }>({ url: 'one', reply: orNull(record({ id: present })) });

  const rows = {
    list: row.query<{ owner: string }, { id: number }[]>({ url: 'list', reply: list }),
    edit: row.mutation<{ id: number; owner: string }>({ url: 'edit' }),
  };
  withPatches(rows, { edit: [{ function: 'list', type: 'delete', findKeys: ['id'], params: ['owner'] }] });
  // @ts-expect-error a patch of a query that the table lacks
  withPatches(rows, { edit: [{ function: 'lists', type: 'delete', findKeys: ['id'], params: ['owner'] }] });
  // @ts-expect-error rows found by a field that they lack
  withPatches(rows, { edit: [{ function: 'list', type: 'delete', findKeys: ['owner'], params: ['owner'] }] });
  // @ts-expect-error a patched entry without its argument
  withPatches(rows, { edit: [{ function: 'list', type: 'delete', findKeys: ['id'] }] });
}
