/*
 * Syncs a league only after a question: the button opens the dialog, and confirm starts
 * resyncLeague through useAction, whose running state the button shows.
 */
import { useState } from 'react';
import { Button, Dialog, useAction } from '@/components/MD';
import { translation } from '@/i18n';
import { resyncLeague } from '../data/leagueSync';

/**
 * Both ids are required, so the parent leaves the button out for a league that lacks either.
 */
interface SyncButtonProps {
  season_id: string;
  revidazurid_lega_id: string;
}

/** Brings the rosters of an imported league up to date. It always asks: they may have been changed on any phone. */
export function SyncButton({ season_id, revidazurid_lega_id }: SyncButtonProps) {
  const { run, running } = useAction('snackbar');
  const [isAsking, setIsAsking] = useState(false);

  function confirm() {
    // Closes the question before the work starts, so the loading button is what shows meanwhile.
    // Cancelling goes through onClose and never reaches run.
    setIsAsking(false);
    run(() => resyncLeague(season_id, revidazurid_lega_id));
  }
  return (
    <>
      <Button
        size="small"
        color="light"
        startIcon="sync"
        loading={running}
        onClick={() => setIsAsking(true)}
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
