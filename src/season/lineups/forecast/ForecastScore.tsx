/*
 * Shows a creator's forecast for a match as two numbers, or as two fields when he may edit it.
 * Each field saves its own side through `saveForecast`, and the goals shown are read from the
 * match again.
 */
import { Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { NextMatch } from '@/store/records/seasons';
import { ForecastField } from './ForecastField';
import { saveForecast } from './saveForecast';

interface ForecastScoreProps {
  creator_id: string;
  match: NextMatch;
  canEdit: boolean;
}

export function ForecastScore({ creator_id, match, canEdit }: ForecastScoreProps) {
  const { calendar_match_id, pronostici } = match;
  const label = translation.t('forecast_label');
  const side = (where: 'home' | 'away') => {
    // A null counts as no goals, but 0 is kept: `??` replaces null and undefined alone.
    const goals = pronostici?.[creator_id]?.[where] ?? undefined;
    if (!canEdit) return <Typography variant="h2">{goals}</Typography>;
    // An emptied field reports undefined, which is saved as null to take that side back.
    return (
      <ForecastField
        goals={goals}
        onChange={(changed) => saveForecast({ calendar_match_id, creator_id, where, goals: changed ?? null })}
        label={`${label} ${match[`${where}_team`]}`}
        testID={`forecast-${where}`}
      />
    );
  };
  return (
    <View centerCenter minHeight={60}>
      <Typography>{label}</Typography>
      <View direction="row" alignItems="center" spacing={1}>
        {side('home')}
        <Typography variant="h2">-</Typography>
        {side('away')}
      </View>
    </View>
  );
}
