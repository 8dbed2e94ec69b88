import { type ColumnAccessor, playerColumns } from './playerColumns';
import { statisticField } from './ruleSetFields';
import type { TableColumn } from './TableColumn';

/** Statistics that tables draw as a chart of the last five match days. */
const CHARTS = { mv_5_text: '5mv', bonus_malus: 'bonus-malus' } as const satisfies Record<
  string,
  ColumnAccessor
>;

type Chart = keyof typeof CHARTS;

/** What a person can pick as a column. */
export type ColumnStatistic = Exclude<ColumnAccessor, (typeof CHARTS)[Chart]> | Chart;

function columnOf(statistic: string, isMantra: boolean): string {
  const charts: Readonly<Record<string, string | undefined>> = CHARTS;
  return charts[statistic] ?? statisticField(statistic, isMantra);
}

/**
 * The columns of a player table: fixed ones, the picked statistics, fixed ones again, each group in the order
 * of the catalogue. A picked statistic without a column is left out.
 */
export function buildColumns(
  isMantra: boolean,
  firstAccessors: readonly ColumnAccessor[],
  statKeys: readonly string[] = [],
  lastAccessors: readonly ColumnAccessor[] = [],
): TableColumn[] {
  const columns = playerColumns(isMantra);
  const statistics = statKeys.map((statistic) => columnOf(statistic, isMantra));
  return [firstAccessors, statistics, lastAccessors].flatMap((accessors: readonly string[]) =>
    columns.filter(({ accessor }) => accessors.includes(accessor)),
  );
}
