import { buildColor, theme } from '@/components/MD';
import { normalize } from '@/plain/numbers';
import { getDeployabilityColor } from '@/players/table/getDeployabilityColor';
import type { ClassicRole, StatisticBounds } from '@/store/records/players';

/** What a card says of a player's match day. */
export type FigureSet = 'stats' | 'stats_5' | 'match' | 'titolarita';

export type AverageName = 'mv' | 'fmv' | 'mv_5' | 'fmv_5';
export type BoundsByRole = Readonly<Partial<Record<ClassicRole, StatisticBounds>>>;

export interface FigureColors {
  textColor: string;
  backgroundColor?: string;
}

const plain: FigureColors = { textColor: theme.palette.text.dark.secondary };

/** The average's place between its bounds, from 0 to 1; a player without one stands at the foot. */
export function shareOfBounds(
  value: number | null | undefined,
  name: AverageName,
  bounds: StatisticBounds | undefined,
): number | undefined {
  return normalize(value, bounds?.min[name], bounds?.max[name], 2);
}

/** For a figure on a light ground. */
export function averageColors(share: number | undefined): FigureColors {
  return {
    textColor: buildColor(share, false, 'textStats') || plain.textColor,
    backgroundColor: buildColor(share, false, 'stats') || undefined,
  };
}

/** For a figure on a light ground. */
export function deployabilityColors(value: string | undefined): FigureColors {
  const textColor = buildColor(Number.parseFloat(value ?? ''), false, 'isText');
  return textColor ? { textColor, backgroundColor: getDeployabilityColor(value, false, true) } : plain;
}

/** With one decimal; "-" for what is no number. */
export function figureText(value: unknown): string {
  const figure = Number.parseFloat(String(value));
  return Number.isNaN(figure) ? '-' : figure.toFixed(1);
}
