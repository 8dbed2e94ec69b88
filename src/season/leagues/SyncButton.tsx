import { useState } from 'react';
import { Button } from '@/components/MD';
import { translation } from '@/i18n';
import { setShowSnackbar } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { resyncLeague } from '../data/leagueSync';

interface SyncButtonProps {
  season_id: string;
  revidazurid_lega_id: string;
}

/** Brings the rosters of an imported league up to date. */
export function SyncButton({ season_id, revidazurid_lega_id }: SyncButtonProps) {
  const [busy, setBusy] = useState(false);

  async function synchronise() {
    setBusy(true);
    try {
      await resyncLeague(season_id, revidazurid_lega_id);
    } catch {
      store.dispatch(setShowSnackbar({ message: translation.t('action_failed_text'), failed: true }));
    } finally {
      setBusy(false);
    }
  }
  return (
    <Button
      size="small"
      color="light"
      startIcon="sync"
      loading={busy}
      onClick={synchronise}
      testID="sync-league"
    >
      {translation.t('sync_label')}
    </Button>
  );
}
