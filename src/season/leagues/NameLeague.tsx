import { useState } from 'react';
import { PageColumn } from '@/components/layout/PageColumn';
import { FailureLine, GroupButtons, TextField, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { RuleSet } from '@/store/records/players';
import { ContinueBar } from './ContinueBar';

/** A league from scratch, without players yet. */
export interface NamedLeague {
  name: string;
  fantateam_name: string;
  type: RuleSet;
}

interface NameLeagueProps {
  onDone: (league: NamedLeague) => void;
}

export function NameLeague({ onDone }: NameLeagueProps) {
  const [draft, setDraft] = useState<NamedLeague>({ name: '', fantateam_name: '', type: 'classic' });
  const [error, setError] = useState<string>();

  function edit(change: Partial<NamedLeague>) {
    setDraft((current) => ({ ...current, ...change }));
    setError(undefined);
  }

  function confirm() {
    const [name, fantateam_name] = [draft.name.trim(), draft.fantateam_name.trim()];
    if (name && fantateam_name) onDone({ ...draft, name, fantateam_name });
    else setError(translation.t('names_needed_error'));
  }

  return (
    <>
      <PageColumn gap={24}>
        <View spacing={2} pt={1} testID="league-scratch-page">
          <TextField
            fullWidth
            size="large"
            margin="none"
            placeholder={translation.t('league_name_label')}
            value={draft.name}
            onChange={({ value }) => edit({ name: value })}
            testID="type-name-CL"
          />
          <TextField
            fullWidth
            size="large"
            margin="none"
            placeholder={translation.t('enter_team_name')}
            value={draft.fantateam_name}
            onChange={({ value }) => edit({ fantateam_name: value })}
            testID="type-team-CL"
          />
          <FailureLine>{error}</FailureLine>
        </View>
        <View alignItems="center" spacing={1}>
          <Typography color="textSecondary">{translation.t('league_type_title')}</Typography>
          <GroupButtons
            buttons={[
              { id: 'classic', label: translation.t('classic_mode_label'), testID: 'league-classic' },
              { id: 'mantra', label: translation.t('mantra_mode_label'), testID: 'league-mantra' },
            ]}
            value={draft.type}
            onChange={(type) => edit({ type })}
          />
        </View>
      </PageColumn>
      <ContinueBar onClick={confirm} />
    </>
  );
}
