import { getTitolaritaPerc, isOut, type Titolarita } from '@/store/records/titolarita';
import { rgba } from '../colors/shades';
import { Typography } from '../Typography/Typography';
import type { ColorName } from '../theme/palette';
import { theme } from '../theme/theme';
import { View } from '../View/View';

export interface TitolaritPercProps {
  /** From 0 to 100; computed from `titolarita` without it. */
  titolaritaPercentage?: number | null;
  titolarita?: Titolarita | null;
  /** Of the bar, in px. */
  height?: number;
  /** In units of 4 px. */
  borderRadius?: number;
  barBackgroundColor?: ColorName;
  /** The figure stands on a light ground. */
  onLight?: boolean;
}

/** How likely a player is to start, over a bar. */
export function TitolaritPerc({
  titolaritaPercentage,
  titolarita,
  height = 8,
  borderRadius = 0.5,
  barBackgroundColor = rgba('#000', 0.1),
  onLight = false,
}: TitolaritPercProps) {
  const percentage = titolaritaPercentage ?? getTitolaritaPerc(titolarita);
  const tier = tierOf(percentage);
  const shown = shownPercentage(percentage, titolarita);
  return (
    <View fullWidth centerCenter px={0.5}>
      <Typography variant="h8" fontSize={10} color={onLight ? tier?.gradient : tier?.focus}>
        {`${shown}%`}
      </Typography>
      <View
        fullWidth
        position="relative"
        overflowHidden
        backgroundColor={barBackgroundColor}
        borderRadius={borderRadius}
        minHeight={height}
      >
        <View style={{ position: 'absolute', width: `${shown}%`, height, backgroundColor: tier?.main }} />
      </View>
    </View>
  );
}

function tierOf(percentage: number | undefined) {
  if (percentage === undefined || Number.isNaN(percentage)) return undefined;
  const { error, warning, success } = theme.palette;
  if (percentage < 50) return error;
  return percentage < 70 ? warning : success;
}

/** Nobody is sure to start, and who is not out may still do so. */
function shownPercentage(percentage: number | undefined, titolarita: Titolarita | null | undefined): number {
  if (percentage) return percentage === 100 ? 90 : percentage;
  return titolarita && isOut(titolarita) ? 0 : 5;
}
