/*
 * Turns counts of events into fantasy points by multiplying each count by its entry in a bonus
 * table. One path scores a single match day, with or without the vote; the other scores a season
 * from its totals and from sums over its match-day rows, with no vote in it. The maluses in the
 * default table are negative already, so each term is simply added.
 */
import type { GamestatsRow, MatchDayFigures, PlayerSeasonStats } from '@/store/records/playerFile';
import { getTotGamePerProp } from './matchDayCounts';

/** Points for each occurrence of an event. */
export const defaultBonus = {
  bonusGol: 3,
  bonusRigoreFatto: 3,
  bonusAssist: 1,
  bonusGolVittoria: 0,
  bonusGolPareggio: 0,
  bonusGolParato: 3,
  malusRigoreSbagliato: -3,
  malusAmmonizione: -0.5,
  malusEspulsione: -1,
  malusAutogol: -2,
  malusGolSubito: -1,
};

type BonusTable = typeof defaultBonus;

/** Goals and penalties scored are separate figures: neither contains the other. */
export function getBuonusMalus(day: MatchDayFigures, bonus: BonusTable = defaultBonus): number {
  // A missing or null count weighs 0, so a partly filled row still gives a number and not NaN.
  return (
    (day.gol_fatti || 0) * bonus.bonusGol +
    (day.rigori_fatti || 0) * bonus.bonusRigoreFatto +
    (day.ass || 0) * bonus.bonusAssist +
    (day.gol_vittoria || 0) * bonus.bonusGolVittoria +
    (day.gol_pareggio || 0) * bonus.bonusGolPareggio +
    (day.rigori_parati || 0) * bonus.bonusGolParato +
    (day.rigori_sbagliati || 0) * bonus.malusRigoreSbagliato +
    (day.amm || 0) * bonus.malusAmmonizione +
    (day.esp || 0) * bonus.malusEspulsione +
    (day.autogol || 0) * bonus.malusAutogol +
    (day.gol_subiti || 0) * bonus.malusGolSubito
  );
}

/**
 * Without a vote the bonuses stand alone: a null vote and one assist give 0 + 1 = 1.
 */
export function calculateFantaMedia(day: MatchDayFigures, bonus: BonusTable = defaultBonus): number {
  return (day.vote || 0) + getBuonusMalus(day, bonus);
}

/** Assists and cards come from the match days, everything else from the season's totals. */
export function getBonusMalusTotal(
  stats: PlayerSeasonStats,
  bonus: BonusTable = defaultBonus,
  rows: readonly GamestatsRow[] = [],
): number {
  // Rows left out sum to 0, and `stats` is not asked for its own assists or cards instead.
  const sum = (figure: 'ass' | 'amm' | 'esp') => getTotGamePerProp(rows, figure) ?? 0;
  return (
    (stats.rp || 0) * bonus.bonusGolParato +
    (stats.r_plus || 0) * bonus.bonusRigoreFatto +
    (stats.gs || 0) * bonus.malusGolSubito +
    (stats.gf || 0) * bonus.bonusGol +
    sum('ass') * bonus.bonusAssist +
    (stats.r_minus || 0) * bonus.malusRigoreSbagliato +
    sum('amm') * bonus.malusAmmonizione +
    sum('esp') * bonus.malusEspulsione +
    (stats.au || 0) * bonus.malusAutogol
  );
}
