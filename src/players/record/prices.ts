/*
 * Supplies a player's prices and their change since the start of the season. The prices come from
 * the record; the changes come from the record too in the current season, but from the match-day
 * rows in any other.
 */
import appConfig from '@/config';
import type { ConvertedPlayer, GamestatsRow } from '@/store/records/playerFile';
import type { PlayerPrices, PlayerSet, PriceChanges } from '@/store/records/players';
import type { Built } from './Built';
import type { PlayerSeasonData } from './PlayerSeasonData';

export function prices({ record }: PlayerSeasonData, playerSet?: PlayerSet): Built<PlayerPrices> {
  // The set decides on the two `quotazione` columns alone; the `fvm` figures are the same for each
  // set.
  const isEuroleghe = playerSet === 'euroleghe';
  return {
    quotazione: isEuroleghe ? record.el_quotazione : record.quotazione,
    quotazione_mantra: isEuroleghe ? record.el_quotazione_mantra : record.quotazione_mantra,
    fvm_classic: record.fvm,
    fvm_mantra: record.fvm_mantra,
    fvm: undefined,
    rating_classic: 0,
    rating_mantra: 0,
    xfmv: undefined,
    price: undefined,
    owner: 'Svincolato',
  };
}

export function priceChanges({ record, season, rows }: PlayerSeasonData): Built<PriceChanges> {
  return season === appConfig.currentSeason ? currentChanges(record) : pastChanges(rows);
}

function currentChanges(record: ConvertedPlayer): Built<PriceChanges> {
  const { quotazione_start, quotazione_mantra_start } = record;
  return {
    quotazione_start,
    quotazione_mantra_start,
    diff_quotazione: change(record.quotazione, quotazione_start),
    diff_quotazione_mantra: change(record.quotazione_mantra, quotazione_mantra_start),
  };
}

/**
 * From 12 to 15 gives 3. A start of 0 or none gives null, while an unknown present price gives
 * undefined.
 */
function change(now: number | null | undefined, start: number | null | undefined) {
  if (!start) return null;
  return now == null ? undefined : now - start;
}

/** The file of an earlier season holds no prices from before its first match day. */
function pastChanges(rows: readonly GamestatsRow[]): Built<PriceChanges> {
  const isPriced = ({ quotazione }: GamestatsRow) => Boolean(quotazione);
  // Rows with a price of 0 or none are passed over. The rows must be in match-day order for the
  // two ends to be the earliest and latest price; a single priced row gives a change of 0.
  const first = rows.find(isPriced);
  const last = rows.findLast(isPriced);
  const quotazione_start = first?.quotazione || 1;
  const quotazione_mantra_start = first?.quotazione_mantra || 1;
  return {
    quotazione_start,
    quotazione_mantra_start,
    diff_quotazione: (last?.quotazione || 1) - quotazione_start,
    diff_quotazione_mantra: (last?.quotazione_mantra || 1) - quotazione_mantra_start,
  };
}
