import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import type { PitchLine } from '../modules/pitchLines';

/** What the pitch is drawn for. With nothing set it shows the best of a classic squad. */
export interface PitchUse {
  /** The best of a mantra squad. */
  isMantra?: boolean;
  /** A real club's eleven, in a module of the mantra table. */
  formazioneTipo?: boolean;
  /** An eleven that is given line by line, in a module of the classic table. */
  classicTipo?: boolean;
  /** "manager": the manager game's lineup of 25, with its cards. "faces": chips in place of cards. */
  mode?: 'manager' | 'faces';
}

export type Places = readonly (PlayerTableRow | null | undefined)[];
export type PlacesByLine = Readonly<Partial<Record<PitchLine, Places>>>;

/** A lineup of 25, a mantra squad, or the players of each line; the best first where the pitch is to choose. */
export type PitchPlayers = Places | PlacesByLine;

export const isList = (players: PitchPlayers | null | undefined): players is Places => Array.isArray(players);

export const known = (places: Places | undefined): PlayerTableRow[] =>
  (places ?? []).filter((player) => player != null);
