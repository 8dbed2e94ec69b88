import type { ReactNode } from 'react';
import type { Picture } from '@/assets';
import type { Expert } from './creators';
import type { ClassicRole, LeagueSize, MantraRole, PlayerWithStats, PriceModifier } from './players';
import type { Season, SeasonTeam } from './seasons';
import type { PlayerStrategy } from './strategies';

/**
 * A dialog's request once it is made. The number tells it from every other one: what was started for a request
 * that is closed or replaced by now must not touch the next.
 */
export type Numbered<Request> = Request & { readonly number: number };

export interface SnackbarMessage {
  /** Words, or the key of a text. */
  message: string;
  /** Something was not done: it must not look like good news. */
  failed?: boolean;
  /** Lifts the snackbar above the tab bar, or so many px above the page's edge. */
  withMargin?: boolean | number;
  /** Nobody waits for it: the home alone shows it, where it covers nothing. */
  isAside?: boolean;
}

export interface PlayerSheetRequest {
  player: PlayerWithStats;
  isMantra: boolean;
  playerStrategy?: PlayerStrategy;
  credits?: number;
  mod?: PriceModifier | null;
  participants?: LeagueSize | null;
  show?: 'stats';
  /** Of the table that the sheet was opened from. In a mantra strategy a player has a tier for each of his roles. */
  role?: string;
}

interface FilterChoices {
  /** The rows' member that is tested; a list passes with any one of its elements. */
  filterId: string;
  selectionParams: readonly string[];
  /** The choice that lets every row through. */
  allLabel: string;
  /** The choices' names. With them the choices are shown as the pictures that have these names in lower case. */
  iconsNames?: Readonly<Record<string, string | undefined>>;
  iconImages?: Readonly<Record<string, Picture>>;
}

export type ChoiceFilter = FilterChoices &
  (
    | { filterType: 'singleSelection'; defaultValue: string }
    | { filterType: 'multiSelection'; defaultValue: readonly string[] }
  );

/** Lets through the rows whose member `filterId` is at least the figure that is chosen. */
export interface RangeFilter {
  filterType: 'rangeSelection';
  filterId: string;
  label: string;
  /** Lets every row through. */
  min: number;
  max: number;
  defaultValue: number;
}

/** A filter under a table of players. */
export type FilterOption = ChoiceFilter | RangeFilter;

/** What the player picker offers; the row is handed back as it came. */
export interface PlayerPickerRequest<Row = unknown> {
  /** Absent while they are being loaded. */
  options?: readonly Row[];
  handleRowClick(row: Row): void;
  /** The picker is wanted over an open dialog. */
  inDialog?: boolean;
  /** Keys of columns, in the order in which they are shown. */
  showColumns?: string[];
  /** The member that the typed text is looked for in. */
  searchBy?: string;
  /** The member that identifies a row, the player's id unless given. */
  optionLabel?: string;
  isMantra?: boolean;
  autoFocus?: boolean;
  showFilterModal?: boolean;
  /** The clubs, one at a time, unless given. */
  filterOptions?: readonly FilterOption[];
  /** The column by which the table is sorted first. */
  defaultValue?: string;
  /** Shows the rows in the order in which they are given. */
  skipOrder?: boolean;
  /** What identifies the rows that are chosen already. */
  selectedRows?: readonly unknown[];
  /** The table is as wide as the window. */
  fullWidth?: boolean;
  showHeader?: boolean;
  /** Stands above everything else. */
  header?: ReactNode;
  hideSearch?: boolean;
  divider?: boolean;
  testID?: string;
}

/** An entry of the role list, which shows the value. */
export interface RoleOption {
  value: string;
  label: string;
}

interface Editor<Type, Answer> {
  type: Type;
  /** Hears of nothing when the person closes the editor without an answer. */
  callback?: (answer: Answer) => void;
}

/** Asks for one value, or explains one. */
export type ValueEditorRequest =
  /** Answered with the tier, 0 for none, or with an index from 1 to 5. */
  | Editor<'fascia' | 'indice', number>
  | (Editor<'role', RoleOption> & { data: { options: readonly RoleOption[] } })
  /** `prov` is the present value. */
  | (Editor<'price' | 'percentage', number> & { data?: { prov?: number } })
  /** `draft` was written before and is not saved; `keep` puts away another one. */
  | (Editor<'comment', string> & {
      data: { prov?: string | null; draft?: string; keep?: (draft: string) => void };
    })
  | { type: 'altre_leghe' | 'quotazione' };

/** Asks for a player's note tags. */
export interface NotesRequest {
  /** His strategy row. */
  entry: PlayerStrategy;
  /** Switched on or off already when the dialog opens. */
  tags?: Readonly<Record<string, boolean>>;
}

/** What the editors of these kinds are asked. */
export type AskedFor<Type extends ValueEditorRequest['type']> = Extract<
  Numbered<ValueEditorRequest>,
  { type: Type }
>;

/** A player's deployability, to be explained. */
export interface DeploymentExplanation<Row = unknown> {
  /** The player's table row. */
  data: Row;
  /** A creator's value has no reasons to show. */
  isCreatorValues?: boolean;
}

export interface AdviceDialogRequest {
  day: number;
  /** The creator id of a creator's account, otherwise the user's id. */
  user_id: string;
  /** Null for a request to every creator. */
  creator?: Expert | null;
  request_type: 'public' | 'live' | 'premium';
  seasonTeams?: SeasonTeam[] | null;
  selectedTeam?: unknown;
  selectedSeason?: Season | null;
}

export interface FiltersRequest {
  type: 'listPlayers' | 'statsLists' | 'transfer';
  isMantra: boolean;
  /** The next match day. */
  day?: number;
  search?: boolean;
}

export interface PlayerFilters {
  playerSelection: 'tutti' | 'svincolati';
  /** Club codes, or "tutte" alone. */
  teamsSelection: string[];
  /** Roles of the rule set in use, or "tutti" alone. */
  roleSelection: (ClassicRole | MantraRole | 'tutti')[];
  minMatchPlayed: number;
}

/** The statistic by which players are ranked. */
export interface StatisticChoice {
  /** The member of the player's record. */
  id: string;
  name?: string;
  /** The caption of a statistic without a name. */
  title?: string;
  append?: string;
}
