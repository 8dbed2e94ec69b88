/*
 * Prepares the standings for the table: each row is copied with its club and goal difference
 * added, and the columns are described beside them. Nothing is sorted, so the position shown is
 * the row's own figure and not its place in the list. Headers are translated during the call, so a
 * change of language needs a new one. `StandingView` tells the columns apart by the accessor
 * 'name' and by having a `Header`.
 */
import { translation } from '@/i18n';
import type { ColumnLook, TableColumn } from '@/players/table/TableColumn';
import type { StandingsRow } from '@/store/records/matches';

interface ClubRow extends StandingsRow {
  /** Whose badge stands in the row. */
  team: string;
  /** The goal difference. */
  scores_plus_minus: number;
}

export interface StandingsTable {
  rows: ClubRow[];
  columns: TableColumn[];
}

export const bold = 'table-text-bold';

/** The Serie A table in the order given. */
export function createStandings(standings: readonly StandingsRow[]): StandingsTable {
  const { t } = translation;
  // `look` is spread last and may therefore replace the width of 28. Typing the accessor as a key
  // of `ClubRow` makes a misspelt field fail to compile.
  const figure = (accessor: keyof ClubRow, Header: string, look?: ColumnLook): TableColumn => ({
    accessor,
    Header,
    cellProps: { width: 28, ...look },
  });
  return {
    rows: standings.map((row) => ({
      ...row,
      team: row.name,
      scores_plus_minus: row.scores_for - row.scores_against,
    })),
    columns: [
      { id: 'number', accessor: 'position', cellProps: { width: 18, align: 'left' } },
      { id: 'logo', accessor: 'logo', cellProps: { width: 30 } },
      { id: 'name', accessor: 'name', cellProps: { align: 'left', fullWidth: true, classes: bold } },
      figure('points', t('point_acronym'), { classes: bold, tdClasses: 'DataTable-highlight-text' }),
      figure('matches', t('g_label')),
      figure('wins', t('v_label')),
      figure('draws', t('n_label')),
      figure('losses', t('s_label')),
      figure('scores_for', t('gf_label')),
      figure('scores_against', t('gs_label')),
      figure('scores_plus_minus', '+/-'),
    ],
  };
}
