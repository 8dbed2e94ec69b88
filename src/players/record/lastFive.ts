/*
 * Narrows the season's rows to a window of match days and takes appearances, goals, cards and
 * average votes from those rows alone.
 */
import type { LastFiveFigures } from '@/store/records/players';
import { getAvgGamePerProp } from '../score/getAvgGamePerProp';
import { getMinPlayed, getTotGamePerProp, isRated, rowsInWindow } from '../score/matchDayCounts';
import type { Built } from './Built';
import type { PlayerSeasonData } from './PlayerSeasonData';

/**
 * The choice of rows and the minutes both use it: they have to cover the same window.
 */
const matchDays = 5;

/**
 * Each key is written out although undefined: `createStatsPerPlayer` spreads this over a copy of
 * an earlier player's record, and a key left out would keep that player's figure.
 */
const noMatchDays: Built<LastFiveFigures> = {
  presenze_5: undefined,
  starts_eleven_5: undefined,
  min_playing_time_5: undefined,
  gol_fatti_5: undefined,
  gol_subiti_5: undefined,
  rigori_parati_5: undefined,
  amm_5: undefined,
  esp_5: undefined,
  assist_5: undefined,
  injured_5: undefined,
  mv_5: undefined,
  mv_5_text: undefined,
  fmv_5: undefined,
  fmv_5_text: undefined,
};

/** The figures of the season's last five match days. */
export function lastFive({ rows, giornate }: PlayerSeasonData): Built<LastFiveFigures> {
  if (rows.length === 0) return noMatchDays;
  const last = rowsInWindow(rows, giornate, matchDays);
  const mv = getAvgGamePerProp(last, 'vote');
  const fmv = getAvgGamePerProp(last, 'fmv');
  // Goals and scored penalties are separate columns: 2 and 1 make 3, and a count that is null or
  // undefined adds 0.
  return {
    presenze_5: last.filter(isRated).length,
    starts_eleven_5: getTotGamePerProp(last, 'state', 'titolare'),
    min_playing_time_5: getMinPlayed(last, giornate, matchDays),
    gol_fatti_5: (getTotGamePerProp(last, 'gol_fatti') ?? 0) + (getTotGamePerProp(last, 'rigori_fatti') ?? 0),
    gol_subiti_5: getTotGamePerProp(last, 'gol_subiti'),
    rigori_parati_5: getTotGamePerProp(last, 'rigori_parati'),
    amm_5: getTotGamePerProp(last, 'amm'),
    esp_5: getTotGamePerProp(last, 'esp'),
    assist_5: getTotGamePerProp(last, 'ass'),
    injured_5: getTotGamePerProp(last, 'state', 'infortunato'),
    mv_5: mv,
    mv_5_text: mv,
    fmv_5: fmv,
    fmv_5_text: fmv,
  };
}
