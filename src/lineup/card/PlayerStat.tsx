/*
 * Shows one field of a player above its caption, both in the same text colour, with a spinner
 * while the value is loading.
 */
import { StyleSheet } from 'react-native';
import { CircularProgress, PlatformView, Typography } from '@/components/MD';
import type { CardPlayer } from './CardPlayer';
import { type FigureColors, figureText } from './figures';

/**
 * Both colours may be missing; the ground of the surrounding strip then shows through.
 */
interface PlayerStatProps extends Partial<FigureColors> {
  player: CardPlayer;
  /** The field that is shown. */
  stat: keyof CardPlayer;
  label: string;
}

/** One figure of a card with its caption. */
export function PlayerStat({ player, stat, label, backgroundColor, textColor }: PlayerStatProps) {
  // The field itself holds the string 'loading' until its figure is there, so this is checked
  // before `figureText` formats it.
  const value = player[stat];
  return (
    <PlatformView style={[styles.cell, { backgroundColor }]}>
      {value === 'loading' ? (
        <CircularProgress size={11} color={textColor} />
      ) : (
        <Typography variant="h8" fontSize={11} color={textColor}>
          {figureText(value)}
        </Typography>
      )}
      <Typography variant="body3" fontSize={9} color={textColor}>
        {label}
      </Typography>
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  cell: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center' },
});
