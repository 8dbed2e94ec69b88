/*
 * Tells whoever asks about a whole lineup, by one of two texts, whether the roster is large
 * enough.
 */
import { Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { SeasonTeamPlayer } from '@/store/records/seasons';
import { LEAST_FOR_LINEUP } from './adviceData';

interface AdviceLineupRequestProps {
  myPlayers: readonly SeasonTeamPlayer[];
}

/** The creator gets the whole roster, so there is nothing to choose. */
export function AdviceLineupRequest({ myPlayers }: AdviceLineupRequestProps) {
  // A roster of exactly the limit is enough. The result only picks the text; nothing here holds
  // the question back.
  const isEnough = myPlayers.length >= LEAST_FOR_LINEUP;
  return (
    <View spacing={2}>
      <Typography variant="h4" align="center">
        {translation.t('request_full_formation_label')}
      </Typography>
      <Typography highlightType="box">
        {translation.t(isEnough ? 'players_visible_for_advice_text' : 'less_than_15_players_text')}
      </Typography>
    </View>
  );
}
