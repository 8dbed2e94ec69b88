/*
 * Draws one coloured dot for each entry of `titolarita`, in a row. The entry sets the colour, and
 * its position gives the name of the source from `testate`.
 */
import { StyleSheet } from 'react-native';
import { PlatformView, Tooltip, theme } from '@/components/MD';
import { testate } from '@/players/score/testate';
import type { PlayerTableRow } from '../PlayerTableRow';

/** What each source of probable line-ups expects of a player, as a dot that names its source when pressed. */
export function TitolaritaView({ titolarita }: Pick<PlayerTableRow, 'titolarita'>) {
  if (!titolarita) return null;
  return (
    <PlatformView style={styles.row}>
      {titolarita.map((state, index) => {
        // The two lists match by position alone, so a change of order in either would name the
        // wrong source. Past the end of `testate` the index becomes the key and the label holds
        // just the state.
        const source = testate[index];
        return (
          <Tooltip key={source ?? index} title={source} inRow>
            <PlatformView
              role="img"
              aria-label={[source, state].filter(Boolean).join(': ')}
              style={[styles.dot, { backgroundColor: dotColor(state) }]}
            />
          </Tooltip>
        );
      })}
    </PlatformView>
  );
}

const { palette } = theme;

/**
 * A missing state is grey. Any word not listed in NOT_STARTING turns green, so a new word for a
 * player who doesn't start has to be added there.
 */
function dotColor(state: string | null | undefined): string {
  if (!state) return palette.colors.grey[500];
  return NOT_STARTING.includes(state) ? palette.error.main : palette.success.main;
}

const NOT_STARTING = ['riserva', 'indisponibile', 'injured', 'suspended'];

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 1.6 },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
