import { Select } from '@/components/MD';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { SeasonCode } from '@/store/records/players';
import { setSeasonSelected } from '@/store/slices/persisted';
import { chosenSeason } from './chosenSeason';

interface Season {
  label: string;
  code: SeasonCode;
}

const lastYear = Number(appConfig.currentSeason.slice(-2));
const twoDigits = (year: number) => String(year).padStart(2, '0');

/** Those with statistics, the newest first. */
const seasons = [0, 1, 2, 3].map((yearsAgo): Season => {
  const years = [lastYear - yearsAgo - 1, lastYear - yearsAgo].map(twoDigits);
  return { label: years.join('/'), code: `s_${years.join('_')}` };
});

/** Chooses the season whose statistics the tables show, everywhere in the app. */
export function SeasonSelection() {
  const dispatch = useAppDispatch();
  const selected = useAppSelector(chosenSeason);
  return (
    <Select
      minWidth={100}
      sx={{ height: 44 }}
      accessibilityLabel={translation.t('statistics_year_label')}
      options={seasons}
      optionLabel="label"
      valueLabel="code"
      value={selected}
      onChange={(_, season) => dispatch(setSeasonSelected({ season }))}
    />
  );
}
