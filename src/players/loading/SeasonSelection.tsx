/*
 * Offers a season dropdown in two layers: one takes its value and callback from the caller, the
 * other binds them to the store. A choice is dispatched as the selected season and comes back
 * through `chosenSeason`, so neither layer keeps state of its own.
 */
import { Select } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { SeasonCode } from '@/store/records/players';
import { setSeasonSelected } from '@/store/slices/persisted';
import { chosenSeason } from './chosenSeason';
import { seasonList } from './seasonList';

/** Chooses the season whose statistics the tables show, everywhere in the app. */
export function SeasonSelection() {
  const dispatch = useAppDispatch();
  // Until a season has been selected, this is the configured current one.
  const selected = useAppSelector(chosenSeason);
  return <SeasonSelect value={selected} onChange={(season) => dispatch(setSeasonSelected({ season }))} />;
}

interface SeasonSelectProps {
  value: SeasonCode;
  onChange: (season: SeasonCode) => void;
}

/** One of the seasons with statistics. */
export function SeasonSelect({ value, onChange }: SeasonSelectProps) {
  return (
    <Select
      minWidth={100}
      sx={{ height: 44 }}
      aria-label={translation.t('statistics_year_label')}
      options={seasonList}
      optionLabel="name"
      valueLabel="id"
      value={value}
      onChange={(_, season) => onChange(season)}
    />
  );
}
