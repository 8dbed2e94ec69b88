import { useState } from 'react';
import { readAgain } from '@/api/cachedReply';
import { carriedOut } from '@/api/carriedOut';
import { generalApi } from '@/api/main/generalApi';
import { Dialog, TextField, useUnsavedForm } from '@/components/MD';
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
  useUnsavedForm(name !== league.name);

  async function confirm() {
    const typed = name.trim();
    if (typed) await renameLeague(league.season_id, typed);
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

/** Rejects when the league has not got the name. */
async function renameLeague(season_id: string, name: string) {
  const { getSeasons, updateSeason } = generalApi.endpoints;
  const request = updateSeason.initiate({ season_id, name }, { track: false });
  await carriedOut(store.dispatch(request).unwrap(), async () => {
    const leagues = await readAgain(getSeasons, undefined);
    return leagues.some((league) => league.season_id === season_id && league.name === name);
  });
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
