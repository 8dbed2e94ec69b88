import type { MantraRole, SeasonCode } from '@/store/records/players';
import type { PlayerStrategy } from '@/store/records/strategies';
import type { TeamCode } from '@/store/records/teams';
import type { CellProps } from './cellTypes';

type SeasonField =
  | 'presenze'
  | 'titolare'
  | 'minuti'
  | 'fmv'
  | 'mv'
  | 'gf'
  | 'rigori_fatti'
  | 'rigori_sbagliati'
  | 'rigori_parati'
  | 'gs'
  | 'ass'
  | 'inj'
  | 'amm'
  | 'esp';

/** A player's statistics in one season, such as "s_24_25_mv". */
export type SeasonFields = { [Name in `${SeasonCode}_${SeasonField}`]?: number | null };

/** What the name cell shows. */
export interface MainValue {
  name: string;
  team: TeamCode;
  target: boolean | number;
  notes?: string[] | null;
  comment?: string | null;
  /** The main one first. */
  mantra_roles: readonly MantraRole[];
}

/** A player in the planner's table: what the strategy plans for him beside what he is worth. */
export interface StrategyTableRow extends PlayerStrategy {
  /** Somebody else's strategy: edits offer to copy it. */
  locked: boolean;
  /** The credits in which the row has its price: the strategy's, or in an auction's room the league's. */
  totalBudget: number;
  isInRoom?: boolean;
  name: string;
  team: TeamCode;
  main: MainValue;
  /** The tier in the table's role; `fascia` is that of the first role. */
  fascia_main: number;
  fascia: number;
  quotazione: number;
  quotazione_mantra: number;
  target: boolean | number;
  price: number;
  percentage: number;
  tit_index: number;
  aff_index: number;
  inf_index: number;
  xfmv?: number | null;
  /** Median price in other auctions, in percent of the credits. */
  spesa_media_altri?: number | null;
  /** Whoever bought him in the auction. */
  purchased?: string;
  yourPurchase?: true;
}

export interface StrategyColumn {
  id: string;
  /** The row's field that the column shows. */
  accessor: string;
  Header?: string;
  cellProps: CellProps;
}

export interface StrategyTableData {
  columns: StrategyColumn[];
  /** By tier. */
  rows: Record<number, StrategyTableRow[]>;
}
