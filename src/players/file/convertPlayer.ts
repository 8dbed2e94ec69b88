import appConfig from '@/config';
import { numberOf } from '@/plain/numbers';
import type { ConvertedPlayer, GamestatsRow, PlayerFileRecord } from '@/store/records/playerFile';
import type { SeasonCode } from '@/store/records/players';
import { convertMedians } from './auctionFigures';

const lastDay = 38;

/** Stands in for a figure that the file lacks. */
const unknown: never[] = [];

/** The match days on which the player was at a club. */
export function convertGamestats(
  record: PlayerFileRecord,
  season: SeasonCode = appConfig.currentSeason,
): GamestatsRow[] {
  const rows: GamestatsRow[] = [];
  try {
    addRows(rows, record, season);
  } catch (error) {
    // One broken record must not cost all the others.
    console.error('match days of player', record.player_id, error);
  }
  return rows;
}

function addRows(
  rows: GamestatsRow[],
  { player_id, name, gamestats }: PlayerFileRecord,
  season: SeasonCode,
): void {
  // Looked up once here rather than on each day: with 600 players that halves the time.
  const {
    vote = unknown,
    no_vote = unknown,
    gol_fatti = unknown,
    gol_subiti = unknown,
    rigori_parati = unknown,
    rigori_sbagliati = unknown,
    rigori_fatti = unknown,
    autogol = unknown,
    amm = unknown,
    esp = unknown,
    ass = unknown,
    gol_vittoria = unknown,
    gol_pareggio = unknown,
    titolare = unknown,
    missed = unknown,
    min_giocati = unknown,
    state = unknown,
    sub_in = unknown,
    sub_out = unknown,
    quotazione = unknown,
    quotazione_mantra = unknown,
    politico = unknown,
  } = gamestats ?? {};
  for (let day = 1; day <= lastDay; day += 1) {
    if (!state[day]) continue;
    rows.push({
      player_id,
      player_name: name,
      season,
      day,
      vote: numberOf(vote[day]),
      no_vote: no_vote[day],
      gol_fatti: gol_fatti[day],
      gol_subiti: gol_subiti[day],
      rigori_parati: rigori_parati[day],
      rigori_sbagliati: rigori_sbagliati[day],
      rigori_fatti: rigori_fatti[day],
      autogol: autogol[day],
      amm: amm[day],
      esp: esp[day],
      ass: ass[day],
      gol_vittoria: gol_vittoria[day],
      gol_pareggio: gol_pareggio[day],
      titolare: titolare[day],
      missed: missed[day],
      min_giocati: min_giocati[day],
      state: state[day],
      sub_in: sub_in[day],
      sub_out: sub_out[day],
      quotazione: quotazione[day],
      quotazione_mantra: quotazione_mantra[day],
      politico: politico[day],
    } satisfies Record<keyof GamestatsRow, unknown>);
  }
}

export function convertPlayer(
  record: PlayerFileRecord,
  season?: SeasonCode,
  extra?: boolean,
): ConvertedPlayer {
  if (!record.player_id) console.error('no player id', record);
  // Spreading both into a new record would take fifty times as long.
  return Object.assign(convertMedians(record), {
    ...record,
    gamestats: convertGamestats(record, season),
    extra,
  });
}
