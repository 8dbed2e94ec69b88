/*
 * Turns a season's `stats` and match-day rows into goals, cards, assists and bonus points. Goals,
 * saved penalties and the bonus frequency come from `stats`, the single card and assist counts
 * from the rows, and the bonus total from both. A player with `presenze` 0 gets the shared
 * all-null record instead.
 */
import { roundTo } from '@/plain/numbers';
import type { PlayerSeasonStats } from '@/store/records/playerFile';
import type { EventTotals } from '@/store/records/players';
import { defaultBonus, getBonusMalusTotal } from '../score/fantasyScore';
import { getTotGamePerProp } from '../score/matchDayCounts';
import type { Built } from './Built';
import type { PlayerSeasonData } from './PlayerSeasonData';
import { sumOfKnown } from './sumOfKnown';

const notPlayed: Built<EventTotals> = {
  gol_fatti: null,
  gol_subiti: null,
  rigori_parati: null,
  amm: null,
  esp: null,
  assist: null,
  cartellini: null,
  bonus_malus: null,
  bonus_frequency: null,
};

export function eventTotals({ record, stats, presenze, rows }: PlayerSeasonData): Built<EventTotals> {
  if (presenze === 0) return notPlayed;
  // Scored penalties are counted apart in `r_plus`: 4 and 2 give 6, and null remains only if both
  // are unknown.
  const goals = sumOfKnown(stats.gf, stats.r_plus);
  // Nobody expects goals or assists of a goalkeeper: without any he has no figure rather than a 0.
  const isGoalkeeper = record.role === 'P';
  // Most match days have none of the three figures that are summed up here.
  const eventful = rows.filter(({ amm, esp, ass }) => amm || esp || ass);
  return {
    gol_fatti: isGoalkeeper ? goals || null : goals,
    gol_subiti: stats.gs,
    rigori_parati: stats.rp,
    amm: getTotGamePerProp(eventful, 'amm'),
    esp: getTotGamePerProp(eventful, 'esp'),
    assist: isGoalkeeper && !stats.assist ? null : getTotGamePerProp(eventful, 'ass'),
    cartellini: (stats.amm || 0) + (stats.esp || 0),
    bonus_malus: getBonusMalusTotal(stats, defaultBonus, eventful),
    bonus_frequency: bonusPerMatch(stats, presenze),
  };
}

/**
 * Cards and conceded goals take nothing off here. The caller returns early at `presenze` 0, which
 * keeps the division from being by zero.
 */
function bonusPerMatch({ gf, r_plus, rp, assist }: PlayerSeasonStats, presenze: number): number | null {
  const points =
    (gf || 0) * defaultBonus.bonusGol +
    (r_plus || 0) * defaultBonus.bonusRigoreFatto +
    (rp || 0) * defaultBonus.bonusGolParato +
    (assist || 0) * defaultBonus.bonusAssist;
  // No points give null, not a frequency of 0.
  return points > 0 ? roundTo(points / presenze, 2) : null;
}
