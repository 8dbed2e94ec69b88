import { useEffect } from 'react';
import { PlatformView, Typography } from '@/components/MD';
import { translation } from '@/i18n';
import { checkPlayers } from '@/players/loading/checkPlayers';

/** Stands for a player whom this device's list lacks, and looks for a newer list. */
export function UnknownPlayer({ player_id }: { player_id: string }) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: each unknown player may be in a list that is newer still
  useEffect(() => {
    checkPlayers();
  }, [player_id]);
  return (
    <PlatformView style={{ flex: 1, alignSelf: 'center', gap: 4 }}>
      <Typography role="status" weight={600}>
        {translation.t('unknown_player_title')}
      </Typography>
      <Typography variant="body2" color="textSecondary">
        {translation.t('unknown_player_text')}
      </Typography>
    </PlatformView>
  );
}
