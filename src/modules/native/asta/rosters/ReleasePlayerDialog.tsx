import { useState } from 'react';
import { Dialog, NumberSelector, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { releasePlayer } from '@/modules/shared/asta/rosters/editor/editRosters';
import type { RosterRow } from '@/modules/shared/asta/rosters/editor/rostersOf';
import { useRosterEditor } from './RosterEditorContext';
import { valuesOf } from './releaseRules';

interface ReleaseDialogProps {
  row: RosterRow;
  onClose: () => void;
}

/** Proposes what the league's rule gives back for the player; the administrator may give something else. */
export function ReleasePlayerDialog({ row, onClose }: ReleaseDialogProps) {
  const { league, rule, edit } = useRosterEditor();
  const { player, price, fantateam_id } = row;
  const [refund, setRefund] = useState(rule.proposeRefund({ price, ...valuesOf(player, league) }));
  const team = league.fantateams.find((other) => other.fantateam_id === fantateam_id);
  return (
    <Dialog
      open
      onClose={onClose}
      title={translation.t('discard_player_label')}
      actionClick={() => {
        edit?.((edits) => releasePlayer(edits, row, Math.trunc(refund)));
        onClose();
      }}
      testID="release-player"
    >
      <View spacing={2} alignItems="center">
        <Typography align="center">
          {translation.t('confirm_release_player', { teamName: player.name })}
        </Typography>
        <Typography align="center">
          {translation.t('credits_added_to', { teamName: team?.team_name })}
        </Typography>
        <NumberSelector
          aria-label={translation.t('credits_added_to', { teamName: team?.team_name })}
          value={refund}
          onChange={setRefund}
          min={0}
          editTestID="release-refund"
        />
      </View>
    </Dialog>
  );
}
