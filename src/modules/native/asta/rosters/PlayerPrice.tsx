import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { CoinBadge, TextField, Typography, theme } from '@/components/MD';
import { translation } from '@/i18n';
import { typePrice } from '@/modules/shared/asta/rosters/editor/editRosters';
import type { RosterRow } from '@/modules/shared/asta/rosters/editor/rostersOf';
import { useRosterEditor } from './RosterEditorContext';

/** What the team has paid. A press lets the administrator type another price. */
export function PlayerPrice({ row }: { row: RosterRow }) {
  const { edit } = useRosterEditor();
  const { purchase_id, player, price } = row;
  const [entry, setEntry] = useState<{ start: string; text: string } | null>(null);
  const label = `${translation.t('price_cardtable_header')}, ${player.name}`;

  /** At once, since a phone's buttons can be pressed without leaving the field. No price goes back to the first one. */
  function type(text: string) {
    const start = entry?.start ?? String(price);
    setEntry({ start, text });
    edit?.((edits) => typePrice(typePrice(edits, row, start), row, text));
  }
  if (entry && edit) {
    return (
      <TextField
        autoFocus
        size="small"
        margin="none"
        fullWidth
        iconSpacing={false}
        icon={<CoinBadge size={12} />}
        inputProps={{ type: 'number' }}
        aria-label={label}
        value={entry.text}
        placeholder={entry.start}
        onChange={({ value }) => type(value)}
        onBlur={() => setEntry(null)}
        testID={`price-entry-${purchase_id}`}
      />
    );
  }
  return (
    <Pressable
      role="button"
      aria-label={`${label}, ${price}`}
      disabled={!edit}
      onPress={() => setEntry({ start: String(price), text: '' })}
      style={styles.box}
      testID={`price-${purchase_id}`}
    >
      <Typography>{price}</Typography>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.palette.inputBorderColor,
  },
});
