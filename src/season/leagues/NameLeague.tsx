import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { PageColumn } from '@/components/layout/PageColumn';
import { UnsavedPage } from '@/components/layout/UnsavedPage';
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

export const namelessLeague: NamedLeague = { name: '', fantateam_name: '', type: 'classic' };

interface NameLeagueProps {
  draft: NamedLeague;
  onChange: (draft: NamedLeague) => void;
  onBack: () => void;
  onDone: () => void;
}

export function NameLeague({ draft, onChange, onBack, onDone }: NameLeagueProps) {
  const [error, setError] = useState<string>();

  function edit(change: Partial<NamedLeague>) {
    onChange({ ...draft, ...change });
    setError(undefined);
  }

  function confirm() {
    if (draft.name.trim() && draft.fantateam_name.trim()) onDone();
    else setError(translation.t('names_needed_error'));
  }

  return (
    <>
      <UnsavedPage isChanged={!shallowEqual(draft, namelessLeague)} onStepBack={onBack} />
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
