/** What draws a column's cells. A column without one is drawn as a plain value. */
export const CELL_TYPES = {
  TEXT: 'TEXT',
  INPUT: 'INPUT',
  PICKER: 'PICKER',
  LIVEVALUE: 'LIVEVALUE',
  MAIN: 'MAIN',
  CHECKBOX: 'CHECKBOX',
  FACE: 'FACE',
  FASCIA: 'FASCIA',
  COIN: 'COIN',
  NOTE: 'NOTE',
  SEARCH: 'SEARCH',
  BUTTON: 'BUTTON',
  ICON: 'ICON',
  TARGET: 'TARGET',
} as const;

/** How an edited value is read and shown. */
export const INPUT_TYPES = {
  PRICE: 'PRICE',
  PERCENTAGE: 'PERCENTAGE',
  INDICE: 'INDICE',
  TEXT: 'TEXT',
  SEARCH: 'SEARCH',
  REAL: 'REAL',
} as const;

export interface CellProps {
  cellType?: keyof typeof CELL_TYPES;
  inputType?: keyof typeof INPUT_TYPES;
  /** Bounds of an edited number. */
  min?: number;
  max?: number;
  /** In px; that of a standard cell unless given. */
  width?: number;
  /** The side with a fine line. */
  border?: 'left' | 'right';
  isMantra?: boolean;
  role?: string;
  /** The user's team in the auction. */
  teamId?: string;
  /** The user administers the auction. */
  imAdmin?: boolean;
}
