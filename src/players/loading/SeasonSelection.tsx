import { Select } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setSeasonSelected } from '@/store/slices/persisted';
import { chosenSeason } from './chosenSeason';
import { seasonList } from './seasonList';

/** Chooses the season whose statistics the tables show, everywhere in the app. */
export function SeasonSelection() {
  const dispatch = useAppDispatch();
  const selected = useAppSelector(chosenSeason);
  return (
    <Select
      minWidth={100}
      sx={{ height: 44 }}
      accessibilityLabel={translation.t('statistics_year_label')}
      options={seasonList}
      optionLabel="name"
      valueLabel="id"
      value={selected}
      onChange={(_, season) => dispatch(setSeasonSelected({ season }))}
    />
  );
}
