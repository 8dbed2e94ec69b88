import type { WorldPlayer } from './squad';

/** One player's match day. Penalties scored are no part of `gol_fatti`. */
export interface Performance {
  /** "rinviata" for whoever would have been in the squad of a match that was postponed. */
  state: 'titolare' | 'entrato' | 'panchina' | 'infortunato' | 'squalificato' | 'rinviata';
  missed: 'out' | 'doubtful' | null;
  /** Null for who played too little to be rated, or not at all. */
  vote: number | null;
  sub_in: number | null;
  sub_out: number | null;
  gol_fatti: number;
  gol_subiti: number;
  rigori_parati: number;
  rigori_sbagliati: number;
  rigori_fatti: number;
  autogol: number;
  amm: number;
  esp: number;
  ass: number;
  gol_vittoria: number;
  gol_pareggio: number;
  penaltiesFaced: number;
  penaltiesWon: number;
  penaltiesConceded: number;
}

/** Somebody who plays in a match. */
export interface Appearance {
  player: WorldPlayer;
  performance: Performance;
}

export function newPerformance(
  state: Performance['state'],
  missed: Performance['missed'] = null,
): Performance {
  return {
    state,
    missed,
    vote: null,
    sub_in: null,
    sub_out: null,
    gol_fatti: 0,
    gol_subiti: 0,
    rigori_parati: 0,
    rigori_sbagliati: 0,
    rigori_fatti: 0,
    autogol: 0,
    amm: 0,
    esp: 0,
    ass: 0,
    gol_vittoria: 0,
    gol_pareggio: 0,
    penaltiesFaced: 0,
    penaltiesWon: 0,
    penaltiesConceded: 0,
  };
}

export const played = ({ state }: Performance) => state === 'titolare' || state === 'entrato';

export function minutesOf(performance: Performance): number {
  if (!played(performance)) return 0;
  return (performance.sub_out ?? 90) - (performance.sub_in ?? 0);
}

export function bonusOf(performance: Performance): number {
  const { gol_fatti, rigori_fatti, rigori_parati, rigori_sbagliati, ass } = performance;
  const { amm, esp, autogol, gol_subiti } = performance;
  return (
    3 * (gol_fatti + rigori_fatti + rigori_parati - rigori_sbagliati) +
    ass -
    0.5 * amm -
    esp -
    2 * autogol -
    gol_subiti
  );
}
