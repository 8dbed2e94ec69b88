import { useState } from 'react';
import { Button, Dialog, useAction } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { resyncLeague } from '../data/leagueSync';

interface SyncButtonProps {
  season_id: string;
  revidazurid_lega_id: string;
}

/** Brings the rosters of an imported league up to date. */
export function SyncButton({ season_id, revidazurid_lega_id }: SyncButtonProps) {
  const { run, running } = useAction('snackbar');
  const hasHandEdits = useAppSelector(({ persisted }) => persisted.editedLeagues?.includes(season_id));
  const [isAsking, setIsAsking] = useState(false);
  const sync = () => run(() => resyncLeague(season_id, revidazurid_lega_id));

  function confirm() {
    setIsAsking(false);
    sync();
  }
  return (
    <>
      <Button
        size="small"
        color="light"
        startIcon="sync"
        loading={running}
        onClick={hasHandEdits ? () => setIsAsking(true) : sync}
        testID="sync-league"
      >
        {translation.t('sync_label')}
      </Button>
      <Dialog
        open={isAsking}
        onClose={() => setIsAsking(false)}
        title={translation.t('synchronize_teams_title')}
        text={translation.t('sync_undoes_edits_text')}
        minWidth={300}
        actionClick={confirm}
        testID="sync-confirm"
      />
    </>
  );
}
