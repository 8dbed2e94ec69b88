import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Icon, PlatformView, Typography } from '@/components/MD';
import { translation } from '@/i18n';
import { canTakeBack, takeBack } from '@/modules/shared/asta/rosters/editor/editRosters';
import type { RosterRow } from '@/modules/shared/asta/rosters/editor/rostersOf';
import { columns } from './columns';
import { PlayerPrice } from './PlayerPrice';
import { ReleasePlayerDialog } from './ReleasePlayerDialog';
import { useRosterEditor } from './RosterEditorContext';
import { valuesOf } from './releaseRules';

export function PlayerRow({ row }: { row: RosterRow }) {
  const { rosters, league, rule, edit } = useRosterEditor();
  const [isReleasing, setIsReleasing] = useState(false);
  const { player, purchase_id, refund, venduto } = row;
  const isReleased = refund !== null;
  const values = valuesOf(player, league);
  const isLocked = !edit || (isReleased && !canTakeBack(rosters, row, league));
  return (
    <PlatformView
      style={[columns.row, styles.row, isReleased && styles.released]}
      testID={`roster-row-${purchase_id}`}
    >
      <Typography
        maxLines={2}
        capitalize
        color={isReleased ? 'error' : 'textPrimary'}
        style={isReleased ? [columns.name, styles.struck] : columns.name}
      >
        {`${player.name.toLowerCase()}${venduto ? '*' : ''}`}
      </Typography>
      <Typography align="center" style={columns.value}>
        {rule.showsMarketValue ? values.marketValue : values.quotation}
      </Typography>
      <PlatformView style={columns.price}>
        {isReleased ? <Typography align="center">{refund}</Typography> : <PlayerPrice row={row} />}
      </PlatformView>
      <Pressable
        role="button"
        aria-label={`${translation.t(isReleased ? 'cancel_dialog_action_btn' : 'release_label')}, ${player.name}`}
        accessibilityHint={translation.t('release_player__recover_credits_text')}
        disabled={isLocked}
        onPress={() => (isReleased ? edit?.((edits) => takeBack(edits, row)) : setIsReleasing(true))}
        style={[columns.action, styles.action, isLocked && styles.locked]}
        testID={`release-${purchase_id}`}
      >
        <Icon name={isReleased ? 'highlight_remove' : 'paid'} fontSize="medium" />
        <Typography variant="body2">
          {translation.t(isReleased ? 'cancel_dialog_action_btn' : 'release_label')}
        </Typography>
      </Pressable>
      {isReleasing ? <ReleasePlayerDialog row={row} onClose={() => setIsReleasing(false)} /> : null}
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 52 },
  released: { opacity: 0.5 },
  struck: { textDecorationLine: 'line-through' },
  action: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  locked: { opacity: 0.5 },
});
