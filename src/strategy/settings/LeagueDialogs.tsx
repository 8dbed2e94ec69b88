import { useState } from 'react';
import { generalApi } from '@/api/main/generalApi';
import { useUpdateSeason } from '@/api/main/hooks';
import { Dialog, TextField } from '@/components/MD';
import { translation } from '@/i18n';
import type { Season } from '@/store/records/seasons';
import { store } from '@/store/store';

interface LeagueNameDialogProps {
  league: Season;
  /** Closes this dialog alone. */
  onCancel: () => void;
  onDone: () => void;
}

export function LeagueNameDialog({ league, onCancel, onDone }: LeagueNameDialogProps) {
  const [name, setName] = useState(league.name);
  const updateSeason = useUpdateSeason();

  async function confirm() {
    const typed = name.trim();
    if (typed) {
      const renamed = updateSeason({ season_id: league.season_id, name: typed }).unwrap();
      // Its reply may have been lost after the name was saved.
      await renamed.catch((error) => {
        store.dispatch(generalApi.util.invalidateTags(['Seasons']));
        throw error;
      });
    }
    onDone();
  }

  return (
    <Dialog
      open
      onClose={onCancel}
      title={translation.t('edit_league_name')}
      actionClick={confirm}
      testID="league-name"
    >
      <TextField
        fullWidth
        label={translation.t('league_name_label')}
        value={name}
        onChange={({ value }) => setName(value)}
        testID="league-name-input"
      />
    </Dialog>
  );
}

interface LeagueDeletionDialogProps {
  onCancel: () => void;
  /** A rejected promise leaves the dialog open. */
  onConfirm: () => Promise<unknown>;
}

export function LeagueDeletionDialog({ onCancel, onConfirm }: LeagueDeletionDialogProps) {
  return (
    <Dialog
      open
      onClose={onCancel}
      title={translation.t('delete_league_label')}
      text={translation.t('remove_league_confirm_text')}
      actionClick={onConfirm}
      testID="league-deletion"
    />
  );
}
