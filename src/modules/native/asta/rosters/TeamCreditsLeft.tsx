import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CoinBadge, PlatformView, TextField, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { typeCreditsLeft } from '@/modules/shared/asta/rosters/editor/editRosters';
import type { TeamRoster } from '@/modules/shared/asta/rosters/editor/rostersOf';
import { useRosterEditor } from './RosterEditorContext';

/** What the team can still spend. A figure typed here changes its budget. */
export function TeamCreditsLeft({ team }: { team: TeamRoster }) {
  const { edit } = useRosterEditor();
  const left = String(team.max_credits - team.spent);
  const [entry, setEntry] = useState<{ start: string; text: string } | null>(null);

  /** At once, since a phone's buttons can be pressed without leaving the field. */
  function type(text: string) {
    const start = entry?.start ?? left;
    setEntry({ start, text });
    const figure = Number.isNaN(Number.parseInt(text, 10)) ? start : text;
    edit?.((edits) => typeCreditsLeft(edits, team, figure));
  }
  return (
    <View centerCenter spacing={0.5}>
      <Typography variant="body2" color="textSecondary">
        {translation.t('total_credits')}
      </Typography>
      <View direction="row" centerCenter spacing={1}>
        <CoinBadge size={20} />
        <PlatformView style={styles.field}>
          <TextField
            size="medium"
            margin="none"
            textAlign="center"
            fontSize={20}
            inputProps={{ type: 'number' }}
            aria-label={translation.t('total_credits')}
            disabled={!edit}
            value={entry?.text ?? left}
            onFocus={() => setEntry({ start: left, text: left })}
            onChange={({ value }) => type(value)}
            onBlur={() => setEntry(null)}
            testID={`credits-left-${team.fantateam_id}`}
          />
        </PlatformView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ field: { width: 140 } });
