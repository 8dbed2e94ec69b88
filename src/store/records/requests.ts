import type { ReactNode } from 'react';
import type { Expert } from './creators';
import type { ClassicRole, LeagueSize, MantraRole, PlayerWithStats, PriceModifier } from './players';
import type { Season, SeasonTeam } from './seasons';
import type { PlayerStrategy } from './strategies';

export interface SnackbarMessage {
  message: string;
  /** Lifts the snackbar above the tab bar. */
  withMargin?: boolean;
}

export interface PlayerSheetRequest {
  player: PlayerWithStats;
  isMantra: boolean;
  playerStrategy?: PlayerStrategy;
  credits?: number;
  mod?: PriceModifier | null;
  participants?: LeagueSize | null;
  show?: 'stats';
}

/** What the player picker offers; the row is handed back as it came. */
export interface PlayerPickerRequest<Row = unknown> {
  options: readonly Row[];
  handleRowClick(row: Row): void;
  showColumns?: string[];
  searchBy?: string;
  /** The member that identifies a row. */
  optionLabel?: string;
  isMantra?: boolean;
  multiple?: boolean;
  autoFocus?: boolean;
  showFilterModal?: boolean;
  filterOptions?: unknown[];
  fixedFilter?: boolean;
  value?: unknown;
  /** The column by which the table is sorted first. */
  defaultValue?: string;
  selectedRows?: unknown[];
  showSelected?: boolean;
  fullWidth?: boolean;
  bottomSheet?: boolean;
  animatedContent?: boolean;
  isAnimatedTableContent?: boolean;
  showHeader?: boolean;
  header?: ReactNode;
  hideSearch?: boolean;
  divider?: boolean;
  hideCloseButton?: boolean;
  testID?: string;
}

interface EditedRow {
  index?: number;
}

interface Choices<Option> extends EditedRow {
  options?: Option[];
}

interface CurrentNumber extends EditedRow {
  /** The present value. */
  prov?: number | string | null;
}

/** What each value editor needs to know. */
export interface ValueEditorData {
  fascia: Choices<unknown>;
  indice: Choices<unknown> | undefined;
  role: Choices<ClassicRole | MantraRole>;
  price: CurrentNumber;
  percentage: CurrentNumber;
  comment: { prov?: string | null };
  altre_leghe: undefined;
  quotazione: undefined;
}

export type ValueEditor = keyof ValueEditorData;

/** Receives the kind of the answer ("PICKER", "INPUT" or "comment") and the answer. */
export type ValueEditorCallback = (kind: string, answer: unknown) => void;

export type ValueEditorRequest = {
  [Editor in ValueEditor]: {
    type: Editor;
    callback?: ValueEditorCallback;
  } & (undefined extends ValueEditorData[Editor]
    ? { data?: ValueEditorData[Editor] }
    : { data: ValueEditorData[Editor] });
}[ValueEditor];

/** A player's deployability, to be explained. */
export interface DeploymentExplanation {
  /** The player's table row. */
  data: unknown;
  value?: number | null;
  options?: unknown;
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

export interface StatisticChoice {
  id: string;
  title: string;
}
