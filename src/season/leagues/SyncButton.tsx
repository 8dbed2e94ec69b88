import { Button, useAction } from '@/components/MD';
import { translation } from '@/i18n';
import { resyncLeague } from '../data/leagueSync';

interface SyncButtonProps {
  season_id: string;
  revidazurid_lega_id: string;
}

/** Brings the rosters of an imported league up to date. */
export function SyncButton({ season_id, revidazurid_lega_id }: SyncButtonProps) {
  const { run, running } = useAction('snackbar');
  return (
    <Button
      size="small"
      color="light"
      startIcon="sync"
      loading={running}
      onClick={() => run(() => resyncLeague(season_id, revidazurid_lega_id))}
      testID="sync-league"
    >
      {translation.t('sync_label')}
    </Button>
  );
}
