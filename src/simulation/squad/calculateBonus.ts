import { defaultBonus } from '@/players/score/fantasyScore';
import type { PlayerWithStats } from '@/store/records/players';
import { emptyCell, type IndexCell } from './Indici';

/** What the players' goals, saved penalties and assists of the season were worth; `val` stays 0. */
export function calculateBonus(records: readonly (PlayerWithStats | undefined)[]): IndexCell {
  const seasons = records.flatMap((record) => [record?.stats].flat()[0] ?? []);
  const sum = seasons.reduce(
    (total, { gf, r_plus, rp, assist }) =>
      total +
      (gf || 0) * defaultBonus.bonusGol +
      (r_plus || 0) * defaultBonus.bonusRigoreFatto +
      (rp || 0) * defaultBonus.bonusGolParato +
      (assist || 0) * defaultBonus.bonusAssist,
    0,
  );
  return { ...emptyCell, count: seasons.length, sum };
}
