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
  const goals = (where: 'home' | 'away') => {
    const stored = String(pronostici?.[creator_id]?.[where] ?? '');
    if (!canEdit) return <Typography variant="h2">{stored}</Typography>;
    return (
      <ForecastField
        stored={stored}
        onSave={(value) => saveForecast({ where, calendar_match_id, value, creator_id })}
        label={`${translation.t('forecast_label')} ${where === 'home' ? match.home_team : match.away_team}`}
        testID={`forecast-${where}`}
      />
    );
  };
  return (
    <View centerCenter minHeight={60}>
      <Typography>{translation.t('forecast_label')}</Typography>
      <View direction="row" alignItems="center" spacing={1}>
        {goals('home')}
        <Typography variant="h2">-</Typography>
        {goals('away')}
      </View>
    </View>
  );
}
